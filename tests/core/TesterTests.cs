/*
 * Checks the tools for testers: the choice of fish, the pace, the log files and the panel that
 * sends them, and also what reaches the phone's own layer. A usual session must show none of the
 * tools, a beta edition has them, and sending needs partners started first. Log files lie in the
 * player's folder and Journal writes to the newest, so the order of writing, sending and deleting
 * matters.
 */
using Partner;

public class TesterTests
{
    [Fact]
    public void A_player_sees_no_panel_and_keeps_ten_logs()
    {
        using var game = Session.Boot();
        // A panel that is merely switched off would count as found too.
        Assert.Null(Stage.First<DebugPanel>(inactiveToo: true));
        var picker = Resources.Make("UI/Debug/TestFishForTopBar");
        Stage.Step();
        // The picker removes itself in its first step outside a beta edition.
        Assert.True(picker == null);

        for (int day = 1; day <= 15; day++)
        {
            File.WriteAllText($"{UserFolder.Path}/outLog_{day}.txt", "");
            // The files are written in the same moment, so their ages are set by hand for the
            // clean-up to have an order to go by.
            File.SetLastWriteTime($"{UserFolder.Path}/outLog_{day}.txt", new(2020, 1, day));
        }
        OutLog.InitLogger();
        Assert.Equal(10, OutLog.Files().Count);
        Assert.Contains(OutLog.Files(), file => file.Name == "outLog_15.txt");

        game.ExpectsErrors = true;
        for (int frame = 0; frame < 150; frame++)
            Journal.Write("The reel is stuck", Severity.Error);
        // The spread reads the file now, before 20,000 further lines are written.
        string[] told = [.. File.ReadLines(OutLog.Files()[0].FullName).Where(line => line.Contains("stuck"))];
        for (int i = 0; i < 20_000; i++)
            Journal.Write($"never the same {i}");
        // Lines that differ are not folded together as repeated ones are.
        Assert.InRange(File.ReadLines(OutLog.Files()[0].FullName).Count(), 10_000, 25_000);
        // Of 150 equal errors, the first, the tenth and the hundredth are written.
        Assert.Equal(["[Error]The reel is stuck", "[Error]The reel is stuck (10 times)", "[Error]The reel is stuck (100 times)"], told);
    }

    [Fact]
    public void A_tester_chooses_fish_and_pace()
    {
        using var game = Session.Boot(SamplePlayer.Newcomer, new Edition { name = "beta", beta = true });
        Assert.Equal((1000, 3000), ((int)Player.m_nJewel, (int)Player.m_nGold));
        game.ClosePopups();
        var (picker, pace) = (Stage.First<TestFishForTopBar>(), Stage.First<TestFPSCtrl>());
        game.Tap(picker.openBtn);
        picker.list.Node.AllBelow<Toggle>()[7].IsOn = true;
        string chosen = FishManager.Instance.GetFishList()[7];
        // Marking a fish in the list does not change the draw yet; that takes the switch button.
        Assert.NotEqual(chosen, Bite());
        game.Tap(picker.switchBtn);
        Assert.Equal((chosen, "Next: " + chosen), (Bite(), picker.curr.Text));
        picker.OnClick();
        Assert.Empty(picker.list.Node.AllBelow<Toggle>(inactiveToo: true));

        pace._tog45.IsOn = true;
        // A change to 4 must leave the pace at 45.
        TestFPSCtrl.Change(4);
        Assert.Equal(45, Window.PicturesPerSecond);
        pace._tog60.IsOn = true;

        // A fish that cannot be loaded is reported in a pop-up.
        CreateFish.Instance.LoadFish("Fish_99", _ => { });
        Assert.Contains(game.Popup<ViewTiny_Common>().Node.AllBelow<Label>(), label => label.Text.StartsWith("LoadFishFail"));
        Assert.False(SendOutLog.instance.sendBtn.Node.Active);

        static string Bite() => LocalMsg.Instance.RandomFishStrID(new(0, 0, 0, 0, 0), out _, out _);
    }

    [Fact]
    public void A_tester_sends_and_deletes_logs()
    {
        using var partners = Partners.Start("beta", edition => edition with { gmTitles = ["gm "] });
        using var game = Session.Boot("rich", partners);
        var (panel, uploads) = (SendOutLog.instance, partners.Party<LogCollector>().Uploads);
        Journal.Write("the line broke");
        game.Tap(panel.showBtn);
        game.Wait(0.5f);
        game.Tap(panel.sendBtn);
        foreach (string description in (string[])["", "gm gold", "abc"])
        {
            // The panel must still be open at each round, so the empty text and "gm gold", which
            // begins with the title "gm ", may not close it.
            Assert.True(panel.desObj.Active);
            panel.input.Text = description;
            panel.BeginSendFile();
        }
        game.Wait(0.5f);
        // Just one of three descriptions was uploaded, and its letters abc appear as escapes in
        // the file name.
        Assert.Contains(@"\u0061\u0062\u0063.txt", Assert.Single(uploads));
        Assert.Contains("[Log]the line broke", uploads[0]);
        Assert.Contains("success!", File.ReadAllText(OutLog.Files()[0].FullName));
        Assert.True(panel.tp.isFrom && !panel.desObj.Active);

        File.WriteAllText(UserFolder.Path + "/outLog_old.txt", "");
        panel.DeleteCurrent("");
        Assert.Equal("outLog_old.txt", Assert.Single(OutLog.Files()).Name);
        panel.DeleteAll();
        // With no log left, another deletion must do no harm, and the line written next may not
        // create a new file.
        panel.DeleteCurrent("");
        Journal.Write("unheard");
        Assert.Empty(OutLog.Files());
    }

    [Theory]
    [InlineData("online", "setSystemUiVisibility vibrate VibratePattern vibrateCancel vibrateCancel")]
    [InlineData("ios", "")]
    public void Only_Android_shakes_and_hides_its_bars(string edition, string calls)
    {
        using var partners = Partners.Start(edition);
        using var game = Session.Boot("rich", partners);
        var (layer, heard) = (Phone.Layer!, new List<string>());
        // Notes each call and passes it on to the former layer, so the answers stay the same.
        Phone.Layer = (target, method, args) =>
        {
            heard.Add(method);
            return layer(target, method, args);
        };
        Stage.Focus(true);
        foreach (bool on in (bool[])[true, false])
        {
            // In the second round the switch is off, so neither vibrate nor VibratePattern may
            // appear again.
            UserInfo.SetData.m_bVIB = on;
            VibratorCtrl.Instance.Vibe(50);
            VibratorCtrl.Instance.VibePattern(ViberatorArgs.Casting_T1, -1);
        }
        Stage.Pause(true);
        Stage.Pause(false);
        // Leaving out the first letter matches both vibrate and Vibrate.
        Assert.Equal(calls, string.Join(' ', heard.Where(method => method.Contains("ibrate") || method.Contains("SystemUi"))));
    }
}
