/// <summary>What the testers' panels share: a tab at the picture's edge, and a list of choices.</summary>
public abstract class DebugPanel : Component
{
    public static bool AreWanted => BetaMode.IsBeta || BuildManager.IsEditor();

    /// <summary>Beside the two roots of the views, so that they outlive a change of language.</summary>
    public static void BuildAll()
    {
        if (!AreWanted)
            return;
        foreach (string view in (string[])[nameof(SendOutLog), nameof(TestFishForTopBar), nameof(TestFPSCtrl)])
            Resources.Make("UI/Debug/" + view, UiRoot.Current.Node);
    }

    /// <summary>Puts a row for each item in the place of those that the list had.</summary>
    protected static void Fill<T>(ScrollView list, IEnumerable<T> items, Func<T, string> caption, Action<T> choose, Predicate<T> isChosen)
    {
        var grid = list.Node.GetBelow<Grid>(inactiveToo: true);
        grid.Node.DestroyChildrenNow();
        foreach (var item in items)
        {
            var row = Resources.Load<Node>("UI/Debug/Choice")[0].Copy(grid.Node).Get<Toggle>();
            row.Node.Get<Label>("text").Text = caption(item);
            row.IsOn = isChosen(item);
            WhenChosen(row, () => choose(item));
        }
        grid.Arrange();
        list.ResetPosition();
    }

    protected static void WhenChosen(Toggle toggle, Action act) => toggle.Changed += isOn =>
    {
        if (isOn)
            act();
    };
}
