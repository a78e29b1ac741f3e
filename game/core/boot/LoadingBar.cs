/// <summary>The box of both loading screens: a bar with a swimmer at the end of its fill.</summary>
public sealed class LoadingBar : Component
{
    // The fill keeps its round ends however little has loaded.
    const float ShortestFill = 28;

    public Widget m_sprProgressFore;
    public Node m_tmSwimmer;

    float fullWidth;

    /// <summary>0 to 1.</summary>
    public float Fill
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            m_sprProgressFore.Width = float.Lerp(ShortestFill, fullWidth, field);
            m_tmSwimmer.Position = m_tmSwimmer.Position with { X = m_sprProgressFore.Node.Position.X + m_sprProgressFore.Width };
        }
    }

    protected override void OnCreated() => fullWidth = m_sprProgressFore.Width;

    protected override void OnEnabled() => Fill = 0;
}
