using System.Text.Json;

/// <summary>Shorthands for the event bus and for plain records as JSON.</summary>
public static class U
{
    /// <summary>Listens until <see cref="D"/> or until the answer is unsubscribed.</summary>
    public static ISubscriber L(string key, ActionGeneric<object[]> handler)
    {
        var subscriber = EventManager.Subscribe(key);
        subscriber.Handler = handler;
        return subscriber;
    }

    /// <summary>Drops every listener of the event.</summary>
    public static void D(string key) => EventManager.UnSubscriber(key);

    /// <summary>Listens for one delivery.</summary>
    public static void ListenerAtOnce(string key, ActionGeneric<object[]> handler)
    {
        var subscriber = EventManager.Subscribe(key);
        subscriber.Handler = args =>
        {
            subscriber.Unsubscribe();
            handler(args);
        };
    }

    public static void OL(string key, ActionGeneric<object[]> handler) => ListenerAtOnce(key, handler);

    /// <summary>0 for a text that is no whole number.</summary>
    public static int i2s(string? text) => int.TryParse(text, out int number) ? number : 0;

    static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    public static string convert(object record) => JsonSerializer.Serialize(record, withFields);
    public static T? parse<T>(string text) => JsonSerializer.Deserialize<T>(text, withFields);
}
