/// <summary>What stands left of the top bar's counters: the player, or the back button.</summary>
public enum TopInMode { With_Head, With_Back }
