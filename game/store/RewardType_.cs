/// <summary>What flies in.</summary>
public enum RewardType_ { Null = -1, Jewel, Gold, Level, Exp, HeadIcon, Energy, Bag }
