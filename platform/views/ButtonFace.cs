namespace Platform;

/// <summary>
/// Keeps what stands on a button in step with the button's sprite, whoever changes it: it sinks with a pressed picture,
/// its words are outlined in the picture's edge colour, and all turns grey on the last of the kinds.
/// </summary>
public sealed class ButtonFace : Component
{
    const string PressedEnding = "-pressed";
    const float IconGap = 6, SecondsToRise = 0.08f;

    /// <summary>Words in the names of the pictures, and the outline that goes with each.</summary>
    public string[] Kinds = [];
    public Colour[] Edges = [];
    public Colour OffColour = Colour.White;
    public float OffOutline;
    public float Sink;
    [Copied] float sunk;
    [Copied] bool off;
    [Copied] (Colour Colour, float Outline)[] whileOn = [];

    readonly List<Label> labels = [];
    readonly List<Sprite> icons = [];
    Sprite ground = null!, icon = null!;
    Label word = null!;
    string? shown;
    bool pressed;

    protected internal override void OnCreated()
    {
        ground = Node.Get<Sprite>();
        icon = Node.Get<Sprite>("icon");
        word = Node.Get<Label>("text");
        Collect(Node);
        Collect(Node.Find("cost"));
    }

    void Collect(Node parent)
    {
        for (int i = 0; parent != null && i < parent.Count; i++)
        {
            if (parent[i].Get<Label>() is var label && label != null)
                labels.Add(label);
            else if (parent[i].Name is "icon" or "currency")
                icons.Add(parent[i].Get<Sprite>());
        }
    }

    protected internal override void OnLate()
    {
        if (shown != ground.SpriteName)
            Follow(shown = ground.SpriteName);
        float wanted = pressed ? Sink : MathF.Max(0, sunk - Sink / (SecondsToRise * Clock.StepsPerSecond));
        for (int i = 0; wanted != sunk && i < Node.Count; i++)
            Node[i].Position += new Vector3(0, sunk - wanted, 0);
        sunk = wanted;
        if (icon != null && word != null)
            PutIconBesideWord();
    }

    void Follow(string name)
    {
        // The name may be one that stands for another picture.
        var entry = Atlas.Main.Find(name);
        string picture = entry?.ByHeight.FirstOrDefault() ?? entry?.Layers.FirstOrDefault()?.Texture ?? name;
        pressed = picture.EndsWith(PressedEnding, StringComparison.Ordinal);
        int kind = Array.FindIndex(Kinds, picture.Contains);
        if (kind >= 0)
            labels.ForEach(label => label.OutlineColour = Edges[kind]);
        if (off != (kind == Kinds.Length - 1))
            SwitchOff(!off);
    }

    void SwitchOff(bool value)
    {
        off = value;
        icons.ForEach(one => one.Grey = off);
        if (off)
            whileOn = [.. labels.Select(label => (label.Colour, label.OutlineWidth))];
        for (int i = 0; i < labels.Count; i++)
        {
            // A colour that code gave the word in the meantime stays.
            if (off || labels[i].Colour == OffColour)
                labels[i].Colour = off ? OffColour : whileOn[i].Colour;
            labels[i].OutlineWidth = off ? OffOutline : whileOn[i].Outline;
        }
    }

    void PutIconBesideWord()
    {
        float words = word.Node.Active ? word.TextSize.X : 0;
        float room = icon.Node.Active && icon.HasPicture ? icon.Width + (words > 0 ? IconGap : 0) : 0;
        MoveTo(word.Node, room / 2);
        MoveTo(icon.Node, (icon.Width - room - words) / 2);
    }

    static void MoveTo(Node node, float x)
    {
        if (node.Position.X != x)
            node.Position = node.Position with { X = x };
    }
}
