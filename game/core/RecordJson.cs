using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

/// <summary>JSON for the plain records that servers speak: one member a public field, compact, in the order of declaration.</summary>
public static class RecordJson
{
    static readonly JsonSerializerOptions form = new()
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static string Write(object? record) => JsonSerializer.Serialize(record, form);

    /// <summary>Null, with a warning, for a text that is no such record. Any text or list in it may be null, whatever its type says.</summary>
    public static T? Read<T>(string? text) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text ?? "", form);
        }
        catch (Exception error) when (error is JsonException or ArgumentException or InvalidOperationException)
        {
            Journal.Write($"This is no {typeof(T).Name}: {error.Message}", Severity.Warning);
            return null;
        }
    }
}
