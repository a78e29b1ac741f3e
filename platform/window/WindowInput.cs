using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>Hands the real mouse and keyboard to Pointer and Keys, once a picture.</summary>
[OutsideSnapshots]
static unsafe class WindowInput
{
    /// <summary>In the order of Key.</summary>
    static readonly KeyboardKey[] codes =
    [
        KeyboardKey.Escape, KeyboardKey.Space, KeyboardKey.Enter, KeyboardKey.Backspace, KeyboardKey.Delete,
        KeyboardKey.Left, KeyboardKey.Right, KeyboardKey.Up, KeyboardKey.Down, KeyboardKey.Home, KeyboardKey.End,
    ];

    static delegate* unmanaged<nint, int, int, int, void> forward;
    static bool tapped, cancelled;

    /// <summary>
    /// Raylib only tells how the button stands now, so a tap on a touchpad that begins and ends within one picture
    /// would be lost. Where its window library can be reached, listen there too.
    /// </summary>
    public static void Listen()
    {
        if (NativeLibrary.TryLoad("raylib", typeof(Raylib).Assembly, null, out nint library)
            && NativeLibrary.TryGetExport(library, "glfwGetCurrentContext", out nint window)
            && NativeLibrary.TryGetExport(library, "glfwSetMouseButtonCallback", out nint listen))
        {
            delegate* unmanaged<nint, int, int, int, void> own = &OnButton;
            forward = (delegate* unmanaged<nint, int, int, int, void>)
                ((delegate* unmanaged<nint, void*, void*>)listen)(((delegate* unmanaged<nint>)window)(), own);
        }
    }

    public static void Read()
    {
        ReadMouse();
        for (int code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            int index = Array.IndexOf(codes, (KeyboardKey)code);
            if (index >= 0)
                Keys.Press((Key)index);
            else if ((KeyboardKey)code == KeyboardKey.V && CommandHeld)
                Keys.Type(Raylib.GetClipboardText_() ?? "");
        }
        for (int i = 0; i < codes.Length; i++)
        {
            if (!Raylib.IsKeyDown(codes[i]))
                Keys.Release((Key)i);
            else if (Raylib.IsKeyPressedRepeat(codes[i]))
                Keys.Repeat((Key)i);
        }
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            Keys.Type(char.ConvertFromUtf32(letter));
    }

    /// <summary>The window has lost the focus: whatever the finger held is let go, until the button goes down anew.</summary>
    public static void Cancel()
    {
        cancelled = true;
        Pointer.Cancel();
    }

    static bool CommandHeld => Raylib.IsKeyDown(KeyboardKey.LeftControl) || Raylib.IsKeyDown(KeyboardKey.RightControl)
        || Raylib.IsKeyDown(KeyboardKey.LeftSuper) || Raylib.IsKeyDown(KeyboardKey.RightSuper);

    static void ReadMouse()
    {
        // On a dense screen the mouse counts in points, the picture in pixels.
        var mouse = Raylib.GetMousePosition() * Raylib.GetRenderWidth() / Math.Max(Raylib.GetScreenWidth(), 1);
        Pointer.MoveTo(new(mouse.X - Screen.Left, Raylib.GetRenderHeight() - mouse.Y - Screen.Bottom));
        Pointer.TurnWheel(Raylib.GetMouseWheelMove());
        bool down = Raylib.IsMouseButtonDown(MouseButton.Left);
        cancelled &= down && !tapped;
        if (tapped || (down && !cancelled))
            Pointer.Press();
        if (!down)
            Pointer.Release();
        tapped = false;
    }

    [UnmanagedCallersOnly]
    static void OnButton(nint window, int button, int action, int modifiers)
    {
        const int left = 0, press = 1;
        tapped |= button == left && action == press;
        if (forward != null)
            forward(window, button, action, modifiers);
    }
}
