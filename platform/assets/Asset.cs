namespace Platform;

/// <summary>Something read from the package that never changes afterwards. Reading it is cheap; what is heavy waits until it is used.</summary>
[OutsideSnapshots]
public abstract class Asset
{
    public string Name { get; set; } = "";

    /// <summary>Does the heavy reading in advance. Called on another thread, and only when there is a window.</summary>
    protected internal virtual void Prepare() { }

    /// <summary>Gives back memory. An asset that is used again reads its file again.</summary>
    public virtual void Release() { }
}
