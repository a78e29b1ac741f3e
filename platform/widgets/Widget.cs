namespace Platform;

/// <summary>A box among the widgets. By itself it draws nothing; it gives a group a size, an alpha and an order.</summary>
public class Widget : Component, IFading
{
    /// <summary>A scale that has not changed for so many steps gets pictures of its own size.</summary>
    const int StepsToSettle = 8;
    const float SameScale = 0.002f;

    public Colour Colour = Colour.White;
    public Pivot Pivot = Pivot.Centre;
    /// <summary>Higher is drawn later and touched first inside its panel. At 0 it has the order of the widget above it; among equals the tree decides.</summary>
    public int Order;

    [Copied] private protected float? givenWidth, givenHeight;
    float restScale = 1, lastScale = 1;
    int scaledAt;

    /// <summary>The colour's alpha. It fades all widgets below this one too.</summary>
    public float Alpha
    {
        get => Colour.A;
        set => Colour = Colour with { A = value };
    }

    /// <summary>Until one is set, it follows the picture or text.</summary>
    public float Width
    {
        get => Size.X;
        set => givenWidth = MathF.Max(value, 0);
    }

    public float Height
    {
        get => Size.Y;
        set => givenHeight = MathF.Max(value, 0);
    }

    public Vector2 Size
    {
        get => Measure();
        set => (Width, Height) = (value.X, value.Y);
    }

    /// <summary>The size of its picture or text.</summary>
    public virtual Vector2 NaturalSize => Vector2.Zero;

    /// <summary>Its rectangle in its node's space.</summary>
    public Area Box
    {
        get
        {
            var size = Size;
            return new(-Pivot.Share * size, (Vector2.One - Pivot.Share) * size);
        }
    }

    /// <summary>Forgets the size that was set: it follows its picture or text again.</summary>
    public void TakeNaturalSize() => givenWidth = givenHeight = null;

    private protected virtual Vector2 Measure() => new(givenWidth ?? NaturalSize.X, givenHeight ?? NaturalSize.Y);

    /// <param name="pose">At the node's position, its alpha including the widget's own.</param>
    private protected virtual void Paint(in Pose pose) { }

    private protected Colour Opaque => Colour with { A = 1 };

    internal void Draw(in Placement placement)
    {
        var toUi = placement.ToUi;
        var right = new Vector2(toUi.M11, -toUi.M12);
        var down = new Vector2(-toUi.M21, toUi.M22);
        Settle(MathF.Max(right.Length(), down.Length()));
        var low = Vector2.Round(ToPixels(new(placement.Clip.Low.X, placement.Clip.High.Y)));
        var high = Vector2.Round(ToPixels(new(placement.Clip.High.X, placement.Clip.Low.Y)));
        float stretch = Screen.PixelsPerUnit / Sheet.Density / restScale;
        Paint(new(ToPixels(toUi.Translation), Tidied(right * stretch), Tidied(down * stretch), Sheet.Density * restScale, placement.Alpha, new(low, high)));
    }

    static Vector2 ToPixels(Vector2 units) => UiRoot.ToScreen(units with { Y = -units.Y });

    static Vector2 Tidied(Vector2 axis) => Vector2.Distance(axis, Vector2.Round(axis)) < SameScale ? Vector2.Round(axis) : axis;

    /// <summary>A passing scale stretches the pictures that are there; one that stays gets crisp ones.</summary>
    void Settle(float scale)
    {
        const float largest = 4;
        if (MathF.Abs(scale - lastScale) > SameScale / 10)
            (lastScale, scaledAt) = (scale, Clock.Frame);
        if (MathF.Abs(scale - 1) < SameScale)
            restScale = 1;
        else if (Brush.Still || Clock.Frame - scaledAt >= StepsToSettle)
            restScale = Math.Clamp(lastScale, 1 / largest, largest);
    }
}
