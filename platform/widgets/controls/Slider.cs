namespace Platform;

/// <summary>A value from 0 to 1 along the widget on its node. Without a hit box there it is a progress bar.</summary>
public sealed class Slider : Component, IPressHandler, IDragHandler
{
    /// <summary>Its fill amount follows the value. May be left out, like the knob.</summary>
    public Artwork Bar = null!;
    public Node Knob = null!;
    /// <summary>How far the knob's way ends inside each end of the track.</summary>
    public float Inset;
    /// <summary>How many values there are, both ends included. 0: any.</summary>
    public int Stops;

    [Copied] float share;

    /// <summary>After every change, also one made by code.</summary>
    public event Action<float>? Changed;

    public float Value
    {
        get => share;
        set
        {
            float before = share;
            share = value > 0 ? MathF.Min(value, 1) : 0;
            if (Stops > 1)
                share = MathF.Round(share * (Stops - 1)) / (Stops - 1);
            if (ActiveAndEnabled)
                Show();
            if (share != before)
                Journal.Guard(Changed, share);
        }
    }

    (float Left, float Right) Way
    {
        get
        {
            var track = Node.Get<Widget>().Box;
            return (track.Low.X + Inset, track.High.X - Inset);
        }
    }

    void IPressHandler.OnPress(bool pressed)
    {
        if (pressed)
            FollowPointer();
    }

    void IDragHandler.OnDrag(Vector2 step) => FollowPointer();

    protected internal override void OnEnabled() => Show();

    void FollowPointer()
    {
        var (left, right) = Way;
        if (Enabled)
            Value = (Touches.PositionIn(Node).X - left) / (right - left);
    }

    void Show()
    {
        if (Bar != null)
            Bar.FillAmount = share;
        if (Knob != null)
            Knob.Position = Knob.Position with { X = float.Lerp(Way.Left, Way.Right, share) };
    }
}
