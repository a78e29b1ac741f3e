using static ProductKind;

// What each product does besides its goods: it is marked as bought, its offer ends, and the player is told.
public sealed partial class FaHuoXiTong
{
    /// <summary>The preference that is 1 once the beginner's pack is bought, by whichever route.</summary>
    public const string NewHandMark = "gift_NewHandGift_ol";

    /// <summary>Notes the month in which the monthly pack was bought.</summary>
    public void SaveUnionGift() => GoUtil.TryServerTime(now => User.SaveUnionGift(0, VemuUtil.StringToDate(now).Month));

    /// <summary>Marks a pack as bought and ends its offer.</summary>
    /// <returns>The offer had come from the board.</returns>
    static bool EndOffer(ProductKind kind)
    {
        bool fromBoard = false;
        switch (kind)
        {
            case Super: ViewTiny_TyrantGift.End(); break;
            case NewHand: ViewTiny_NewHandGift.End(out fromBoard); break;
            case Experience: ViewTiny_ExperienceGift.End(out fromBoard); break;
            case ViruZizo or ViruZizoTwo: ViewTiny_ViruZizoGift.End(out fromBoard); break;
            case Repair: ViewTiny_SpecialRepairs.End(); break;
            case Cheap: ViewTiny_CheapGift.End(); break;
            case Union: ViewTiny_UnionGift.End(); break;
            case Failure1 or Failure16 or Failure31: ViewTiny_FailedChest.End(out fromBoard); break;
            case Festival when SingleView<ViewTiny_ViruZizoGift>.IsLifeOn(false): SingleView<ViewTiny_ViruZizoGift>.Instance.Close(); break;
            case Server when SingleView<ViewTiny_GiftStore>.IsLifeOn(false): SingleView<ViewTiny_GiftStore>.Instance.Close(); break;
        }
        return fromBoard;
    }

    /// <summary>The marks that the end of an offer does not set itself.</summary>
    void MarkBought(Parcel parcel)
    {
        Player.m_bViruZizoTwoGift |= parcel.Kind == ViruZizoTwo;
        Player.m_bGiftBuy_GameFail_1 |= parcel.Kind == Failure1;
        Player.m_bGiftBuy_GameFail_16 |= parcel.Kind == Failure16;
        Player.m_bGiftBuy_GameFail_31 |= parcel.Kind == Failure31;
        if (parcel.Kind == NewHand)
            Preferences.Set(NewHandMark, 1);
        else if (parcel.Kind == Union)
            SaveUnionGift();
        else if (parcel.Kind == Festival)
        {
            Preferences.Set("GetDuanWuGift", 1);
            Player.m_bDuanWuGift = true;
            Player.m_GiftBuy_TimeGift |= BetaMode.SDKMode != eSDKMode.C_IOS;
        }
    }

    void Conclude(Parcel parcel)
    {
        MarkBought(parcel);
        bool fromBoard = EndOffer(parcel.Kind);
        if (parcel.Kind is Jewels or JewelGift)
            ShowJewels(parcel);
        else if (parcel.Kind is Cheap or Union)
            AskEquipOrBag(parcel.Goods);
        else if (parcel.Kind == Failure1 && AutumnActivityData.AO(AutumnActivityData.AutumnDrop))
            FailChestCouponReward(parcel.Goods, fromBoard);
        else if (!parcel.IsLate)
            SetCommonText(parcel.Goods, fromBoard);
        PackOffers.RefreshSpot();
        ShowInBag(parcel.Goods.Select(line => line.m_strItemId));
        RoleValueCtrl.PlayFireWork(true);
    }

    void ShowJewels(Parcel parcel)
    {
        string[] usualOffers = [ProductCollection.Product_Jewel_0, ProductCollection.Product_Jewel_Danji_2, AppleProducts.Product_Jewel_0];
        if (usualOffers.Contains(parcel.Id) && ViewTiny_NotEnoughJewel.Instance != null)
            ViewTiny_NotEnoughJewel.Instance.Close();
        if (ViewTiny_BuyJewel.Instance != null)
            ViewTiny_BuyJewel.Instance.CtrlEffObj(false);
        var lines = parcel.Goods.ConvertAll(line => new exchangeitem { id = line.m_strItemId, total = line.m_iCount });
        if (!parcel.IsLate)
            WhenAtEase(() => SingleView<ViewTiny_CDKShow>.New.Show(lines, null, parcel.Id));
    }
}
