/// <summary>The toast for a gain of jewels, gold or energy. It takes no touches and leaves by itself.</summary>
public class ViewTiny_ChargeShow : StorePopup
{
    public const int Jewels = 1, Gold = 2, Energy = 3;
    const int Depth = 80;
    const int EnergyOfAPurchase = 50;
    const float Stay = 2;

    public Sprite icon;
    public Node m_objCenter;
    public Label m_lblCount, m_lblNetTitle;

    readonly Queue<(int State, int Count)> waiting = [];
    /// <summary>A toast of the kind that others wait for is up.</summary>
    bool isShowing;
    float _waitToClose;

    public override bool TakesEscape => false;

    /// <summary>A gain that waits for its turn. An unknown state keeps the last picture.</summary>
    public void Show(int state, int count)
    {
        if (isShowing)
            waiting.Enqueue((state, count));
        else
            Present(state, count, text: null);
        isShowing = true;
    }

    /// <summary>Energy, at once.</summary>
    public void Show(int count) => Present(Energy, count, text: null);

    /// <summary>At once: the text, or else the energy of one purchase.</summary>
    public void Show(string LabelText, bool bText) => Present(Energy, EnergyOfAPurchase, bText ? LabelText : null);

    protected override void OnFrame()
    {
        _waitToClose += Clock.Delta;
        if (_waitToClose > Stay)
            GoOut();
    }

    void Present(int state, int count, string? text)
    {
        icon.SpriteName = state switch
        {
            Jewels => PriceTag.Jewels,
            Gold => PriceTag.Gold,
            Energy => "power_img",
            _ => icon.SpriteName,
        };
        m_objCenter.Active = text is null;
        m_lblCount.Text = $"+{count:n0}";
        m_lblNetTitle.Text = text ?? "";
        _waitToClose = 0;
        // A toast that follows another pops up again.
        isShow = false;
        Appear(Depth);
    }

    void GoOut()
    {
        isShowing = false;
        if (waiting.TryDequeue(out var next))
            Show(next.State, next.Count);
        else
            Leave();
    }
}
