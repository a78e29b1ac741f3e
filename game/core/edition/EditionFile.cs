/*
 * Turns the JSON text of an edition file into an Edition, or throws an InvalidDataException whose
 * message can be shown to the player. Read loads the file and puts its name before any message;
 * Parse does the work and can be used without a file. The strict serializer options refuse a wrong
 * shape first, then Check tests the values that types alone cannot rule out. Messages name the key
 * and leave out its value, since a value can be a secret.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

/// <summary>Reads an edition from JSON, and refuses one that the game could misunderstand.</summary>
public static partial class EditionFile
{
    static readonly string[] adKinds = ["video", "banner", "insert", "native"];

    /// <summary>
    /// Strict so that a slip in the file is reported instead of leaving a default in force: an
    /// unknown key, a key given twice, a null where none is allowed and a number in place of an
    /// enum's name are all refused. Comments are allowed.
    /// </summary>
    [OutsideSnapshots]
    static readonly JsonSerializerOptions strict = new()
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        RespectNullableAnnotations = true,
        AllowDuplicateProperties = false,
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false) },
    };

    /// <exception cref="InvalidDataException">Its message is for the player, and names the key.</exception>
    public static Edition Read(string file)
    {
        // ArgumentException covers a path that is not valid, such as an empty one. Errors from
        // Parse are wrapped as well, so each message begins with the file.
        try { return Parse(File.ReadAllText(file)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException)
        {
            throw new InvalidDataException($"{file}: {error.Message}");
        }
    }

    /// <inheritdoc cref="Read"/>
    public static Edition Parse(string json)
    {
        Edition edition;
        // The JSON text "null" deserializes to null without an error, so it is turned into one
        // here and ends in the message that this is no edition.
        try { edition = JsonSerializer.Deserialize<Edition>(json, strict) ?? throw new JsonException(); }
        catch (JsonException error)
        {
            // Its own message may quote a value, and values can be secrets.
            throw error.Path is ['$', '.' or '[', ..]
                ? Bad(error.Path.TrimStart('$', '.'), "is unknown or has a value of the wrong kind")
                : new InvalidDataException($"This is no edition (line {error.LineNumber + 1}).");
        }
        Check(edition);
        return edition;
    }

    static void Check(Edition edition)
    {
        // The default name is empty and fails this pattern, so every edition file has to give a
        // name. That keeps its saves apart from those of the plain game.
        if (!Name().IsMatch(edition.name))
            throw Bad("name", "must be 1 to 32 of a-z, 0-9 and -");
        if (!Version().IsMatch(edition.version))
            throw Bad("version", "must be two or three numbers joined by points");
        // The message names the first of the three that fails: mode, then platform, then store.
        if (!Enum.IsDefined(edition.mode) || !Enum.IsDefined(edition.platform) || !Enum.IsDefined(edition.store))
            throw Bad(!Enum.IsDefined(edition.mode) ? "mode" : !Enum.IsDefined(edition.platform) ? "platform" : "store", "takes one name");
        // Both names must match exactly, so "Video" is refused as a kind. An empty plug-in name is
        // allowed and means any.
        foreach (var (kind, plugin) in edition.ads)
            if (!adKinds.Contains(kind) || (plugin != "" && !Enum.GetNames<NuSdkManager.SDK_PLUGIN>().Contains(plugin)))
                throw Bad($"ads.{kind}", "must be a kind of ad with a plug-in's name or \"\"");
        // The serializer's null check does not reach inside collections, so nulls in the
        // dictionaries are looked for here, and those in lists below.
        foreach (var (set, values) in edition.@params)
            if (values is null || values.ContainsValue(null!))
                throw Bad($"params.{set}", "must hold texts");
        foreach (var (key, texts) in ListsOf(edition, "").Concat(ListsOf(edition.keys, "keys.")))
            if (texts.Contains(null!))
                throw Bad(key, "must hold texts");
        // Goes through the properties by reflection, so a new address is checked without a change
        // here. Empty ones are passed over, because they mean that the client is off. The cast
        // requires each property to be a string.
        foreach (var key in typeof(Edition.Addresses).GetProperties())
            if ((string)key.GetValue(edition.addresses)! is not "" and var address && !Fits(key.Name, address))
                throw Bad($"addresses.{key.Name}", "is no address that the game may use");
    }

    /// <summary>
    /// The start of the key's name picks the rule: "probe" wants a bare host, "socket" a socket
    /// address, and the rest an address for requests. The name of a new key therefore decides how
    /// it is checked.
    /// </summary>
    static bool Fits(string key, string address) =>
        key.StartsWith("probe") ? Uri.CheckHostName(address) != UriHostNameType.Unknown
        : key.StartsWith("socket") ? Address.OfSocket(address) != null
        : Address.OfRequest(address) != null;

    /// <summary>
    /// Finds only properties of type string[], by reflection, so new lists of texts are included by
    /// themselves.
    /// </summary>
    static IEnumerable<(string Key, string[] Texts)> ListsOf(object group, string prefix) => group.GetType().GetProperties()
        .Where(key => key.PropertyType == typeof(string[])).Select(key => (prefix + key.Name, (string[])key.GetValue(group)!));

    static InvalidDataException Bad(string key, string why) => new($"The key \"{key}\" {why}.");

    /// <summary>
    /// Ends in \z because $ would also accept a line break after the name.
    /// </summary>
    [GeneratedRegex(@"^[a-z0-9-]{1,32}\z")]
    private static partial Regex Name();

    [GeneratedRegex(@"^[0-9]{1,3}(\.[0-9]{1,3}){1,2}\z")]
    private static partial Regex Version();
}
