// In the online edition the partners misbehave as blindly as the monkey taps.
public sealed partial class Monkey
{
    static readonly Fault[] faults =
    [
        Fault.Cut, Fault.Silent, Fault.Refuse, Fault.Twice, Fault.Late(1), Fault.Late(4), Fault.Late(8), Fault.Status(500),
        Fault.Says(""), Fault.Says("{}"), Fault.Says("null"), Fault.Says("timeout"), Fault.Says("\"#*,_\""),
    ];

    static readonly Func<Component?>[][] onlineRoutes =
    [
        [() => Spot.m_btnMap, ContestGate, OwnTier, InOpenSession(row => row.m_btnGo)],
        [() => Spot.m_btnMap, ContestGate, OwnTier, InOpenSession(row => row.m_btnGo)],
        [() => Spot.m_btnMap, ContestGate, OwnTier, InOpenSession(row => row.m_btnRow)],
        [() => Spot.m_btnMap, ContestGate, OwnTier, InSessions(list => list.m_list.Reveal<GameEntryInfoItem>(0).m_btnInfo)],
        [() => Spot.m_btnMap, () => Gate("_Gate_Friends")],
    ];

    static Component? ContestGate() => Gate("_Gate_Contest");

    static Component? OwnTier() => InFront<ViewTiny_Contests>(screen => screen.m_tiers[Player.m_nLevel switch { < 17 => 0, < 32 => 1, _ => 2 }].m_btnGoIn);

    static Func<Component?> InSessions(Func<ViewTiny_GameEntryInfo, Component> button) =>
        () => OpenPopups.Top is ViewTiny_GameEntryInfo list && list.m_list.Count > 0 ? button(list) : null;

    static Func<Component?> InOpenSession(Func<GameEntryInfoItem, Component> button) => InSessions(list => button(Session.OpenSession(list)));

    void UpsetAPartner()
    {
        var (whom, fault) = (Pick(["*", "*", "gameEntry/", "social/", "rank/"]), Pick(faults));
        Note($"{whom} will answer {fault}");
        game.Partners!.Next(whom, fault);
    }

    /// <summary>Fifteen minutes are longer than most of its games.</summary>
    void HurryTheContest()
    {
        if (!Contest.IsPlayed)
            return;
        Note("the contest's last seconds");
        UserInfo.Instance.m_strGameTime = VemuUtil.DateToStr(Contest.End.AddSeconds(-dice.Next(15)));
    }
}
