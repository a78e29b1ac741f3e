/// <summary>The game with servers that are no help, and with none.</summary>
public class OutageTests : AtTheServers
{
    [Theory]
    [InlineData("silent")]
    [InlineData("late 9")]
    [InlineData("cut")]
    [InlineData("twice")]
    [InlineData("status 500")]
    [InlineData("says ")]
    [InlineData("says null")]
    [InlineData("""says {"result":7,"announcements":"all","activitys":-1}""")]
    public void Whatever_all_servers_do_the_water_is_reached_as_fast_as_without_them_and_a_fish_is_caught(string fault)
    {
        // The yardstick: the time a start takes with no partners. That session is closed before
        // the real one begins.
        double alone;
        using (var plain = Session.Begin("angler"))
            alone = plain.Until(() => Session.IsPlayable);
        partners.Eventful = true;
        // The star puts the fault on whatever call is made, from the first one on.
        partners.Always("*", Fault.Read(fault)!);
        Begin();
        // A tenth of a second is the whole allowance, so the start may not wait for any answer.
        Assert.Equal(alone, game.Until(() => Session.IsPlayable), 0.1);

        // Outlasts the answers that are 9 seconds late, so they arrive before the fishing.
        game.Wait(20);
        game.UntilPlayable().ClosePopups();
        int catches = UserInfo.PlayData.m_nCatchCnt;
        game.CatchAFish();
        game.TakeCatch();
        Assert.True(UserInfo.PlayData.m_nCatchCnt > catches && HttpBorad.bCanGetGiftState);
        game.Restart();
    }

    /// <summary>The monkey's overseer listens at the same doors, on every screen.</summary>
    [Fact]
    public void Without_an_edition_nothing_knocks_at_a_door_in_an_hour_and_nothing_is_kept_for_later()
    {
        using var plain = Session.Begin("angler");
        // Listens before the first step, so that calls made during the start count too.
        var knocks = Overseer.ListenAtDoors();
        plain.Step(2);
        Assert.True(GameEntryTime.IsGetNowTime);
        plain.UntilPlayable().ClosePopups();
        plain.CatchAFish();
        plain.TakeCatch();
        GoNoticeHttp.SendAllEvent("_Play_Bulletin04", Angling.EasyFish, 1, 0, 6, isTest: false);
        bool? heard = null;
        GoUtil.TrySend(new() { code = "world", p = GoProtocol.rank, actEndJudge = (ok, _) => heard = ok });
        plain.Step();
        // Starts as null, so false proves that the callback ran and reported failure.
        Assert.False(heard);
        plain.Wait(3600);
        // Quitting may write files as well, so it comes before the folder is examined.
        Stage.Quit();

        Assert.Empty(knocks);
        string[] saves = [.. UserInfo.RecordFiles, UserInfo._strSaveFileName_Version, FileSet.Copy];
        Assert.Empty(Directory.GetFiles(UserInfo.SaveRootPath()).Select(Path.GetFileName).Except(saves));
        Assert.False(Preferences.Has(Regist.NewPlayerKey));
    }
}
