/// <summary>
/// Lists the states of an achievement entry, from rewarded to incomplete.
/// </summary>
public enum AchieveItemState { AS_RewardComplete, AS_AchieveComplete_First, AS_AchieveComplete, AS_NoneCompletePercent50, AS_NoneComplete }
