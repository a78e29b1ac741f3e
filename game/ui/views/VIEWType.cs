/// <summary>Names of view files, for those who ask the pool by a value.</summary>
public enum VIEWType
{
    /// <summary>
    /// The pool turns a value into a file name with ToString, so each must be spelled exactly like
    /// its view file; otherwise the load logs an error and gives null. The numeric order plays no
    /// part there.
    /// </summary>
    View_MenuMain, View_MenuInGame, View_BarTop, View_BarBottom, View_InGameEquipQuest, View_InGameEquipInfo, View_BuyEnergy, View_BuyGold, View_BuyCash,
    View_BagItemInfo, View_SceneBossInfo, View_SceneBossInfoFail, View_SceneBossInfoLock, View_SceneContestInfo, View_AquaIncreaseSize, View_BuyAquarium,
    View_SaleAquarium, UI_MoveToOtherAqua, UI_InAquarium, View_SaleAllFish, View_AquariumTop, View_AquaSwitch, View_FishInfor, View_FishProgress,
    UI_BlackPanel, UI_PopupAchievement, UI_BuyCharge, UI_BuyGod, UI_BuyJewel, View_Loading, UI_Main, UI_WorldMap, UI_InGame, UI_Bag, UI_Aquarium,
    UI_Achievement, UI_HandBook, UI_Mail, UI_ResDownloading,
}
