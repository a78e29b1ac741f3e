namespace Platform;

/// <summary>The keyboard, worked by the window or a script. A key pressed and released between two steps is held for one.</summary>
public static class Keys
{
    static int down, struck, repeats, held, pressed, released, repeated;
    static string typing = "";

    /// <summary>What was typed or pasted in this step.</summary>
    public static string Typed { get; private set; } = "";

    public static bool Held(Key key) => (held & Bit(key)) != 0;
    public static bool Pressed(Key key) => (pressed & Bit(key)) != 0;
    public static bool AnyPressed => pressed != 0;
    public static bool Released(Key key) => (released & Bit(key)) != 0;
    /// <summary>Pressed in this step, or held so long that it repeats.</summary>
    public static bool Repeated(Key key) => (repeated & Bit(key)) != 0;

    /// <summary>How the key stands now, also before a step has seen it.</summary>
    public static bool IsDown(Key key) => (down & Bit(key)) != 0;

    /// <summary>A key was struck that the next step will see.</summary>
    public static bool IsChanging => struck != 0;

    public static void Press(Key key)
    {
        struck |= Bit(key) & ~down;
        down |= Bit(key);
    }

    public static void Release(Key key) => down &= ~Bit(key);
    public static void Repeat(Key key) => repeats |= Bit(key);
    public static void Type(string text) => typing += text;

    static int Bit(Key key) => 1 << (int)key;

    internal static void Step()
    {
        int now = down | struck;
        (pressed, released, repeated) = (struck, held & ~now, struck | repeats);
        (held, struck, repeats) = (now, 0, 0);
        (Typed, typing) = (typing, "");
    }
}
