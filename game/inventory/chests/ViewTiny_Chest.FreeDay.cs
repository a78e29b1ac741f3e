// On UC the copper chest opens once a day for a video. That hangs on the button for ten draws, which this chest does not show.
public partial class ViewTiny_Chest
{
    bool awaitsVideo;

    void OnSecondButton()
    {
        if (m_CurrChestType == ChestType.King)
            OnClickKingTen(playAnim: true);
        else if (m_CurrChestType == ChestType.Silver)
            OnClickSilverTen(playAnim: true);
        else if (UserInfo.CheckWifiNetwork())
            GoUtil.TryServerDay(OfferFreeDraw);
        else
            ViewTiny_Common.InstantiateSimple("网络连接不畅！");
    }

    void OfferFreeDraw(int today)
    {
        if (today == User.DayFreeCopperChest)
            ViewTiny_Common.InstantiateSimple("请明日再来！");
        else if (this != null && SDK.Android.AndroidPaymentUcPlugin is { } uc)
        {
            awaitsVideo = true;
            m_btnBuy10.m_btn.col.Enabled = false;
            uc.ShowVideoAd(OpenCopperChest);
        }
    }

    // The store may report a video twice, or when the player has turned to another chest.
    void OpenCopperChest()
    {
        if (this == null || !awaitsVideo)
            return;
        awaitsVideo = false;
        m_btnBuy10.m_btn.col.Enabled = true;
        if (!Node.Active || m_CurrChestType != ChestType.Copper)
            return;
        OnClickOnce(playAnim: true, free: true);
        GoUtil.TryServerDay(User.SaveDateFreeCopperChest);
        GoUtil.Evt("UCVideoAdCopper", "1");
    }
}
