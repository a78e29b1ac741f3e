using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>The machine. What only a phone has is accepted and answered as a phone without it would.</summary>
public static class Device
{
    const string InstallKey = "install-id";

    /// <summary>A phone held at ease.</summary>
    public static Vector3 Tilt => new(0, -0.588f, -0.809f);
    public static int NotchHeight => 0;
    public static string Model => RuntimeInformation.OSDescription;
    public static bool WantsToQuit { get; private set; }

    /// <summary>Is a network there? A test may answer in its place.</summary>
    public static Func<bool> HasNetwork { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Calls into phone plug-ins: method and arguments in, a text or nothing out. A test may answer in their place.</summary>
    public static Func<string, object?[], string?> Plugins { get; set; } = (_, _) => null;

    /// <summary>A short message of the system; the game listens and shows it its own way.</summary>
    public static event Action<string>? Said;

    /// <summary>Random and made once: it tells nothing about the machine.</summary>
    public static string InstallId
    {
        get
        {
            if (!Preferences.Has(InstallKey))
            {
                Preferences.Set(InstallKey, Guid.NewGuid().ToString("N"));
                Preferences.Save();
            }
            return Preferences.GetText(InstallKey);
        }
    }

    /// <summary>Two small letters, such as "zh"; empty when the system does not say.</summary>
    public static string Language => SystemLanguage.Read();

    /// <summary>The main loop ends after this step, and quit is told as on every way out.</summary>
    public static void Quit() => WantsToQuit = true;

    public static void Say(string text) => Journal.Guard(Said, text);

    /// <summary>Nothing here can shake.</summary>
    public static void Vibrate(long milliseconds) { }

    public static void Copy(string text)
    {
        if (Window.IsOpen)
            Raylib.SetClipboardText(text);
    }

    /// <summary>In the system's browser; http and https only.</summary>
    public static bool OpenPage(string address)
    {
        if (!Web.IsPage(address, out var page))
            return false;
        try
        {
            Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (System.ComponentModel.Win32Exception error)
        {
            Journal.Write($"No browser opens {page}: {error.Message}", Severity.Warning);
            return false;
        }
    }
}
