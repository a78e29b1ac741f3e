/// <summary>
/// Lists the kinds of fish stamp, with Nil as the default value.
/// </summary>
public enum FishStampType { Nil, FishReward_New, FishReward_NewRecord, FishReward_Special, FishReward_Big, FishReward_Boss }
