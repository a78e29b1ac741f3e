/// <summary>For testers: 30, 45 or 60 pictures a second.</summary>
public sealed class TestFPSCtrl : DebugPanel
{
    /// <summary>
    /// Change counts from 1, so 1 gives 30, 2 gives 45 and 3 gives 60. The toggles below pass these
    /// positions, so a new rate belongs at the end.
    /// </summary>
    static readonly int[] rates = [30, 45, 60];

    public OnclickEnhance openBtn;
    public Node sheet;
    public Toggle _tog30, _tog45, _tog60;

    protected override void OnFirstFrame()
    {
        openBtn.onClick = _ => sheet.Active = !sheet.Active;
        WhenChosen(_tog30, () => Change(1));
        WhenChosen(_tog45, () => Change(2));
        WhenChosen(_tog60, () => Change(3));
    }

    /// <param name="index">From 1.</param>
    public static void Change(int index)
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.DuiDui);
        // Any other index only plays the sound and leaves the rate alone.
        if (index >= 1 && index <= rates.Length)
            Window.PicturesPerSecond = rates[index - 1];
    }
}
