/// <summary>What only testers and developers see.</summary>
static class DebugScenes
{
    static readonly Edition beta = new() { name = "beta", beta = true, addresses = new() { log = "http://127.0.0.1:1/" } };

    [PictureScene("debug-panels")]
    static void Panels(Studio studio)
    {
        using var game = Session.Boot("rich", beta, place: MapInfo.Place1_1, language: studio.Language);
        var (logs, fish, pace) = (SendOutLog.instance, Stage.First<TestFishForTopBar>(), Stage.First<TestFPSCtrl>());
        File.WriteAllText(UserFolder.Path + "/outLog_2026.12.17 16.50.30.txt", "");
        game.Tap(pace.openBtn);
        studio.Shoot("fps");
        pace.sheet.Active = false;

        game.Tap(fish.openBtn);
        game.Tap(fish.switchBtn);
        fish.list.Node.AllBelow<Toggle>()[2].IsOn = true;
        game.Wait(0.5f);
        studio.Shoot("fish");
        fish.OnClick();

        game.Tap(logs.showBtn);
        game.Wait(0.5f);
        studio.Shoot("logs");
        game.Tap(logs.sendBtn);
        studio.Shoot("send");
    }

    [PictureScene("debug-model")]
    static void Model(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        var viewer = Resources.Make("UI/Debug/AssetBundleForFish", UiRoot.Current.Node).Get<AssetBundleForFish>();
        game.Until(() => viewer.stand.Count > 0);
        game.Tap(viewer.buttons[1]);
        VemuUtil.Msg("+100", Colour.White);
        game.Wait(0.4f);
        studio.Shoot();
    }

    [PictureScene("debug-notch")]
    static void Notch(Studio studio)
    {
        using var game = Session.Begin("rich", new Edition { name = "tall" }, place: MapInfo.Place1_1, language: studio.Language);
        Screen.Shape = 9 / 19.5f;
        Window.Step();
        game.UntilPlayable().Wait(1);
        studio.Shoot();
    }
}
