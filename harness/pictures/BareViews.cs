using Workshop;

/// <summary>Views as their files describe them, without the game: all components of the game are left out, and sample texts are shown.</summary>
public static class BareViews
{
    const float SecondsToSettle = 0.5f;

    /// <summary>Of the wanted ones, those with widgets.</summary>
    public static IEnumerable<string> Names(Func<string, bool> wanted) =>
        ViewPack.Paths().Where(path => wanted(Path.GetFileName(path)) && HasWidgets(path)).Select(path => Path.GetFileName(path));

    static bool HasWidgets(string path) => Template(path).GetBelow<Widget>(inactiveToo: true) != null;

    static Node Template(string path)
    {
        Views.Preview = true;
        return Resources.Load<Node>(path);
    }

    public static void Draw(string name, Studio studio)
    {
        var view = Show(ViewPack.Paths().First(path => Path.GetFileName(path) == name));
        studio.Wait(SecondsToSettle);
        studio.Shoot();
        view.Parent!.DestroyNow();
    }

    /// <summary>A copy of the view, alone on a plain ground.</summary>
    public static Node Show(string path)
    {
        var easel = Easel();
        var view = Template(path).Copy(easel);
        view.Position = Vector3.Zero;
        view.Active = true;
        return view;
    }

    /// <summary>An empty place among the widgets, before a plain ground.</summary>
    public static Node Easel()
    {
        var easel = new Node("easel", (UiRoot.Current != null ? UiRoot.Current : Begin()).Node);
        new Node("ground", easel).Add(new Shade { Size = UiRoot.Size, Colours = [Colour.Hex(0x8FD3EE), Colour.Hex(0x2592C4)], Order = -100 });
        return easel;
    }

    static UiRoot Begin()
    {
        LocalizationFish.LoadFont(File.ReadAllText(Path.Combine(House.Package, "bundles/Others/font/main.json")));
        Lang.LocalizeMultiLang(() => { });
        return UiRoot.Create();
    }
}
