/// <summary>The answer type of a catch report. The local service calls back without one.</summary>
public class ResData_FightingReward : TradeAnswer;
