/// <summary>What can be shown at the reel button: a prompt for a swipe, or its aura.</summary>
public enum MAIN_PANEL_CTRL { LineBreak, LeftDir, RightDir, StunDir, ReelEffect }
