/// <summary>What the friend on the pier says during a lesson, and in a small line below it which keys do that.</summary>
public sealed class SloganBanner : Component
{
    const float SlideSeconds = 0.3f, LeaveSeconds = 0.2f, GapSeconds = 0.1f;
    const float Offside = 650, Rise = 200, OverLamps = 330;

    public Panel m_panel;
    public Widget _BigSloganWidget;
    public Node _BigSloganChild;
    public Label _BigSloganLabel, m_lblKeys;

    Routine? change;

    public bool IsOut { get; private set; }

    public void Write(string text) => _BigSloganLabel.Text = text;

    /// <summary>Out of the way of the cast meter.</summary>
    public void Raise() => Node.Position = new(0, OverLamps, 0);

    public void SlideIn(string text, string keys)
    {
        FadeIn(text, keys);
        _BigSloganWidget.Node.Position = new(-Offside, 0, 0);
        _BigSloganWidget.Node.MoveXTo(0, SlideSeconds);
    }

    public void FadeIn(string text, string keys)
    {
        Halt();
        IsOut = false;
        InGameStateCtrl.PlaceLine();
        Write(text, keys);
        Node.Position = _BigSloganWidget.Node.Position = Vector3.Zero;
        _BigSloganChild.ResetPose();
        _BigSloganWidget.Alpha = 0;
        _BigSloganWidget.FadeTo(1, SlideSeconds);
    }

    public void SlideOut()
    {
        if (IsOut)
            return;
        Halt();
        IsOut = true;
        change = StartRoutine(Leave());
    }

    /// <summary>The old words rise and fade, the new ones grow in their place.</summary>
    public void BigSloganAnimCtrl(string text, string keys)
    {
        Halt();
        change = StartRoutine(Change(text, keys));
    }

    // The hint for a line that is too tight or too slack stands in the same place, and comes first.
    protected override void OnFrame() => m_panel.Alpha = Maths.Approach(m_panel.Alpha, ProtectPlayer3.IsShown ? 0 : 1, Clock.Delta / GapSeconds);

    void Write(string text, string keys)
    {
        Write(text);
        m_lblKeys.Text = LocalizationFish.Get(keys);
    }

    void Halt()
    {
        StopRoutine(change);
        Tween.KillAll(_BigSloganWidget);
        Tween.KillAll(_BigSloganChild);
    }

    Steps Leave()
    {
        _BigSloganWidget.FadeTo(0, SlideSeconds);
        yield return _BigSloganWidget.Node.MoveXTo(Offside, SlideSeconds);
        InGameStateCtrl.PlaceLine();
    }

    Steps Change(string text, string keys)
    {
        _BigSloganWidget.FadeTo(0, LeaveSeconds);
        yield return _BigSloganChild.MoveYTo(Rise, LeaveSeconds);
        _BigSloganChild.Position = _BigSloganChild.Scale = Vector3.Zero;
        Write(text, keys);
        yield return Seconds(GapSeconds);
        _BigSloganWidget.FadeTo(1, SlideSeconds);
        _BigSloganChild.ScaleTo(1, SlideSeconds);
    }
}
