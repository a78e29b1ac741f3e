namespace Platform;

/// <summary>
/// Every press and release of the left button, as the system tells them. Raylib only tells how the button stands now,
/// which loses a tap on a touchpad that begins and ends within one picture.
/// </summary>
[OutsideSnapshots]
static class ButtonChanges
{
    /// <summary>From the first one on. Where the system cannot be overheard there never is one.</summary>
    public static bool AreHeard { get; private set; }

    /// <summary>Places count from the upper left corner of the window.</summary>
    public static Queue<(bool Down, Vector2 At)> Waiting { get; } = [];

    /// <summary>Once the window is open.</summary>
    public static void Listen()
    {
        if (!Environment.Is64BitProcess)
            return;
        try
        {
            if (OperatingSystem.IsWindows())
                WindowsMessages.Listen();
            else if (OperatingSystem.IsMacOS())
                MacButton.Listen();
            else
                XServer.Listen();
        }
        // The system lacks a library or a function.
        catch (TypeLoadException) { }
    }

    /// <summary>Before Raylib hears of it.</summary>
    public static void Tell(bool down, Vector2 at)
    {
        AreHeard = true;
        Waiting.Enqueue((down, at));
    }
}
