namespace Platform;

/// <summary>Shows in turn, on the sprite of its node, all names of the atlas that begin alike. Runs on real time.</summary>
public sealed class SpriteFrames : Component
{
    /// <summary>May be changed while it plays.</summary>
    public string Prefix = "";
    public float FramesPerSecond = 12;
    public bool Loop = true;
    public bool Playing = true;

    Sprite sprite = null!;
    string[] names = [];
    string? listedFor;
    float time;

    /// <summary>From the first frame.</summary>
    public void Play() => (Playing, time) = (true, 0);

    public void Stop() => Playing = false;

    protected internal override void OnCreated() => sprite = Node.Get<Sprite>();

    protected internal override void OnFrame()
    {
        if (listedFor != Prefix)
            ListNames();
        if (!Playing || names.Length == 0)
            return;
        int frame = (int)(time * FramesPerSecond);
        time += Clock.RealDelta;
        Playing = Loop || frame < names.Length;
        if (Playing)
            sprite.SpriteName = names[frame % names.Length];
    }

    void ListNames()
    {
        listedFor = Prefix;
        names = [.. (sprite.Atlas ?? Atlas.Main).Names.Where(name => Prefix != "" && name.StartsWith(Prefix, StringComparison.Ordinal))];
    }
}
