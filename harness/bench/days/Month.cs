/// <summary>Thirty days of a new player, forty minutes a day or until the energy is gone. Every night the game is closed.</summary>
public sealed class Month
{
    public const string Command = "month";
    const int Days = 30;
    const float DaySeconds = 40 * 60;
    /// <summary>Seconds a cast that a person spends in menus, on errands or just looking.</summary>
    const float MenuSeconds = 8;
    const int EnergyToCast = 5, ChestPrice = 60, JewelsKept = 40;
    /// <summary>The power that is recommended at the first place, its growth from place to place, and the share of it with which one dares to go.</summary>
    const float FirstPower = 0.496f, PowerStep = 1.6f, Daring = 0.78f;

    /// <summary>The jewels that a person is ready to pay for energy, purchase by purchase.</summary>
    static readonly int[] energyPrices = [10, 30];

    readonly Session game;
    readonly Angler angler;
    readonly Shopper shopper;
    readonly List<Cast> casts = [];
    readonly Dictionary<int, float> levelReached = [];
    double secondsPlayed, dayBegan, menuSecondsLeft;
    int fishGold, energyBought, chests, idleEvenings;

    Month(Session game, Angler angler) => (this.game, this.angler, shopper) = (game, angler, new Shopper(game));

    static SaveData_UserInfo Player => UserInfo.UserData;
    static int Place => MapInfo.IndexOf(MapInfo.CurPlace.m_strID);
    static float Power => EquipInfo.m_fPower;
    double Today => Clock.RealTime - dayBegan;

    /// <summary>Answers its figures under the names that the simulation gives its own.</summary>
    public static Dictionary<string, float> Live(Angler angler, int seed)
    {
        using var game = Session.Boot();
        var month = new Month(game, angler);
        var morning = Clock.Now;
        for (int day = 0; day < Days; day++)
        {
            Chance.Seed(seed * Days + day);
            month.SpendDay();
            game.Restart(away: morning.AddDays(day + 1) - Clock.Now);
        }
        return month.Figures();
    }

    void SpendDay()
    {
        dayBegan = Clock.RealTime;
        game.ClosePopups();
        int purchases = 0;
        while (Today < DaySeconds)
        {
            if (Player.m_nEnergy < EnergyToCast && !BuyEnergy(purchases++))
                break;
            RunErrands();
            Fish();
        }
        secondsPlayed += Today;
        OpenChests();
        if (Shopper.HasNoUseForGold)
            idleEvenings++;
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
            shopper.GetReady();
            if (BestPlace() is var place && place != Place)
                game.TravelTo(place);
        });
        game.Wait((float)Math.Max(menuSecondsLeft, 0));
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
        int before = Player.m_nGold;
        casts.Add(Cast.Play(game, angler));
        shopper.CountCast(Player.m_nGold - before);
        fishGold += Player.m_nGold - before;
        for (int level = 1; level <= Player.m_nLevel; level++)
            levelReached.TryAdd(level, (float)(secondsPlayed + Today) / 60);
    }

    void OpenChests()
    {
        while (Player.m_iBoxKey_King > 0 || Player.m_nJewel >= ChestPrice + JewelsKept && ViewTiny_Chest.ChestOpenNum(ChestType.King) > 0)
        {
            shopper.MakeRoom();
            game.OpenKingChest();
            chests++;
        }
    }

    Dictionary<string, float> Figures()
    {
        int firstWin = casts.FindIndex(cast => cast.Won);
        Dictionary<string, float> figures = new()
        {
            ["first catch after s"] = casts.Take(firstWin + 1).Sum(cast => cast.Before + cast.Fight + cast.After) - casts[firstWin].After,
            ["casts won %"] = casts.Percent(cast => cast.Won),
            ["minutes a day"] = (float)secondsPlayed / 60 / Days,
            ["casts a day"] = (float)casts.Count / Days,
            ["level on day 30"] = Player.m_nLevel,
            ["place on day 30"] = BestPlace() + 1,
            ["power on day 30"] = Power * 1000,
            ["fish in the book"] = HandBookInfo.Instance.GetPlacesTotalCompleteNum(),
            ["gold from fish in thousands"] = fishGold / 1000f,
            ["of that for repairs %"] = 100f * shopper.GoldForRepairs / fishGold,
            ["energy bought"] = energyBought,
            ["royal chests"] = chests,
            ["short of a repair"] = shopper.RepairsMissed,
            ["evenings with idle gold %"] = 100f * idleEvenings / Days,
        };
        foreach (var (level, minutes) in levelReached)
            figures[$"level {level} after min"] = minutes;
        return figures;
    }
}
