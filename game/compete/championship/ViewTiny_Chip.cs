/// <summary>Strengthens the chip, for points or jewels. Each of its three slots has a level of its own, and all add to the same values. It lies over the map.</summary>
public class ViewTiny_Chip : ModeScreen
{
    const string AtLimit = "已达上限";
    /// <summary>
    /// The slides go from -800 through 0 to 800, so the banner enters on one side and leaves on the
    /// other.
    /// </summary>
    const float BannerOut = 800, BannerSlide = 0.35f, BannerStay = 0.8f;

    /// <summary>By slot, from 1.</summary>
    static readonly int[] UnlockLevels = [0, 0, ChipData.unlockLevel2, ChipData.unlockLevel3];

    /// <summary>
    /// The three arrays follow the order of the slots but count from 0: slot 2 is at index 1.
    /// </summary>
    public OnclickEnhance[] slots = [];
    public Node[] lights = [];
    public Label[] unlocks = [];
    public ChipValue base_level, base_hit, base_cd, extra_hit;
    public PriceTag str_normal, str_jewel;
    public Label totalInte;
    public Widget result;

    /// <summary>
    /// The number of the chosen slot, 1 to 3, not a strength.
    /// </summary>
    int selectLevel = 1;
    Routine? banner;

    public static ViewTiny_Chip Instance => SingleView<ViewTiny_Chip>.Instance;

    protected override CurrUIView Current => CurrUIView.Chip;

