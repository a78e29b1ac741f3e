/// <summary>The box of both loading screens: a bar with a swimmer at the end of its fill, and a tip that changes now and then.</summary>
public sealed class LoadingBar : Component
{
    const int Tips = 20;
    const float TipSeconds = 4;
    // The fill keeps its round ends however little has loaded.
    const float ShortestFill = 28;

    public Widget m_sprFill = null!;
    public Node m_tmSwimmer = null!;
    public Label m_lblTip = null!;

    float fullWidth;
    double nextTip;

    /// <summary>0 to 1.</summary>
    public float Fill
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            m_sprFill.Width = float.Lerp(ShortestFill, fullWidth, field);
            m_tmSwimmer.Position = m_tmSwimmer.Position with { X = m_sprFill.Node.Position.X + m_sprFill.Width };
        }
    }

    protected override void OnCreated() => fullWidth = m_sprFill.Width;

    protected override void OnEnabled()
    {
        Fill = 0;
        nextTip = 0;
    }

    // At the start the texts arrive some frames after the bar.
    protected override void OnLate()
    {
        if (Clock.RealTime < nextTip)
            return;
        string key = $"_TipLoading_{Chance.Range(1, Tips + 1):00}";
        if (!LocalizationFish.IsExists(key))
            return;
        m_lblTip.Text = LocalizationFish.Get(key);
        nextTip = Clock.RealTime + TipSeconds;
    }
}
