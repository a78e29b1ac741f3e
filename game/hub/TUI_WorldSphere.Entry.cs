// The check on the way to a place: go, visit an earlier one first, or buy the ticket.
public partial class TUI_WorldSphere
{
    ViewTiny_Common m_viewPreOpenMap_local;
    ViewTiny_Buy m_viewLvLimit_local;

    public bool EnterFishing(int iLplace) => DelegateMapInfoJudge();

    /// <summary>True when the current place is being entered, and also while its ticket is on offer already.</summary>
    public bool DelegateMapInfoJudge()
    {
        var place = MapInfo.CurPlace;
        if (sm_bTutorial || sm_bChampionshapes || IsOpen(place))
        {
            GoNextScene();
            if (!sm_bTutorial)
                EventManager.Notify("Evt_LessonEnterOver");
            return true;
        }
        if (GameData.IsPlace(place.m_strPreOpenPlaceID) && GameData.GetPlace(place.m_strPreOpenPlaceID) is var pre
            && Player.m_nLevel < pre.m_iRequireLv && User.GetFirstEnter(pre.m_strID) == null)
        {
            PointTo(pre);
            return false;
        }
        return OfferTicket(place);
    }

    /// <summary>On the open map. At its next opening it draws them anew by itself.</summary>
    public void RefreshPlaces()
    {
        if (ViewTiny_Map.isShow)
            ViewTiny_Map.Instance.InitPlaceInfo();
    }

    void PointTo(MapData pre)
    {
        if (m_viewPreOpenMap_local != null)
            return;
        m_viewPreOpenMap_local = ViewTiny_Common.InstantiateSimple(
            LocalizationFish.Get("_UnLockRequireLv1") + LocalizationFish.GetMapName(pre) + LocalizationFish.Get("_UnLockRequireLv2"));
    }

    bool OfferTicket(MapData place)
    {
        if (m_viewLvLimit_local != null)
            return true;
        var offer = m_viewLvLimit_local = SingleView<ViewTiny_Buy>.New;
        offer.m_lblTitle.Text = LocalizationFish.GetMapName(place);
        offer.m_lblContent.Text = LocalizationFish.Get("LevelLimit", place.m_iReqJewel);
        offer.ActClose = () => m_viewLvLimit_local = null!;
        offer.ActJudge = _ => BuyTicket(place);
        offer.Init(0, place.m_iReqJewel, place.m_iRequireLv);
        offer.Show();
        return false;
    }

    void BuyTicket(MapData place)
    {
        var req = new ReqData_TradeIn { m_strTradeType = "buyPlace", m_strItemID = place.m_strID, m_iJewelPrice = place.m_iReqJewel };
        BagTrade.Pay(req, _ => Delegate_ResBuyCashItem(), DataEyeSDKType.PopUnlockLevel, "_BuyMapTicket_Fail");
    }

    /// <summary>The ticket only opens the place: the player says go once more.</summary>
    void Delegate_ResBuyCashItem()
    {
        RefreshPlaces();
        if (ViewTiny_PassStart.Instance != null)
            ViewTiny_PassStart.Instance.ShowWay();
        if (m_viewLvLimit_local != null)
            m_viewLvLimit_local.Close();
    }
}
