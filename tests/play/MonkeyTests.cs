/// <summary>A slice of "./bench monkeys", which also plays any of these games again.</summary>
public class MonkeyTests
{
    /// <summary>
    /// Plays one game for each kind of player. The two named views prove that the games got that
    /// far.
    /// </summary>
    [Fact]
    public void No_way_of_playing_breaks_the_game() =>
        Assert.Superset(new HashSet<string> { nameof(ViewTiny_BuyJewel), nameof(ViewTiny_CDKShow) }, Play(Monkey.Players.Length, withPartners: false, seconds: 90));

    [Fact]
    public void Nor_do_partners_that_misbehave() =>
        Assert.Contains(nameof(ViewTiny_GameEntryInfo), Play(2 * Partners.Editions.Count(), withPartners: true, seconds: 150));

    /// <summary>
    /// One monkey plays 900 seconds without a restart, so whatever is left behind has time to add
    /// up.
    /// </summary>
    [Fact]
    public void Nothing_piles_up_in_a_long_sitting()
    {
        using var monkey = new Monkey(seed: 1, restarts: false);
        monkey.Play(seconds: 900);
        Assert.Contains(nameof(STATE_INGAME.Landing), monkey.Seen);
    }

    /// <returns>What they have reached.</returns>
    static HashSet<string> Play(int count, bool withPartners, float seconds)
    {
        // Even seeds play without partners, odd ones with them: three games get 0, 2, 4 or 1, 3,
        // 5. All are played before the check, so one failure reports every fault.
        MonkeyGame[] games = [.. Enumerable.Range(0, count).Select(seed => MonkeyGame.Play(2 * seed + (withPartners ? 1 : 0), seconds))];
        Assert.True(games.All(game => game.Fault == null), string.Join("\n\n", games.Select(game => game.Fault).OfType<string>()));
        return [.. games.SelectMany(game => game.Seen)];
    }
}
