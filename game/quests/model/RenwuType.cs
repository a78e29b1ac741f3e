/// <summary>
/// Tells main quests from daily ones, which RenwuItem accepts anywhere.
/// </summary>
public enum RenwuType { Main, Daily }
