using System.Diagnostics;

/// <summary>The program that moves the X server's mouse and strikes its keys.</summary>
public static class Xdotool
{
    /// <summary>Answers what it printed.</summary>
    public static string Run(string commands)
    {
        var start = new ProcessStartInfo("xdotool", commands) { RedirectStandardOutput = true, Environment = { ["LC_ALL"] = "C.UTF-8" } };
        using var process = Process.Start(start)!;
        if (process.WaitForExit(Desktop.Patience) && process.ExitCode == 0)
            return process.StandardOutput.ReadToEnd().Trim();
        process.Kill();
        throw new InvalidOperationException($"xdotool {commands} failed");
    }
}
