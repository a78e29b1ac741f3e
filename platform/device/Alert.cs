using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Platform;

/// <summary>A message box of the system, for what must be said when the game's own window cannot say it.</summary>
public static class Alert
{
    const uint YesOrNo = 0x4, WarningSign = 0x30;
    const int Yes = 6;

    public static void Show(string title, string text)
    {
        if (OperatingSystem.IsWindows())
            _ = MessageBoxW(0, text, title, WarningSign);
        else
            Start(OperatingSystem.IsMacOS() ? [Script("", title, text)] :
            [
                ["zenity", "--warning", "--no-markup", "--title", title, "--text", text],
                ["kdialog", "--title", title, "--sorry", text],
                ["notify-send", "--", title, text],
                ["xmessage", "-center", text],
            ])?.Dispose();
    }

    /// <summary>Waits for the answer. It is no as well where the box is closed without one, and where nothing can ask.</summary>
    public static bool Ask(string title, string text, string yes, string no)
    {
        // Windows words its buttons itself, so the text has to ask what they answer.
        if (OperatingSystem.IsWindows())
            return MessageBoxW(0, $"{text}\n\n{yes}?", title, YesOrNo | WarningSign) == Yes;
        using var box = Start(OperatingSystem.IsMacOS()
            ? [Script("buttons {item 4 of argv, item 3 of argv} default button 2 cancel button 1", title, text, yes, no)] :
            [
                ["zenity", "--question", "--no-markup", "--title", title, "--text", text, "--ok-label", yes, "--cancel-label", no],
                ["kdialog", "--title", title, "--warningyesno", text, "--yes-label", yes, "--no-label", no],
                ["xmessage", "-center", "-buttons", $"{yes}:0,{no}:1", text],
            ]);
        box?.WaitForExit();
        return box?.ExitCode == 0;
    }

    /// <summary>The texts are always arguments of their own, never part of the script.</summary>
    static string[] Script(string buttons, params string[] texts) =>
        ["osascript", "-e", "on run argv", "-e", $"display alert (item 1 of argv) message (item 2 of argv) {buttons}", "-e", "end run", .. texts];

    /// <summary>The first that is installed: desktops differ in which they have.</summary>
    static Process? Start(string[][] commands)
    {
        foreach (string[] command in commands)
        {
            try
            {
                return Process.Start(new ProcessStartInfo(command[0], command[1..]) { RedirectStandardOutput = true, RedirectStandardError = true });
            }
            catch (Win32Exception) { }
        }
        return null;
    }

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
