/// <summary>
/// Sorts reward lines by kind; a new RewardItem starts as energy, the zero value.
/// </summary>
public enum RewardType { energy, gold, jewel, exp, EtcItem }
