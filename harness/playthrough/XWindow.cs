using System.Diagnostics;

/// <summary>A window from outside: what a player does with its frame.</summary>
public sealed class XWindow
{
    /// <summary>From the upper right corner of the picture to the middle of the close button, both ways.</summary>
    const int CloseButton = 10;
    const int Margin = 60;

    readonly string id;

    /// <summary>Waits until the window shows and has the focus.</summary>
    /// <param name="mark">What xdotool searches it by.</param>
    public XWindow(string mark)
    {
        id = Xdotool.Run($"search --sync --onlyvisible {mark}");
        Activate();
    }

    /// <summary>The xdotool command that takes the mouse to a pixel, counted from the upper left corner.</summary>
    public string Way(int x, int y) => $"mousemove --window {id} -- {x} {y}";

    /// <summary>Also brings it back when it is minimised.</summary>
    public void Activate()
    {
        var waited = Stopwatch.StartNew();
        do
        {
            Playthrough.Expect(waited.Elapsed < Desktop.Patience, "a window that takes the focus");
            Xdotool.Run($"windowactivate {id} sleep 0.05");
        }
        while (Xdotool.Run("getwindowfocus -f") != id);
    }

    public void Minimise() => Xdotool.Run($"windowminimize {id}");

    /// <summary>Near the corner of the screen, so that all of it stays within the mouse's reach.</summary>
    public void Resize(int width, int height) => Xdotool.Run($"windowmove {id} {Margin} {Margin} windowsize {id} {width} {height}");

    /// <summary>The server cuts its program off.</summary>
    public void Drop() => Xdotool.Run($"windowkill {id}");

    public void ClickClose()
    {
        string width = Xdotool.Run($"getwindowgeometry --shell {id}").Split('\n').Single(line => line.StartsWith("WIDTH="))["WIDTH=".Length..];
        Xdotool.Run(Way(int.Parse(width) - CloseButton, -CloseButton) + " click 1");
    }
}
