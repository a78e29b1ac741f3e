/// <summary>Look-ups in rows of numbers and in the tree of nodes.</summary>
public static partial class TCommonFunc
{
    /// <summary>The first threshold after the one at 0 that is not below the value, else the last.</summary>
    public static int BinarySearch(ReadOnlySpan<float> thresholds, float value)
    {
        for (int i = 1; i < thresholds.Length; i++)
            if (thresholds[i] >= value)
                return i;
        return Math.Max(thresholds.Length - 1, 0);
    }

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

    /// <summary>Each part of the path is searched anywhere below the one before.</summary>
    public static Node FindChildByPath(Node? parent, string path) => path.Split('/').Aggregate(parent!, FindChildInObject);

    public static T FindChildInObject<T>(Node parent, bool checkSelf) where T : Component =>
        parent.AllBelow<T>(inactiveToo: true).Find(found => checkSelf || found.Node != parent)!;

    public static bool GetChildTransform(Node parent, string name, out Node found) => (found = FindChildInObject(parent, name)) != null;
    public static void SetGameOjbectPosY(Node node, float y) => FitMode.FitPosY(node, y);

    public static void SetLabelText(Node parent, string path, string text, bool localise = true)
    {
        if (FindChildByPath(parent, path) is var node && node != null)
            VemuUtil.SetText(node.Get<Label>(), text, localise);
    }

    public static void EnableButton(Sprite sprite, bool enabled) => sprite.SpriteName = enabled ? "parts/btn-m-secondary" : "parts/btn-m-disabled";

    /// <summary>Two fish of a neighbouring rarity and one of a drawn rarity, as far as there are any. All of these rarities are blanked in the list.</summary>
    public static string[] GiveRandomFishArr(string[] fishIds, int[] rarities)
    {
        int rarity = Chance.Range(0, 100) switch { < 70 => 1, < 90 => 2, _ => 3 } + Chance.Range(0, 2);
        var (drawn, others) = (Take(rarity), Take(rarity == 1 ? 2 : rarity - 1));
        return [.. new[] { others.FirstOrDefault(), Chance.OneOf(others.Skip(1).ToList()), Chance.OneOf(drawn) }.OfType<string>()];

        List<string> Take(int stars)
        {
            List<string> taken = [];
            for (int i = 0; i < fishIds.Length; i++)
            {
                if (rarities[i] != stars)
                    continue;
                taken.Add(fishIds[i]);
                fishIds[i] = "";
            }
            return taken;
        }
    }
}
