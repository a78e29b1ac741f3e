/// <summary>The forms in which the older stores want the parts of an order, and of the player.</summary>
public static class OrderForms
{
    public const string GameName = "漾波垂纶", Zone = GameName + "1区", Unit = "个";
    /// <summary>What most stores are asked for in a beta build, in yuan.</summary>
    public const string Cent = "0.01";

    public static string PlayerId => $"{UserInfo.SetData.IPlayerID}";
    public static string PlayerName => UserInfo.SetData.m_strName;

    /// <summary>A beta build asks for the least that the store takes.</summary>
    public static T Price<T>(T real, T beta) => BetaMode.IsBeta ? beta : real;

    /// <summary>Where the store's server reports a payment. Empty in an edition that names no such place.</summary>
    public static string Notify(string path) => Address.OfRequest(Address.Join(Edition.Current.addresses.payNotify, path))?.AbsoluteUri ?? "";

    extension(PayAttr order)
    {
        public string FenText => $"{order.price}";
        public string YuanText => FormattableString.Invariant($"{order.price / 100.0:G15}");
        /// <summary>The fen are dropped.</summary>
        public int WholeYuan => order.price / ProductCollection.FenInAYuan;
        public string WholeYuanText => $"{order.WholeYuan}";

        public string Goods => order.productTitle + order.productDescription;
        public string Subject => $"购买 {order.amount}{Unit}{order.productDescription}";
        public string OrderAndGame => $"{order.strOrderId}_{FishTools.gameID}";

        /// <summary>Null for a product that has no codes of the stores.</summary>
        public BillingPointData? Billing => GameData._dicBillingPointData.GetValueOrDefault(order.strProductId);

        /// <summary>The order's own pay code, else the table's. Throws for a product that the table does not hold.</summary>
        public string CodeIn(string[] codes) => string.IsNullOrEmpty(order.strGiftPayCode) ? codes[order.index] : order.strGiftPayCode;
    }
}
