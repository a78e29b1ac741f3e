/// <summary>The only repair of the lucky rod and reel. It also raises the rod, and can be bought as often as the server allows.</summary>
public class ViewTiny_SpecialRepairs : PackPopup
{
    public const int _UpgradeCount = 10;
    const int Fireworks = 3;
    const float FireworkSeconds = 1.3f, CloseAfter = 0.2f, BannerSeconds = 2.4f;

    public static bool AnyLeft => Player.m_iSpecialRepairsTime < GiftPriceData.SPT(GiftPriceData.SpecialRepairsTime);
    /// <summary>In this edition it takes the place of the lucky pair's ordinary repair.</summary>
    public static bool IsSold => PackOffers.IsOffered(Packs.SpecialRepairs);
    public static bool IsPairWornOut => Owned(Packs.SpecialRod) is { m_nCount: < 1 } || Owned(Packs.SpecialReel) is { m_nCount: < 1 };

    static int _NaiJiuJiaCount => Packs.SpecialRepairs.Data.ItemGoldCount;

    readonly List<StoreBaseItem> mended = [];

    protected override IEnumerable<StoreBaseItem> Contents => [.. mended, .. base.Contents];

    public static void End()
    {
        Mend();
        if (AnyLeft)
            Player.m_iSpecialRepairsTime++;
        if (UISceneManager.IsBagOrStore)
        {
            ViewTiny_Bag.Instance.UpdateUI_Item();
            PreStart.GoCoroutine(Celebrate());
            return;
        }
        PackOffers.RefreshSpot();
        RoleValueCtrl.PlayFireWork(true);
        CloseIfOpen<ViewTiny_SpecialRepairs>();
    }

    public void Show(GiftStatisPlace type)
    {
        m_goods.specialManage = true;
        Open(Packs.SpecialRepairs, type);
    }

    /// <summary>Shows what will be mended, as it is then, and what comes with it.</summary>
    public void Initialization(GeneralProp? rod, GeneralProp? reel)
    {
        mended.Clear();
        if (rod != null)
            mended.Add(PackGoods.ItemOf(rod.m_strPropID, upgrade: UpgradeOf(rod)));
        if (reel != null)
            mended.Add(PackGoods.ItemOf(reel.m_strPropID, upgrade: reel.m_nUpgrade));
        base.Fill();
        m_lblNote.Text = rod != null ? LocalizationFish.Get(Pack.Note, _NaiJiuJiaCount, UpgradeOf(rod)) : LocalizationFish.Get("_Pack_RepairReel", _NaiJiuJiaCount);
    }

    protected override void Fill() => Initialization(Owned(Packs.SpecialRod), Owned(Packs.SpecialReel));

    /// <summary>The one that the repair mends, and that some packs turn into their own: of two the later.</summary>
    public static GeneralProp? Owned(string id) => Player.m_listProp.FindLast(item => item.m_strPropID == id);

    static int UpgradeOf(GeneralProp rod) => Math.Max(rod.m_nUpgrade, _UpgradeCount);

    static void Mend()
    {
        if (Owned(Packs.SpecialRod) is { } rod)
        {
            rod.m_nCount += _NaiJiuJiaCount;
            rod.GivenUpgrades += UpgradeOf(rod) - rod.m_nUpgrade;
            rod.m_nUpgrade = UpgradeOf(rod);
            rod.m_strAttr = PropCommon.UpgradeExtraAttr(rod.m_strAttr, rod.m_nUpgrade, true);
        }
        if (Owned(Packs.SpecialReel) is { } reel)
            reel.m_nCount += _NaiJiuJiaCount;
        EquipInfo.ResetEquipAttrSet();
    }

    static Steps Celebrate()
    {
        // It stays for the fireworks, but must not sell beyond its limit meanwhile.
        if (SingleView<ViewTiny_SpecialRepairs>.IsLifeOn(needRunning: false))
            SingleView<ViewTiny_SpecialRepairs>.Instance.m_btnBuy.isEnabled = false;
        for (int i = 0; i < Fireworks; i++)
        {
            RoleValueCtrl.PlayFireWork(true);
            yield return Seconds(FireworkSeconds);
            RoleValueCtrl.PlayFireWork(false);
            if (i == 0)
                Resources.Make("UI/Common/ShopBuyResult", UI_Root.IViewTiny).Destroy(BannerSeconds);
        }
        yield return Seconds(CloseAfter);
        CloseIfOpen<ViewTiny_SpecialRepairs>();
    }
}
