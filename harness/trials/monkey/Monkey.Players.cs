// Whose game the monkey gets hold of: the samples, and players who are short of something.
public sealed partial class Monkey
{
    /// <summary>
    /// The constructor compares the player's name with this to start the feast, so the table must
    /// use the same constant.
    /// </summary>
    const string AtTheFeast = "at the Christmas feast";

    /// <summary>
    /// The constructor takes entry seed % Length, so a seed stands for a player: of these 28, seed
    /// 5 is "no gold" and seed 29 is "trader". A new entry, even at the end, changes whom later
    /// seeds play. Spoil runs on the booted sample, and a restart follows it.
    /// </summary>
    public static readonly (string Name, string? Sample, Action? Spoil)[] Players =
    [
        ("new", null, null),
        ("trader", "trader", null),
        ("angler", "angler", null),
        ("rich", "rich", null),
        ("master", "master", null),
        ("no gold", "trader", () => Player.m_nGold = 0),
        ("no jewels", "rich", () => Player.m_nJewel = 0),
        ("no energy", "trader", () => Player.m_nEnergy = 0),
        ("nothing at all", "rich", Ruin),
        ("full bag", "rich", () => FillBag(free: 0)),
        ("one free slot", "trader", () => FillBag(free: 1)),
        ("worn-out rod and reel", "rich", WearOut),
        ("last lure and line", "rich", LeaveOneCast),
        ("beyond the top level", "master", () => Player.m_iExp = GameData.ListLevel[^1].m_iNeedExpToThisLv * 2),
        ("about to open a place", "trader", () => Player.m_iExp = GameData.GetMinExp(MapInfo.PlaceAt(1).m_iRequireLv) - 1),
        ("keys and coupons", "rich", GiveKeysAndCoupons),
        ("largest bag, full", "master", () => FillBag(free: 0)),
        ("a rod beyond repair", "trader", () => Wield("Rod_0016_01", durability: 1)),
        ("an outgrown rod beyond repair", "rich", () => Wield("Rod_0016_01", durability: 0)),
        ("a rod near its last upgrade", "master", () => Wield("Rod_0017_01", durability: 1, upgrade: PropCommon.GetPropRod("Rod_0017_01").m_nRodMaxUpgNum - 1)),
        ("one paid draw left", "rich", () => Player.m_iKingChestNum = Player.m_iSilverChestNum = StandardTrade.OpenCounterTop - StandardTrade.OpensPerBand + 1),
        ("about to outgrow the chests", "trader", () => Player.m_iExp = GameData.GetMinExp(16) - 1),
        ("one fish from a challenge's prize", "rich", () => User.StateSaveChanllenge(0, FiveFishState.FishFive)),
        ("an evening of championships", "rich", OpenChampionships),
        (AtTheFeast, "rich", null),
        ("full tanks", "trader", () => Session.Stock(UserInfo.AquaData.m_strMainAquaID, Enumerable.Repeat("Fish_01_01_02", 12), TimeSpan.FromHours(5))),
        ("a beginner for many casts", null, () => UserInfo.PlayData.m_nCastingCnt = -50),
        ("a newcomer", SamplePlayer.Newcomer, null),
    ];

    static void SetCounts(int count, params PropType[] kinds)
    {
        // Works on what is equipped, by its UID. For a rod or reel the count is its durability,
        // for a lure or line how many are left.
        foreach (var kind in kinds)
            User.SetItemCount(Player.m_EquipOnEquip.UidOf(kind), count);
    }

    static void WearOut() => SetCounts(0, PropType.PT_Rod, PropType.PT_Reel);

    static void LeaveOneCast() => SetCounts(1, PropType.PT_Lure, PropType.PT_Line);

    public static void OpenChampionships()
    {
        Player.championshapeIsOpen = true;
        Session.WaitForEvening();
    }

    static void Ruin()
    {
        WearOut();
        LeaveOneCast();
        Player.m_nGold = Player.m_nJewel = Player.m_nEnergy = 0;
    }

    static void Wield(string rodId, int durability, int upgrade = 0)
    {
        var rod = new GeneralProp { m_strPropID = rodId, m_nCount = durability, m_nUpgrade = upgrade };
        User.AddItem_Enhance(rod);
        // The rod must be in the bag before it can be put in hand, so its UID is read only after
        // it has been added.
        User.EquipItem(rod.m_nPropUID);
    }

    public static void FillBag(int free)
    {
        // Adds and never removes: with 4 slots free and a target of 1 it adds three rods, and a
        // bag that is already as full as asked stays as it is. It ends because each rod takes a
        // slot of its own.
        while (BagExtension.FreeSlots > free)
            User.AddItem_Enhance(new GeneralProp { m_strPropID = "Rod_0002_01", m_nCount = 5 });
    }

    public static void GiveKeysAndCoupons()
    {
        Player.m_iBoxKey_Copper = Player.m_iBoxKey_Silver = Player.m_iBoxKey_King = 2;
        // Twenty hours by the game's own clock. Minimise and PassMidnight move that clock, so the
        // coupons can run out during play.
        string expiry = VemuUtil.DateToStr(Clock.Now.AddHours(20));
        foreach (string discount in (string[])["5", "8", "9.8"])
        {
            User._NewCouponData("Coupon_upgrade_0001", expiry, CouponType.Coupon_Upgrade, discount);
            User._NewCouponData("Coupon_refit_0001", expiry, CouponType.Coupon_Refit, discount);
        }
        // Rows of this table can be null, so the first real one is taken; First throws if there is
        // none.
        User._NewCouponData(PropCommon.m_listPropCouponBox.First(row => row != null).m_strID, expiry, CouponType.Coupon_Chest, "");
    }
}
