using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

/// <summary>JSON for the plain records that servers speak: one member a public field, compact, in the order of declaration.</summary>
public static class RecordJson
{
    static readonly JsonSerializerOptions form = new()
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { PassOverNulls } },
    };

    public static string Write(object? record) => JsonSerializer.Serialize(record, form);

    /// <summary>Null, with a warning, for a text that is no such record.</summary>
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

    /// <summary>A member that may not be null keeps its default, and a member's list has no gaps.</summary>
    static void PassOverNulls(JsonTypeInfo record)
    {
        foreach (var member in record.Properties)
        {
            if (member.Set is not { } set)
                continue;
            member.Set = (owner, value) =>
            {
                if (value is System.Collections.IList { IsFixedSize: false } list)
                    for (int i = list.Count - 1; i >= 0; i--)
                        if (list[i] == null)
                            list.RemoveAt(i);
                if (value != null || member.IsSetNullable)
                    set(owner, value);
            };
        }
    }
}
