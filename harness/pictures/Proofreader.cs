/// <summary>Finds what is wrong with the labels on screen.</summary>
public static class Proofreader
{
    /// <summary>A line for each fault.</summary>
    /// <param name="picture">Of this step; without one, colours are not judged.</param>
    public static IEnumerable<string> Faults(Texture? picture = null) => Faults(Stage.Root, "", clipped: false, picture);

    /// <summary>
    /// Walks the tree from the root down and collects faults. An inactive or fully faded node ends
    /// its branch, so nothing below it is judged. Once a panel with a clip size is met, clipped
    /// stays true for all that lies below it.
    /// </summary>
    static IEnumerable<string> Faults(Node node, string path, bool clipped, Texture? picture)
    {
        if (!node.ActiveInTree || node.Get<IFading>() is { Alpha: <= 0 })
            return [];
        var panel = node.Get<Panel>();
        clipped |= panel != null && panel.ClipSize != Vector2.Zero;
        var label = node.Get<Label>();
        string[] own = label != null && label.Enabled && Fault(label, clipped, picture) is { } fault ? [$"{fault}: \"{label.Text.ReplaceLineEndings(" ")}\" at {path}"] : [];
        return own.Concat(Enumerable.Range(0, node.Count).SelectMany(i => Faults(node[i], $"{path}/{node[i].Name.Replace("(Clone)", "")}", clipped, picture)));
    }

    /// <summary>
    /// Gives the first fault only, so the order counts: an untranslated key is reported as such,
    /// not as a text that does not fit. Empty labels, and those whose position lies beyond half the
    /// screen size from the middle, are passed over.
    /// </summary>
    static string? Fault(Label label, bool clipped, Texture? picture)
    {
        var place = Vector2.Abs(UiRoot.ToUi(label.Node.WorldPosition));
        if (label.Text == "" || place.X > UiRoot.Size.X / 2 || place.Y > UiRoot.Size.Y / 2)
            return null;
        return IsKey(label.Text) ? "untranslated key"
            : label.Tags && !Views.Preview && !LocalizationFish.IsChinese && label.Text.Any(IsChinese) ? "Chinese"
            : label.MissingLetter != "" ? $"the font has no {label.MissingLetter}"
            : !label.Fits ? "does not fit"
            : !clipped && RunsOffScreen(label) ? "runs off the screen"
            : picture != null && IsInFront(label) && Contrast.Worst(label, picture) is { Ratio: < Contrast.Least } pale ? $"{Hex(pale.Ink)} has a contrast of {pale.Ratio:0.0}"
            : null;
    }

    /// <summary>Not dimmed by a pop-up, and not fading.</summary>
    static bool IsInFront(Label label)
    {
        // The depth of the nearest panel at or above the label; ??= keeps the first one found. The
        // climb still goes on to the root, because a fading node anywhere above rules the label
        // out. Without a panel the depth stays null, the comparison is false, and the label counts
        // as behind any open pop-up.
        int? depth = null;
        for (var node = label.Node; node != null; node = node.Parent)
        {
            if (node.Get<IFading>() is { Alpha: < 1 })
                return false;
            depth ??= node.Get<Panel>() is var panel && panel != null ? panel.Depth : null;
        }
        return OpenPopups.Top == null || depth >= OpenPopups.Top.mPanel.Depth;
    }

    static string Hex(Colour ink) => $"{(int)MathF.Round(ink.R * 255):X2}{(int)MathF.Round(ink.G * 255):X2}{(int)MathF.Round(ink.B * 255):X2}";

    /// <summary>
    /// A leading underscore with at least one more character is enough. With the underscore further
    /// on, the text must also be a known key, so that ordinary text containing one passes.
    /// </summary>
    static bool IsKey(string text) => text is ['_', _, ..] || (text.Contains('_') && LocalizationFish.IsExists(text));

    static bool IsChinese(char letter) => letter is >= '\u4E00' and <= '\u9FFF';

    static bool RunsOffScreen(Label label)
    {
        var box = label.Box;
        // Only a text at least as wide as its box is judged; in a wider box an edge may lie off
        // the screen while the letters do not. Only left and right are checked.
        return box.Size.X <= label.TextSize.X && (IsOutside(box.Low.X) || IsOutside(box.High.X));

        bool IsOutside(float x) => MathF.Abs(UiRoot.ToUi(Vector3.Transform(new Vector3(x, 0, 0), label.Node.World)).X) > UiRoot.Size.X / 2;
    }
}
