/// <summary>What a badge tells about.</summary>
public enum NumMarkType
{
    Aquarium, Achievement, TreasureChest, Chest_King, Chest_Sliver, Chest_Copper, HandBook, MailBox, Challenge, Activity, Sign, List,
}
