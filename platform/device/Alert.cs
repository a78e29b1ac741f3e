using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Platform;

/// <summary>A message box of the system, for what must be said when the game's own window cannot say it.</summary>
public static class Alert
{
    const uint WarningSign = 0x30;
    /// <summary>Its note is gone after a moment, and nobody can wait for it.</summary>
    const string Passing = "notify-send";

    /// <param name="waits">Until the player has closed it.</param>
    public static void Show(string title, string text, bool waits = false)
    {
        if (OperatingSystem.IsWindows())
            _ = MessageBoxW(0, text, title, WarningSign);
        else
            _ = Commands(title, text).Any(command => (!waits || command[0] != Passing) && Starts(command, waits));
    }

    /// <summary>Desktops differ in which they have. The text is always an argument of its own, never part of a script.</summary>
    static string[][] Commands(string title, string text) => OperatingSystem.IsMacOS()
        ? [["osascript", "-e", "on run argv", "-e", "display alert (item 1 of argv) message (item 2 of argv)", "-e", "end run", title, text]]
        :
        [
            ["zenity", "--warning", "--no-markup", "--title", title, "--text", text],
            ["kdialog", "--title", title, "--sorry", text],
            [Passing, "--", title, text],
            ["xmessage", "-center", text],
        ];

    static bool Starts(string[] command, bool waits)
    {
        try
        {
            using var box = Process.Start(new ProcessStartInfo(command[0], command[1..]) { RedirectStandardOutput = true, RedirectStandardError = true });
            if (waits)
                box!.WaitForExit();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
