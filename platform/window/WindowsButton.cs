/*
 * Listen puts Overhear in place of the window's procedure and keeps the former one in next.
 * Overhear queues each change of the left button for WindowInput, then hands the message on,
 * whatever it was.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>Overhears the left button on Windows, by standing in front of the window's own procedure.</summary>
[OutsideSnapshots]
static unsafe class WindowsButton
{
    const int ProcedureSlot = -4;
    const uint Down = 0x201, Up = 0x202, DownAgain = 0x203;

    static nint next;

    public static bool Listen()
    {
        delegate* unmanaged<nint, uint, nint, nint, nint> own = &Overhear;
        next = SetWindowLongPtrW((nint)Raylib.GetWindowHandle(), ProcedureSlot, (nint)own);
        // Zero means there is no former procedure to hand messages to.
        return next != 0;
    }

    [UnmanagedCallersOnly]
    static nint Overhear(nint window, uint message, nint keys, nint place)
    {
        // Packs x in the low 16 bits and y above: 0x00640032 is (50, 100). The casts to short keep
        // negative places negative.
        if (message is Down or Up or DownAgain)
            ButtonChanges.Waiting.Enqueue((message != Up, new((short)place, (short)(place >> 16))));
        return CallWindowProcW(next, window, message, keys, place);
    }

    [DllImport("user32")]
    static extern nint SetWindowLongPtrW(nint window, int slot, nint value);

    [DllImport("user32")]
    static extern nint CallWindowProcW(nint procedure, nint window, uint message, nint keys, nint place);
}
