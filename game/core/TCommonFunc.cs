public static class TCommonFunc
{
    /// <summary>The bucket that a value falls into when the widths are laid end to end; -1 beyond the last.</summary>
    public static int GetNumInRange(float value, params ReadOnlySpan<float> widths)
    {
        for (int i = 0; i < widths.Length; i++)
        {
            if (value <= widths[i])
                return i;
            value -= widths[i];
        }
        return -1;
    }

    /// <summary>The child of that name or path, else the first of that name anywhere below; null when there is none.</summary>
    public static Node FindChildInObject(Node? parent, string name)
    {
        if (parent == null)
            return null!;
        var child = parent.Find(name);
        return child != null ? child : parent.FindBelow(name);
    }
}
