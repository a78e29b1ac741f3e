namespace Platform;

/// <summary>Which part of a picture its fill amount shows. Tiled repeats it instead.</summary>
public enum Fill { FromLeft, FromRight, FromBottom, FromTop, Radial, Tiled }

/// <summary>What a picture does in a box of another shape: loses its shape, stays inside, or fills it and is cut.</summary>
public enum Fit { Stretch, Contain, Cover }

/// <summary>What sprites and pictures have in common.</summary>
public abstract class Artwork : Widget
{
    /// <summary>Pictures have this many pixels for each UI unit of their natural size.</summary>
    public const float BakedScale = 2;
    const float AuraBlur = 6;
    const int StepsOfOneResize = 3;

    public Fill Fill;
    public Fit Fit;
    public bool Grey;
    /// <summary>Only its shape, in the widget's colour.</summary>
    public bool Silhouette;
    /// <summary>Adds its light to what is behind it.</summary>
    public bool Additive;
    /// <summary>Radius of round corners; half the size makes a disc.</summary>
    public float Corner;
    /// <summary>How far below a soft shadow falls. Not for sliced pictures, like the aura.</summary>
    public float Shadow;
    public Colour ShadowColour = Colour.Hex(0x042C40, 0.35f);
    /// <summary>Colour of a glow around the picture; none while its alpha is 0.</summary>
    public Colour Aura;

    Vector2 lastSize, restSize;
    int resizedAt = int.MinValue / 2;

    /// <summary>0 to 1. A sliced bar gets shorter, any other picture is cut.</summary>
    [field: Copied]
    public float FillAmount { get; set => field = value > 0 ? MathF.Min(value, 1) : 0; } = 1;

    /// <summary>With only a width or only a height it keeps its shape.</summary>
    private protected override Vector2 Measure()
    {
        if (givenWidth is { } width && givenHeight is { } height)
            return new(width, height);
        var natural = NaturalSize;
        if (IsSliced || natural.X * natural.Y == 0)
            return base.Measure();
        return natural * (givenWidth / natural.X ?? givenHeight / natural.Y ?? 1);
    }

    private protected virtual bool IsSliced => false;

    private protected sealed override void Paint(in Pose pose)
    {
        var box = Box;
        if (FillAmount <= 0 || box.Size.X * box.Size.Y <= 0)
            return;
        // While its size changes from step to step, the pictures that are there are stretched.
        bool changed = box.Size != lastSize;
        if (!changed || Brush.Still || Clock.Frame - resizedAt > StepsOfOneResize)
            restSize = box.Size;
        if (changed)
            (lastSize, resizedAt) = (box.Size, Clock.Frame);
        Paint(pose.Moved(box.Centre) with { Additive = Additive }, box.Size);
    }

    /// <param name="pose">At the centre of the box.</param>
    private protected abstract void Paint(in Pose pose, Vector2 size);

    private protected static Vector2 SizeOf(Texture texture) => new Vector2(texture.Width, texture.Height) / BakedScale;

    private protected static Vector2 Contained(Vector2 shape, Vector2 box) => shape * MathF.Min(box.X / shape.X, box.Y / shape.Y);

    private protected void PaintWhole(Pose pose, Texture texture, Vector2 units, Colour tint, bool crop)
    {
        var size = pose.Pixels(units);
        pose = pose.Snapped(size);
        var made = pose.Pixels(units * restSize / lastSize);
        // A large picture gains nothing from more pixels than its source has.
        float spare = Cuttings.IsLarge(made) ? MathF.Max(1, MathF.Min(made.X / texture.Width, made.Y / texture.Height)) : 1;
        made = Vector2.Max(Vector2.Round(made / spare), Vector2.One);
        var cutting = new Cutting(texture, crop, Grey, Silhouette, pose.Pixels(Corner / spare));
        if (Shadow > 0)
            PaintBlurred(pose.Moved(new(0, -Shadow)), cutting, made, size, Shadow / spare, ShadowColour);
        if (Aura.A > 0)
            PaintBlurred(pose, cutting, made, size, AuraBlur / spare, Aura);
        PaintFilled(pose, Cuttings.Get(cutting, made) with { Stretched = made != size }, size, tint);
    }

    static void PaintBlurred(in Pose pose, Cutting cutting, Vector2 made, Vector2 size, float units, Colour colour)
    {
        int blur = Math.Max(1, pose.Pixels(units));
        var patch = Cuttings.Get(cutting with { Blur = blur }, made + new Vector2(4 * blur));
        var drawn = patch.Size * size / made;
        Brush.Quad(pose.Snapped(drawn), patch with { Stretched = made != size }, -drawn / 2, drawn, colour);
    }

    private protected void PaintFilled(in Pose pose, in Patch patch, Vector2 size, Colour tint)
    {
        if (Fill == Fill.Radial && FillAmount < 1)
        {
            Brush.Pie(pose, patch, size, FillAmount, tint);
            return;
        }
        var (from, shown) = FilledPart(size, Vector2.Zero);
        var scale = patch.Size / size;
        Brush.Quad(pose, patch.Part(from * scale, shown * scale), from - size / 2, shown, tint);
    }

    (Vector2 From, Vector2 Size) FilledPart(Vector2 size, Vector2 least)
    {
        var share = Fill is Fill.FromTop or Fill.FromBottom ? new Vector2(1, FillAmount) : new Vector2(FillAmount, 1);
        var shown = Vector2.Max(Vector2.Round(size * share), least);
        return (Fill is Fill.FromRight or Fill.FromBottom ? size - shown : Vector2.Zero, shown);
    }

    private protected void PaintSliced(in Pose pose, Texture texture, Vector2 units, Borders borders, Colour tint)
    {
        // In a box too small for its borders the whole picture gets smaller.
        var ends = new Vector2(borders.Left + borders.Right, borders.Top + borders.Bottom);
        float room = MathF.Min(units.X / ends.X, units.Y / ends.Y);
        float scale = room < 1 ? MathF.Floor(room * 32) / 32 : 1;
        var cut = new Borders(pose.Pixels(borders.Left * scale), pose.Pixels(borders.Top * scale), pose.Pixels(borders.Right * scale),
            pose.Pixels(borders.Bottom * scale));
        var least = new Vector2(cut.Left + cut.Right, cut.Top + cut.Bottom);

        // Between its borders a picture keeps its baked size; along the other axis it is made to measure.
        var size = Vector2.Max(pose.Pixels(units), least);
        var baked = Vector2.Max(pose.Pixels(SizeOf(texture) * scale), least + Vector2.One);
        var made = new Vector2(ends.X > 0 ? baked.X : size.X, ends.Y > 0 ? baked.Y : size.Y);
        var (from, shown) = FilledPart(size, least);
        Brush.Slices(pose.Snapped(size), Cuttings.Get(new Cutting(texture, false, Grey, Silhouette), made), from - size / 2, shown, cut, tint);
    }

    private protected void PaintTiled(Pose pose, Texture texture, Vector2 units, Vector2 tileUnits, Colour tint)
    {
        var size = pose.Pixels(units);
        pose = pose.Snapped(size);
        var tile = Cuttings.Get(new Cutting(texture, false, Grey, Silhouette), pose.Pixels(tileUnits));
        for (float y = 0; y < size.Y; y += tile.Height)
            for (float x = 0; x < size.X; x += tile.Width)
            {
                var at = new Vector2(x, y);
                var shown = Vector2.Min(tile.Size, size - at);
                Brush.Quad(pose, tile.Part(Vector2.Zero, shown), at - size / 2, shown, tint);
            }
    }
}
