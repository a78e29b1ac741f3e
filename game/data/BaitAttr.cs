/// <summary>
/// Tells two bait bonuses apart; an unset value reads as WeightAdd, which is 0.
/// </summary>
public enum BaitAttr { WeightAdd, RareAdd }
