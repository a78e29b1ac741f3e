/// <summary>What the player wants to open from the fishing spot.</summary>
public enum InGameActionEntry
{
    EntryQuest, EntryBox, EntryAqua, EntryShop, EntryBag, EntryAch, EnterMap, EntryHandBook,
    OpenByRod, OpenReel, OpenByLure, OpenByLine, OpenBySoda1, OpenBySoda2, OpenBySoda3, FailChestOpenRod, KZGameList,
}
