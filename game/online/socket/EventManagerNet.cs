/// <summary>Who this game is to its server, and the listeners of the network's events.</summary>
public sealed class EventManagerNet : SingletonClass<EventManagerNet>
{
    public long userId = -1;

    readonly Dictionary<string, List<Listener?>> Listeners = [];

    public delegate void Listener(string evt_type, object? sender, object? param);

    public string GetRsaXMLString => Edition.Current.keys.rsaPublicKey;
    public int GetChannelId => BuildManager.GetChannelId();
    public string deviceId => Device.InstallId;

    public Listener? addListener(string evt_type, Listener? listener)
    {
        // Keeps a list that exists. A listener added twice is called twice, and removeListener
        // takes out one entry; a null is stored but skipped when posting.
        Listeners.TryAdd(evt_type, []);
        Listeners[evt_type].Add(listener);
        return listener;
    }

    public void removeListener(string evt_type, Listener listener) => Listeners.GetValueOrDefault(evt_type)?.Remove(listener);

    public void RemoveEvent(string evt_type) => Listeners.Remove(evt_type);

    public void RemoveRedundancies()
    {
        foreach (var (name, listeners) in Listeners)
        {
            listeners.RemoveAll(listener => listener == null);
            // Removing a key while enumerating the dictionary is allowed in current .NET; adding
            // one here would throw.
            if (listeners.Count == 0)
                Listeners.Remove(name);
        }
    }

    /// <summary>First to its own listeners, then to the whole game.</summary>
    public void PostNotification(string evt_type, object? sender, object? param)
    {
        // Walks a copy, so a listener may add or remove others during the call. One removed
        // meanwhile still hears this event.
        foreach (var listener in Listeners.GetValueOrDefault(evt_type)?.ToArray() ?? [])
            listener?.Invoke(evt_type, sender, param);
        EventManager.Notify(evt_type, [param!]);
    }
}
