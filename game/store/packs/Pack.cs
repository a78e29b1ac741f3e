/// <summary>A box of tackle that is for sale: what it costs and by which routes it is paid.</summary>
/// <param name="Row">Of the table GiftData.</param>
/// <param name="Title">A text key.</param>
/// <param name="Note">The key of the line at its foot.</param>
public sealed record Pack(ProductKind Kind, int Row, string Title, string Note)
{
    /// <param name="Index">Picks the pay code of the channel or carrier.</param>
    /// <param name="Product">Asked at use: the catalogue is filled during the start.</param>
    public sealed record Route(int Index, Func<string> Product);

    /// <summary>Its name in the server's price list. Without one it costs FixedPrice.</summary>
    public string? PriceName { get; init; }
    public int FixedPrice { get; init; }
    /// <summary>In the App Store, where that has its own for it; null in other builds.</summary>
    public (float Old, float Now)? AppStorePrices { get => JewelOffers.IsIos ? field : null; init; }
    public bool ForJewels { get; init; }
    public bool ShowsOldPrice { get; init; } = true;
    /// <summary>A full bag stops the purchase.</summary>
    public bool NeedsRoom { get; init; } = true;

    public Route? Online { get; init; }
    public Route? Carrier { get; init; }
    public Route? Ios { get; init; }
    /// <summary>It goes by carrier wherever the build has no better way, and then without statistics.</summary>
    public bool PrefersCarrier { get; init; }
    /// <summary>On iOS it is bought by its id in the billing table, not through the plug-in's gift purchase.</summary>
    public bool ByIosTable { get; init; }
    /// <summary>The statistics hear of a tap on its button.</summary>
    public bool CountsAttempts { get; init; } = true;

    /// <summary>The phone's carrier has no code for it, so it is sold online or not at all.</summary>
    public bool LacksCarrierCode => Carrier != null && SDK.Instace.Carrier?.Sells(Carrier.Index) == false;

    public GiftData Data => GameData.GetGiftData(Row);
    public float Price => AppStorePrices?.Now ?? (PriceName == null ? FixedPrice : GiftPriceData.GP(PriceName, bOld: false));
    public float OldPrice => AppStorePrices?.Old ?? (PriceName == null ? Data.Price : GiftPriceData.GP(PriceName, bOld: true));
}
