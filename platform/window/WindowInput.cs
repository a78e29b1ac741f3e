/*
 * Passes what Raylib gathers of mouse and keyboard on to Pointer and Keys. Window.Turn calls Read
 * unless the window is minimised, and before that calls Cancel when the focus or the window has
 * gone. The left button comes from the changes queued in ButtonChanges or, where none are heard,
 * from its present state; only that second way consults the cancelled flag.
 */
using Raylib_cs;

namespace Platform;

/// <summary>Hands the real mouse and keyboard to Pointer and Keys, once a picture.</summary>
[OutsideSnapshots]
static class WindowInput
{
    /// <summary>In the order of Key.</summary>
    static readonly KeyboardKey[] codes =
    [
        KeyboardKey.Escape, KeyboardKey.Space, KeyboardKey.Enter, KeyboardKey.Backspace, KeyboardKey.Delete,
        KeyboardKey.Left, KeyboardKey.Right, KeyboardKey.Up, KeyboardKey.Down, KeyboardKey.Home, KeyboardKey.End,
    ];

    static bool cancelled;

    public static void Read()
    {
        ReadMouse();
        // Zero means the queue is empty. Draining it catches a key tapped between two pictures: it
        // is pressed here and released below.
        for (int code = Raylib.GetKeyPressed(); code != 0; code = Raylib.GetKeyPressed())
        {
            int index = Array.IndexOf(codes, (KeyboardKey)code);
            if (index >= 0)
                Keys.Press((Key)index);
            else if ((KeyboardKey)code == KeyboardKey.V && CommandHeld)
                Keys.Type(Raylib.GetClipboardText_() ?? "");
            else if ((KeyboardKey)code == KeyboardKey.A && CommandHeld)
                Keys.Press(Key.SelectAll);
        }
        // SelectAll has no entry in codes, so the loop below would never let it go.
        Keys.Release(Key.SelectAll);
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

    /// <summary>The window has lost the focus or is minimised: whatever the finger held is let go, until the button goes down anew.</summary>
    public static void Cancel()
    {
        cancelled = true;
        Pointer.Cancel();
    }

    static bool CommandHeld => Raylib.IsKeyDown(KeyboardKey.LeftControl) || Raylib.IsKeyDown(KeyboardKey.RightControl)
        || Raylib.IsKeyDown(KeyboardKey.LeftSuper) || Raylib.IsKeyDown(KeyboardKey.RightSuper);

    static void ReadMouse()
    {
        // Queued changes bring their own places, so the move to the present place must follow
        // them. ReadState has no place of its own and needs that move first.
        if (ButtonChanges.AreHeard)
            ReadChanges();
        Pointer.MoveTo(ToScreen(Raylib.GetMousePosition()));
        Pointer.TurnWheel(Raylib.GetMouseWheelMove());
        if (!ButtonChanges.AreHeard)
            ReadState();
    }

    static void ReadChanges()
    {
        while (ButtonChanges.Waiting.TryDequeue(out var change))
        {
            Pointer.MoveTo(ToScreen(change.At));
            if (change.Down)
                Pointer.Press();
            else
                Pointer.Release();
        }
    }

    static void ReadState()
    {
        bool down = Raylib.IsMouseButtonDown(MouseButton.Left);
        // Stays set while the button is held; the first reading with it up clears it.
        cancelled &= down;
        if (!down)
            Pointer.Release();
        else if (!cancelled)
            Pointer.Press();
    }

    static Vector2 ToScreen(Vector2 inWindow)
    {
        // On a dense screen the mouse counts in points, the picture in pixels.
        var pixel = inWindow * Raylib.GetRenderWidth() / Math.Max(Raylib.GetScreenWidth(), 1);
        // Counts y from the bottom. With 1080 by 1920 pixels, 540 points across and no bars, (100,
        // 50) becomes (200, 1820).
        return new(pixel.X - Screen.Left, Raylib.GetRenderHeight() - pixel.Y - Screen.Bottom);
    }
}
