namespace Workshop;

/// <summary>One piece of the package. It is made again when one of its inputs changed, or a file that it wrote is gone.</summary>
/// <param name="Inputs">Files of content, and the source files of the maker.</param>
public sealed record Job(string Name, IEnumerable<string> Inputs, Action<Output> Make)
{
    /// <summary>
    /// For checks with the game's own loaders, which know one thread only: such jobs run after all others,
    /// one at a time, with the package open. What they do to the game's state is undone.
    /// </summary>
    public bool Last { get; init; }
}
