using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Platform;

/// <summary>The machine. What only a phone has is accepted and answered as a phone without it would.</summary>
public static class Device
{
    const string InstallKey = "install-id";

    /// <summary>A phone held at ease. A test may tilt it.</summary>
    public static Vector3 Tilt { get; set; } = new(0, -0.588f, -0.809f);
    public static string Model => RuntimeInformation.OSDescription;
    public static bool WantsToQuit { get; private set; }

    /// <summary>Is a network there? A test may answer in its place.</summary>
    public static Func<bool> HasNetwork { get; set; } = NetworkInterface.GetIsNetworkAvailable;

    /// <summary>Is it one by cable or Wi-Fi? On a desktop every network is.</summary>
    public static Func<bool> OnLocalNetwork { get; set; } = () => HasNetwork();

    /// <summary>What sends a ping. A test may answer in its place.</summary>
    public static Func<string, Task<bool>> Pinger { get; set; } = SendPing;

    /// <summary>What shows a page. A test may take its place.</summary>
    public static Action<Uri> Browser { get; set; } = page => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();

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

    /// <summary>Answers once whether the host is there.</summary>
    public static void Ping(string host, Action<bool> answer)
    {
        var work = Uri.CheckHostName(host) == UriHostNameType.Unknown ? Task.FromResult(false) : Pinger(host);
        Outside.Await(() => work.IsCompleted, "a ping");
        Errands.When(() => work.IsCompleted, () => answer(work.IsCompletedSuccessfully && work.Result));
    }

    public static void Copy(string text)
    {
        if (Window.IsOpen)
            Raylib.SetClipboardText(text);
    }

    /// <summary>In the system's browser; http and https only.</summary>
    public static bool OpenPage(string address)
    {
        if (Address.OfPage(address) is not { } page)
            return false;
        try
        {
            Browser(page);
            return true;
        }
        catch (System.ComponentModel.Win32Exception error)
        {
            Journal.Write($"No browser opens {Address.ForLog(address)}: {error.Message}", Severity.Warning);
            return false;
        }
    }

    static Task<bool> SendPing(string host) => Task.Run(async () =>
    {
        using var ping = new Ping();
        return (await ping.SendPingAsync(host)).Status == IPStatus.Success;
    });
}
