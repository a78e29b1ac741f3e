// The ways from the spot to the map, the fish book and other places, by pointer.
public sealed partial class Session
{
    const float Settle = 1;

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

    /// <summary>Taps a button that begins a journey, and waits until one can fish.</summary>
    public void Depart(Component button)
    {
        Tap(button);
        Until(() => View_Loading.Run);
        Until(() => IsPlayable);
        Wait(Settle);
        AnswerQuests();
    }

    /// <summary>Waits until what the tap opens stands, and the button listens again.</summary>
    public void TapAndSettle(Component widget)
    {
        Tap(widget);
        Wait(Settle);
        Until(() => !ViewMask.IsLock);
    }

    void OpenFromSpot(Component entry, CurrUIView screen)
    {
        Wait(Settle);
        Tap(entry);
        Until(() => ViewInner_CommonTop.Instance.m_eCurrUI == screen);
    }
}
