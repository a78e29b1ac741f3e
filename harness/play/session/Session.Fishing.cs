// An angler's hand: it only presses and releases the reel button.
public sealed partial class Session
{
    const float LongestFight = 180, PopupTime = 0.8f;

    public static readonly Vector2 ReelButton = new(0, -408);

    /// <summary>The button that sells a fish, or takes what is none.</summary>
    public static Component WayOutOfCatch =>
        new[] { Endings.Catch.m_btnSell, Endings.Catch.m_btnChampionshapesNext, Endings.Catch.m_btnRelease, Endings.Catch.m_btnNextForTut }
            .FirstOrDefault(button => button.Node.ActiveInTree, Endings.Catch.m_btnTake);

    public static STATE_INGAME Match => InGameStateCtrl.GETCurrent;

    /// <summary>The first press: the cast meter runs.</summary>
    public void Aim()
    {
        Until(() => ViewInner_InGameAction.Instance.IsAtRest && !ViewMask.IsLock);
        Step(2);
        AnswerQuests();
        Tap(ReelButton);
        Until(() => !ViewInner_InGameAction.Instance.IsAtRest && !ViewMask.IsLock, seconds: 1);
    }

    /// <summary>Both presses, and the wait until a fish is on the hook.</summary>
    /// <param name="aimSeconds">How long the meter runs.</param>
    public void Hook(float aimSeconds = 1.1f)
    {
        Aim();
        Wait(aimSeconds);
        Tap(ReelButton);
        Until(() => Match == STATE_INGAME.Braking, seconds: 15);
    }

    /// <summary>Reels up to one tension and lets go down to the other, until the fight is over or the condition holds.</summary>
    public void Fight(float low = 0.45f, float high = 0.8f, Func<bool>? until = null)
    {
        bool held = false;
        Until(() =>
        {
            if (Match is STATE_INGAME.Landing or STATE_INGAME.LineBreaking || until?.Invoke() == true)
                return true;
            bool wanted = EquipInfo.m_fCurTensRate <= (held ? high : low);
            if (wanted && !held && !ViewMask.IsLock)
            {
                Press(ReelButton);
                held = true;
            }
            else if (held && !wanted)
            {
                Release();
                held = false;
            }
            return false;
        }, LongestFight, "the fight ends");
        if (held)
            Release();
    }

    /// <summary>From the landing back to the spot: collects a drop, closes what pops up, and sells the catch.</summary>
    public void TakeCatch() => TakeCatch(keep: false);

    public void TakeCatch(bool keep)
    {
        AwaitCatch();
        Tap(keep ? Endings.Catch.m_btnPutInAqua : WayOutOfCatch);
        ReturnToSpot();
    }

    /// <summary>From the landing to a catch screen whose buttons are free.</summary>
    public void AwaitCatch()
    {
        var screen = InGameUICtrl.GetCtrl_Success;
        Until(() => screen.Node.Active);
        Until(() => screen.m_bDropOpen || !screen.m_btnDropCollider.Node.Active);
        ClosePopups();
        if (screen.m_bDropOpen)
            Tap(screen.m_hitDrop);
        do
            ClosePopups();
        while (screen.WheelIsDue && !screen.m_bDropOpen);
    }

    /// <summary>From a lost line back to the spot.</summary>
    public void GiveUp()
    {
        var popup = InGameUICtrl.GetCtrl_Fail;
        Until(() => popup.Running);
        Tap(popup.m_btnQuit.Node.Active ? popup.m_btnQuit : popup.btnClose);
        ReturnToSpot();
    }

    /// <summary>Closes one pop-up after the other, until none has shown for a while.</summary>
    public void ClosePopups()
    {
        Wait(PopupTime);
        Until(() =>
        {
            if (OpenPopups.Top == null)
                return !QuestIsDue;
            Dismiss(OpenPopups.Top);
            Wait(PopupTime);
            return false;
        }, what: "no pop-up is left");
    }

    /// <summary>By its button; the Back key serves for those that have none or are not listed.</summary>
    void Dismiss(IView_Tiny popup)
    {
        Until(() => !ViewMask.IsLock && (OpenPopups.Top != popup || popup.mPanel.Alpha == 1));
        if (OpenPopups.Top != popup)
            return;
        if (popup is ViewTiny_Quest quest)
        {
            Answer(quest);
            return;
        }
        var button = popup switch
        {
            ViewTiny_LevelUp levelUp => levelUp.m_btnYes,
            ViewTiny_FishBookCompleted page => page.m_btnClose,
            ViewTiny_StageUp newPlace => newPlace.m_btnGo,
            ViewTiny_FishingProp prize => prize.m_SureBtn,
            ViewTiny_TutComplete guardEnds => guardEnds.m_btnSure,
            ViewTiny_BillGet credit => credit.btnGet,
            ViewTiny_KZGameList games => games.closeButton,
            ViewTiny_CDKShow rewards => rewards.m_sure,
            ViewTiny_AdSellFish video when video.m_btnCancel.col.Enabled => video.m_btnCancel,
            Viewtiny_CallBoard board => board.m_btnClose,
            ViewTiny_GuideInGame guide => guide.m_btnCell,
            ViewTiny_signIn signIn => signIn.m_btnClose,
            PrizePopup item => item.m_btnClose,
            ViewTiny_Common notice when !notice.m_btnClose.Node.Active => notice.m_btnA,
            ViewTiny_ShopBuy question => question.m_btnClose,
            WorkbenchPopup bench => bench.m_btnClose,
            ViewTiny_BuyCharge energyShop => energyShop.close,
            OncePopup rivals => rivals.m_btnClose,
            ViewTiny_Activity news => news.CloseBtn,
            PackPopup pack => pack.m_btnClose,
            ViewTiny_BuyAqua tank => tank.btnClose,
            ViewTiny_SaleAll sale => sale.btnClose,
            FishQuestion fish => fish.btnClose,
            ViewTiny_PassStart place => place.m_btnClose,
            ViewTiny_ChallengeShow stage => stage.m_btnClose,
            ViewTiny_ChallengeReward won => won.m_btnSure,
            ViewTiny_ChampionshapeDetail rules => rules.btnSure,
            ViewTiny_DailyQuest day when day.m_board._dailyReward.AwaitsAnswer => day.m_board._dailyReward.m_CloseUI1,
            ModeScreen or GoalScreen or ViewTiny_Map or ViewTiny_Bag or ViewTiny_Chest or UI_FishBook => ViewInner_CommonTop.Instance.m_btnBack,
            _ => null,
        };
        if (button != null && button.Node.ActiveInTree)
            Tap(button);
        else
            Escape();
    }

    /// <summary>Closes every other pop-up, until one of this class is in front.</summary>
    public void CloseUpTo<T>() where T : IView_Tiny => Until(() =>
    {
        Wait(PopupTime);
        if (OpenPopups.Top is T)
            return true;
        if (OpenPopups.Top != null)
            Dismiss(OpenPopups.Top);
        return false;
    }, what: typeof(T).Name + " in front");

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
}
