/// <summary>Base of a plain object of which there is one, made on first use.</summary>
public class SingletonClass<T> where T : class, new()
{
    static T? instance;

    static SingletonClass() => Snapshot.Include(typeof(SingletonClass<T>));

    public static T Instance => instance ??= new T();
}
