/*
 * Starts, restarts and resets the whole game and checks the state it ends in. A test opens a
 * session, with Begin when it watches the loading itself and with Boot when it goes straight on to
 * play. It then moves the game on with Until, Wait, Tap or Escape and reads static state such as
 * Player and MapInfo. That state is shared, so a session sits in a using and is closed before
 * another one opens.
 */
using Workshop;

public class BootTests
{
    [Fact]
    public void A_new_player_stands_at_the_first_place_within_eight_seconds()
    {
        using var game = Session.Begin();
        float shown = 0;
        // The condition doubles as a probe. While the loading view exists it returns false, and it
        // takes the last fill as the lower bound for the next, so a bar that falls back or passes
        // 1 fails at once.
        float seconds = game.Until(() =>
        {
            if (View_GameStartLoading.Instance == null)
                return Session.IsPlayable;
            Assert.InRange(View_GameStartLoading.Instance.m_bar.Fill, shown, 1);
            shown = View_GameStartLoading.Instance.m_bar.Fill;
            return false;
        });

        // InRange includes both ends, so a start that takes under 3 seconds fails just like one
        // over 7.
        Assert.InRange(seconds, 3, 7);
        // The variable shown still holds the last fill seen before the view went away, so 1 means
        // the bar was full by then.
        Assert.Equal((1, MapInfo.Place1_1), (shown, MapInfo.CurPlace.m_strID));
        Assert.Equal((10_000, 10), (Player.m_nGold, Player.m_nJewel));
        Assert.False(PreStart.FirstGuide || TUI_WorldSphere.sm_bTutorial);
        Assert.Empty(game.Warnings);
    }

    [Fact]
    public void Each_session_gets_a_game_of_its_own_and_a_restart_finds_what_was_earned()
    {
        using (var first = Session.Boot())
        {
            Player.m_nGold += 5;
            first.Restart();
            Assert.Equal(10_005, Player.m_nGold);
        }
        using var second = Session.Boot();
        Assert.Equal(10_000, Player.m_nGold);
        // Nothing was earned in this session, so a restart without the quit must find the same
        // 10,000, not the 10,005 of the first session.
        second.Restart(quit: false);
        Assert.Equal(10_000, Player.m_nGold);
    }

    [Fact]
    public void Whoever_has_lost_his_save_and_its_copy_is_told_where_the_old_file_lies()
    {
        using var game = Session.Boot("rich");
        string saves = UserInfo.SaveRootPath(), main = saves + UserInfo._strSaveFileName_Main;
        foreach (string file in (string[])[main, saves + FileSet.Copy])
            File.WriteAllText(file, "torn");
        // Leaving out the quit keeps a save on the way out from replacing the torn text before the
        // next start reads it.
        game.Restart(quit: false);
        Assert.Contains(saves, GameStartNotice.Instance.text.label.Text);
        // Level 1 shows that play goes on as a new player, while the torn text is kept beside the
        // main file.
        Assert.Equal((1, "torn"), (Player.m_nLevel, File.ReadAllText(main + ".damaged")));
    }

    [Fact]
    public void The_time_of_the_device_counts_as_the_servers_once_a_minute()
    {
        using var game = Session.Boot();
        // A jump of a whole day makes the dates differ at whatever hour the test runs.
        Clock.Now += TimeSpan.FromDays(1);
        Assert.NotEqual(Clock.Now.Date, VemuUtil.ServerDateTime.Date);
        game.Until(() => VemuUtil.ServerDateTime.Date == Clock.Now.Date, seconds: 61);
    }

