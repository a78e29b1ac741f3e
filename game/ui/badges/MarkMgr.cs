/// <summary>The badges on buttons. Screens sign the places; everybody else raises and lowers badges by their type.</summary>
public partial class MarkMgr : Component
{
    /// <summary>The name of the child that a screen removes when the voucher is spent.</summary>
    public const string CouponMark = "CouponMark";

    public static MarkMgr Instance;

    /// <summary>
    /// Being listed here does two things: RefreshMarkKeyInner goes through the type, and Show gives
    /// it a MarkKey with this key id. A type added here needs a case in Waiting too, or its count
    /// is 0 and the refresh lowers it.
    /// </summary>
    static readonly Dictionary<NumMarkType, string> keyIds = new()
    {
        [NumMarkType.Chest_King] = GameData.KingKey,
        [NumMarkType.Chest_Sliver] = GameData.SilverKey,
        [NumMarkType.Chest_Copper] = GameData.CopperKey,
    };

    /// <summary>
    /// Places, not badges: an entry stays when its badge is lowered, so that the badge can be
    /// raised there again.
    /// </summary>
    readonly List<MarkAttr_New> _listMarkNew = [];

    /// <summary>
    /// Setting it moves no badge; IsNew reads it at the next RefreshMarkNew.
    /// </summary>
    public bool m_bShowAquaNew { get; set; }

    protected override void OnCreated()
    {
        Instance = this;
        Enabled = false;
    }

    public void SignMarkNew(MarkAttr_New markNew)
    {
        // Signing the same place twice keeps one entry, and places whose button is gone are
        // dropped here, so the list does not grow as screens come and go. Other places of the same
        // type stay.
        _listMarkNew.RemoveAll(mark => mark == markNew || mark.m_goParent == null);
        _listMarkNew.Add(markNew);
    }

    public void ShowMarkNew_Yes(NumMarkType eType)
    {
        SetMarkFuncAct(eType, true);
        _SetMarkNewActive(eType, true);
    }

    public void ShowMarkNew_No(NumMarkType eType)
    {
        SetMarkFuncAct(eType, false);
        _SetMarkNewActive(eType, false);
    }

    /// <summary>
    /// Reaches all signed places of the type and leaves User.m_iMarkNewShowCount alone. Nothing is
    /// remembered for a type without a place: one signed later is not raised until the next call or
    /// refresh.
    /// </summary>
    public void _SetMarkNewActive(NumMarkType eType, bool bActive)
    {
        foreach (var mark in _listMarkNew)
            if (mark.m_eType == eType)
                Show(mark, bActive);
    }

    /// <summary>Brings the red badges in line with what waits for the player.</summary>
    public void RefreshMarkNew()
    {
        if (TUI_WorldSphere.sm_bChallenge || TUI_WorldSphere.sm_bChristmasActivities)
            return;
        User.ChallengeResetData();
        foreach (var mark in _listMarkNew)
        {
            // Null leaves the badge as it is, which is not the same as false: Activity without
            // User.bLinkNet keeps whatever it shows.
            if (IsNew(mark.m_eType) is not { } isNew)
                continue;
            // Asked before Show below, while m_bAlive still tells of the state before this
            // refresh: a badge that is already up is not counted again.
            if (isNew && !mark.m_bAlive)
                User.m_iMarkNewShowCount++;
            else if (!isNew && mark.m_eType is NumMarkType.Achievement or NumMarkType.HandBook)
                User.m_iMarkNewShowCount = Math.Max(User.m_iMarkNewShowCount - 1, 0);
            Show(mark, isNew);
        }
    }

    public void RefreshMarkChestKey() => ShowWhileAny(NumMarkType.TreasureChest);

    public void RefreshMarkKeyInner()
    {
        foreach (var type in keyIds.Keys)
            ShowWhileAny(type);
    }

    /// <summary>Puts a voucher on a button when the player has one of that type. Null when none was put.</summary>
    public Node Ask_CouponMark(CouponType type, Node parent, Vector3 vec3Pos) => HasCoupon(type) ? VemuUtil.NewCouponMark(parent, vec3Pos) : null!;

