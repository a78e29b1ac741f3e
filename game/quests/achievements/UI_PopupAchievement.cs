/// <summary>Slides in over any screen when an achievement is completed. There is no queue: a second one takes the place of the first.</summary>
public class UI_PopupAchievement : IView_Tiny
{
    const float SlideSeconds = 0.3f, LifeSeconds = 1;
    static readonly Vector3 Start = new(-500, 34, 0);

    public Label m_objText;

    public override bool TakesEscape => false;

    /// <summary>Null where no interface was built.</summary>
    public static UI_PopupAchievement? GetInstance() =>
        UI_ViewPool.Instance != null ? UI_ViewPool.Instance.GiveTinyUI(VIEWType.UI_PopupAchievement, CustomPrefix.InAquarium) as UI_PopupAchievement : null;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
    }

    public void Init(string content) => m_objText.Text = $"“{content}”{LocalizationFish.Get("_Achieve_Complete")}!";

    public void Show()
    {
        MarkMgr.Instance.ShowMarkNew_Yes(NumMarkType.Achievement);
        // Without the lock of other pop-ups, which would swallow a press on the reel or cut a longer lock short.
        BringIn();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.AchieveComplete);
        Tween.KillAll(Node);
        Node.Position = Start;
        Node.MoveXTo(0, SlideSeconds);
        StartRoutine(PreStart.WaitNet(Out, LifeSeconds));
    }
}
