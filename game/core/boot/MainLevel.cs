/// <summary>The level "Main", in which the program starts: the title picture, and everything that stays for the whole run.</summary>
public static class MainLevel
{
    const string Title = "UI/Common/View_GameStartLoading";

    /// <summary>What Build would read first. It may run on another thread, as long as nobody else uses the package.</summary>
    public static void ReadAhead()
    {
        Resources.Load<Atlas>(Atlas.MainPath);
        Resources.Load<Node>(Title);
    }

    /// <summary>The language must be chosen and the user's folder open.</summary>
    /// <param name="startPlace">A place to start at instead of the player's own, for work on the game.</param>
    public static void Build(string? startPlace = null)
    {
        Stage.AddLevel(FishingLevel.Name, FishingLevel.Build);
        Stage.AddLevel(AquariumLevel.Name, AquariumLevel.Build);
        new Node("Main").Add(new SceneType { m_sceneName = "Main" });

        var boot = new Node(nameof(PreStart)) { KeptAlive = true };
        boot.Add(new FishDemoCtrl { startPlace = startPlace });
        PluginsManager.Start();
        UI_Root.Build();
        boot.Add<UISceneManager>();
        boot.Add<FPSSetting>();
        DebugPanel.BuildAll();
        OnlineServices.Build(boot);
        var loading = Resources.Make(Title, UiRoot.Current.Node).Get<View_GameStartLoading>();
        boot.Add(new PreStart { m_UILoading = loading });
    }
}
