namespace Workshop.Places;

/// <summary>Colour at a point; the fourth number is how much it covers.</summary>
delegate Vector4 Paint(float x, float y);

/// <summary>
/// A picture one paints on in world units: x to the right, y up. Colours are held premultiplied by their cover,
/// so that light can be added without covering anything.
/// </summary>
sealed class Canvas
{
    public readonly int Width, Height;
    public readonly float Scale, Left, Bottom;
    readonly Vector4[] pixels;

    public Canvas(int width, int height, float pixelsPerUnit, float left, float bottom = 0)
    {
        (Width, Height, Scale, Left, Bottom) = (width, height, pixelsPerUnit, left, bottom);
        pixels = new Vector4[width * height];
    }

    public float X(int column) => Left + (column + 0.5f) / Scale;
    public float Y(int row) => Bottom + (Height - row - 0.5f) / Scale;
    public int Column(float x) => (int)MathF.Floor((x - Left) * Scale);
    public int Row(float y) => (int)MathF.Floor(Height - (y - Bottom) * Scale);

    public ref Vector4 this[int column, int row] => ref pixels[row * Width + column];

    public void Cover(int column, int row, Vector3 colour, float cover)
    {
        if ((uint)column >= Width || (uint)row >= Height || cover <= 0)
            return;
        if (cover > 1)
            cover = 1;
        ref var p = ref pixels[row * Width + column];
        p = p * (1 - cover) + new Vector4(colour * cover, cover);
    }

    /// <summary>Runs over a rectangle given in world units, rows in parallel. The action gets column, row, x, y.</summary>
    public void Each(float x0, float y0, float x1, float y1, Action<int, int, float, float> action)
    {
        int c0 = Math.Max(0, Column(x0)), c1 = Math.Min(Width - 1, Column(x1));
        int r0 = Math.Max(0, Row(y1)), r1 = Math.Min(Height - 1, Row(y0));
        void Line(int row)
        {
            for (int c = c0; c <= c1; c++)
                action(c, row, X(c), Y(row));
        }
        if ((long)(r1 - r0) * (c1 - c0) > 20000)
            Parallel.For(r0, r1 + 1, Line);
        else
            for (int row = r0; row <= r1; row++)
                Line(row);
    }

    public void Fill(Vector2[] outline, Vector3 colour, float cover = 1) => Fill(outline, (_, _) => new Vector4(colour, cover));

    /// <summary>Colour changes from the top to the foot of the shape.</summary>
    public void Fill(Vector2[] outline, Vector3 top, Vector3 foot, float cover = 1)
    {
        float high = outline.Max(p => p.Y), low = outline.Min(p => p.Y);
        Fill(outline, (_, y) => new Vector4(Rgb.Mix(foot, top, (y - low) / (high - low + 1e-5f)), cover));
    }

    /// <summary>Any outline, smooth edges: four thin lines a row, each with exact ends. Overlaps stay filled.</summary>
    public void Fill(Vector2[] outline, Paint paint)
    {
        int n = outline.Length;
        var points = new Vector2[n];
        float low = float.MaxValue, high = float.MinValue, left = float.MaxValue, right = float.MinValue;
        for (int i = 0; i < n; i++)
        {
            var p = points[i] = new Vector2((outline[i].X - Left) * Scale, Height - (outline[i].Y - Bottom) * Scale);
            (low, high) = (MathF.Min(low, p.Y), MathF.Max(high, p.Y));
            (left, right) = (MathF.Min(left, p.X), MathF.Max(right, p.X));
        }
        int c0 = Math.Max(0, (int)left), c1 = Math.Min(Width - 1, (int)right);
        int r0 = Math.Max(0, (int)low), r1 = Math.Min(Height - 1, (int)high);
        if (c1 < c0)
            return;
        var cover = new float[c1 - c0 + 2];
        var hits = new List<(float X, int Way)>();
        for (int row = r0; row <= r1; row++)
        {
            Array.Clear(cover);
            for (int s = 0; s < 4; s++)
            {
                float y = row + (s + 0.5f) / 4;
                hits.Clear();
                for (int i = 0; i < n; i++)
                {
                    Vector2 a = points[i], b = points[(i + 1) % n];
                    if (a.Y <= y == b.Y <= y)
                        continue;
                    hits.Add((a.X + (b.X - a.X) * (y - a.Y) / (b.Y - a.Y), b.Y > a.Y ? 1 : -1));
                }
                hits.Sort((a, b) => a.X.CompareTo(b.X));
                int inside = 0;
                for (int i = 0; i + 1 < hits.Count; i++)
                {
                    inside += hits[i].Way;
                    if (inside != 0)
                        Span(cover, hits[i].X - c0, hits[i + 1].X - c0);
                }
            }
            for (int c = c0; c <= c1; c++)
            {
                if (cover[c - c0] <= 0)
                    continue;
                var p = paint(X(c), Y(row));
                Cover(c, row, new Vector3(p.X, p.Y, p.Z), p.W * cover[c - c0]);
            }
        }
    }

