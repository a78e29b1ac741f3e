/// <summary>A light that runs along the power bar when it starts to rise.</summary>
public sealed class Sub_PowerAddFrame : Component
{
    /// <summary>
    /// A share of the run per light: the third one gets 2 * 0.04 = 0.08 from ResetIt.
    /// </summary>
    const float Stagger = 0.04f, FadeSeconds = 0.08f, LastFadeSeconds = 0.24f;

    public FrameStyle[] m_flashes = [];

    protected override void OnFrame()
    {
        foreach (var flash in m_flashes)
            if (flash.Run)
                flash.Update();
    }

    public void PlayOnce()
    {
        // Init goes before Begin, so a call in mid-run sets up all the lights again.
        ResetIt();
        foreach (var flash in m_flashes)
            flash.Begin();
    }

    public void ResetIt()
    {
        for (int i = 0; i < m_flashes.Length; i++)
            m_flashes[i].Init(i * Stagger, FadeSeconds, i == m_flashes.Length - 1 ? LastFadeSeconds : FadeSeconds);
    }
}
