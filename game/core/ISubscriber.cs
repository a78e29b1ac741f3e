/// <summary>A place in the list of an event of <see cref="EventManager"/>.</summary>
public interface ISubscriber
{
    void Unsubscribe();
    ActionGeneric<object[]>? Handler { set; }
}
