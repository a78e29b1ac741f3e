using System.Diagnostics;
using System.Runtime.CompilerServices;
using Workshop;

/// <summary>Works the mouse and the keyboard of the X server, and turns the window's main loop until the game has heard of it.</summary>
/// <param name="shots">How the names of its screenshots begin, with their folder.</param>
public sealed class RealHand(string shots) : Hand
{
    const int StepsPerPicture = 30;
    const float PixelsOff = 2;

    int shotCount;

    public XWindow Frame { get; } = new($"--pid {Environment.ProcessId}");

    /// <summary>
    /// The game runs in real time and by the real date, as for a player. Else it waits for the hand, and only some steps are drawn:
    /// then every run is the same, however busy the machine is.
    /// </summary>
    public bool Live { get; set; }

    public override void MoveTo(Vector2 point)
    {
        Xdotool.Run(Way(point));
        Await(() => IsAt(point));
    }

    public override void Press(Vector2 point)
    {
        Xdotool.Run(Way(point) + " mousedown 1");
        Await(() => IsAt(point) && Pointer.Latest.Down);
    }

    public override void Release()
    {
        Xdotool.Run("mouseup 1");
        Await(() => !Pointer.Latest.Down);
    }

    public override void Hold(Key key, bool down)
    {
        if (key == Key.SelectAll)
        {
            if (!down)
                return;
            Xdotool.Run("keydown ctrl key a");
            Await(() => Keys.IsChanging);
            Xdotool.Run("keyup ctrl");
            return;
        }
        string name = key switch { Key.Space => "space", Key.Enter => "Return", Key.Backspace => "BackSpace", _ => key.ToString() };
        Xdotool.Run($"{(down ? "keydown" : "keyup")} {name}");
        Await(() => Keys.IsDown(key) == down);
    }

    public override void Step()
    {
        if (Device.WantsToQuit)
            throw new OperationCanceledException("The game was ended before its script.");
        if (Live)
        {
            int frame = Clock.Frame;
            Await(() => Clock.Frame > frame);
            return;
        }
        base.Step();
        if (Clock.Frame % StepsPerPicture == 0)
            Window.Frame(timePasses: false);
    }

    public override void Shoot(string name) => PictureFile.Write(Window.Capture(), $"{shots}{++shotCount:00}-{name}.png");

    /// <summary>Waits for something that the X server or the window manager does in its own time.</summary>
    public void Await(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var waited = Stopwatch.StartNew();
        while (!condition())
        {
            if (waited.Elapsed > Desktop.Patience)
                throw new TimeoutException($"The window waited in vain for: {what} (focused {Window.IsFocused}, minimised {Window.IsMinimised}, pointer {Pointer.Latest})");
            Window.Frame(timePasses: Live);
        }
    }

    /// <summary>The xdotool command that takes the mouse to a screen point.</summary>
    public string Way(Vector2 point) => Frame.Way((int)MathF.Round(Screen.Left + point.X), (int)MathF.Round(Screen.Bottom + Screen.Height - point.Y));

    static bool IsAt(Vector2 point) => Vector2.Distance(Pointer.Latest.At, point) <= PixelsOff;
}
