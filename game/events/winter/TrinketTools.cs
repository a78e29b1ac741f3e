/// <summary>The ways in which a decoration fades, flips through its frames and flies.</summary>
public abstract class TrinketTools : TrinketProduct_Factory
{
    const float FadeSeconds = 3, FlightSeconds = 30;
    /// <summary>A flight begins and ends this far from the middle of the sky, out of sight.</summary>
    const float FlightEnd = 5.3f;

    public abstract void Product(Node Parent, ThemeModel themeModel);

    /// <summary>True in the frame in which the time is up; it then begins anew.</summary>
    protected static bool Timer_TrinketTools(ref float timer, float originalTimer)
    {
        bool due = timer <= 0;
        timer = due ? originalTimer : timer - Clock.Delta;
        return due;
    }

    protected static void AppearTimer_TrinketTools(ThemePlane plane, ref ThemeState themeState)
    {
        if (Turn(ref themeState))
            Appear_TrinketTools(plane);
        else
            Disappear_TrinketTools(plane);
    }

    protected static void SantaClaus_TrinketTools(ThemePlane plane, ref ThemeState themeState)
    {
        bool returns = Turn(ref themeState);
        if (!UISceneManager.IsInMain)
            PreStart.GoCoroutine(returns ? MoveAndAppear_TrinketTools(plane) : MoveAndDisappear_TrinketTools(plane));
    }

    protected static void TextureRun(ref float inittime, ref float lasttime, float spacetime, ref int pictureindex, List<Texture> texturelist, Material mainMaterial)
    {
        inittime += Clock.RealDelta;
        if (inittime - lasttime < spacetime)
            return;
        lasttime = inittime;
        mainMaterial.Texture = texturelist[pictureindex];
        pictureindex = (pictureindex + 1) % texturelist.Count;
    }

    /// <summary>True when this turn brings the thing back.</summary>
    static bool Turn(ref ThemeState state)
    {
        bool returns = state == ThemeState.State_2;
        state = returns ? ThemeState.State_1 : ThemeState.State_2;
        return returns;
    }

    static void Appear_TrinketTools(ThemePlane plane) => Fade(plane, 1);
    static void Disappear_TrinketTools(ThemePlane plane) => Fade(plane, 0);

    static void Fade(ThemePlane plane, float alpha)
    {
        if (plane.Show)
            Tween.Float(plane.Node!, () => plane.Material.Colour.A, value => plane.Material.Colour = new(1, 1, 1, value), alpha, FadeSeconds);
    }

    static Steps MoveAndAppear_TrinketTools(ThemePlane plane)
    {
        Appear_TrinketTools(plane);
        yield return Seconds(FadeSeconds);
        yield return PreStart.GoCoroutine(Fly(plane, way: -1));
    }

    static Steps MoveAndDisappear_TrinketTools(ThemePlane plane) => Fly(plane, way: 1);

    /// <summary>It outlives the scene, and ends when the figure has gone with that.</summary>
    static Steps Fly(ThemePlane plane, int way)
    {
        if (!plane.Show)
            yield break;
        var figure = plane.Node!;
        figure.Position = plane.Position with { X = -way * FlightEnd };
        figure.Scale = new(way, 1, 1);
        figure.MoveXTo(way * FlightEnd, FlightSeconds).With(Ease.Linear);
        yield return Seconds(FlightSeconds);
        Disappear_TrinketTools(plane);
    }
}
