/// <summary>A flash over the whole screen, behind which something may change.</summary>
public class ScreenEffectManager : Component
{
    public static ScreenEffectManager instance;

    public NuTweenAlpha brightAlpha;

    protected override void OnFirstFrame() => instance = this;

    /// <param name="time">When the callback is due, as a share of the flash.</param>
    public void ShowBirght(float duration, float time, Action? onFinished)
    {
        brightAlpha.Node.Active = true;
        (brightAlpha.duration, brightAlpha.Alpha) = (duration, 0);
        brightAlpha.onFinished = () => brightAlpha.Node.Active = false;
        brightAlpha.ClearEvent();
        brightAlpha.AddEvent(time, () => onFinished?.Invoke());
        brightAlpha.Play();
    }
}
