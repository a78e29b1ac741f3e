/// <summary>A test with texts and the permanent interface, but no player and no scene.</summary>
public abstract class FreshInterface : FreshStage
{
    protected FreshInterface()
    {
        Content.Load("en");
        UI_Root.Build();
    }

    public override void Dispose()
    {
        base.Dispose();
        // A test that provokes errors on purpose has to clear Errors before it ends, or it fails
        // here.
        Assert.Empty(Errors);
    }

    /// <summary>
    /// The stage moves in whole steps, so the time is rounded to the nearest one.
    /// </summary>
    protected static void Wait(float seconds) => Stage.Step((int)MathF.Round(seconds * Clock.StepsPerSecond));

    protected static void PointAt(Component widget) => Pointer.MoveTo(UiRoot.ToScreen(UiRoot.ToUi(widget.Node.WorldPosition)));

    protected static void Press(Component widget)
    {
        PointAt(widget);
        Pointer.Press();
        // Runs a step while the pointer is down, so a following Release is handled as a separate
        // event.
        Stage.Step();
    }

    protected static void Release()
    {
        Pointer.Release();
        Stage.Step();
    }

    protected static void Tap(Component widget)
    {
        Press(widget);
        Release();
    }

    protected static ViewTiny_Common OpenBox()
    {
        var box = ViewTiny_Common.InstantiateIt();
        box.Show();
        // Lets the opening effect finish before a test touches the box.
        Wait(0.6f);
        return box;
    }
}
