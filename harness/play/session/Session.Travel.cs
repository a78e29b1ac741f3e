// The ways from the spot to the map, the fish book and other places, and back, by pointer.
public sealed partial class Session
{
    /// <summary>For a screen to stand, and its buttons to listen.</summary>
    const float SettleTime = 1;

    public ViewTiny_Map OpenMap()
    {
        OpenFromSpot(InGameUICtrl.InGameAction.m_btnMap, CurrUIView.Map);
        return ViewTiny_Map.Instance;
    }

    public UI_FishBook OpenBook()
    {
        OpenFromSpot(InGameUICtrl.InGameAction.m_btnHandBook, CurrUIView.FishBook);
        return UI_FishBook.Instance;
    }

    /// <summary>On the open map: turns to the place's page and taps it.</summary>
    public ViewTiny_PassStart OpenPlace(int index)
    {
        var map = ViewTiny_Map.Instance;
        int page = index / ViewTiny_Map.PlacesOnPage;
        if (page != map.bg.Page)
            TapAndSettle(page > map.bg.Page ? map.m_btnNextPage : map.m_btnPreviousPage);
        TapAndSettle(map.maps[index].button);
        return ViewTiny_PassStart.Instance;
    }

    /// <summary>From the spot to an open place, until one can fish there.</summary>
    public void TravelTo(int index)
    {
        OpenMap();
        Go(OpenPlace(index));
    }

    public void Go(ViewTiny_PassStart panel) => Depart(panel.m_btnGoScene);

    /// <summary>From the spot to the first lesson, which waits for a cast.</summary>
    public void RepeatLessons()
    {
        var map = OpenMap();
        map.bg.TurnTo(0, atOnce: true);
        Tap(map.tutorBtn);
        Until(() => Lesson.Step == VeMu_TutorialEvent.VeMu_TutorialReadyEvent && IsPlayable);
    }

    /// <summary>Taps a button that begins a journey, and waits until one can fish.</summary>
    public void Depart(Component button)
    {
        Tap(button);
        Until(() => View_Loading.Run);
        Until(() => IsPlayable);
        Wait(SettleTime);
        AnswerQuests();
    }

    /// <summary>Waits until what the tap opens stands, and the button listens again.</summary>
    public void TapAndSettle(Component widget)
    {
        Tap(widget);
        Wait(SettleTime);
        Until(() => !ViewMask.IsLock);
    }

    /// <summary>Until the match is ready again. A video that is offered on the way is declined.</summary>
    public void AwaitReady() => Until(() =>
    {
        if (ViewTiny_AdSellFish.Instance != null && OpenPopups.Top != null)
            Dismiss(OpenPopups.Top);
        return Match == STATE_INGAME.Ready;
    }, what: "the match is ready");

    public void ReturnToSpot()
    {
        AwaitReady();
        ClosePopups();
        Until(() => ViewInner_InGameAction.Instance.IsAtRest && !ViewMask.IsLock);
    }

    /// <summary>Closes what greets the player, until he stands at the spot undisturbed.</summary>
    public Session Settle()
    {
        Wait(3);
        ReturnToSpot();
        return this;
    }

    void OpenFromSpot(Component entry, CurrUIView screen)
    {
        Wait(SettleTime);
        Tap(entry);
        Until(() => ViewInner_CommonTop.Instance.m_eCurrUI == screen);
    }
}
