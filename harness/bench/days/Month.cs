/// <summary>Thirty days from an empty folder, forty minutes a day or until the energy is gone. Every night the game is closed.</summary>
public sealed class Month
{
    public const string Command = "month", ShortOfRepair = "short of a repair", NoWayOn = "days without a way on";
    /// <summary>
    /// Shopper and Keeper leave JewelsKept untouched when they pay in jewels. It equals what one
    /// day's two purchases in energyPrices cost together, 10 + 30.
    /// </summary>
    public const int Days = 30, JewelsKept = 40;
    const float DaySeconds = 40 * 60;
    /// <summary>Seconds a cast that a person spends in menus, on errands or just looking.</summary>
    const float MenuSeconds = 8;
    const int EnergyToCast = 5;
    /// <summary>The power that is recommended at the first place, its growth from place to place, and the share of it with which one dares to go.</summary>
    const float FirstPower = 0.496f, PowerStep = 1.6f, Daring = 0.78f;

    /// <summary>The jewels that a person is ready to pay for energy, purchase by purchase.</summary>
    static readonly int[] energyPrices = [10, 30];

    readonly Session game;
    readonly Angler angler;
    readonly Shopper shopper;
    readonly Keeper keeper;
    readonly Follower follower;
    readonly Challenger challenger;
    readonly List<Cast> casts = [];
    /// <summary>When each level and each place was first reached.</summary>
    readonly Dictionary<string, float> milestones = [];
    double secondsPlayed, dayBegan, menuSecondsLeft;
    float mostPower;
    int day, fishGold, energyBought, idleEvenings, stuckDays;

    Month(Session game, Angler angler)
    {
        (this.game, this.angler, shopper, keeper, challenger) = (game, angler, new(game), new(game), new(game, angler));
        // Assigned after the tuple, because it is handed the shopper and keeper fields, which are
        // still null while the tuple's right side is evaluated.
        follower = new(game, shopper, keeper);
    }

    static int Place => MapInfo.IndexOf(MapInfo.CurPlace.m_strID);
    static float Power => EquipInfo.m_fPower;
    double Today => Clock.RealTime - dayBegan;

    public static string LevelFigure(int level) => $"level {level} after min";

    /// <param name="number">From 1.</param>
    public static string PlaceFigure(int number) => $"place {number} on day";

    /// <summary>Answers its figures by name. What was never reached is not among them.</summary>
    public static Dictionary<string, float> Live(Angler angler, int seed, int days)
    {
        using var game = Session.Boot(SamplePlayer.Newcomer);
        var month = new Month(game, angler);
        var morning = Clock.Now;
        while (month.day < days)
        {
            // Days spaces the seeds so that lives of up to thirty days share none: seed 1 uses 30
            // to 59, seed 2 uses 60 to 89. The increment comes before SpendDay, which therefore
            // counts its days from 1.
            Chance.Seed(seed * Days + month.day++);
            month.SpendDay();
            // Measured from the first morning, so that each day starts at the same hour however
            // long the one before it lasted.
            game.Restart(away: morning.AddDays(month.day) - Clock.Now);
        }
        return month.Figures();
    }

    void SpendDay()
    {
        dayBegan = Clock.RealTime;
        if (day == 1)
            new Pupil(game, Pupil.Way.AsTold).Until(() => Pupil.IsAtReward);
        InMenus(BeginDay);
        int purchases = 0, experience = Player.m_iExp;
        bool mayCast = true;
        // Energy is bought only when it is short and time is left. The counter starts anew each
        // day, so the first purchase costs 10 jewels, the second 30, and a third is refused, which
        // ends the day.
        while (mayCast && Today < DaySeconds && (Player.m_nEnergy >= EnergyToCast || BuyEnergy(purchases++)))
        {
            RunErrands();
            // Checked after the errands, which had their chance to mend, restock and make room. If
            // a cast is still impossible, the day is over.
            mayCast = Shopper.CanCast && !UserInfo.AquaData.IsFullAqua();
            if (mayCast && !challenger.Play(() => Shopper.CanCast && Player.m_nEnergy >= EnergyToCast))
                Fish();
            NoteLevels();
        }
        // Must run before secondsPlayed grows, for NoteLevels adds Today to it and would otherwise
        // count this day twice.
        EndDay();
        secondsPlayed += Today;
        // A day counts as stuck when it ended because he could not cast, or when it brought no
        // experience after the morning's errands.
        stuckDays += !mayCast || Player.m_iExp == experience ? 1 : 0;
        idleEvenings += Shopper.HasNoUseForGold ? 1 : 0;
    }

    void BeginDay()
    {
        // The sign-in comes by itself. He opens it again when the bag has room.
        game.CloseUpTo<ViewTiny_signIn>();
        game.ReturnToSpot();
        shopper.MakeRoom();
        Shopper.Expect(game.SignIn, () => !SignBook.Waits);
        keeper.MakeTheRound();
        challenger.WakeUp();
    }

    void EndDay()
    {
        ClaimRewards();
        // Copper and silver chests are opened with keys alone. King chests may also cost jewels,
        // as long as JewelsKept remains: with 100 jewels, a price of 60 is still paid.
        foreach (var chest in (ChestType[])[ChestType.Copper, ChestType.Silver, ChestType.King])
            while (shopper.TryOpen(chest, mayPay: chest == ChestType.King))
                continue;
        NoteLevels();
    }

