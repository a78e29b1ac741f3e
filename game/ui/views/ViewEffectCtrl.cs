/// <summary>The standard ways in which views appear and go. Each calls the view's In or Out at the right moment.</summary>
public class ViewEffectCtrl : Component
{
    const string DropInTag = "FPG";
    const float Beat = 0.2f;
    static readonly Vector3 Small = new(0.85f, 0.85f, 1);

    public static ViewEffectCtrl Instance;

    protected override void OnCreated() => Instance = this;

    /// <summary>A pop-up grows and fades in.</summary>
    public static Routine Show_TinyA1(IView view, ActionDefault? act = null, float duration = 0.2f) =>
        Replace(view, act, view.Tag == DropInTag ? _A1DropIn(view, duration) : _A1In(view, duration));

    public static Routine Close_TinyA1(IView view, ActionDefault? act = null, float duration = 0.1f) =>
        Replace(view, act, _A1Out(view, duration));

    /// <summary>A plain fade, for panels inside a screen.</summary>
    public static Routine Show_TinyA2(IView view, float duration = 0.15f) => Instance.StartRoutine(_A2In(view, duration));

    public static Routine Close_TinyA2(IView view, float duration = 0.15f) => Instance.StartRoutine(_A2Out(view, duration));

    /// <summary>The view shrinks into a point of the screen.</summary>
    public static Routine Close_TinyA3(IView view, Vector3 worldPos, float duration = 0.45f) =>
        Instance.StartRoutine(_A3Out(view, worldPos, duration));

    /// <summary>A fade that also runs while the game's time stands still.</summary>
    public static Routine Show_TinyPause(IView view, float duration = 0.15f) => Instance.StartRoutine(_APauseIn(view, duration));

    public static void Close_TinyPause(IView view) => view.Out();

    /// <summary>One effect at a time: else a view closed as it appears would flare up again, and one reopened as it fades would be taken away.</summary>
    /// <remarks>What was to follow the effect that is cut short follows at once.</remarks>
    static Routine Replace(IView view, ActionDefault? act, Steps effect)
    {
        // That callback may itself start an effect on this view.
        do
        {
            Instance.StopRoutine(view.Effect);
        }
        while (view.RunAfterEffect());
        Tween.KillAll(view.mPanel);
        view.AfterEffect = act;
        return view.Effect = Instance.StartRoutine(effect);
    }

    static Steps _A1In(IView view, float duration)
    {
        Veil(view, duration);
        view.Node.Scale = Small;
        yield return NextFrame;
        if (view == null)
            yield break;
        view.In();
        view.Node.ScaleTo(1, duration);
        view.mPanel.FadeTo(0.5f, duration);
        yield return Seconds(duration + 0.1f);
        view.RunAfterEffect();
        yield return view.mPanel.FadeTo(1, Beat);
    }

    static Steps _A1DropIn(IView view, float duration)
    {
        var body = view.mPanel.Node;
        Veil(view, duration);
        body.Position = new(100, 500, 0);
        body.Scale = new(0.01f, 0.01f, 1);
        yield return NextFrame;
        if (view == null)
            yield break;
        view.In();
        body.MoveTo(new(-15, 250, 0), Beat);
        body.ScaleTo(new Vector3(1.03f, 1.03f, 1), Beat);
        yield return view.mPanel.FadeTo(0.9f, Beat);
        view.RunAfterEffect();
        body.ScaleTo(1, Beat);
        yield return view.mPanel.FadeTo(1, 0.1f);
    }

    static Steps _A1Out(IView view, float duration)
    {
        ViewMask.LockSecond(duration);
        view.mPanel.FadeTo(0, duration);
        ViewGrayBg.Instance.SetState(GrayBGState.Down, 0);
        yield return Seconds(Beat);
        if (view != null)
            view.Out();
        view!.RunAfterEffect();
        yield return NextFrame;
    }

    static Steps _A2In(IView view, float duration)
    {
        Veil(view, duration);
        view.Node.Scale = Vector3.One;
        yield return NextFrame;
        if (view == null)
            yield break;
        view.In();
        yield return view.mPanel.FadeTo(1, duration);
    }

    static Steps _A2Out(IView view, float duration)
    {
        ViewMask.LockSecond(duration);
        view.mPanel.Alpha = 1;
        view.mPanel.FadeTo(0, duration);
        yield return Seconds(duration);
        if (view != null)
            view.Out();
    }

    static Steps _A3Out(IView view, Vector3 worldPos, float duration)
    {
        view.Node.MoveToWorld(worldPos, 0.85f * duration).With(Ease.InCubic);
        view.Node.ScaleTo(0, 0.85f * duration).With(Ease.InCubic);
        return _A2Out(view, duration);
    }

    static Steps _APauseIn(IView view, float duration)
    {
        view.In();
        for (float passed = Clock.RealDelta; passed < duration; passed += Clock.RealDelta)
        {
            view.mPanel.Alpha = passed / duration;
            yield return NextFrame;
        }
        view.mPanel.Alpha = 1;
    }

    static void Veil(IView view, float duration)
    {
        ViewMask.LockSecond(duration);
        view.mPanel.Alpha = 0;
    }
}
