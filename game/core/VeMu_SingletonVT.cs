/// <summary>Base of a component of which there is one: the one that stands in the scene, shown or hidden, else a new one that outlives the level.</summary>
public abstract class VeMu_SingletonVT<T> : Component where T : Component, new()
{
    static T? _instance;

    static VeMu_SingletonVT() => Snapshot.Include(typeof(VeMu_SingletonVT<T>));

    /// <summary>Null only while the program shuts down.</summary>
    public static T Instance
    {
        get
        {
            if (!_instance.Alive)
                _instance = Stage.First<T>(inactiveToo: true);
            if (!_instance.Alive && !Stage.Quitting)
                _instance = new Node("(singletonVT)" + typeof(T).Name) { KeptAlive = true }.Add<T>();
            return _instance!;
        }
    }
}
