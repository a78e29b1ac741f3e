using System.Security.Cryptography;

// The ready-made editions, and what the partners add to one.
public sealed partial class Partners
{
    public const string UsualEdition = "online";
    const string EditionFolder = "editions/";

    // Making one takes longer than most tests.
    static readonly Lazy<RSA> keyPair = new(() => RSA.Create(1024));

    public static IEnumerable<string> Editions => typeof(Partners).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(EditionFolder)).Select(name => name[EditionFolder.Length..]).Order();

    /// <summary>Whose public half is in the edition.</summary>
    public static RSA KeyPair => keyPair.Value;

    /// <summary>Without addresses or keys.</summary>
    public static Edition ReadyMade(string name)
    {
        using var file = new StreamReader(typeof(Partners).Assembly.GetManifestResourceStream(EditionFolder + name)
            ?? throw new ArgumentException($"There is no edition '{name}'. There are: {string.Join(", ", Editions)}."));
        return EditionFile.Parse(file.ReadToEnd());
    }

    /// <summary>Small letters and digits, new in every run.</summary>
    public static string FreshWord(int length = 16) => RandomNumberGenerator.GetString("abcdefghijkmnpqrstuvwxyz23456789", length);

    /// <summary>An edition whose parameter set has these values wherever it had none.</summary>
    public static Edition WithParams(Edition edition, string set, params (string Key, string Value)[] values)
    {
        var all = values.ToDictionary(one => one.Key, one => one.Value);
        foreach (var (key, own) in edition.@params.GetValueOrDefault(set) ?? [])
            if (own != "")
                all[key] = own;
        return edition with { @params = new(edition.@params) { [set] = all } };
    }

    /// <summary>Where the calls for that key of an edition are taken. A party may invent keys of its own.</summary>
    public string AddressOf(string key) =>
        key.StartsWith("probe") ? Host : key.StartsWith("socket") ? $"ws://{Host}:{port}/{key}/game-websocket/api" : $"{Root}/{key}";

    bool EditionNames(string host) =>
        typeof(Edition.Addresses).GetProperties().Any(key => Address.OfRequest((string)key.GetValue(Edition.addresses)!)?.Host == host);

    Edition Filled(Edition edition) => edition with
    {
        addresses = FillEmpty(edition.addresses with { }, AddressOf),
        keys = FillEmpty(edition.keys with { }, FreshKey),
    };

    static object FreshKey(string key) => key switch
    {
        nameof(Edition.Keys.rsaPublicKey) => KeyPair.ToXmlString(includePrivateParameters: false),
        nameof(Edition.Keys.betaWords) => FreshWords(5),
        nameof(Edition.Keys.umengOlder) or nameof(Edition.Keys.umengIds) or nameof(Edition.Keys.dataEyeIds) => FreshWords(8),
        nameof(Edition.Keys.serviceKey) => FreshWord(8),
        _ => FreshWord(),
    };

    static string[] FreshWords(int count) => [.. Enumerable.Range(0, count).Select(_ => FreshWord(10))];

    static T FillEmpty<T>(T copy, Func<string, object> valueOf)
    {
        foreach (var key in typeof(T).GetProperties())
            if (key.GetValue(copy) is "" or string[] { Length: 0 })
                key.SetValue(copy, valueOf(key.Name));
        return copy;
    }
}
