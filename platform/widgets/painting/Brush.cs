using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>
/// Writes quads into the batch. Colours are premultiplied, so a glow is nothing but a colour with alpha 0:
/// it needs no other blend mode and does not split the batch.
/// </summary>
[OutsideSnapshots]
static class Brush
{
    /// <summary>Does less than the usual one, which counts where there is no graphics card and the processor paints.</summary>
    const string Fragment = """
        #version 330
        in vec2 fragTexCoord;
        in vec4 fragColor;
        uniform sampler2D texture0;
        out vec4 colour;
        void main() { colour = texture(texture0, fragTexCoord) * fragColor; }
        """;
    const int MostStepsBetweenPictures = 4;

    /// <summary>The corners from First on, up to those of the next run.</summary>
    readonly record struct Run(Texture2D Texture, bool Smooth, int First);

    // Quads wait here, and not in Raylib's batch, until their pictures are painted.
    static readonly List<Corner> written = new(8192);
    static readonly List<Run> runs = new(256);
    static Raylib_cs.Shader shader;
    static Matrix4x4 viewBefore;
    static int lastStep = -MostStepsBetweenPictures;

    /// <summary>Counts the steps that were drawn.</summary>
    public static int PictureNumber { get; private set; }

    /// <summary>No picture came just before this one, so nothing on it counts as moving.</summary>
    public static bool Still { get; private set; }

    public static void Begin()
    {
        if (lastStep != Clock.Frame)
            BeginPicture();
        if (shader.Id == 0)
            shader = Raylib.LoadShaderFromMemory(null, Fragment);
        Flush();
        Sheet.Suit(Screen.PixelsPerUnit);
        viewBefore = Rlgl.GetMatrixModelview();
        // From pixels straight into the camera's own space.
        float pixel = 1 / (Screen.PixelsPerUnit * UiRoot.UnitsPerWorldUnit);
        var view = Matrix4x4.CreateTranslation(-Screen.Width / 2f, -Screen.Height / 2f, 0) * Matrix4x4.CreateScale(pixel, -pixel, 1);
        Rlgl.SetMatrixModelView(Matrix4x4.Transpose(view));
        Raylib.BeginShaderMode(shader);
        Gpu.UseBlending(Blending.Premultiplied);
    }

    public static void End()
    {
        Flush();
        Raylib.EndShaderMode();
        Gpu.UseBlending(Blending.Alpha);
        Rlgl.SetMatrixModelView(viewBefore);
    }

    /// <summary>The window closes and takes everything on the card with it.</summary>
    public static void Close()
    {
        shader = default;
        Sheet.Close();
    }

    public static void Flush()
    {
        Rlgl.DrawRenderBatchActive();
        Easel.Finish();
        for (int i = 0; i < runs.Count; i++)
            Draw(runs[i], CollectionsMarshal.AsSpan(written)[runs[i].First..(i + 1 < runs.Count ? runs[i + 1].First : written.Count)]);
        Rlgl.SetTexture(0);
        runs.Clear();
        written.Clear();
    }

    static void Draw(in Run run, ReadOnlySpan<Corner> corners)
    {
        Raylib.SetTextureFilter(run.Texture, run.Smooth ? TextureFilter.Bilinear : TextureFilter.Point);
        Rlgl.SetTexture(run.Texture.Id);
        Rlgl.Begin(DrawMode.Quads);
        foreach (ref readonly var corner in corners)
        {
            Rlgl.Color4ub((byte)corner.Tint.X, (byte)corner.Tint.Y, (byte)corner.Tint.Z, (byte)corner.Tint.W);
            Rlgl.TexCoord2f(corner.Source.X / run.Texture.Width, corner.Source.Y / run.Texture.Height);
            Rlgl.Vertex3f(corner.At.X, corner.At.Y, 0);
        }
        Rlgl.DrawRenderBatchActive();
    }

    static void BeginPicture()
    {
        Still = Math.Abs(Clock.Frame - lastStep) > MostStepsBetweenPictures;
        lastStep = Clock.Frame;
        PictureNumber++;
        Cuttings.DropUnused();
    }

    public static void Quad(in Pose pose, in Patch source, Vector2 from, Vector2 size, Colour colour) =>
        Quad(pose, source, from, size, colour, colour);

    /// <summary>In pixels around the pose's centre; the two colours blend from top to bottom.</summary>
    public static void Quad(in Pose pose, in Patch source, Vector2 from, Vector2 size, Colour top, Colour bottom)
    {
        if (size.X <= 0 || size.Y <= 0 || top.A + bottom.A <= 0)
            return;
        // What rests meets its pixels exactly and needs no smoothing, which costs a third of the time.
        Use(source.Texture, !pose.AtRest || source.Stretched);
        var upper = Premultiplied(top, pose);
        var lower = Premultiplied(bottom, pose);
        var uv = new Vector2(source.X, source.Y);
        Span<Corner> corners =
        [
            new(pose.ToPixels(from), uv, upper),
            new(pose.ToPixels(from + size with { X = 0 }), uv + source.Size with { X = 0 }, lower),
            new(pose.ToPixels(from + size), uv + source.Size, lower),
            new(pose.ToPixels(from + size with { Y = 0 }), uv + source.Size with { Y = 0 }, upper),
        ];
        Polygon(corners, pose.Clip);
    }

