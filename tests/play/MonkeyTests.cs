using Xunit.Abstractions;

/// <summary>For more or longer games: MONKEYS="first count seconds" ./test --filter MonkeyTests</summary>
public class MonkeyTests(ITestOutputHelper output)
{
    [Fact]
    public void No_way_of_playing_breaks_the_game()
    {
        int[] wish = Environment.GetEnvironmentVariable("MONKEYS")?.Split(' ').Select(int.Parse).ToArray() ?? [0, Monkey.Players.Length, 80];
        List<string> faults = [], seen = [];
        foreach (int seed in Enumerable.Range(wish[0], wish[1]))
        {
            using var monkey = new Monkey(seed, restarts: seed % 3 != 0);
            if (Record.Exception(() => monkey.Play(wish[2])) is { } fault)
                faults.Add("FAULT " + fault.Message);
            seen.AddRange(monkey.Seen);
        }
        output.WriteLine("Games that reached: " + string.Join(", ",
            seen.CountBy(view => view).OrderBy(view => view.Value).Select(view => $"{view.Key} {view.Value}")));
        Assert.True(faults.Count == 0, string.Join("\n\n", faults));
    }

    [Fact]
    public void Nor_does_a_store_that_pays_every_order()
    {
        HashSet<string> seen = [];
        for (int seed = 0; seed < 3; seed++)
        {
            using var monkey = new Monkey(seed, restarts: true, new Edition { name = "till", debug = true });
            monkey.Play(seconds: 120);
            seen.UnionWith(monkey.Seen);
        }
        Assert.Superset(new HashSet<string> { nameof(ViewTiny_BuyJewel), nameof(ViewTiny_CDKShow) }, seen);
    }

    /// <summary>For more or longer games: ONLINE_MONKEYS, as above.</summary>
    [Fact]
    public void Nor_do_partners_that_misbehave()
    {
        int[] wish = Environment.GetEnvironmentVariable("ONLINE_MONKEYS")?.Split(' ').Select(int.Parse).ToArray() ?? [1, 4, 200];
        List<string> faults = [];
        HashSet<string> seen = [];
        foreach (int seed in Enumerable.Range(wish[0], wish[1]))
        {
            using var partners = Partners.Start("online");
            partners.Eventful = seed % 2 == 0;
            partners.Party<Partner.Leaderboards>().RivalCount = 70;
            using var monkey = new Monkey(seed, restarts: seed % 3 != 0, partners: partners);
            if (Record.Exception(() => monkey.Play(wish[2])) is { } fault)
                faults.Add("FAULT " + fault.Message);
            seen.UnionWith(monkey.Seen);
        }
        output.WriteLine("Reached: " + string.Join(", ", seen.Order()));
        Assert.True(faults.Count == 0, string.Join("\n\n", faults));
        Assert.Contains(nameof(ViewTiny_GameEntryInfo), seen);
    }

    [Fact]
    public void Nothing_piles_up_in_a_long_sitting()
    {
        using var monkey = new Monkey(seed: 1, restarts: false);
        monkey.Play(seconds: 900);
        Assert.Contains(nameof(STATE_INGAME.Landing), monkey.Seen);
    }
}
