using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>Stands in front of the window's own procedure on Windows: overhears the left button, and answers where the window library leaves the system its way.</summary>
[OutsideSnapshots]
static unsafe class WindowsMessages
{
    const int ProcedureSlot = -4;
    const uint Down = 0x201, Up = 0x202, DownAgain = 0x203, SessionEnds = 0x16, AsksForGestures = 0x2CC;
    /// <summary>Otherwise a finger that rests is kept back, for it might become a right click, and the reel never feels it.</summary>
    const nint NoPressAndHold = 1;

    static nint next;

    public static void Listen()
    {
        delegate* unmanaged<nint, uint, nint, nint, nint> own = &Answer;
        next = SetWindowLongPtrW((nint)Raylib.GetWindowHandle(), ProcedureSlot, (nint)own);
    }

    [UnmanagedCallersOnly]
    static nint Answer(nint window, uint message, nint detail, nint place)
    {
        if (message == AsksForGestures)
            return NoPressAndHold;
        if (message is Down or Up or DownAgain)
            ButtonChanges.Tell(message != Up, new((short)place, (short)(place >> 16)));
        // Another program may still have refused, and then the detail is 0.
        if (message == SessionEnds && detail != 0)
            Window.EndWithSession();
        return CallWindowProcW(next, window, message, detail, place);
    }

    [DllImport("user32")]
    static extern nint SetWindowLongPtrW(nint window, int slot, nint value);

    [DllImport("user32")]
    static extern nint CallWindowProcW(nint procedure, nint window, uint message, nint detail, nint place);
}
