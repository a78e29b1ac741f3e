// The challenge and the championships, by pointer.
public sealed partial class Session
{
    /// <summary>From an ordinary spot to the chapters.</summary>
    public ViewTiny_Challenge OpenChallenges()
    {
        OpenFromSpot(InGameUICtrl.InGameAction.m_btnChallenge, CurrUIView.Challenge);
        Wait(SettleTime);
        return ViewTiny_Challenge.Instance;
    }

    /// <summary>On the chapters: turns to the place's page and taps it.</summary>
    public ViewTiny_ChallengeShow OpenStage(int index)
    {
        var chapters = ViewTiny_Challenge.Instance;
        int page = index / ViewTiny_Challenge.PlacesOnPage;
        if (page != chapters.m_pages.Page)
            TapAndSettle(page > chapters.m_pages.Page ? chapters.m_btnNextPage : chapters.m_btnPreviousPage);
        TapAndSettle(chapters.m_arrChallengePlaces[index].button);
        return Popup<ViewTiny_ChallengeShow>();
    }

    /// <summary>From an ordinary spot to the water of a challenge that is under way.</summary>
    public void StartChallenge(int index)
    {
        OpenChallenges();
        Depart(OpenStage(index).m_btnPlaces);
    }

    /// <summary>A challenge's cast is a single press. Waits until the target is on the hook.</summary>
    public void HookTarget()
    {
        Aim();
        Until(() => Match == STATE_INGAME.Braking);
    }

    /// <summary>From an ordinary spot and back: casts until the five fish are landed, and then takes the prize.</summary>
    /// <param name="mayCast">Asked before each cast; it must see to energy and tackle.</param>
    public List<Cast> PlayChallenge(int index, Angler angler, Func<bool> mayCast)
    {
        var stage = new ChallengeStage(index);
        List<Cast> casts = [];
        if (stage.IsUnderWay)
            StartChallenge(index);
        while (stage.IsUnderWay && mayCast())
            casts.Add(Cast.Play(this, angler));
        GoHome();
        if (stage.State != FiveFishState.Complete)
            return casts;
        OpenChallenges();
        CollectPrize(OpenStage(index));
        GoHome();
        return casts;
    }

    public void CollectPrize(ViewTiny_ChallengeShow panel)
    {
        TapAndSettle(panel.m_btnPlaces);
        TapAndSettle(Popup<ViewTiny_ChallengeReward>().m_btnSure);
        Wait(SettleTime);
    }

    /// <summary>Spends the day's reset on the place of this panel.</summary>
    public void ResetChallenge(ViewTiny_ChallengeShow panel)
    {
        Tap(panel.m_btnPlaces);
        TapAndSettle(Popup<ViewTiny_ChallengeReset>().m_btnSure);
    }

    /// <summary>Sets the clock into the hours of the championships.</summary>
    public static void WaitForEvening() => Clock.Now = Clock.Now.Date.AddHours(19);

    /// <summary>On the open map: taps one of the buttons that an edition adds.</summary>
    /// <param name="gate">The key of its caption.</param>
    public T OpenGate<T>(string gate) where T : IView_Tiny
    {
        TapAndSettle(ViewTiny_Map.Instance.GateButton(gate));
        return Popup<T>();
    }

    /// <summary>From an ordinary spot to the water of the championship that is open, until its rules show.</summary>
    public ViewTiny_ChampionshapeDetail StartChampionship()
    {
        OpenMap();
        Depart(OpenGate<ViewTiny_Championshapes>("_Gate_Championship").Cells[0].button);
        CloseUpTo<ViewTiny_ChampionshapeDetail>();
        return Popup<ViewTiny_ChampionshapeDetail>();
    }

    /// <summary>Out of any mode and its screens, to the ordinary spot.</summary>
    public void GoHome()
    {
        ReturnToSpot();
        if (TUI_WorldSphere.InOtherMode)
            Tap(InGameUICtrl.InGameAction.m_btnLeave);
        ClosePopups();
        Until(() => IsPlayable);
        ReturnToSpot();
    }
}
