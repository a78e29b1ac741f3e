// Pop-ups: waiting for one, reading it, closing it.
public sealed partial class Session
{
    /// <summary>From one pop-up to the next that may follow it.</summary>
    const float PopupTime = 0.8f;

    /// <summary>What the toast says that came last.</summary>
    public static string Toast => CommonUIReminder.m_Obj.Get<VeMu_Destroy>().label.Text;

    /// <summary>Waits until a pop-up of this class is in front and takes touches.</summary>
    public T Popup<T>() where T : IView_Tiny
    {
        Until(() => OpenPopups.Top is T && OpenPopups.Top.mPanel.Alpha == 1 && !ViewMask.IsLock, what: typeof(T).Name + " in front");
        return (T)OpenPopups.Top;
    }

    /// <summary>What the message box says, once it is in front.</summary>
    public string Notice() => Popup<ViewTiny_Common>().m_lblContent.Text;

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
}
