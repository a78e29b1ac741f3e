/// <summary>The publisher's answer about a gift code.</summary>
public sealed class DataKZCDK
{
    public const int Redeemed = 1;

    /// <summary>Below 0: why not.</summary>
    public int? state;
    /// <summary>Ids and counts by turns, with semicolons between them.</summary>
    public string reward = "";
}

/// <summary>What the clients of the publisher's gift-code service share.</summary>
public static class GiftCodes
{
    /// <summary>Of one gift.</summary>
    public const int MostLines = 100;
    const string Path = "/hwpn_single_cdk/xctg";

    /// <summary>By the state, without its minus.</summary>
    static readonly string[] error_cdk = ["", "没有此激活码", "激活码已使用", "激活码已用完", "该用户已使用过该批次激活码", "激活码过期"];

    sealed class Envelope
    {
        public int result { get; init; }
        public string content { get; init; } = "";
    }

    public static string Content(string code, string uid) => Publisher.Content(("key", code), ("appId", FishTools.gameID), ("uid", uid));

    public static string AddressFor(string content) => Publisher.Signed(Edition.Current.addresses.publisher, Path, Edition.Current.keys.serviceSalt, content);

    /// <summary>Null for a reply that names no state.</summary>
    /// <param name="needsResult">Also null unless the service says that it has one.</param>
    public static DataKZCDK? Read(string reply, bool needsResult) =>
        RecordJson.Read<Envelope>(reply) is { } envelope && (envelope.result == 1 || !needsResult)
        && RecordJson.Read<DataKZCDK>(Publisher.FromBase64(envelope.content).Replace("[", "").Replace("]", "")) is { state: not null } answer ? answer : null;

    /// <summary>Null for a state that has no words.</summary>
    public static string? Refusal(int? state) => state is <= 0 and > -6 ? error_cdk[-state.Value] : null;

    public static IEnumerable<(string Id, string Count)> Pairs(string reward) =>
        reward.Split(';').Chunk(2).Where(pair => pair.Length == 2).Take(MostLines).Select(pair => (pair[0], pair[1]));

    /// <summary>0 for what is no whole number.</summary>
    public static int Count(string text) => int.TryParse(text, out int count) ? count : 0;

    /// <summary>What follows a tester's command word; null when the text does not begin with it, or the edition has none.</summary>
    public static string? After(string? word, string text) =>
        !string.IsNullOrEmpty(word) && text.StartsWith(word, StringComparison.Ordinal) ? text[word.Length..] : null;

    /// <summary>With its toast. The service will not give it again, so it is saved at once.</summary>
    public static void GiveMoney(string reason, bool jewels, int count)
    {
        if (count < 1)
            return;
        if (jewels)
            MsgManager.Instance.AddJewel(reason, count);
        else
            MsgManager.Instance.AddGold(reason, count);
        GoUtil.Money(jewels ? 0 : count, jewels ? count : 0, FaHuoXiTong.CodeReason);
        UserInfo.SaveNow(FaHuoXiTong.CodeReason);
        SingleView<ViewTiny_ChargeShow>.Instance.Show(jewels ? ViewTiny_ChargeShow.Jewels : ViewTiny_ChargeShow.Gold, count);
    }
}
