// Contests, friends and leaderboards, by pointer.
public sealed partial class Session
{
    /// <summary>From an ordinary spot to the three tiers.</summary>
    public ViewTiny_Contests OpenContests()
    {
        OpenMap();
        return OpenGate<ViewTiny_Contests>("_Gate_Contest");
    }

    /// <summary>On the tiers. A prize may lie over the list.</summary>
    public ViewTiny_GameEntryInfo OpenTier(int tier)
    {
        TapAndSettle(ViewTiny_Contests.Instance.m_tiers[tier].m_btnGoIn);
        return SingleView<ViewTiny_GameEntryInfo>.Instance;
    }

    public static GameEntryInfoItem OpenSession(ViewTiny_GameEntryInfo list) => list.m_list.Reveal<GameEntryInfoItem>(list.NowOpenGameIdx);

    /// <summary>From an ordinary spot to the water of the session that is open.</summary>
    public void JoinContest(int tier)
    {
        OpenContests();
        Depart(OpenSession(OpenTier(tier)).m_btnGo);
        ReturnToSpot();
    }

    /// <summary>From an ordinary spot.</summary>
    public ViewTiny_Friend OpenFriends()
    {
        OpenMap();
        return OpenGate<ViewTiny_Friend>("_Gate_Friends");
    }

    /// <summary>On the friends' screen: taps a button of a row, and waits until the back end has heard of it.</summary>
    public void TapFriend(int row, Func<ViewItem_FriendInfo, Component> button)
    {
        var line = ViewTiny_Friend.Instance.m_list.Reveal<ViewItem_FriendInfo>(row);
        Step();
        TapAndSettle(button(line));
        Wait(SettleTime);
    }

    /// <summary>From an ordinary spot to a fish's page in the book, with the buttons of its boards pulled out.</summary>
    public ViewInner_BookRank OpenBookBoards(string fishId)
    {
        OpenBook();
        Wait(SettleTime);
        Until(() => !ViewMask.IsLock);
        var page = SingleView<ViewTiny_HandBookFishInfo>.Instance;
        page.Show(fishId, bGotFish: true);
        Wait(SettleTime);
        var drawer = page.Node.GetBelow<ViewInner_BookRank>();
        TapAndSettle(drawer.m_btnLa);
        return drawer;
    }

    /// <summary>Drags a list past its bottom or its top.</summary>
    public void Pull(LongList list, bool bottom)
    {
        list.Value = bottom ? 1 : 0;
        Step();
        Press(MiddleOf(list.Node.Parent!));
        Move(new(0, bottom ? 300 : -300), steps: 12);
        Release();
        Wait(SettleTime);
    }
}
