// The icons of the packs. Of the first four, one shows at most; without a store only those of packs for jewels ever do.
public sealed partial class ViewInner_InGameAction
{
    const GiftStatisPlace AtTheSpot = GiftStatisPlace.InGamePress;

    public OnclickEnhance m_btnViruZizoGift, m_btnExpericeneGift, m_btnSuperGift, m_btnFailedGift;
    public OnclickEnhance m_btnNewPlayerGift, m_btnTimeGift, m_btnDailyGift, m_btnGiftStore;
    public Grid m_gridOffers;

    public void UpdateGiftState()
    {
        bool store = HttpPaymentCtrl.HasStore;
        UpdateGiftState2();
        m_btnNewPlayerGift.Node.Active = store && !ViewTiny_NewHandGift.m_bGiftBuy && Preferences.GetInt(FaHuoXiTong.NewHandMark) == 0;
        m_btnTimeGift.Node.Active = PackOffers.IsFestival;
        m_btnDailyGift.Node.Active = store && Player.m_eFirstPayState != ViewTiny_FirstPayGift.Taken;
        m_btnGiftStore.Node.Active = ViewTiny_GiftStore.OnSale.Any();
        // Has to follow all the assignments above, because it counts the icons they have switched
        // on. Arrange comes last, when it is settled which of them show.
        if (TUI_WorldSphere.sm_bChallenge)
            KeepFirstRow();
        m_gridOffers.Arrange();
    }

    /// <summary>The panel of a challenge's fish lies over the second.</summary>
    void KeepFirstRow()
    {
        var icons = m_gridOffers.Node;
        int room = m_gridOffers.Columns;
        // Only an active icon uses up room, since the right side of the && is not evaluated for a
        // hidden one. With 3 columns and icons on, off, on, on, on, the first, third and fourth
        // stay and the fifth is hidden.
        for (int i = 0; i < icons.Count; i++)
            icons[i].Active = icons[i].Active && room-- > 0;
    }

    void UpdateGiftState2()
    {
        var due = DueOffer();
        // Some carriers bar certain packs: the first three only the lucky one, union everything
        // but the failed pack. A barred offer is not replaced by the next in line, so none of the
        // four icons shows then.
        bool barred = UserInfo.Carrier switch
        {
            PayType_SanWang.mm or PayType_SanWang.cm or PayType_SanWang.telcom => due == m_btnViruZizoGift,
            PayType_SanWang.union => due != m_btnFailedGift,
            _ => false,
        };
        foreach (var icon in (ReadOnlySpan<OnclickEnhance>)[m_btnViruZizoGift, m_btnExpericeneGift, m_btnSuperGift, m_btnFailedGift])
            icon.Node.Active = icon == due && !barred;
        m_btnViruZizoGift.SetText(UserInfo.IsBeginner ? "_ViruZizo_Name" : "_Offer_Captain");
        m_btnFailedGift.SetText(Packs.Failed.Title);
    }

    /// <summary>
    /// The first condition that holds wins, so the order is the priority. A beginner with a store
    /// gets the lucky pack, then the experience pack, then the super gift until it is bought.
    /// Others get the second lucky pack while it is on, else the failed pack, except on iOS or once
    /// bought. Null means that nothing is due.
    /// </summary>
    OnclickEnhance? DueOffer()
    {
        if (!UserInfo.IsBeginner)
            return PackOffers.IsSecondLuckyOn ? m_btnViruZizoGift
                : BetaMode.SDKMode != eSDKMode.C_IOS && !PackOffers.IsFailedPackBought ? m_btnFailedGift
                : null;
        return !HttpPaymentCtrl.HasStore ? null
            : User.ViruZizoGiftShowCtrl(true) ? m_btnViruZizoGift
            : User.NonePayUser(true) ? m_btnExpericeneGift
            : !Player.m_GiftBuy_FristGift ? m_btnSuperGift
            : null;
    }

    void BindOffers()
    {
        // The packs' handlers pass AtTheSpot along, so each of these calls names the spot as the
        // place it was opened from.
        BindOffer(m_btnViruZizoGift, () => PackOffers.ShowLucky(AtTheSpot));
        BindOffer(m_btnExpericeneGift, () => PackOffers.ShowExperience(AtTheSpot));
        BindOffer(m_btnSuperGift, () => PackOffers.ShowTyrant(AtTheSpot));
        BindOffer(m_btnFailedGift, () => PackOffers.ShowFailed(AtTheSpot));
        BindOffer(m_btnNewPlayerGift, () => PackOffers.ShowNewHand(AtTheSpot));
        BindOffer(m_btnTimeGift, () => PackOffers.ShowFestival(AtTheSpot));
        BindOffer(m_btnDailyGift, () => SingleView<ViewTiny_FirstPayGift>.Instance.Show());
        BindOffer(m_btnGiftStore, () => SingleView<ViewTiny_GiftStore>.Instance.Show());
    }

    /// <summary>An icon that is sliding out for a cast opens nothing.</summary>
    void BindOffer(OnclickEnhance icon, ActionDefault open) => icon.onClick = _ =>
    {
        if (IsAtRest)
            open();
    };
}
