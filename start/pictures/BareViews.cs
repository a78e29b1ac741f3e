using Workshop;

/// <summary>Views as their files describe them, without the game: all components of the game are left out, and sample texts are shown.</summary>
public static class BareViews
{
    const float SecondsToSettle = 0.5f;

    /// <summary>Of those with widgets.</summary>
    public static IEnumerable<string> Names => ViewPack.Paths().Where(HasWidgets).Select(path => Path.GetFileName(path));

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
        var root = UiRoot.Current != null ? UiRoot.Current : Begin();
        var easel = new Node("easel", root.Node);
        new Node("ground", easel).Add(new Shade { Size = UiRoot.Size, Colours = [Colour.Hex(0x8FD3EE), Colour.Hex(0x2592C4)], Order = -100 });
        var view = Template(path).Copy(easel);
        view.Position = Vector3.Zero;
        view.Active = true;
        return view;
    }

    static UiRoot Begin()
    {
        LocalizationFish.LoadFont(File.ReadAllText(Path.Combine(House.Package, "bundles/Others/font/main.json")));
        return UiRoot.Create();
    }
}
