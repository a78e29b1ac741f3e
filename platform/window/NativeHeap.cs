using System.Runtime.InteropServices;

namespace Platform;

/// <summary>
/// Once the C library of Linux has taken back a large block, it serves the next ones from a heap that hardly ever shrinks.
/// Backdrops come and go with each level, and would leave a hundred megabytes of holes there.
/// </summary>
static class NativeHeap
{
    const int TrimThreshold = -1, MapThreshold = -3;
    const int LargeBlock = 1 << 19;
    /// <summary>So much may lie free, for the software renderer asks for it again with each picture.</summary>
    const int Spare = 8 << 20;

    public static unsafe void GiveLargeBlocksBack()
    {
        if (!Has("mallopt", out nint found))
            return;
        var set = (delegate* unmanaged<int, int, int>)found;
        set(MapThreshold, LargeBlock);
        set(TrimThreshold, Spare);
    }

    /// <summary>The holes in the middle of the heap too.</summary>
    public static unsafe void Trim()
    {
        if (Has("malloc_trim", out nint found))
            ((delegate* unmanaged<nuint, int>)found)(0);
    }

    static bool Has(string function, out nint found)
    {
        found = 0;
        return OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), function, out found);
    }
}
