/// <summary>The two "enough" codes mean the shortage. Chest draws have codes of their own.</summary>
public enum TradeResultState { Code_TradeSuccess = 100, Code_TradeEnoughJewel = -2, Code_TradeEnoughGold = -3 }