    bool BuyEnergy(int purchase)
    {
        if (purchase >= energyPrices.Length || Player.m_nJewel < energyPrices[purchase])
            return false;
        InMenus(game.BuyEnergy);
        energyBought++;
        return true;
    }

    void RunErrands()
    {
        InMenus(() =>
        {
            ClaimRewards();
            follower.RunErrands();
            shopper.GetReady(saving: follower.Saves);
            // The nearest place short of the best one whose quest still holds his patience, else
            // the best one. This follows GetReady because BestPlace goes by the power of the
            // tackle now in use: 0.7 exceeds 0.78 * 0.496 * 1.6 = 0.62 but not the 0.99 for the
            // next, so it gives index 1.
            int place = Enumerable.Range(0, BestPlace()).FirstOrDefault(follower.IsWantedAt, BestPlace());
            if (place != Place)
                game.TravelTo(place);
        });
        game.Wait((float)Math.Max(menuSecondsLeft, 0));
        // Time overspent in menus is a debt that later casts pay off. With 8 left, errands of 3 s
        // bring a wait of 5 s and a new 8; errands of 20 s bring no wait and leave -12 + 8 = -4.
        menuSecondsLeft = Math.Min(menuSecondsLeft, 0) + MenuSeconds;
    }

    void InMenus(Action errands)
    {
        double began = Clock.RealTime;
        errands();
        menuSecondsLeft -= Clock.RealTime - began;
    }

    void ClaimRewards()
    {
        shopper.MakeRoom();
        if (UI_FishBook.PopBookNew() > 0)
            game.ClaimNewFish(Place);
        if (new PlaceCollection(Place) is var collection && collection.CanClaim(collection.Claimed))
            game.ClaimCollection(Place);
        game.ClaimDailies();
        game.ClaimAchievements();
    }

    /// <summary>The farthest open place for which the tackle is not far too weak.</summary>
    static int BestPlace() => Enumerable.Range(0, MapInfo.MapNum)
        .LastOrDefault(place => TUI_WorldSphere.IsOpen(MapInfo.PlaceAt(place)) && Power > Daring * FirstPower * MathF.Pow(PowerStep, place));

    void Fish()
    {
        // A kept fish raises Keeper.Worth instead of the purse, so the shopper's earnings per cast
        // include both, while fishGold counts only the gold paid.
        int before = Player.m_nGold, worthBefore = before + Keeper.Worth;
        milestones.TryAdd(PlaceFigure(Place + 1), day);
        mostPower = Math.Max(mostPower, Power);
        // Counted before the cast, which may complete the quest and put another in its place.
        follower.CountCast();
        casts.Add(Cast.Play(game, Follower.Adapt(angler), keeps: fish => Follower.WantsFishKept || Keeper.Keeps(fish)));
        shopper.CountCast(Player.m_nGold + Keeper.Worth - worthBefore);
        fishGold += Player.m_nGold - before;
    }

    void NoteLevels()
    {
        // Starts at 1 each time, so that a jump over several levels leaves no gap. TryAdd keeps
        // the first time noted.
        for (int level = 1; level <= Player.m_nLevel; level++)
            milestones.TryAdd(LevelFigure(level), (float)(secondsPlayed + Today) / 60);
    }

    Dictionary<string, float> Figures()
    {
        // The sum includes the winning cast, whose After is then taken off, so the time stops at
        // the catch. Challenge casts are not in this list.
        int firstWin = casts.FindIndex(cast => cast.Won);
        Dictionary<string, float> figures = new(milestones)
        {
            ["first catch after s"] = casts.Take(firstWin + 1).Sum(cast => cast.Before + cast.Fight + cast.After) - casts[firstWin].After,
            ["casts won %"] = casts.Percent(cast => cast.Won),
            ["minutes a day"] = (float)secondsPlayed / 60 / day,
            ["casts a day"] = (float)(casts.Count + challenger.Casts.Count) / day,
            ["level at the end"] = Player.m_nLevel,
            ["greatest power"] = mostPower * 1000,
            ["fish in the book"] = HandBookInfo.Instance.GetPlacesTotalCompleteNum(),
            ["main quests done"] = Follower.QuestsDone,
            ["most casts for one quest"] = follower.MostCasts,
            ["challenges mastered"] = challenger.Mastered,
            ["challenge prizes"] = challenger.Prizes,
            ["challenge casts won %"] = challenger.Casts.Percent(cast => cast.Won),
            ["places in tanks"] = Keeper.Places,
            ["gold from fish in thousands"] = fishGold / 1000f,
            ["gold from tanks in thousands"] = keeper.Gold / 1000f,
            ["gold for repairs in thousands"] = shopper.GoldForRepairs / 1000f,
            ["jewels from tanks"] = keeper.Jewels,
            ["energy bought"] = energyBought,
            ["chests opened"] = shopper.ChestsOpened,
            ["evenings with idle gold %"] = 100f * idleEvenings / day,
            [ShortOfRepair] = shopper.RepairsMissed,
            [NoWayOn] = stuckDays,
        };
        // DaysBench looks these names up as written and reads a missing one as infinity, so a
        // figure without a value ranks behind those that have one.
        return figures.Where(figure => !float.IsNaN(figure.Value)).ToDictionary();
    }
}
