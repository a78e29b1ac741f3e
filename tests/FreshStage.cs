using System.Reflection;

// The game's state is static: one game a process, one test after the other.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

/// <summary>A test that begins with the package baked, an empty stage and an empty user folder.</summary>
public abstract class FreshStage : IDisposable
{
    static readonly Lazy<Snapshot> empty = new(() =>
        Program.Bake() ? new Snapshot(Assembly.Load("game")) : throw new InvalidDataException("The content does not bake."));

    protected FreshStage()
    {
        empty.Value.Restore();
        Chance.Seed(1);
        UserFolder.Open(Folder);
        Journal.Written += (severity, text, stack) =>
        {
            if (severity >= Severity.Error)
                Errors.Add(severity == Severity.Exception ? stack : text);
        };
    }

    protected string Folder { get; } = Directory.CreateTempSubdirectory("yangbo-").FullName;

    /// <summary>The errors that were logged during this test.</summary>
    protected List<string> Errors { get; } = [];

    public virtual void Dispose()
    {
        empty.Value.Restore();
        Directory.Delete(Folder, recursive: true);
    }
}
