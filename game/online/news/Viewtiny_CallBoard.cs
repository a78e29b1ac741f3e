using static CallBoardCSProtocal;
using static CallBorad_QueueAndData;

/// <summary>The announcement board. Once a run it walks through the server's announcements: each is a page, or opens an offer.</summary>
public sealed partial class Viewtiny_CallBoard : IView_Tiny, QueueTiny
{
    const float TurnAfter = 0.25f, CloseSeconds = 0.2f, BetweenPages = 0.3f;
    /// <summary>With nothing on screen for so long, the walk has ended or waits for a delivery.</summary>
    const float LongestGap = 0.6f;

    public CallBoardItem item;
    public OnclickEnhance m_btnClose;

    bool b_in;

    public static Viewtiny_CallBoard Instance => SingleView<Viewtiny_CallBoard>.Instance;

    public ActionDefault? Act_QueueOut { get; set; }

    static bool IsDue => User.isfirstshowcallboard && !PreStart.FirstGuide;
    static bool SpotIsAtRest => UISceneManager.IsInGame && ViewInner_InGameAction.Instance.IsAtRest;

    /// <summary>Lets the whole board wait for its turn. (<see cref="specialIn"/> shows one page at once.)</summary>
    public void SpecialIn() => ViewQueue.Add(this);

    /// <summary>It keeps its turn for the whole walk, so that no other pop-up comes between two pages.</summary>
    public Steps Act_QueueIn()
    {
        if (IsDue && SpotIsAtRest)
            yield return UI_Root.Run(AfterPause(TurnAfter, null));
        if (IsDue && SpotIsAtRest)
        {
            Show();
            yield return Quiet(LongestGap);
        }
        Act_QueueOut?.Invoke();
        // A late reply must not break into a cast.
        if (!IsDue)
            yield break;
        yield return Until(() => SpotIsAtRest);
        SpecialIn();
    }

    public void Show()
    {
        User.isfirstshowcallboard = false;
        CreatNewListData();
        if (CallBoardDatas.Count == 0)
            CommonUIReminder.ShowCommonMark("_Server_ConnectFailed");
        OpenUIByIndex(0);
    }

    public void OpenUIByIndex(int order)
    {
        if (CanUseBoardDatas.ElementAtOrDefault(order) is not { } announcement)
            EndWalk();
        else if (announcement.CurrentUIEnum is >= TextBtn_One and <= ImageAndTextBtn_Two)
            ShowPage(announcement);
        // It has nothing to say, but waits for the player like a page.
        else if (announcement.CurrentUIEnum == ActivityList)
            ShowPage(new() { CurrentUIEnum = TextBtn_One });
        else
            Offer(announcement.CurrentUIEnum);
    }

    /// <summary>Shows the page of the jewel activity, at once and alone. (<see cref="SpecialIn"/> queues the board.)</summary>
    public void specialIn() => ShowPage(new() { CurrentUIEnum = ImageBtn_One, Button_Name_1 = LocalizationFish.Get("_Copy_PublicNum") });

    public override void OnTinyEscape() => CloseUI(() => UI_Root.Run(AfterPause(BetweenPages, WalkOn)));

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnClose.onClick = item.BtnClose.onClick = item.BtnCloset_Only.onClick = _ => OnTinyEscape();
        item.SpecialBtn.onClick = _ => CloseUI(OpenJewelShop);
        item.BtnReturn.onClick = _ => CloseUI(() => Follow(item.Mydata));
    }

    /// <summary>Waits until all other pop-ups have gone. Nothing can be opened in the pause, or the board would come below it.</summary>
    static Steps AfterPause(float seconds, ActionDefault? next)
    {
        do
        {
            yield return Until(() => OpenPopups.Top == null);
            using (ViewMask.Hold())
                yield return Seconds(seconds);
        }
        while (OpenPopups.Top != null);
        next?.Invoke();
    }

    static Wait Quiet(float seconds)
    {
        double since = Clock.Time;
        return Until(() => Clock.Time - (since = OpenPopups.Top == null ? since : Clock.Time) >= seconds);
    }

    static void EndWalk()
    {
        if (User.firstInGame && !PreStart.FirstGuide && !TUI_WorldSphere.sm_bTutorial)
            TUI_WorldSphere.Instance.SpecliGiftShow(true);
        User.firstInGame = false;
    }

    void WalkOn() => OpenUIByIndex(++CurrentBoardQueueIndex);

    void ShowPage(CallBoardItemData page)
    {
        Node.Active = true;
        item.Init(page, isspecialin: page.CurrentUIEnum == ImageBtn_One);
        if (!b_in)
            PopUp();
        b_in = true;
    }

    void CloseUI(ActionDefault act)
    {
        if (!b_in)
            return;
        b_in = false;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        ViewEffectCtrl.Close_TinyA1(this, act);
        ViewMask.LockSecond(CloseSeconds + BetweenPages);
    }

    /// <summary>The second button of a page.</summary>
    void Follow(CallBoardItemData page)
    {
        if (page.NexUIEnum == FirstPayGift && PackOffers.IsOffered(Packs.NewHand))
            PackOffers.ShowFirstPurchase(Place, fromBoard: true);
        else if (page.NexUIEnum == JewelStore)
            OpenJewelShop();
        else if (page.NexUIEnum == WeixinNumber)
            specialIn();
        else if (page.NexUIEnum == GoUrl)
            Device.OpenPage(page.WebUrl);
        else if (page.NexUIEnum == Null)
            WalkOn();
    }
}
