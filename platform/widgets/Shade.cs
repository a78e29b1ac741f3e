namespace Platform;

/// <summary>A plain rectangle in the widget's colour, or a run of colours from its top down or from a centre outwards.</summary>
public sealed class Shade : Widget
{
    /// <summary>Soft runs of colour lose nothing when they are painted small and stretched.</summary>
    const float LargestSoftSide = 192;

    /// <summary>Multiplied with the widget's colour. To change them, set a new array.</summary>
    public Colour[] Colours = [];
    /// <summary>Where each colour stands, from 0 to 1. None: evenly spread.</summary>
    public float[] Stops = [];
    /// <summary>Radius of round corners.</summary>
    public float Corner;
    /// <summary>The colours run from Centre (0) to the ellipse that touches the box's sides (1); stops may lie beyond it.</summary>
    public bool Radial;
    /// <summary>From the box's centre, in UI units.</summary>
    public Vector2 Centre;
    public bool Additive;

    private protected override void Paint(in Pose origin)
    {
        var box = Box;
        var size = origin.Pixels(box.Size);
        var pose = origin.Moved(box.Centre).Snapped(size) with { Additive = Additive };
        int corner = Math.Min(pose.Pixels(Corner), (int)MathF.Min(size.X, size.Y) / 2);
        if (size.X < 1 || size.Y < 1)
            return;
        if (Colours.Length > 0 && (Radial || corner > 0))
        {
            float spare = corner > 0 ? 1 : MathF.Max(1, MathF.Max(size.X, size.Y) / LargestSoftSide);
            var patch = Cuttings.Get(new Run(Colours, Stops, Radial, Centre / box.Size, corner), size / spare);
            // Without its outermost half pixel, which would blend with the emptiness around it.
            if (spare > 1)
                patch = patch.Part(new(0.5f), patch.Size - Vector2.One) with { Stretched = true };
            Brush.Quad(pose, patch, -size / 2, size, Opaque);
        }
        else if (corner > 0)
        {
            var disc = Cuttings.Get(new Run([], [], false, default, corner), new(2 * corner + 2));
            Brush.Slices(pose, disc, -size / 2, size, new(corner, corner, corner, corner), Opaque);
        }
        else
            PaintBands(pose, size);
    }

    void PaintBands(in Pose pose, Vector2 size)
    {
        var run = new Run(Colours, Stops, false, default, 0);
        float y = 0;
        for (int i = 0; i <= Colours.Length; i++)
        {
            float next = i < Colours.Length ? MathF.Round(run.Stop(i) * size.Y) : size.Y;
            Brush.Quad(pose, Sheet.White, new Vector2(0, y) - size / 2, size with { Y = next - y }, Opaque * run.Colour(i - 1), Opaque * run.Colour(i));
            y = next;
        }
    }

    /// <param name="Centre">In shares of the box.</param>
    readonly record struct Run(Colour[] Colours, float[] Stops, bool Radial, Vector2 Centre, int Corner) : IPaintable
    {
        public float Stop(int i) => i < Stops.Length ? Stops[i] : i / MathF.Max(Colours.Length - 1, 1);

        public Colour Colour(int i) => Colours.Length == 0 ? Platform.Colour.White : Colours[Math.Clamp(i, 0, Colours.Length - 1)];

        public void Paint(Span<byte> pixels, int width, int height)
        {
            var middle = new Vector2(0.5f + Centre.X, 0.5f - Centre.Y);
            for (int i = 0; i < width * height; i++)
            {
                var point = new Vector2((i % width + 0.5f) / width, (i / width + 0.5f) / height);
                var colour = At(Radial ? 2 * Vector2.Distance(point, middle) : point.Y);
                for (int channel = 0; channel < 4; channel++)
                    pixels[4 * i + channel] = (byte)(colour[channel] * 255 + 0.5f);
            }
            if (Corner > 0)
                Pixels.RoundCorners(pixels, width, height, Corner);
        }

        Vector4 At(float place)
        {
            int next = 0;
            while (next < Colours.Length && Stop(next) <= place)
                next++;
            bool between = next > 0 && next < Colours.Length;
            float share = between ? (place - Stop(next - 1)) / (Stop(next) - Stop(next - 1)) : 0;
            return Vector4.Lerp(Premultiplied(Colour(next - 1)), Premultiplied(Colour(next)), share);
        }

        static Vector4 Premultiplied(Colour colour) => new Vector4(colour.R, colour.G, colour.B, 1) * colour.A;

        // By content: every copy of a view has arrays of its own, and all can share one picture.
        public bool Equals(Run other) => (Radial, Centre, Corner) == (other.Radial, other.Centre, other.Corner)
            && Colours.AsSpan().SequenceEqual(other.Colours) && Stops.AsSpan().SequenceEqual(other.Stops);

        public override int GetHashCode() => HashCode.Combine(Colour(0), Corner);
    }
}
