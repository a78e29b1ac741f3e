/// <summary>
/// Names the shop that a counter asks UIBuyManager to open.
/// </summary>
public enum BuyType { Energy, Gold, Jewel }
