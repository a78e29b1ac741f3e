using System.Runtime.InteropServices;

namespace Platform;

/// <summary>Overhears the left button where the window is an X server's, and hears that the server goes.</summary>
[OutsideSnapshots]
static unsafe class XServer
{
    const string Library = "libX11.so.6";
    const int ButtonPress = 4, ButtonRelease = 5, LeftButton = 1;

    /// <summary>Xlib's own reader of button events; it serves both kinds.</summary>
    static delegate* unmanaged<nint, ButtonEvent*, nint, int> read;

    /// <summary>XButtonEvent on 64 bits.</summary>
    [StructLayout(LayoutKind.Explicit)]
    struct ButtonEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
        [FieldOffset(84)] public int Button;
    }

    public static void Listen()
    {
        if (TryFind(Library, "XSetIOErrorHandler", out nint setFarewell))
        {
            delegate* unmanaged<nint, int> farewell = &EndWithServer;
            ((delegate* unmanaged<void*, void*>)setFarewell)(farewell);
        }
        if (!TryFind("libGL.so.1", "glXGetCurrentDisplay", out nint currentDisplay) || !TryFind(Library, "XESetWireToEvent", out nint setReader))
            return;
        nint display = ((delegate* unmanaged<nint>)currentDisplay)();
        if (display == 0)
            return;
        delegate* unmanaged<nint, ButtonEvent*, nint, int> own = &Overhear;
        foreach (int type in (int[])[ButtonPress, ButtonRelease])
            read = (delegate* unmanaged<nint, ButtonEvent*, nint, int>)((delegate* unmanaged<nint, int, void*, void*>)setReader)(display, type, own);
    }

    static bool TryFind(string library, string name, out nint function)
    {
        function = 0;
        return NativeLibrary.TryLoad(library, out nint loaded) && NativeLibrary.TryGetExport(loaded, name, out function);
    }

    [UnmanagedCallersOnly]
    static int Overhear(nint display, ButtonEvent* told, nint wire)
    {
        int wanted = read(display, told, wire);
        if (told->Button == LeftButton)
            ButtonChanges.Tell(told->Type == ButtonPress, new(told->X, told->Y));
        return wanted;
    }

    /// <summary>Whoever logs off takes the server away, and Xlib ends the process when this returns.</summary>
    [UnmanagedCallersOnly]
    static int EndWithServer(nint display)
    {
        Window.EndWithSession();
        return 0;
    }
}
