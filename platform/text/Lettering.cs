using System.Runtime.InteropServices;

namespace Platform;

/// <summary>The pictures of one laid-out text, looked up only when something changed: a resting text just writes its quads again.</summary>
sealed class Lettering
{
    const float LargestLetter = 160;
    /// <summary>In larger letters nobody sees a quarter pixel, and a large number that counts would need four pictures of each digit.</summary>
    const float LargestExactLetter = 40;

    /// <param name="Upper">Where its top and bottom stand in their line, from 0 to 1: for gradients.</param>
    readonly record struct Piece(Patch Patch, int X, int Y, float Upper, float Lower, Colour? Tag);
    readonly record struct Recipe(int Version, int Sheet, float Density, Vector2 TopLeft, float Lean, float Outline, float Drop);

    readonly List<Piece> outlines = [], letters = [];
    Recipe built;
    float detail = 1;

    /// <param name="topLeft">Of the text's block, in UI units from the pose.</param>
    /// <param name="lean">Where shorter lines stand: 0 left, 0.5 centred, 1 right.</param>
    public void Prepare(TextLayout layout, in Pose pose, Vector2 topLeft, float lean, float outline, float drop)
    {
        detail = Detail(pose, layout.FontSize);
        var recipe = new Recipe(layout.Version, Sheet.Generation, pose.Density * detail, topLeft, lean, outline, drop);
        // Adding a letter may begin a full sheet anew; then the earlier ones are gone.
        for (int tries = 0; tries < 2 && built != recipe; tries++)
        {
            built = recipe;
            outlines.Clear();
            letters.Clear();
            if (outline > 0)
                Collect(outlines, layout, outline * built.Density, drop * built.Density);
            Collect(letters, layout, 0, 0);
            recipe = recipe with { Sheet = Sheet.Generation };
        }
    }

    /// <summary>All outlines come before all letters, so that no letter is covered by its neighbour.</summary>
    public void Draw(in Pose pose, Colour outline, Colour top, Colour bottom, bool tags = true)
    {
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(outlines))
            Quad(pose, piece, outline, outline);
        foreach (ref readonly var piece in CollectionsMarshal.AsSpan(letters))
        {
            if (tags && piece.Tag is { } tag)
                Quad(pose, piece, tag, tag);
            else
                Quad(pose, piece, Colour.Lerp(top, bottom, piece.Upper), Colour.Lerp(top, bottom, piece.Lower));
        }
    }

    void Quad(in Pose pose, in Piece piece, Colour top, Colour bottom) =>
        Brush.Quad(pose, piece.Patch, new Vector2(piece.X, piece.Y) / detail, piece.Patch.Size / detail, top, bottom);

    /// <summary>Turned or much enlarged letters are made larger than at rest, in few steps, so that they stay sharp.</summary>
    static float Detail(in Pose pose, float fontSize)
    {
        float zoom = pose.Zoom;
        float wanted = zoom > 4 ? 8 : zoom > 2 ? 4 : zoom > 1.25f || pose.Turned ? 2 : 1;
        while (wanted > 1 && wanted * fontSize * pose.Density > LargestLetter)
            wanted /= 2;
        return wanted;
    }

    void Collect(List<Piece> pieces, TextLayout layout, float outline, float drop)
    {
        float density = built.Density;
        float size = layout.FontSize * density;
        foreach (var letter in layout.Letters)
        {
            float x = (built.TopLeft.X + (layout.Width - layout.LineWidths[letter.Line]) * built.Lean + letter.X) * density;
            if (size > LargestExactLetter)
                x = MathF.Round(x);
            int left = (int)MathF.Floor(x);
            var glyph = Glyphs.Get(new(layout.Font, letter.Code, size, outline, drop, (int)((x - left) * 4)));
            if (glyph.Patch.Width == 0)
                continue;
            float lineTop = (letter.Line * layout.LineStep - built.TopLeft.Y) * density;
            int y = (int)MathF.Round(lineTop + Font.BaseLine * size) + glyph.Y;
            float upper = Math.Clamp((y - lineTop) / size, 0, 1);
            float lower = Math.Clamp((y + glyph.Patch.Height - lineTop) / size, 0, 1);
            pieces.Add(new(glyph.Patch, left + glyph.X, y, upper, lower, letter.Tag));
        }
    }
}
