/// <summary>Base of a component that a level places. The one created last is the instance.</summary>
public abstract class SingletonComponent<T> : Component where T : SingletonComponent<T>
{
    public static T Instance;

    static SingletonComponent() => Snapshot.Include(typeof(SingletonComponent<T>));

    protected override void OnCreated() => Instance = (T)this;
}
