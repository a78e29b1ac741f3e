/// <summary>
/// Makes one of the <see cref="Trades"/> in the real game, and saves as often as anybody can. As a process of its own it is there to be killed.
/// </summary>
public sealed class Trader : IDisposable
{
    public const string Command = "trade";
    /// <summary>By then every trade is over, and a start has made up what was paid for.</summary>
    const float TradeSeconds = 4, StartSeconds = 12;

    readonly Partners? partners;
    readonly Session game;
    readonly string kind;

    /// <summary>Starts the game that lies in the folder. The partners remember there too.</summary>
    public Trader(string kind, string folder)
    {
        this.kind = kind;
        partners = Trades.EditionOf(kind) is { } edition ? Partners.Start(edition, memory: Path.Combine(folder, "partners")) : null;
        game = Session.Open(folder, partners);
    }

    /// <summary>What the player has, and every mark that keeps him from having it twice.</summary>
    public string State => string.Join(", ",
        // A pack that is made up at the next start draws other traits for its rod.
        partners == null ? Holdings.Now : Holdings.Now with { Wealth = Wealth.Now with { Goods = Player.m_listProp.Sum(item => item.m_nCount) } },
        $"achievements {UserInfo.AchvData.m_ListData.Count}",
        $"daily quests {RenwuSystemManager.Instance.DailyClaimed} {DailyTiers.IsClaimed(0)}",
        $"lessons {UserInfo.VeMu_TutCompleteOwarida}",
        $"challenge {new ChallengeStage(0).State}",
        $"deliveries {Overseer.Deliveries} {UserInfo._LoadDoublePay(AllJewelSign.DoubleSign_60, true, true)}");

    /// <summary>A store has taken the player's money.</summary>
    public bool IsCharged => partners != null
        && (partners.Party<Partner.OrderBook>().Orders.Values.Any(order => order.IsPaid) || partners.Party<Partner.IosStore>().Purchases.Count > 0);

    /// <summary>Prints the number of each step of the trade before it takes it, then waits for its end.</summary>
    public static int Run(string kind, string folder)
    {
        Package.Open(Workshop.House.Package);
        new Trader(kind, folder).Trade(Console.WriteLine, waitsForDisk: true);
        Console.ReadLine();
        return 0;
    }

    /// <param name="beforeStep">From 0, when the state before the trade is on the disk. At the last, the state after it is.</param>
    public void Trade(Action<int> beforeStep, bool waitsForDisk = false)
    {
        game.Wait(TradeSeconds);
        game.ReturnToSpot();
        Chance.Seed(1);
        var button = Trades.GoTo(kind, game);
        UserInfo.SaveNow();
        SafeFile.WaitsForDisk = waitsForDisk;

        // The worst that a screen can do: save in the middle of a trade, as soon as a balance moves.
        Player.OnGoldChange += _ => UserInfo.SaveNow();
        Player.OnJewelChange += _ => UserInfo.SaveNow();
        Player.OnEnergyChange += _ => UserInfo.SaveNow();
        int steps = 0;
        void Announce() => beforeStep(steps++);
        Announce();
        Stage.Begun += Announce;
        if (button != null)
            game.Tap(button);
        game.Wait(TradeSeconds);
        Stage.Begun -= Announce;
        UserInfo.SaveNow();
        Announce();
    }

    public void AwaitMakeUps() => game.Wait(partners == null ? 0 : StartSeconds);

    /// <summary>Deletes the folder.</summary>
    public void Dispose()
    {
        partners?.Dispose();
        game.Dispose();
    }
}
