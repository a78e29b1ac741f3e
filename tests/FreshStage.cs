// The game's state is static: one game a process, one test after the other.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

/// <summary>A test that begins with the package baked, an empty stage and an empty user folder.</summary>
public abstract class FreshStage : IDisposable
{
    protected FreshStage()
    {
        Session.ClearStage();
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
        Session.ClearStage();
        Directory.Delete(Folder, recursive: true);
    }
}
