/// <summary>A light that runs along the power bar when it starts to rise.</summary>
public sealed class Sub_PowerAddFrame : Component
{
    const float Stagger = 0.04f, FadeSeconds = 0.08f, LastFadeSeconds = 0.24f;

    public Widget[] m_widgets = [];

    FrameStyle[] flashes = [];

    protected override void OnCreated() => flashes =
        [.. m_widgets.Select((widget, i) => new FrameStyle(widget, i * Stagger, FadeSeconds, i == m_widgets.Length - 1 ? LastFadeSeconds : FadeSeconds))];

    protected override void OnFrame()
    {
        foreach (var flash in flashes)
            flash.Update();
    }

    public void PlayOnce() => Array.ForEach(flashes, static flash => flash.Begin());
    public void ResetIt() => Array.ForEach(flashes, static flash => flash.Stop());
}
