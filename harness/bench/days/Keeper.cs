/// <summary>What a sensible player does with the tanks.</summary>
public sealed class Keeper(Session game)
{
    /// <summary>Full tanks refuse the cast, so one place stays free; the last few before it are for rare fish.</summary>
    const int LastPlace = 1, PlacesForRareFish = 3;
    /// <summary>More room may cost this share of the purse.</summary>
    const float RoomShare = 0.25f;

    /// <summary>From taps and sales.</summary>
    public int Gold { get; private set; }
    public int Jewels { get; private set; }

    public static int Places => Tanks.m_ListUser.Sum(Tanks.GetAquaMaxSize);
    /// <summary>What the kept fish would have paid at their catch.</summary>
    public static int Worth => Tanks.m_ListData.Sum(tank => tank.m_listAquaFish.Sum(fish => fish.m_iGoldFish));

    static UserAquaData Tanks => UserInfo.AquaData;
    static int FreePlaces => Places - Tanks.m_ListUser.Sum(Tanks.FishCount);
    static IEnumerable<Data_Aquarium> NewTanks => Tanks.m_ListData.Where(tank => !Tanks.IsUserInclude(tank.m_strAquaID)).Select(tank => GameData.GetAquarium(tank.m_strAquaID));
    static IEnumerable<Data_Aquarium> LargerSizes => Tanks.m_ListUser.Where(TankId.CanGrow).Select(id => GameData.GetAquarium(Tanks.GetNextAquaID(id)));

    public static bool Keeps(FishData fish) => FreePlaces > LastPlace + (fish.m_iGrowthCompleteCash > 0 ? 0 : PlacesForRareFish);

    /// <summary>Taps the ready fish and sells the grown ones, tank by tank. Who found them crowded buys more room.</summary>
    public void MakeTheRound()
    {
        if (FreePlaces == Places)
            return;
        bool crowded = FreePlaces <= LastPlace + PlacesForRareFish;
        var (gold, jewels) = (Player.m_nGold, Player.m_nJewel);
        game.VisitAquarium();
        foreach (string tank in Tanks.m_ListUser.FindAll(id => Tanks.FishCount(id) > 0))
        {
            game.EnterTank(tank);
            game.TapReadyFish();
            if (Tanks.GetMaxFishCount(tank) > 0)
                Shopper.Expect(game.SellGrownFish, () => Tanks.GetMaxFishCount(tank) == 0);
        }
        Gold += Player.m_nGold - gold;
        Jewels += Player.m_nJewel - jewels;
        if (crowded && Cheapest(NewTanks.Concat(LargerSizes), RoomShare) is { } size)
            Acquire(size);
        game.LeaveAquarium();
        game.ClaimTankQuests();
    }

    /// <summary>For a quest, whatever the purse allows.</summary>
    public void GetRoom(bool newTank)
    {
        if (Cheapest(newTank ? NewTanks : LargerSizes, share: 1) is not { } size)
            return;
        game.VisitAquarium();
        Acquire(size);
        game.LeaveAquarium();
        game.ClaimTankQuests();
    }

    /// <summary>By the price of a place. Gold goes before jewels.</summary>
    static Data_Aquarium? Cheapest(IEnumerable<Data_Aquarium> sizes, float share) => sizes
        .Select(size => (Size: size, Price: new TankPrice(size)))
        .Where(offer => offer.Price.Amount <= (offer.Price.InJewels ? Player.m_nJewel - Month.JewelsKept : Shopper.Spare * share))
        .OrderBy(offer => (offer.Price.InJewels, offer.Price.Amount / (float)(offer.Size.m_iMaxCount - Tanks.GetAquaMaxSize(Owned(offer.Size) ?? ""))))
        .FirstOrDefault().Size;

    static string? Owned(Data_Aquarium size) => Tanks.m_ListUser.Find(id => TankId.Same(id, size.m_strAquaID));

    void Acquire(Data_Aquarium size)
    {
        if (Owned(size) is { } smaller)
        {
            game.EnterTank(smaller);
            Shopper.Expect(game.EnlargeTank, () => Owned(size) != smaller);
        }
        else
            Shopper.Expect(() => game.BuyTank(size.m_strAquaID), () => Owned(size) != null);
    }
}
