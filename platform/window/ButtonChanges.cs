namespace Platform;

/// <summary>
/// Every press and release of the left button, as the system tells them. Raylib only tells how the button stands now,
/// which loses a tap on a touchpad that begins and ends within one picture.
/// </summary>
[OutsideSnapshots]
static class ButtonChanges
{
    /// <summary>False where the system cannot be overheard.</summary>
    public static bool AreHeard { get; private set; }

    /// <summary>Places count from the upper left corner of the window.</summary>
    public static Queue<(bool Down, Vector2 At)> Waiting { get; } = [];

    /// <summary>Once the window is open.</summary>
    public static void Listen() => AreHeard = Environment.Is64BitProcess && (OperatingSystem.IsWindows() ? WindowsButton.Listen() : XButton.Listen());
}
