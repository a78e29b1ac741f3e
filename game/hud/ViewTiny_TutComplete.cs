/// <summary>The friend on the pier marks a beginner's milestone.</summary>
public class ViewTiny_TutComplete : IView_Tiny
{
    /// <summary>What the lessons pay at their end.</summary>
    public const int Gold = 10000, Jewels = 10;
    /// <summary>Above the input mask and every guide.</summary>
    const int Depth = 420;

    public OnclickEnhance m_btnSure;
    public Label m_lblText;
    /// <summary>Runs when it has closed.</summary>
    public ActionDefault? m_TutComplete;

    /// <summary>The line is no longer guarded.</summary>
    public void ShowProtect3End()
    {
        m_lblText.Text = LocalizationFish.Get("_Tut_ProEnd");
        mPanel.Depth = Depth;
        PopUp();
    }

    public override void Out()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        base.Out();
        m_TutComplete?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnSure.onClick = _ => Out();
    }
}
