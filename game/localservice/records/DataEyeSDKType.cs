/// <summary>What a trade is for, in the words of the statistics.</summary>
public enum DataEyeSDKType
{
    gold = 1, jewel, enegy, MainTask, TimeLimitTask, DailyTask, PopUnlockLevel, BagFull, HighUpgrade, OneKeyUpgrade, NormalUpgrade, Baptize, NotBaptize,
}
