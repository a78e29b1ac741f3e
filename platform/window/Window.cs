using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>The real window and the main loop. The game runs the same without one.</summary>
[OutsideSnapshots]
public static partial class Window
{
    /// <summary>No screen; no OpenGL; too old a one; no fitting pixel format.</summary>
    static readonly string[] fatalLines = ["GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    /// <summary>What the library has been told; 0 while the loop runs as fast as it can.</summary>
    static int pace;
    static DateTime dateLeft;
    static TimeSpan dateAhead;

    public static bool IsOpen { get; private set; }
    public static bool IsFocused { get; private set; } = true;
    public static bool IsMinimised { get; private set; }

    /// <summary>The pace of <see cref="Run"/>.</summary>
    public static int PicturesPerSecond { get; set; } = Clock.StepsPerSecond;

    /// <summary>The system has asked for the end: it shuts down, and waits for nobody.</summary>
    public static bool WasTerminated { get; private set; }

    /// <summary>The player, the game or the system has asked for the end.</summary>
    public static bool IsClosing => Raylib.WindowShouldClose() || Device.WantsToQuit;

    /// <summary>False on a Linux machine without a screen, where opening a window would crash.</summary>
    public static bool CanOpen => !OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));

    /// <summary>Why the system refuses the window library; null when it can be used.</summary>
    public static string? Obstacle
    {
        get
        {
            try
            {
                _ = NativeLibrary.Load(Raylib.NativeLibName, typeof(Raylib).Assembly, null);
                return null;
            }
            catch (Exception error) when (error is DllNotFoundException or BadImageFormatException)
            {
                // The first sentence names the library. Linux adds a line for each place where it looked; one of them may tell more than that nothing was there.
                string[] lines = error.Message.Split('\n', StringSplitOptions.RemoveEmptyEntries);
                return lines.Skip(1).FirstOrDefault(line => !line.Contains("No such file")) ?? lines[0].Split(". ")[0];
            }
        }
    }

    /// <summary>Is told why no window can be had. The process ends when it returns: the library would crash if it went on.</summary>
    public static Action<string> CannotOpen { get; set; } = Console.Error.WriteLine;

    /// <param name="hidden">Until <see cref="Run"/> has a picture to show. Before, a window holds whatever lay behind it.</param>
    public static void Open(string title, int width, int height, bool hidden = false)
    {
        if (!CanOpen)
            GiveUp("DISPLAY is not set");
        NativeHeap.GiveLargeBlocksBack();
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
        // Soft edges are free on a graphics card and double the time of a picture without one.
        Gpu.Multisamples = !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri");
        if (Gpu.Multisamples)
            Raylib.SetConfigFlags(ConfigFlags.Msaa4xHint);
        if (hidden)
            Raylib.SetConfigFlags(ConfigFlags.HiddenWindow);
        Create(title, width, height);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(180, 320);
        ButtonChanges.Listen();
        Screen.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Stage.Draw += camera => camera.Render();
        IsOpen = true;
    }

    public static void SetTitle(string title)
    {
        if (IsOpen)
            Raylib.SetWindowTitle(title);
    }

    /// <summary>For the title bar and the task bar.</summary>
    public static unsafe void SetIcon(Texture icon)
    {
        fixed (byte* pixels = icon.Pixels())
            Raylib.SetWindowIcon(new() { Data = pixels, Width = icon.Width, Height = icon.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
    }

    /// <summary>Plays in real time, with sound, until the player or the game ends it. Quit is told on every way out.</summary>
    /// <param name="script">Turns the loop by calling Frame itself, for as long as it likes: for play-throughs.</param>
    public static void Run(Action? script = null)
    {
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, AskToQuit);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, AskToQuit);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, AskToQuit);
        Speaker.Open();
        dateLeft = Clock.Now;
        Raylib.SetWindowState(ConfigFlags.VSyncHint);
        Raylib.SetTargetFPS(pace = PicturesPerSecond);
        try
        {
            Appear();
            script?.Invoke();
            while (!IsClosing)
                Frame();
        }
        finally
        {
            Stage.Quit();
            Close();
            Speaker.Close();
        }
    }

    /// <summary>One turn of the main loop: window, sound, input, the steps that are due, a picture.</summary>
    /// <param name="timePasses">False makes no step, for a script that counts them.</param>
    public static void Frame(bool timePasses = true)
    {
        // A date that somebody has set since the last turn stays ahead by as much.
        if (timePasses)
            Clock.Now = DateTime.Now + (dateAhead += Clock.Now - dateLeft);
        Turn(timePasses);
        dateLeft = Clock.Now;
    }

    static void Turn(bool timePasses)
    {
        WatchWindow();
        double passed = MeasureTurn(timePasses);
        if (pace != 0 && pace != PicturesPerSecond)
            Raylib.SetTargetFPS(pace = PicturesPerSecond);
        Speaker.Tidy(silent: IsMinimised);
        if (IsMinimised)
        {
            Raylib.PollInputEvents();
            Thread.Sleep(50);
            return;
        }
        WindowInput.Read();
        if (timePasses && !IsPictureDue())
        {
            Stage.CatchUp(passed, draws: false);
            AwaitNextTurn();
            return;
        }
        BeginPicture();
        Stage.CatchUp(passed);
        Raylib.EndDrawing();
    }

    /// <summary>One step, drawn, as fast as it goes and deaf to the real mouse: for pictures and measuring.</summary>
    public static void Step()
    {
        BeginPicture();
        Stage.Step();
        Raylib.EndDrawing();
    }

    /// <summary>One step, drawn; gives the picture without its bars.</summary>
    public static unsafe Texture Capture()
    {
        BeginPicture();
        Stage.Step();
        Rlgl.DrawRenderBatchActive();
        var (width, height) = (Screen.Left + Screen.Width, Screen.Bottom + Screen.Height);
        byte* read = Rlgl.ReadScreenPixels(width, height);
        byte[] pixels = new byte[Screen.Width * Screen.Height * 4];
        for (int y = 0; y < Screen.Height; y++)
            new Span<byte>(read + (y * width + Screen.Left) * 4, Screen.Width * 4).CopyTo(pixels.AsSpan(y * Screen.Width * 4));
        Raylib.MemFree(read);
        Raylib.EndDrawing();
        return new(Screen.Width, Screen.Height, pixels);
    }

    /// <summary>Grows or shrinks the window, in its shape, to that share of the monitor's height, and puts it in the middle.</summary>
    public static void FitMonitor(float share)
    {
        int monitor = Raylib.GetCurrentMonitor(), room = Raylib.GetMonitorHeight(monitor);
        if (room <= 0)
            return;
        int height = (int)(room * share), width = Raylib.GetScreenWidth() * height / Raylib.GetScreenHeight();
        Raylib.SetWindowSize(width, height);
        var corner = Raylib.GetMonitorPosition(monitor);
        Raylib.SetWindowPosition((int)corner.X + (Raylib.GetMonitorWidth(monitor) - width) / 2, (int)corner.Y + (room - height) / 2);
    }

    /// <summary>Takes effect within a few pictures.</summary>
    public static void Resize(int width, int height) => Raylib.SetWindowSize(width, height);

    public static void Close()
    {
        IsOpen = false;
        GpuMemory.FreeAll();
        Brush.Close();
        Raylib.CloseWindow();
    }

    static unsafe void Create(string title, int width, int height)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&WatchOpening);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
    }

    /// <summary>Raylib tells of a window that failed only in its log.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    static unsafe void WatchOpening(int level, sbyte* format, sbyte* values)
    {
        string line = Logging.GetLogMessage((nint)format, (nint)values);
        if (fatalLines.Any(line.StartsWith))
            GiveUp(line);
    }

    static void GiveUp(string why)
    {
        CannotOpen(why);
        Environment.Exit(1);
    }

    static void WatchWindow()
    {
        if (IsFocused != Raylib.IsWindowFocused())
        {
            IsFocused = !IsFocused;
            if (!IsFocused)
                WindowInput.Cancel();
            Stage.Focus(IsFocused);
        }
        if (IsMinimised != Raylib.IsWindowMinimized())
        {
            IsMinimised = !IsMinimised;
            // Not every window manager takes the focus away first.
            if (IsMinimised)
                WindowInput.Cancel();
            Stage.Pause(IsMinimised);
        }
    }

    /// <summary>A hidden window comes with its first picture.</summary>
    static void Appear()
    {
        BeginPicture();
        Stage.CatchUp(0);
        Raylib.EndDrawing();
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    static void BeginPicture()
    {
        Screen.Fit(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        GpuMemory.Sweep();
        Raylib.BeginDrawing();
        Raylib.ClearBackground(new Color(6, 42, 60));
        Rlgl.Viewport(Screen.Left, Screen.Bottom, Screen.Width, Screen.Height);
    }

    static void AskToQuit(PosixSignalContext signal)
    {
        signal.Cancel = WasTerminated = true;
        Device.Quit();
    }

    /// <summary>The process may be gone as soon as this returns.</summary>
    internal static void EndWithSession()
    {
        WasTerminated = true;
        Device.Quit();
        Stage.Quit();
    }
}
