// Servers and phone misbehave as blindly as the monkey taps.
public sealed partial class Monkey
{
    static readonly Fault[] faults =
    [
        Fault.Cut, Fault.Silent, Fault.Refuse, Fault.Twice, Fault.Late(1), Fault.Late(4), Fault.Late(8), Fault.Status(500),
        Fault.Says(""), Fault.Says("{}"), Fault.Says("null"), Fault.Says("timeout"), Fault.Says("\"#*,_\""),
    ];

    /// <summary>
    /// Cancel and AfterRestart are for the phone alone; the servers' list has neither.
    /// </summary>
    static readonly Fault[] phoneFaults =
    [
        Fault.Cut, Fault.Silent, Fault.Refuse, Fault.Cancel, Fault.Twice, Fault.AfterRestart, Fault.Late(3), Fault.Late(8), Fault.Late(25),
        Fault.Says(""), Fault.Says("{}"),
    ];

    static readonly string[] giftCodes = [Partner.GiftCodeService.Welcome, "pack101", "pack102", "pack103", "pack104", "allgone"];

    static readonly Func<Component?>[][] tillRoutes =
    [
        [JewelPlus, Ware],
        [JewelPlus, () => InFront<ViewTiny_BuyJewel>(shop => shop.m_packs[2].bgBtn)],
        [Counter<EnergyValue>],
        [() => Spot.m_btnFailedGift, PackButton],
    ];

    /// <summary>
    /// Pick gives each row the same chance, so a repeated row is a weight: the go button gets two
    /// of five.
    /// </summary>
    static readonly Func<Component?>[][] onlineRoutes =
    [
        [() => Spot.m_btnMap, ContestGate, OwnTier, InOpenSession(row => row.m_btnGo)],
        [() => Spot.m_btnMap, ContestGate, OwnTier, InOpenSession(row => row.m_btnGo)],
        [() => Spot.m_btnMap, ContestGate, OwnTier, InOpenSession(row => row.m_btnRow)],
        [() => Spot.m_btnMap, ContestGate, OwnTier, InSessions(list => list.m_list.Reveal<GameEntryInfoItem>(0).m_btnInfo)],
        [() => Spot.m_btnMap, () => Gate("_Gate_Friends")],
    ];

    static Component? ContestGate() => Gate("_Gate_Contest");

    /// <summary>
    /// Levels up to 16 go to tier 0, 17 to 31 to tier 1, and 32 and above to tier 2.
    /// </summary>
    static Component? OwnTier() => InFront<ViewTiny_Contests>(screen => screen.m_tiers[Player.m_nLevel switch { < 17 => 0, < 32 => 1, _ => 2 }].m_btnGoIn);

    /// <summary>
    /// The step is built once, but looks at the screen each time a route comes to it. The count is
    /// checked before button runs, for an empty list has no row to offer; null ends the route in
    /// Follow.
    /// </summary>
    static Func<Component?> InSessions(Func<ViewTiny_GameEntryInfo, Component> button) =>
        () => OpenPopups.Top is ViewTiny_GameEntryInfo list && list.m_list.Count > 0 ? button(list) : null;

    static Func<Component?> InOpenSession(Func<GameEntryInfoItem, Component> button) => InSessions(list => button(Session.OpenSession(list)));

    static Component Counter<T>() where T : RoleValue => ViewInner_CommonTop.Instance.Node.AllBelow<T>()[0].m_btnToEvt;

    (int, Action)[] Mischief() =>
    [
        (10, () => Upset(Pick(["*", "*", "gameEntry/", "social/", "rank/", "payment/"]), Pick(faults))), (6, UpsetThePhone),
        (8, GoToTheTill), (2, RedeemACode),
        (Edition.Current.contests ? 20 : 0, () => Follow(Pick(onlineRoutes))), (Edition.Current.contests ? 8 : 0, HurryTheContest),
    ];

    /// <summary>Any call that the game has made so far, or one that matters.</summary>
    void UpsetThePhone()
    {
        // Distinct leaves the calls in the order they were first heard, so the same seed picks the
        // same one. With two calls heard, Pick has 2 + 4 names and half of them are video; with
        // none heard, three quarters.
        var made = game.Partners!.Heard.Where(call => call.Door == Door.Phone).Select(call => $"{call.Target}/{call.Name}").Distinct();
        string whom = Pick([.. made, "video", "video", "video", Partner.Stores.Login]);
        // A handler is there or not: a phone gives it no other name.
        Upset(whom, whom.EndsWith("/GetHandler") ? Fault.Cut : Pick(phoneFaults));
    }

    void GoToTheTill()
    {
        // The fault is laid before the walk, so that it already waits when the route's last tap
        // asks for payment.
        if (OneIn(2))
            Upset(Partner.Stores.Pay, Pick(phoneFaults));
        Follow(Pick(tillRoutes));
    }

    void RedeemACode()
    {
        // Follow may stop short, and its closing Enter may shut what it opened, so the screen, its
        // code entry and the button are checked again below.
        Follow([() => ViewInner_CommonTop.Instance.m_btnAvatar]);
        if (OpenPopups.Top is not ViewTiny_Setting settings || settings.m_cdk == null || !Overseer.CanTouch(settings.m_cdk.m_sure.col))
            return;
        settings.m_cdk.m_Input.Text = Pick(giftCodes);
        Tap(settings.m_cdk.m_sure.col);
    }

    void Upset(string whom, Fault fault)
    {
        Note($"{whom} will answer {fault.Kind} {fault.Text}{(fault.Seconds > 0 ? fault.Seconds : "")}");
        game.Partners!.Next(whom, fault);
    }

    /// <summary>Fifteen minutes are longer than most of its games.</summary>
    void HurryTheContest()
    {
        if (!Contest.IsPlayed)
            return;
        Note("the contest's last seconds");
        // Puts the game's time 0 to 14 seconds before the end, so that the finish falls among the
        // moves that follow.
        User.m_strGameTime = VemuUtil.DateToStr(Contest.End.AddSeconds(-dice.Next(15)));
    }
}
