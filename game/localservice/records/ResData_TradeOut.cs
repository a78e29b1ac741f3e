/// <summary>The answer type of a sale. A sale cannot fail, so the local service calls back without one.</summary>
public class ResData_TradeOut : TradeAnswer;
