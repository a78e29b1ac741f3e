/*
 * Draws the layers that an atlas lists for a name, and measures them when a size is wanted.
 * Setting the name, atlas or height does no work by itself: the next read of the private parts
 * list compares the three with those last looked up and, if one differs, rebuilds list, entry and
 * natural size together. Painting, slicing and measuring therefore ask for the picture first and
 * only then touch those fields. What was loaded or laid out for a layer is kept between lookups,
 * so returning to an earlier name reuses it.
 */
namespace Platform;

/// <summary>A picture by name from an atlas. An unknown or empty name draws nothing and is no error.</summary>
public sealed class Sprite : Artwork
{
    /// <summary>How much of a picture's width the words on it may take.</summary>
    const float WordsShare = 0.84f;

    static readonly TextStyle plain = new();

    public string SpriteName = "";
    /// <summary>None: the main one.</summary>
    public Atlas? Atlas;

    /// <summary>A layer with what was looked up for it.</summary>
    sealed class Part(SpriteLayer layer)
    {
        public readonly SpriteLayer Layer = layer;
        public readonly Texture? Texture = layer.Texture is null ? null : Resources.Load<Texture>(layer.Texture);
        public TextLayout? Words;
        public Lettering? Lettering;
        public TextFrame Frame;
    }

    // Buttons and small films go through the same few names again and again.
    Dictionary<SpriteLayer, Part>? known;
    readonly List<Part> parts = [];
    (string? Name, Atlas? Atlas, float? Height) lookedUp;
    AtlasEntry? entry;
    Vector2 naturalSize;

    /// <summary>Whether the atlas knows its name.</summary>
    public bool HasPicture => Parts.Count > 0;

    public override Vector2 NaturalSize => HasPicture ? naturalSize : Vector2.Zero;

    /// <summary>
    /// HasPicture must be asked first: it refreshes the list and makes sure that there is a first
    /// part.
    /// </summary>
    private protected override bool IsSliced => HasPicture && parts[0].Layer.Borders != default;

    List<Part> Parts
    {
        get
        {
            // The name looked up starts as null, which differs from the empty default, so the
            // first read always looks up.
            if (lookedUp != (SpriteName, Atlas, givenHeight))
                LookUp();
            return parts;
        }
    }

    // The language may have changed while it was away.
    protected internal override void OnEnabled()
    {
        if (known is null)
            return;
        // A default frame equals none that Words builds, so the next use of each text translates
        // it again.
        foreach (var part in known.Values)
            part.Frame = default;
    }

    void LookUp()
    {
        lookedUp = (SpriteName, Atlas, givenHeight);
        parts.Clear();
        var atlas = Atlas ?? Atlas.Main;
        entry = atlas.Find(SpriteName);
        if (entry is null)
            return;
        // The ground's layers go in first and so lie beneath the entry's own. Its size, if there
        // is a ground, is also the one everything is scaled from.
        var ground = atlas.Nearest(entry, givenHeight ?? entry.Size.Y);
        AddParts(ground?.Layers);
        AddParts(entry.Layers);
        naturalSize = (ground ?? entry).Size;
        if (naturalSize == Vector2.Zero && parts.Count > 0)
            naturalSize = OwnSize(parts[0]);
    }

    void AddParts(ReadOnlySpan<SpriteLayer> layers)
    {
        // Compared by reference, so two layers with equal contents still keep separate words and
        // frames.
        known ??= new(ReferenceEqualityComparer.Instance);
        foreach (var layer in layers)
        {
            if (!known.TryGetValue(layer, out var part))
                known[layer] = part = new(layer);
            parts.Add(part);
        }
    }

    /// <summary>
    /// Stays at least 1 each way for words and for a layer without a texture, since Paint divides
    /// by the natural size.
    /// </summary>
    static Vector2 OwnSize(Part part)
    {
        if (part.Layer.Text is null)
            return part.Texture is null ? Vector2.One : SizeOf(part.Texture);
        var words = Words(part, 1, 0);
        return Vector2.Max(new(words.Width, words.Height), Vector2.One);
    }