    /// <summary>The same for a voucher of either craft.</summary>
    public Node Ask_CouponMark(Node parent, Vector3 vec3Pos) =>
        HasCoupon(CouponType.Coupon_Upgrade) || HasCoupon(CouponType.Coupon_Refit) ? VemuUtil.NewCouponMark(parent, vec3Pos) : null!;

    /// <summary>
    /// With 1 king key, 2 copper keys and no silver one, TreasureChest has 3 waiting and is raised,
    /// while Chest_Sliver has 0 and is lowered.
    /// </summary>
    void ShowWhileAny(NumMarkType type) => _SetMarkNewActive(type, Waiting(type) > 0);

    static int CalcuTreasureChestKey() => Player.m_iBoxKey_King + Player.m_iBoxKey_Silver + Player.m_iBoxKey_Copper;

    /// <summary>
    /// Until GameEntryTime.IsGetNowTime is true the answer is no, and the vouchers are not looked
    /// at.
    /// </summary>
    static bool HasCoupon(CouponType type) =>
        GameEntryTime.IsGetNowTime && User.DirtyData().Exists(coupon => coupon.m_iCouponType == (int)type);

    /// <summary>What a red badge or a key shows.</summary>
    static int Waiting(NumMarkType eType) => eType switch
    {
        NumMarkType.Achievement => AchievementInfo.GetNeedGotRewardNum(),
        NumMarkType.HandBook => UI_FishBook.PopBookNew(),
        NumMarkType.TreasureChest => CalcuTreasureChestKey(),
        NumMarkType.Chest_King => Player.m_iBoxKey_King,
        NumMarkType.Chest_Sliver => Player.m_iBoxKey_Silver,
        NumMarkType.Chest_Copper => Player.m_iBoxKey_Copper,
        _ => 0,
    };

    /// <summary>Null for the types that only their own screens raise and lower.</summary>
    bool? IsNew(NumMarkType type) => type switch
    {
        NumMarkType.Sign => SignBook.Waits,
        NumMarkType.Aquarium => m_bShowAquaNew,
        NumMarkType.Achievement or NumMarkType.HandBook => Waiting(type) > 0,
        NumMarkType.Activity when User.bLinkNet => User.PayActivitysCount > 0,
        NumMarkType.Challenge => User.HasChallengeNews,
        _ => null,
    };

    static void SetMarkFuncAct(NumMarkType type, bool show)
    {
        if (type is NumMarkType.Aquarium or NumMarkType.Achievement or NumMarkType.TreasureChest or NumMarkType.HandBook)
            User.m_iMarkNewShowCount += show ? 1 : -1;
    }

    void Show(MarkAttr_New mark, bool show)
    {
        // A button that is gone counts as a lowering, so no badge is made under it.
        if (!show || mark.m_goParent == null)
        {
            if (mark.m_bAlive)
                mark.m_goMark.DestroyNow();
        }
        else if (mark.m_eType == NumMarkType.TreasureChest)
            BadgeOf<MarkKey>(mark, "MarkKey").ShowOnEntry();
        else if (keyIds.TryGetValue(mark.m_eType, out string? keyId))
            BadgeOf<MarkKey>(mark, "MarkKey").ShowOnChest(keyId, Waiting(mark.m_eType));
        else
            BadgeOf<MarkBadge>(mark, "MarkNew").Show(Waiting(mark.m_eType));
    }

    static T BadgeOf<T>(MarkAttr_New mark, string view) where T : Component
    {
        // The view matters only when a badge is made; one that is alive is reused. A type must
        // therefore keep to one view, or Get looks for a component that the badge was not made
        // with.
        if (!mark.m_bAlive)
            mark.m_goMark = _CreateMark_New(mark.m_goParent, mark.m_vBornPos, view);
        return mark.m_goMark.Get<T>();
    }

    static Node _CreateMark_New(Node tmParent, Vector3 vPos, string strName)
    {
        var badge = Resources.Make("UI/Common/" + strName, tmParent);
        badge.Name = tmParent.Name;
        badge.Position = vPos;
        return badge;
    }
}
