/// <summary>
/// The record of all that was paid for. Its files are part of the save, so goods and the note that they were delivered
/// reach the disk together or not at all. A player who has never met a store has none of them.
/// </summary>
public static class Ledger
{
    public const string OrderFile = "od.wtf", CarrierFile = "odDan.wtf", OpenFile = "odOpen.wtf";
    public static readonly string[] Files = [OrderFile, CarrierFile, OpenFile];
    /// <summary>The preference that tells which delivery the preferences on the disk have seen.</summary>
    const string SerialKey = "DeliverySerial";

    static bool inUse;
    static int depth;

    public static LocalOrder Orders { get; private set; } = new();
    public static LocalDanjiOrder CarrierOrders { get; private set; } = new();
    public static Unfinished Open { get; private set; } = new();

    /// <summary>What a sudden end of the game would leave half done.</summary>
    public class Unfinished
    {
        public int serial;
        /// <summary>The preferences that the last delivery has changed. They have a file of their own, which follows the save.</summary>
        public Dictionary<string, string> marks = [];
        public List<Receipt> receipts = [];
        /// <summary>Purchases by SMS to which the carrier has not answered, the newest last.</summary>
        public List<TPayMsg> sms = [];
        /// <summary>The newest orders that the store has called failed. The payment server may still list one as paid, and knows only its id.</summary>
        public List<HttpOrderInfo> refused = [];
        /// <summary>
        /// By order id, for each that is with a store or among the refused. The orders of older saves have none.
        /// The iOS store knows no order ids: what was last shown of a product lies under the product's id, and its receipt copies it from there.
        /// </summary>
        public Dictionary<string, Promise> promises = [];
        /// <summary>See <see cref="Winnings"/>.</summary>
        public List<exchangeitem> winnings = [];
    }

    public static void Load(FileSet files)
    {
        var orders = Read<LocalOrder>(files, OrderFile, text => text);
        var carrier = Read<LocalDanjiOrder>(files, CarrierFile, text => text);
        var open = Read<Unfinished>(files, OpenFile, DataProtect.DecryptTextStr);
        inUse = orders != null || carrier != null || open != null;
        (Orders, CarrierOrders, Open) = (orders ?? new(), carrier ?? new(), open ?? new());
        if (Preferences.GetInt(SerialKey) < Open.serial)
            foreach (var (key, value) in Open.marks)
                Preferences.Set(key, value);
    }

    /// <summary>Adds its files to a save.</summary>
    public static Dictionary<string, string> With(Dictionary<string, string> save) => !inUse ? save : new(save)
    {
        [OrderFile] = RecordJson.Write(Orders),
        [CarrierFile] = RecordJson.Write(CarrierOrders),
        [OpenFile] = DataProtect.EncryptTextStr(RecordJson.Write(Open)),
    };

    /// <returns>False when the disk has refused.</returns>
    public static bool Save()
    {
        inUse = true;
        UserInfo.SaveNow("FaHuo");
        return !UserInfo.LastSaveFailed;
    }

    /// <summary>All that it changes in the player, the preferences and the ledger is saved as one.</summary>
    /// <inheritdoc cref="Save"/>
    public static bool AsOne(Action change)
    {
        using (UserInfo.OneTrade())
        {
            depth++;
            var marks = Preferences.Gather(() => Journal.Guard(change));
            if (--depth == 0 && marks.Count > 0)
            {
                Open.marks = new(marks) { [SerialKey] = $"{++Open.serial}" };
                Preferences.Set(SerialKey, Open.serial);
            }
            Save();
        }
        return !UserInfo.LastSaveFailed;
    }

    public static bool IsDelivered(string orderId) => Orders.listEnd.Exists(one => one.end && one.order == orderId);

    /// <summary>Delivered, and on the disk too. Until then an order must stay open everywhere, for the next start to make it up.</summary>
    public static bool IsSettled(string orderId) => IsDelivered(orderId) && (!UserInfo.LastSaveFailed || Save());

    public static void MarkDelivered(string orderId)
    {
        Orders.listEnd.Add(new() { end = true, order = orderId });
        Open.promises.Remove(orderId);
    }

    /// <summary>The first id of the pool, which leaves it; empty when there is none.</summary>
    public static string TakeId()
    {
        string id = Orders.listUnUse.FirstOrDefault("");
        Orders.listUnUse.Remove(id);
        return id;
    }

    // A file that is refused is set aside, and the copy of the last save stands in for it.
    static T? Read<T>(FileSet files, string name, Func<string, string?> plain) where T : class =>
        files.Read(name, text => RecordJson.Read<T>(plain(text)) ?? throw new InvalidDataException("localPrder ParseErr"));
}