    /// <summary>
    /// A reference into Player, so that Strength++ raises the stored strength of the chosen slot
    /// itself.
    /// </summary>
    ref int Strength => ref selectLevel == 1 ? ref Player.chipStrLevel1 : ref selectLevel == 2 ? ref Player.chipStrLevel2 : ref Player.chipStrLevel3;
    /// <summary>
    /// Looked up again at each use. The row of the present strength holds the price and the gains
    /// of the next step.
    /// </summary>
    ChipData selectData => ChipData.GetData(selectLevel, Strength);
    /// <summary>
    /// The limit itself may still be passed once: with a limit of 10, strength 10 goes on to 11 and
    /// stops there. GetData needs a row for that last strength too, since SetUI reads one even
    /// then.
    /// </summary>
    bool isLimited => Strength > ChipData.limitlevels[selectLevel];

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (index, slot) in slots.Index())
            slot.onClick = _ => RefershShow(index + 1);
        str_jewel.m_btn.onClick = _ => StrenthByJewel();
        str_normal.m_btn.onClick = _ => StrenthByInte();
    }

    public override void In()
    {
        base.In();
        // The banner may still be active from an earlier visit.
        result.Node.Active = false;
        foreach (var (index, label) in unlocks.Index())
        {
            // Shown only while the slot is locked. Slot 1 needs level 0.
            label.Node.Parent!.Active = Player.m_nLevel < UnlockLevels[index + 1];
            label.Text = LocalizationFish.Get("_LvShow", UnlockLevels[index + 1]);
        }
        RefershShow(selectLevel);
    }

    public override void Exit() => PreStart.GoCoroutine(_OnBack(ViewTiny_Map.Instance.Uncover));

    public void RefershShow(int slot)
    {
        // A locked slot leaves selectLevel alone, so the values on show and both buttons stay with
        // the slot chosen before.
        if (Player.m_nLevel < UnlockLevels[slot])
        {
            CommonUIReminder.ShowCommonMark("_Level_Open", arg: UnlockLevels[slot]);
            return;
        }
        selectLevel = slot;
        foreach (var (index, light) in lights.Index())
            light.Active = index == slot - 1;
        SetUI();
    }

    /// <summary>
    /// The limit is tested before the price, so nobody is asked to buy jewels for a step that can't
    /// be taken. With a price of 50 and 30 jewels, the popup is told of the missing 20.
    /// </summary>
    public void StrenthByJewel()
    {
        int price = selectData.cost_jewel;
        if (isLimited)
            CommonUIReminder.ShowCommonMark(AtLimit);
        else if (Player.m_nJewel < price)
            ViewTiny_Common.FastType_NotEnoughCash(price - Player.m_nJewel);
        else
            Strengthen(jewels: price);
    }

    public void StrenthByInte()
    {
        if (isLimited)
            CommonUIReminder.ShowCommonMark(AtLimit);
        else if (Player.championshapesIntegral < selectData.cost_inte)
            OfferChampionships();
        else
            Strengthen(points: selectData.cost_inte);
    }

    void SetUI()
    {
        var row = selectData;
        // At the limit this 0 turns every gain shown beside a present value into 0.
        int steps = isLimited ? 0 : 1;
        base_level.Show(Strength, steps);
        base_hit.Show(Player.chipBaseHit, steps * row.hit);
        // Whole minutes are shown as hours and minutes: 125 becomes 2:05.
        base_cd.Show(Player.chipBaseCd, steps * row.cd, minutes => $"{minutes / 60}:{minutes % 60:00}");
        extra_hit.Show(Player.chipExtraHit, steps * row.extraHit);
        totalInte.Text = $"{Player.championshapesIntegral:n0}";
        str_normal.m_btn.SetText(isLimited ? AtLimit : "普通强化");
        str_jewel.m_btn.SetText(isLimited ? AtLimit : "钻石强化");
        str_normal.Show(PriceTag.Points, row.cost_inte, row.cost_inte);
        str_jewel.Show(PriceTag.Jewels, row.cost_jewel, row.cost_jewel);
    }

    /// <summary>
    /// Checks nothing itself: the callers have tested the limit and the balance, and each passes
    /// just one of the two prices.
    /// </summary>
    void Strengthen(int points = 0, int jewels = 0)
    {
        // Kept before Strength++, after which selectData would give the gains of the following
        // step.
        var row = selectData;
        using (UserInfo.OneTrade())
        {
            Player.championshapesIntegral -= points;
            Player.m_nJewel -= jewels;
            Strength++;
            Player.chipBaseHit += row.hit;
            Player.chipBaseCd += row.cd;
            Player.chipExtraHit += row.extraHit;
            EquipInfo.RefreshUserDamage();
            UserInfo.SaveNow("Chip");
        }
        SetUI();
        // A run still under way would otherwise reach its last line and hide the banner in the
        // middle of the new one.
        StopRoutine(banner);
        banner = StartRoutine(Celebrate());
    }

    Steps Celebrate()
    {
        RoleValueCtrl.PlayFireWork(true, true);
        var node = result.Node;
        // A slide left from an interrupted run would pull the node away from the starting point
        // set next.
        Tween.KillAll(node);
        node.Position = node.Position with { X = -BannerOut };
        node.Active = true;
        yield return NextFrame;
        node.MoveXTo(0, BannerSlide).With(Ease.InCubic);
        // The slide in is not waited for, so these 0.8 seconds include its 0.35, and the banner
        // rests for about 0.45.
        yield return Seconds(BannerStay);
        yield return node.MoveXTo(BannerOut, BannerSlide);
        node.Active = false;
    }

    void OfferChampionships()
    {
        var box = ViewTiny_Common.InstantiateIt();
        box.ContentText("资源不足,可通过锦标赛获得大量强化资源,是否前往?");
        box.m_btnClose.Node.Active = false;
        box.BtnType(isOnce: false);
        box.Btn1Text("_Btn_Sure");
        box.ActJudge2 = _ => box.Hide();
        box.ActJudge1 = (_, _) =>
        {
            box.Hide();
            PreStart.GoCoroutine(_OnBack(GoToList));
        };
        box.Show();

        // Takes the place of the plain Uncover in Exit, so it must uncover the map itself before
        // it opens the championships.
        static void GoToList()
        {
            ViewTiny_Map.Instance.Uncover();
            UI_MainMenu.Instance.GoChampionshapes();
        }
    }
}
