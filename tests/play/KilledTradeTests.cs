/// <summary>
/// Every trade, made through its screens. At whatever moment the game is saved and killed, the disk holds the state before it or the state after it.
/// </summary>
public sealed class KilledTradeTests
{
    public static TheoryData<string> Kinds => [.. Trades.Kinds];

    [Theory, MemberData(nameof(Kinds))]
    public void The_disk_never_holds_half_a_trade(string trade) => Try(trade, (game, make) =>
    {
        var before = OnDisk();
        HashSet<object> found = [];

        // A save can come at any time: between two steps when the window is minimised, within one from a listener.
        void SaveAndLook()
        {
            found.Add(OnDisk());
            UserInfo.SaveNow();
            found.Add(OnDisk());
        }
        Player.OnGoldChange += _ => SaveAndLook();
        Player.OnJewelChange += _ => SaveAndLook();
        Player.OnEnergyChange += _ => SaveAndLook();
        Stage.Begun += SaveAndLook;
        make();
        var after = Holdings.Now;
        game.Restart(quit: false);

        Assert.NotEqual(before, after);
        Assert.Equal([before, after], found);
        Assert.Equal(after, Holdings.Now);
    });

    [Theory, MemberData(nameof(Kinds))]
    public void No_result_is_seen_before_it_is_saved(string trade) => Try(trade, (_, make) =>
    {
        var before = OnDisk();
        Stage.Begun += () => Assert.Equal(Holdings.Now, OnDisk());
        make();
        Assert.NotEqual(before, OnDisk());
    });

    [Fact]
    public void A_catch_that_was_not_answered_has_cost_nothing()
    {
        using var game = Session.Boot("rich");
        UserInfo.SaveNow();
        var before = OnDisk();
        game.Land("Fish_01_01_02");
        Assert.NotEqual(before, Holdings.Now);
        Assert.Equal(before, OnDisk());
    }

    /// <param name="test">Gets the game just before the trade, and what makes it.</param>
    static void Try(string trade, Action<Session, Action> test)
    {
        using var partners = Trades.EditionOf(trade) is { } edition ? Partners.Start(edition) : null;
        using var game = Trades.Prepare(partners == null ? Session.Boot("rich") : Session.Boot("rich", partners));
        game.ReturnToSpot();
        var button = Trades.GoTo(trade, game);
        UserInfo.SaveNow();
        test(game, () =>
        {
            if (button != null)
                game.Tap(button);
            game.Wait(button == null || partners != null ? 4 : 2);
        });
    }

    static Holdings OnDisk() => Holdings.Of(Saved<SaveData_UserInfo>(UserInfo._strSaveFileName_Main), Saved<UserAquaData>(UserInfo._strSaveFileName_Aqua));

    static T Saved<T>(string file) where T : StandardDataBase, new() => SamplePlayer.Saved<T>(UserInfo.SaveRootPath() + file);
}
