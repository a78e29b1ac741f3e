/// <summary>Slides in over any screen when an achievement is completed. There is no queue: a second one takes the place of the first.</summary>
public class UI_PopupAchievement : IView_Tiny
{
    const float SlideSeconds = 0.3f, LifeSeconds = 1;
    const float StartX = -500, UsualHeight = 34, HeightOverTrophy = 286;

    public Label m_objText;

    bool waits;

    public override bool TakesEscape => false;

    /// <summary>Null where no interface was built.</summary>
    public static UI_PopupAchievement? GetInstance() =>
        UI_ViewPool.Instance != null ? UI_ViewPool.Instance.GiveTinyUI(VIEWType.UI_PopupAchievement, CustomPrefix.InAquarium) as UI_PopupAchievement : null;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
    }

    public void Init(string content) => m_objText.Text = $"“{content}”{LocalizationFish.Get("_Achieve_Complete")}";

    /// <summary>A trophy is seen first: over a catch the banner waits for the buttons, and hangs above the fish.</summary>
    public void Show()
    {
        MarkMgr.Instance.ShowMarkNew_Yes(NumMarkType.Achievement);
        if (!TrophyIsNew)
            SlideIn();
        else if (!waits)
            StartRoutine(SlideInLater());
    }

    static bool TrophyIsNew => InGameStateCtrl.GETCurrent == STATE_INGAME.Landing && !InGameUICtrl.GetCtrl_Success.ButtonsStand;

    Steps SlideInLater()
    {
        waits = true;
        yield return Until(() => !TrophyIsNew);
        SlideIn();
    }

    void SlideIn()
    {
        // Without the lock of other pop-ups, which would swallow a press on the reel or cut a longer lock short.
        BringIn();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.AchieveComplete);
        Tween.KillAll(Node);
        Node.Position = new(StartX, InGameStateCtrl.GETCurrent == STATE_INGAME.Landing ? HeightOverTrophy : UsualHeight, 0);
        Node.MoveXTo(0, SlideSeconds);
        StartRoutine(PreStart.WaitNet(Out, LifeSeconds));
    }
}
