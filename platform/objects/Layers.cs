namespace Platform;

/// <summary>Layers by name. A node stands on one; a camera sees those of its mask.</summary>
public static class Layers
{
    public const int Default = 0;
    public const int UI = 1;
    public const int All = -1;

    static readonly List<string> names = ["Default", "UI"];

    /// <summary>A name that is new gets the next free number.</summary>
    public static int Of(string name)
    {
        if (!names.Contains(name))
            names.Add(name);
        return names.IndexOf(name);
    }

    public static int Mask(params ReadOnlySpan<string> layers)
    {
        int mask = 0;
        foreach (string name in layers)
            mask |= 1 << Of(name);
        return mask;
    }
}
