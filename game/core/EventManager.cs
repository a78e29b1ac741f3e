using System.Reflection;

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

    /// <summary>Its events are named "Name:event".</summary>
    public abstract class Publisher
    {
        public abstract string Name { get; }

        public void Notify(string name, params object[]? args) => EventManager.Notify($"{Name}:{name}", args);
    }

    /// <summary>Marks what an <see cref="Observer"/> watches.</summary>
    [AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
    public sealed class ObserveAttribute : Attribute;

    /// <summary>Publishes "valueChanged", with the object and the member's name, for what has changed since the last poll.</summary>
    public abstract class Observer : Publisher
    {
        const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

        readonly object m_obj;
        readonly MemberInfo[] watched;
        readonly object?[] seen;

        protected Observer(object obj)
        {
            m_obj = obj;
            MemberInfo[] all = [.. obj.GetType().GetFields(Members), .. obj.GetType().GetProperties(Members).Where(property => property.CanRead)];
            watched = Array.FindAll(all, member => member.IsDefined(typeof(ObserveAttribute)));
            seen = Array.ConvertAll(watched, ValueOf);
        }

        public void Poll()
        {
            foreach (var (index, member) in watched.Index())
            {
                object? value = ValueOf(member);
                if (Equals(value, seen[index]))
                    continue;
                seen[index] = value;
                Notify("valueChanged", m_obj, member.Name);
            }
        }

        object? ValueOf(MemberInfo member) => member is FieldInfo field ? field.GetValue(m_obj) : ((PropertyInfo)member).GetValue(m_obj);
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