    [Fact]
    public void A_later_way_to_the_water_is_covered_and_ends_free_even_when_no_fish_can_be_shown()
    {
        using var game = Session.Boot(place: MapInfo.Place2_1);
        foreach (bool withFish in (bool[])[true, false])
        {
            if (!withFish)
                MapInfo.CurPlace.m_fishes.ForEach(row => row.m_fishData = new FishData(new("""{"t2":"Fish_99_99_99"}""")));
            var oldLevel = Stage.First<SceneObject>();
            UISceneManager.Instance.ChangeScene(SCENEType.UI_InGame);
            // oldLevel keeps its reference, but the comparison turns true once the object is
            // destroyed. Both conditions must hold in the same moment: the old level gone and the
            // loading view over it.
            game.Until(() => View_Loading.Run && oldLevel == null);
            Assert.Equal(withFish, View_Loading.Instance.m_tmFishParent.Node.Count == 1);
            game.Until(() => Session.IsPlayable);
            Assert.Equal(0, View_Loading.Instance.m_tmFishParent.Node.Count);
        }
    }

    [Fact]
    public void Escape_goes_to_the_open_pop_up_unless_input_is_locked()
    {
        using var game = Session.Boot();
        ViewTiny_Common.InstantiateSimple("_GameExit");
        game.Wait(1);
        ViewMask.LockSecond(0.5f);
        game.Strike(Key.Escape);
        // One second outlasts the lock of half a second, so a key press that was merely delayed
        // would show here as a closed pop-up.
        game.Wait(1);
        Assert.True(OpenPopups.Top != null);

        game.Escape();
        game.Until(() => OpenPopups.Top == null, seconds: 1);
    }

    [Fact]
    public void A_reset_leaves_a_new_player()
    {
        using var game = Session.Boot();
        Player.m_nGold = 77;
        UserInfo.SaveNow();
        Preferences.Set("left over", 1);
        PreStart.Instance.ResetAllGameData();
        game.Until(() => Device.WantsToQuit);
        game.Restart();
        // The 77 gold and the preference were saved beforehand, so finding neither proves that
        // they were erased.
        Assert.Equal((0, true, false), (Player.m_nGold, TUI_WorldSphere.sm_bTutorial, Preferences.Has("left over")));
    }

    [Fact]
    public void A_folder_that_may_hold_other_things_is_left_to_the_player()
    {
        using var game = Session.Boot();
        // Without this marker file the reset deletes nothing and names the folder in a pop-up
        // instead.
        File.Delete(UserFolder.Path + "/.game-folder");
        PreStart.Instance.ResetAllGameData();
        game.Wait(1);
        Assert.Contains(UserFolder.Path, game.Popup<ViewTiny_Common>().m_lblContent.Text);
        Assert.NotEmpty(Directory.GetFiles(UserFolder.Path));
    }

    /// <summary>
    /// True marks folders without which the game still becomes playable, false those whose absence
    /// ends in the failure notice with its quit button.
    /// </summary>
    [Theory]
    [InlineData("bundles/Sound/UISound", true)]
    [InlineData("bundles/Others/CDK", true)]
    [InlineData("resources/Places/Map_0001_01", true)]
    [InlineData("bundles/Others/font", false)]
    [InlineData("bundles/Others/data", false)]
    public void A_missing_folder_of_the_package_never_hangs_the_start(string folder, bool playable)
    {
        using var game = Session.Begin(SamplePlayer.Newcomer);
        game.ExpectsErrors = true;
        // Usings are undone in reverse order, so the package is whole again before the session
        // closes.
        using var lack = new Lack(folder);
        if (playable)
        {
            game.Until(() => Session.IsPlayable);
            return;
        }
        game.Until(() => View_GameStartLoading.Instance.m_goFailure.Active);
        game.Tap(View_GameStartLoading.Instance.m_btnQuit);
        Assert.True(Device.WantsToQuit);
        Stage.Quit();
        Assert.Empty(Directory.GetFiles(game.Folder, "*.wtf", SearchOption.AllDirectories));
    }

    /// <summary>The package without one of its folders.</summary>
    sealed class Lack : IDisposable
    {
        public Lack(string folder) => Package.Open(House.Package, without: folder + "/");

        /// <summary>
        /// The opened package is shared, so without this later tests would run without the folder
        /// too.
        /// </summary>
        public void Dispose() => Package.Open(House.Package);
    }
}
