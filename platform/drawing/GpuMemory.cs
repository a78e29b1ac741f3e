namespace Platform;

/// <summary>Something on the graphics card. It is freed when asked, when its owner is garbage, and, if it can be brought back, with its level or after lying idle for long.</summary>
[OutsideSnapshots]
abstract class GpuMemory
{
    const int IdlePictures = 10 * 60 * Clock.StepsPerSecond, PicturesBetweenSweeps = 2 * Clock.StepsPerSecond;

    static readonly List<GpuMemory> all = [];
    static int picture;

    readonly WeakReference owner;
    int lastUsed = picture;

    protected GpuMemory(object owner)
    {
        this.owner = new WeakReference(owner);
        all.Add(this);
    }

    public static int Count => all.Count(memory => memory.Held);

    public bool Held { get; private set; } = true;
    /// <summary>Being idle does not free it.</summary>
    public bool Kept { get; init; }

    /// <summary>Once a picture.</summary>
    public static void Sweep()
    {
        if (++picture % PicturesBetweenSweeps != 0)
            return;
        foreach (var memory in all)
            if (!memory.owner.IsAlive || (!memory.Kept && picture - memory.lastUsed > IdlePictures))
                memory.Free();
        all.RemoveAll(static memory => !memory.Held);
    }

    /// <summary>When a level is left: what the next one needs comes back while it loads.</summary>
    public static void FreeWhatComesBack()
    {
        foreach (var memory in all)
            if (!memory.Kept)
                memory.Free();
    }

    /// <summary>Before the window closes: another one knows nothing of this one's numbers.</summary>
    public static void FreeAll()
    {
        foreach (var memory in all)
            memory.Free();
        all.Clear();
    }

    public void Touch() => lastUsed = picture;

    public void Free()
    {
        if (Held)
            Unload();
        Held = false;
    }

    protected abstract void Unload();
}
