/// <summary>The box of both loading screens: a bar with a swimmer at the end of its fill, and a tip that changes now and then.</summary>
public sealed class LoadingBar : Component
{
    const int Tips = 20;
    const float TipSeconds = 4;
    // The fill keeps its round ends however little has loaded.
    const float ShortestFill = 28;

    public Widget m_sprProgressFore;
    public Node m_tmSwimmer;
    public Label m_lblDes;

    float fullWidth;
    double nextTip;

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
        m_lblDes.Text = LocalizationFish.Get(key);
        nextTip = Clock.RealTime + TipSeconds;
    }
}