    /// <summary>
    /// The layer must have a text. It is translated and laid out only when the frame differs from
    /// the last one.
    /// </summary>
    static TextLayout Words(Part part, float scale, float room)
    {
        var style = part.Layer.Style ?? plain;
        var frame = new TextFrame(style.FontName, style.FontSize * scale, style.LetterSpacing, style.LineHeight, 0, room, 0, 0, Overflow.Shrink, true);
        part.Words ??= new();
        if (part.Frame != frame)
            part.Words.Set(Views.Translate(part.Layer.Text!), frame);
        part.Frame = frame;
        return part.Words;
    }

    private protected override void Paint(in Pose pose, Vector2 size)
    {
        if (!HasPicture)
            return;
        var fit = Fit == Fit.Stretch ? entry!.Fit : Fit;
        if (fit == Fit.Contain && !IsSliced)
            size = Contained(naturalSize, size);
        // A natural 100 by 50 drawn at 300 by 100 gives min(3, 2) = 2. A sliced picture stops at
        // 1: its ground grows, but what lies on it does not.
        float scale = MathF.Min(size.X / naturalSize.X, size.Y / naturalSize.Y);
        if (IsSliced)
            scale = MathF.Min(scale, 1);
        foreach (var part in parts)
        {
            var layer = part.Layer;
            var place = pose.Moved(layer.At * scale);
            // Words that come first may have given the sprite its size, so they are not held to a
            // share of it.
            if (layer.Text is not null)
                PaintWords(place, part, scale, part == parts[0] ? 0 : size.X * WordsShare);
            else
                PaintLayer(place, part, layer.Size == Vector2.Zero || layer.Tiled ? size : layer.Size * scale, fit);
        }
    }

    void PaintLayer(in Pose pose, Part part, Vector2 size, Fit fit)
    {
        var layer = part.Layer;
        var tint = Opaque * layer.Tint;
        // The order decides: tiling goes before slicing, and a radial fill rules slicing out. A
        // layer that names no texture is a plain filled box, while one whose texture was not found
        // is left out.
        if (layer.Texture is null)
            PaintFilled(pose.Snapped(pose.Pixels(size)), Sheet.White, pose.Pixels(size), tint);
        else if (part.Texture is not { } texture)
            return;
        else if (layer.Tiled || Fill == Fill.Tiled)
            PaintTiled(pose, texture, size, layer.Size == Vector2.Zero ? SizeOf(texture) : layer.Size, tint);
        else if (layer.Borders != default && Fill != Fill.Radial)
            PaintSliced(pose, texture, size, layer.Borders, tint);
        else
            PaintWhole(pose, texture, size, tint, fit == Fit.Cover);
    }

    /// <summary>
    /// A scale of 1.53 becomes 24/16 = 1.5; the smallest is 1/16, so the font size never falls to
    /// 0.
    /// </summary>
    void PaintWords(in Pose unsnapped, Part part, float scale, float room)
    {
        // Sizes come in steps, so that a sprite that grows does not ask for new letters in every frame.
        scale = MathF.Max(MathF.Round(scale * 16), 1) / 16;
        var pose = unsnapped.Snapped();
        var style = part.Layer.Style ?? plain;
        var words = Words(part, scale, room);
        var colour = Opaque * part.Layer.Tint * style.Colour;
        part.Lettering ??= new();
        part.Lettering.Prepare(words, pose, new Vector2(-words.Width, words.Height) / 2, 0.5f, style.OutlineWidth * scale, style.Drop * scale);
        part.Lettering.Draw(pose, Shown(Opaque * style.OutlineColour), Shown(colour * style.GradientTop), Shown(colour * style.GradientBottom));
    }

    /// <summary>
    /// Silhouette wins over Grey and drops tint and gradient alike. Grey takes the plain mean and
    /// keeps the alpha: 0.9, 0.3, 0.3 becomes 0.5 throughout.
    /// </summary>
    Colour Shown(Colour colour)
    {
        float light = (colour.R + colour.G + colour.B) / 3;
        return Silhouette ? Opaque : Grey ? new(light, light, light, colour.A) : colour;
    }
}
