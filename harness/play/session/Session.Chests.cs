// The way to the treasure pier, by pointer.
public sealed partial class Session
{
    /// <summary>From the fishing spot to a chest whose buttons are ready.</summary>
    public ViewTiny_Chest OpenChests(ChestType type = ChestType.King)
    {
        Until(() => ViewInner_InGameAction.Instance.IsAtRest);
        Wait(1);
        Tap(ViewInner_InGameAction.Instance.m_btnChest);
        Until(() => ViewInner_CommonTop.Instance.m_eCurrUI == CurrUIView.Chest);
        var pier = ViewTiny_Chest.Instance;
        Tap(pier.m_goArrBoxBtn[(int)type]);
        Until(() => pier.m_btnBuy1.m_btn.isEnabled && pier.m_panelInner.Alpha == 1);
        return pier;
    }

    /// <summary>Watches the results of ten draws appear, and closes every rod or reel that holds them up.</summary>
    public ViewTiny_ItemList10 WatchTenDraws()
    {
        Until(() => UI_ViewPool.IsLifeOn<ViewTiny_ItemList10>(needRunning: true));
        var list = ViewTiny_ItemList10.Instance;
        while (list.IsRevealing)
        {
            if (OpenPopups.Top is ViewTiny_ShopBuyRodOption)
                Tap(Popup<ViewTiny_ShopBuyRodOption>().m_btnYes);
            Step();
        }
        return list;
    }
}
