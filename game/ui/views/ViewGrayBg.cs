/// <summary>The dim layer that <see cref="TinyPanelMgr"/> fades in below its topmost pop-up.</summary>
public class ViewGrayBg : Component
{
    const float FadePerSecond = 3;

    public static ViewGrayBg Instance;

    public Panel m_panel;
    public Widget m_sprN1;
    public float m_fDownAlpha;
    public float m_fUpAlpha = 0.65f;

    GrayBGState m_state;

    protected override void OnCreated()
    {
        Instance = this;
        // A click clears the layer only when the stack is empty; QueueSize first drops entries
        // whose panel is gone.
        OnclickEnhance.Get(m_sprN1.Node).onClick = _ =>
        {
            if (TinyPanelMgr.QueueSize < 1)
                SetState(GrayBGState.Reset, 0);
        };
        Hide();
    }

    /// <param name="depth">That of the pop-up; the layer goes just below it.</param>
    public void SetState(GrayBGState state, int depth)
    {
        m_state = state;
        // A pop-up at depth 35 puts the layer at 34. The -1 that Pop sends with Down drops it to
        // -2 at once, while it still fades.
        m_panel.Depth = depth - 1;
        if (state != GrayBGState.Wait)
            Node.Active = true;
    }

    protected override void OnFrame()
    {
        switch (m_state)
        {
            // The guard itself does the fading, one step a frame; until Fade reports arrival no
            // case matches and the state stays.
            case GrayBGState.Up when Fade(m_fUpAlpha):
                m_state = GrayBGState.Wait;
                break;
            case GrayBGState.Down when Fade(m_fDownAlpha):
            case GrayBGState.Reset:
                Hide();
                break;
        }
    }

    /// <summary>True when it has arrived.</summary>
    bool Fade(float alpha)
    {
        float step = FadePerSecond * Clock.RealDelta;
        // Clamp returns the target itself once it lies within a step, so the exact comparison
        // below holds: from 0.62 with a step of 0.05, the range 0.57 to 0.67 yields 0.65.
        m_sprN1.Alpha = Math.Clamp(alpha, m_sprN1.Alpha - step, m_sprN1.Alpha + step);
        return m_sprN1.Alpha == alpha;
    }

    void Hide()
    {
        m_panel.Depth = -1;
        m_sprN1.Alpha = 0;
        m_state = GrayBGState.Wait;
        Node.Active = false;
    }
}