    /// <summary>A picture whose borders keep their size while the rest is stretched.</summary>
    public static void Slices(in Pose pose, in Patch source, Vector2 from, Vector2 size, Borders borders, Colour colour)
    {
        ReadOnlySpan<float> sourceX = [0, borders.Left, source.Width - borders.Right, source.Width];
        ReadOnlySpan<float> sourceY = [0, borders.Top, source.Height - borders.Bottom, source.Height];
        ReadOnlySpan<float> x = [0, borders.Left, size.X - borders.Right, size.X];
        ReadOnlySpan<float> y = [0, borders.Top, size.Y - borders.Bottom, size.Y];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                var piece = source.Part(
                    new(sourceX[column], sourceY[row]),
                    new(sourceX[column + 1] - sourceX[column], sourceY[row + 1] - sourceY[row]));
                Quad(pose, piece, from + new Vector2(x[column], y[row]), new(x[column + 1] - x[column], y[row + 1] - y[row]), colour);
            }
    }

    /// <summary>The part of a picture that a clock hand has passed, starting at the top. Share from 0 to 1.</summary>
    public static void Pie(in Pose pose, in Patch source, Vector2 size, float share, Colour colour)
    {
        // The eighths of a turn end at the corners and the middles of the sides.
        const float eighth = 1 / 8f;
        Use(source.Texture, smoothly: true);
        var tint = Premultiplied(colour, pose);
        var middle = new Vector2(source.X, source.Y) + source.Size / 2;
        for (float turn = 0; turn < share; turn += eighth)
        {
            var begin = OnRim(turn) / 2;
            var end = OnRim(MathF.Min(turn + eighth, share)) / 2;
            Polygon(
            [
                new(pose.Centre, middle, tint),
                new(pose.ToPixels(end * size), middle + end * source.Size, tint),
                new(pose.ToPixels(begin * size), middle + begin * source.Size, tint),
            ], pose.Clip);
        }
    }

    static Vector2 OnRim(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return new Vector2(sin, -cos) / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
    }

    static void Use(in Texture2D texture, bool smoothly)
    {
        if (runs.Count == 0 || runs[^1].Texture.Id != texture.Id || runs[^1].Smooth != smoothly)
            runs.Add(new(texture, smoothly, written.Count));
    }

    readonly record struct Corner(Vector2 At, Vector2 Source, Vector4 Tint)
    {
        public Corner Towards(in Corner other, float share) =>
            new(Vector2.Lerp(At, other.At, share), Vector2.Lerp(Source, other.Source, share), Vector4.Lerp(Tint, other.Tint, share));
    }

    /// <summary>Clipping here costs next to nothing and, unlike a scissor, leaves the batch whole.</summary>
    static void Polygon(scoped ReadOnlySpan<Corner> corners, in Area clip)
    {
        bool inside = true;
        foreach (ref readonly var corner in corners)
            inside &= clip.Contains(corner.At);
        if (inside)
            Write(corners);
        else
            WriteClipped(corners, clip);
    }

    static void WriteClipped(scoped ReadOnlySpan<Corner> corners, in Area clip)
    {
        const int mostCorners = 8;
        Span<Corner> one = stackalloc Corner[mostCorners];
        Span<Corner> other = stackalloc Corner[mostCorners];
        corners = Cut(corners, Vector2.UnitX, clip.Low.X, one);
        corners = Cut(corners, -Vector2.UnitX, -clip.High.X, other);
        corners = Cut(corners, Vector2.UnitY, clip.Low.Y, one);
        Write(Cut(corners, -Vector2.UnitY, -clip.High.Y, other));
    }

    /// <summary>Keeps what lies at least that far along a direction.</summary>
    static Span<Corner> Cut(scoped ReadOnlySpan<Corner> corners, Vector2 direction, float least, Span<Corner> kept)
    {
        int count = 0;
        for (int i = 0; i < corners.Length; i++)
        {
            ref readonly var next = ref corners[(i + 1) % corners.Length];
            float here = Vector2.Dot(corners[i].At, direction) - least;
            float there = Vector2.Dot(next.At, direction) - least;
            if (here >= 0)
                kept[count++] = corners[i];
            if (here * there < 0)
                kept[count++] = corners[i].Towards(next, here / (here - there));
        }
        return kept[..count];
    }

    /// <summary>As a fan of quads; the last may have one corner twice.</summary>
    static void Write(scoped ReadOnlySpan<Corner> corners)
    {
        for (int i = 1; i < corners.Length - 1; i += 2)
        {
            written.Add(corners[0]);
            written.Add(corners[i]);
            written.Add(corners[i + 1]);
            written.Add(corners[Math.Min(i + 2, corners.Length - 1)]);
        }
    }

    static Vector4 Premultiplied(Colour colour, in Pose pose)
    {
        var plain = Vector4.Clamp(new(colour.R, colour.G, colour.B, pose.Additive ? 0 : 1), Vector4.Zero, Vector4.One);
        return plain * (Math.Clamp(colour.A * pose.Alpha, 0, 1) * 255) + new Vector4(0.5f);
    }
}
