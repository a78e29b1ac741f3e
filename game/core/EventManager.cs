/// <summary>Events by name, between screens that do not know each other. Handlers run at once, in the order of subscription.</summary>
public static class EventManager
{
    static readonly Dictionary<string, List<Subscriber>> ms_subscribers = [];

    public static ISubscriber Subscribe(string name)
    {
        if (!ms_subscribers.TryGetValue(name, out var subscribers))
            ms_subscribers[name] = subscribers = [];
        subscribers.Add(new Subscriber(name));
        return subscribers[^1];
    }

    /// <summary>Who leaves during a delivery is not called any more; who joins is called from the next one on.</summary>
    public static void Notify(string name, params object[]? args)
    {
        if (!ms_subscribers.TryGetValue(name, out var subscribers))
            return;
        foreach (var subscriber in subscribers.ToArray())
            if (subscribers.Contains(subscriber))
                subscriber.Handler?.Invoke(args!);
    }

    /// <summary>Drops every subscriber of the event.</summary>
    public static void UnSubscriber(string name)
    {
        if (ms_subscribers.Remove(name, out var subscribers))
            subscribers.Clear();
    }

    sealed class Subscriber(string m_subscribeKey) : ISubscriber
    {
        public ActionGeneric<object[]>? Handler { get; set; }

        public void Unsubscribe()
        {
            if (ms_subscribers.TryGetValue(m_subscribeKey, out var subscribers) && subscribers.Remove(this) && subscribers.Count == 0)
                ms_subscribers.Remove(m_subscribeKey);
        }
    }
}