    static void Span(float[] cover, float from, float to)
    {
        from = MathF.Max(from, 0);
        to = MathF.Min(to, cover.Length - 1);
        for (int c = (int)from; c < to; c++)
            cover[c] += (MathF.Min(to, c + 1) - MathF.Max(from, c)) * 0.25f;
    }

    /// <summary>A line of changing width through the points: trunks, ropes, stems.</summary>
    public void Stroke(Vector2[] path, float startWidth, float endWidth, Vector3 colour, float cover = 1)
    {
        int n = path.Length;
        var outline = new Vector2[n * 2];
        for (int i = 0; i < n; i++)
        {
            var along = path[Math.Min(i + 1, n - 1)] - path[Math.Max(i - 1, 0)];
            var side = Vector2.Normalize(new Vector2(-along.Y, along.X) + new Vector2(1e-6f,
                0)) * (startWidth + (endWidth - startWidth) * i / (n - 1)) / 2;
            outline[i] = path[i] + side;
            outline[n * 2 - 1 - i] = path[i] - side;
        }
        Fill(outline, colour, cover);
    }

    public void Disc(float x, float y, float radius, Vector3 colour, float cover = 1, float tall = 1) =>
        Each(x - radius - 0.02f, y - radius * tall - 0.02f, x + radius + 0.02f, y + radius * tall + 0.02f, (c, r, px, py) =>
        {
            float d = MathF.Sqrt((px - x) * (px - x) + (py - y) * (py - y) / (tall * tall));
            Cover(c, r, colour, cover * Math.Clamp((radius - d) * Scale + 0.5f, 0, 1));
        });

    /// <summary>Adds light that fades outwards and covers nothing.</summary>
    public void Glow(float x, float y, float radius, Vector3 colour, float strength, float falloff = 2)
    {
        Each(x - radius, y - radius, x + radius, y + radius, (c, r, px, py) =>
        {
            float d = MathF.Sqrt((px - x) * (px - x) + (py - y) * (py - y)) / radius;
            if (d >= 1)
                return;
            var light = colour * (strength * MathF.Pow(1 - d, falloff));
            ref var p = ref this[c, r];
            // "Screen" instead of plain adding: bright skies do not burn out.
            p += new Vector4(light * (Vector3.One - Vector3.Clamp(new Vector3(p.X, p.Y, p.Z), Vector3.Zero, Vector3.One) * 0.8f), 0);
        });
    }

    public Texture ToTexture(bool mipmaps = false, bool repeats = false) =>
        new(Width, Height, ToBytes()) { Mipmaps = mipmaps, Repeats = repeats, Premultiplied = true };

    /// <summary>Red, green, blue, cover as bytes, top row first: what a texture wants.</summary>
    public byte[] ToBytes()
    {
        var bytes = new byte[Width * Height * 4];
        Parallel.For(0, Height, row =>
        {
            for (int i = row * Width, end = i + Width; i < end; i++)
            {
                var p = Vector4.Clamp(pixels[i], Vector4.Zero, Vector4.One) * 255f;
                // A fixed pattern of less than one step hides the bands in wide skies.
                float d = ((i * 7 + row * 3) & 7) / 8f;
                bytes[i * 4] = (byte)MathF.Min(255, p.X + d);
                bytes[i * 4 + 1] = (byte)MathF.Min(255, p.Y + d);
                bytes[i * 4 + 2] = (byte)MathF.Min(255, p.Z + d);
                bytes[i * 4 + 3] = (byte)(p.W + 0.5f);
            }
        });
        return bytes;
    }
}
