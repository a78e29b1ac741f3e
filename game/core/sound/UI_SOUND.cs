/// <summary>
/// Numbers the interface sounds from 0 in the order listed, so a name inserted in the middle shifts
/// those behind it.
/// </summary>
public enum UI_SOUND
{
    GoUI, ShopEquipChance, DuiDui, CloseUI_0, GoFishingScene, BookClick, GoBuyEnergy, BookGetItem, ShopInBuy, ShopInSell, GetAchieve,
    GoBook, GoAqua, GoShop, SellItem, LevelUp, LoseJewelGold, GetJewelGold, CloseUI1, CloseUI2, Record, Firework, GoChest, ChestUp,
    ChestOpen, RandomAttr, HeadIcon, CreateItem, AquariumAllTime, PublicOut, PublicIn, AchieveComplete, BookPageUp, GoBuyGold, GoBuyJewel,
    Pause, DropItemGet, GoAchieve,
}
