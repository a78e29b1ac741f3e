/// <summary>The one component of a class: the one that registered itself, else a new one in the loaded level.</summary>
public static class SingleMono<T> where T : Component, new()
{
    static T? _instance;

    static SingleMono() => Snapshot.Include(typeof(SingleMono<T>));

    public static void Register(T component) => _instance = component;

    /// <summary>Null only while the program shuts down.</summary>
    public static T Instance
    {
        get
        {
            if (!_instance.Alive && !Stage.Quitting)
                _instance = new Node(typeof(T).Name).Add<T>();
            return _instance!;
        }
    }
}
