namespace Platform;

/// <summary>A web request on its way.</summary>
public sealed class Request
{
    internal bool Dropped { get; private set; }

    /// <summary>No answer comes any more.</summary>
    public void Drop() => Dropped = true;
}
