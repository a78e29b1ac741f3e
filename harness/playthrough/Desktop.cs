using System.Diagnostics;

/// <summary>A computer for one player: a virtual screen with a window manager and a home folder.</summary>
public sealed class Desktop : IDisposable
{
    /// <summary>For what takes a moment on an idle machine.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(90);

    /// <summary>A window that is still flying back from the task bar would be missed by the mouse.</summary>
    const string Manners = """
        <openbox_config xmlns="http://openbox.org/3.4/rc">
          <theme><titleLayout>NLIMC</titleLayout><animateIconify>no</animateIconify></theme>
        </openbox_config>
        """;

    readonly Stack<Process> running = [];
    readonly string display = "";

    public Desktop()
    {
        display = ":" + FirstLine(new("Xvfb", "-displayfd 1 -screen 0 1400x2048x24 -noreset -nolisten tcp"));
        string manners = Path.Combine(Home, "openbox.xml");
        File.WriteAllText(manners, Manners);
        FirstLine(new("openbox", ["--sm-disable", "--config-file", manners, "--startup", "echo ready"]));
    }

    public string Home { get; } = Directory.CreateTempSubdirectory("yangbo-").FullName;

    /// <param name="soundCard">One that plays into nothing, as fast as it can: it keeps a core busy.</param>
    public Process Start(ProcessStartInfo start, bool soundCard = false)
    {
        string soundSettings = Path.Combine(Home, "asound.conf");
        File.WriteAllText(soundSettings, soundCard ? "pcm.!default { type null }\nctl.!default { type null }\n" : "");
        foreach (string folder in (string[])["XDG_DATA_HOME", "XDG_CONFIG_HOME", "XDG_CACHE_HOME", "XDG_RUNTIME_DIR"])
            start.Environment[folder] = Home;
        start.Environment["DISPLAY"] = display;
        start.Environment["ALSA_CONFIG_PATH"] = soundSettings;
        running.Push(Process.Start(start)!);
        return running.Peek();
    }

    /// <summary>Sends SIGTERM, as the system does when it shuts down.</summary>
    public static void Terminate(int processId)
    {
        using var kill = Process.Start("sh", ["-c", $"kill {processId}"]);
        kill.WaitForExit();
    }

    public void Dispose()
    {
        foreach (var process in running)
        {
            if (!process.HasExited)
                Terminate(process.Id);
            if (!process.WaitForExit(TimeSpan.FromSeconds(5)))
                process.Kill();
            process.Dispose();
        }
        Directory.Delete(Home, recursive: true);
    }

    /// <summary>Starts a program that prints a line once it is ready.</summary>
    string FirstLine(ProcessStartInfo start)
    {
        start.RedirectStandardOutput = start.RedirectStandardError = true;
        var process = Start(start);
        var complaints = process.StandardError.ReadToEndAsync();
        return process.StandardOutput.ReadLineAsync().WaitAsync(Patience).Result
            ?? throw new InvalidOperationException($"{start.FileName} did not start: {complaints.Result}");
    }
}
