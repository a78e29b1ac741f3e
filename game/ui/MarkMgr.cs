// SOON
public class MarkMgr : Component
{
    public static MarkMgr Instance => null!;

    public void RefreshMarkKeyInner() { }
    public void RefreshMarkChestKey() { }
    public void ShowMarkNew_Yes(NumMarkType eType) { }
    public void SetAlive_NumMarkUp(NumMarkType eType) { }
}

/// <summary>
/// GetCount works out a number only for Aquarium, Achievement and TreasureChest; any other kind
/// counts as 0, so ShowNumber removes its badge.
/// </summary>
public enum NumMarkType { Aquarium, Achievement, TreasureChest, Chest_King, Chest_Sliver, Chest_Copper, HandBook, MailBox, Challenge, Activity, Sign, List }
