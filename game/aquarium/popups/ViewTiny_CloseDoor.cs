/// <summary>The two halves of a shutter, behind which the tank changes.</summary>
public sealed class ViewTiny_CloseDoor : IView_Tiny
{
    const int Depth = 36;
    const float Open_y = 760, ShutSeconds = 0.5f, OpenSeconds = 1;

    public Node top, bottom;

    public override bool TakesEscape => false;

    public override void In()
    {
        mPanel.Depth = Depth;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        base.In();
    }

    public void Close() => Move(0, ShutSeconds);

    /// <summary>It goes when it stands open, unless it is shut again before.</summary>
    public void Open()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        Move(Open_y, OpenSeconds).Then(() => Out());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
    }

    Tween Move(float apart, float seconds)
    {
        Tween.KillAll(top);
        Tween.KillAll(bottom);
        bottom.MoveYTo(-apart, seconds);
        return top.MoveYTo(apart, seconds);
    }
}
