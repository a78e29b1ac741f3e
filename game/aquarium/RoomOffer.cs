/// <summary>More room for the fish: a tank that the player does not have, or the next size of one that he has.</summary>
public sealed class RoomOffer
{
    readonly Data_Aquarium size;
    readonly int places;

    public RoomOffer(string tankId)
    {
        var tanks = UserInfo.AquaData;
        (Tank, IsNewTank) = (tankId, !tanks.IsUserInclude(tankId));
        size = GameData.GetAquarium(IsNewTank ? tankId : tanks.GetNextAquaID(tankId));
        places = Capacity - (IsNewTank ? 0 : tanks.GetAquaMaxSize(tankId));
    }

    /// <summary>The best one, if the purse can pay for it. Who cannot does better to sell a few fish than to take a worse one.</summary>
    public static RoomOffer? Best => All().MinBy(offer => offer.GoldForEachPlace) is { IsPayable: true } best ? best : null;

    public string Tank { get; }
    public bool IsNewTank { get; }
    public int Capacity => size.m_iMaxCount;
    public TankPrice Price => new(size);

    bool IsPayable => Price.Amount <= PriceLabel.Held(TankPrice.Currency(Price.InJewels));
    float GoldForEachPlace => (float)Price.Amount * (Price.InJewels ? ViewTiny_BuyGod.GoldForJewel : 1) / places;

    /// <summary>Without those that take more jewels than there are, for fish that have not grown up sell for gold.</summary>
    static IEnumerable<RoomOffer> All() => UserInfo.AquaData.m_ListData.Select(tank => tank.m_strAquaID)
        .Where(id => !UserInfo.AquaData.IsUserInclude(id) || TankId.CanGrow(id))
        .Select(id => new RoomOffer(id))
        .Where(offer => !offer.Price.InJewels || offer.IsPayable);
}
