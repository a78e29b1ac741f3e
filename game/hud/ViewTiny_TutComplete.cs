/// <summary>The friend on the pier marks a beginner's milestone.</summary>
public class ViewTiny_TutComplete : IView_Tiny
{
    /// <summary>What the lessons pay at their end.</summary>
    public const int Gold = 10000, Jewels = 10;
    /// <summary>Among the lessons' records.</summary>
    public const int Number = 6;
    const string Reason = "教学完成";
    /// <summary>Above the input mask and every guide.</summary>
    const int Depth = 420;
    const float WelcomeDelay = 0.2f, RewardRoom = 96;

    public OnclickEnhance m_btnSure;
    public Label m_lblText, m_lblGold, m_lblJewel;
    public Node m_goReward;
    public Widget m_paper;
    /// <summary>Runs when it has closed; after the reward, when the welcome has.</summary>
    public ActionDefault? m_TutComplete;

    /// <summary>
    /// What the button or the escape key will do next; null once it has been answered.
    /// </summary>
    ActionDefault? confirm;

    public void ShowWelcome() => Show("_Tut_ProStart", () =>
    {
        // Arrival greets for as long as FirstGuide is set, so a welcome confirmed during the
        // lessons or outside the game scene leaves the flag alone.
        if (!TUI_WorldSphere.sm_bTutorial && UISceneManager.IsInGame)
            PreStart.FirstGuide = false;
        Out();
    });

    /// <summary>The line is no longer guarded.</summary>
    public void ShowProtect3End() => Show("_Tut_ProEnd", Out);

    public void ShowTutComplete()
    {
        // Only an untouched record is set to Begin, so one that is already finished is not put
        // back and paid again.
        if (UserInfo.VeMu_TutCompleteLife == LessonLifeCycle.Nil)
            User.SaveTutorialKBK(Number, LessonLifeCycle.Begin);
        Player.m_GiftCanPop_NewPlayerGift = true;
        m_goReward.Active = true;
        (m_lblGold.Text, m_lblJewel.Text) = ($"{Gold:N0}", $"{Jewels}");
        // The paper grows by 96 and the button moves down by the same amount. Both changes are
        // relative, so this method may run only once on an instance.
        m_paper.Height += RewardRoom;
        m_btnSure.Node.Position -= new Vector3(0, RewardRoom, 0);
        Show("_Tut_Complete", () =>
        {
            Pay();
            // The routine runs on PreStart because this view is destroyed when it closes. The
            // callback is handed on and then cleared, so that Out does not run it here and it
            // waits until the welcome has closed.
            PreStart.GoCoroutine(Welcome(m_TutComplete));
            m_TutComplete = null;
            Out();
        });
    }

    public override void Out()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        base.Out();
        m_TutComplete?.Invoke();
    }

    /// <summary>There is only one answer, and a reward may hang on it.</summary>
    public override void OnTinyEscape() => Confirm();

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnSure.onClick = _ => Confirm();
    }

    static void Pay()
    {
        // The record decides, not the view, so showing the reward again pays nothing more.
        if (UserInfo.VeMu_TutCompleteOwarida)
            return;
        // Held until the method returns, so gold, jewels, the finished record and the save all
        // fall within one trade.
        using var trade = UserInfo.OneTrade();
        MsgManager.Instance.AddGold(Reason, Gold);
        MsgManager.Instance.AddJewel(Reason, Jewels);
        User.SaveTutorialKBK(Number, LessonLifeCycle.Owarida);
        GoUtil.Money(Gold, Jewels, "TutComplete");
        UserInfo.SaveNow("TutComplete");
    }

    static Steps Welcome(ActionDefault? then)
    {
        // The mask covers only the wait and is released before the welcome is fetched and shown.
        using (ViewMask.Hold())
            yield return Seconds(WelcomeDelay);
        var welcome = SingleView<ViewTiny_TutComplete>.Instance;
        welcome.m_TutComplete = then;
        welcome.ShowWelcome();
    }

    void Show(string key, ActionDefault onConfirm)
    {
        m_lblText.Text = LocalizationFish.Get(key);
        confirm = onConfirm;
        mPanel.Depth = Depth;
        PopUp();
    }

    void Confirm()
    {
        // Cleared before it is invoked, so a second tap during the closing finds null and can
        // neither pay nor close twice.
        var answer = confirm;
        confirm = null;
        answer?.Invoke();
    }
}
