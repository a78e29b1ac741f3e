namespace Platform;

/// <summary>Shows where a scroll view stands. The widget on its node is the track; with a hit box there it can be dragged.</summary>
public sealed class ScrollBar : Component, IPressHandler, IDragHandler
{
    const float ShortestThumb = 32;

    public ScrollView View = null!;
    /// <summary>A child with its pivot at its centre; hidden while everything can be seen. May be left out.</summary>
    public Widget Thumb = null!;

    public float Value
    {
        get => View.Value;
        set => View.Value = value;
    }

    public float Size => View.BarSize;

    Area Track => Node.Get<Widget>().Box;
    int Axis => View.Sideways ? 0 : 1;

    void IPressHandler.OnPress(bool pressed)
    {
        if (pressed)
            FollowPointer();
    }

    void IDragHandler.OnDrag(Vector2 step) => FollowPointer();

    void FollowPointer()
    {
        float travel = Track.Size[Axis] - ThumbLength(Size);
        float fromCentre = (Touches.PositionIn(Node) - Track.Centre)[Axis];
        if (travel > 0)
            Value = 0.5f + (View.Sideways ? fromCentre : -fromCentre) / travel;
    }

    float ThumbLength(float size) => MathF.Max(Track.Size[Axis] * size, ShortestThumb);

    protected internal override void OnLate()
    {
        if (Thumb == null || View == null)
            return;
        var (value, size) = View.Bar;
        var (thumb, place) = (Thumb.Size, Track.Centre);
        thumb[Axis] = ThumbLength(size);
        place[Axis] += (Track.Size[Axis] - thumb[Axis]) * (View.Sideways ? value - 0.5f : 0.5f - value);
        Thumb.Enabled = size < 1;
        Thumb.Size = thumb;
        Thumb.Node.Position = new(place, 0);
    }
}
