using System.Globalization;
using System.Text.Json;

namespace Platform;

/// <summary>Small values by key. They reach the disk at Save and at quit, and have a copy there.</summary>
public static class Preferences
{
    const string Name = "preferences.json";

    static Dictionary<string, string> values = [];
    static bool changed;
    static int gathering;

    static FileSet Files => new(UserFolder.Path);

    public static bool Has(string? key) => values.ContainsKey(key ?? "");
    public static string GetText(string? key, string missing = "") => values.GetValueOrDefault(key ?? "", missing);
    public static int GetInt(string? key, int missing = 0) => int.TryParse(GetText(key), out int value) ? value : missing;
    public static float GetFloat(string? key, float missing = 0) => float.TryParse(GetText(key), CultureInfo.InvariantCulture, out float value) ? value : missing;

    public static void Set(string? key, int value) => Set(key, value.ToString());
    public static void Set(string? key, float value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void Set(string? key, string value)
    {
        changed |= !Has(key) || GetText(key) != value;
        values[key ?? ""] = value;
    }

    public static void Delete(string? key) => changed |= values.Remove(key ?? "");

    /// <summary>Runs a change, during which nothing is saved, and answers the values that it has set.</summary>
    public static Dictionary<string, string> Gather(Action change)
    {
        var before = values.ToHashSet();
        gathering++;
        try { change(); }
        finally { gathering--; }
        return values.Where(pair => !before.Contains(pair)).ToDictionary();
    }

    public static void Save()
    {
        if (!changed || gathering > 0 || UserFolder.Path == "")
            return;
        try
        {
            Files.Write(new() { [Name] = JsonSerializer.Serialize(values) });
            changed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Journal.Write($"The preferences cannot be saved: {error.Message}", Severity.Error);
        }
    }

    /// <summary>It only reads: a second start does so too, while the first one is playing.</summary>
    internal static void Load()
    {
        (values, changed) = ([], false);
        values = Files.Read(Name, Parse) ?? [];
    }

    static Dictionary<string, string> Parse(string text) =>
        JsonSerializer.Deserialize<Dictionary<string, string?>>(text)!.Where(pair => pair.Value != null).ToDictionary()!;
}
