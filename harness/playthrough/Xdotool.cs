using System.Diagnostics;

/// <summary>The program that moves the X server's mouse and strikes its keys.</summary>
public static class Xdotool
{
    /// <summary>Answers what it printed.</summary>
    public static string Run(string commands)
    {
        var start = new ProcessStartInfo("xdotool", commands) { RedirectStandardOutput = true, RedirectStandardError = true, Environment = { ["LC_ALL"] = "C.UTF-8" } };
        using var process = Process.Start(start)!;
        if (process.WaitForExit(Desktop.Patience) && process.ExitCode == 0)
            return process.StandardOutput.ReadToEnd().Trim();
        process.Kill();
        throw new InvalidOperationException($"xdotool {commands} failed: {process.StandardError.ReadToEnd()}");
    }

    /// <summary>
    /// Types up to ten letters of any script, on the number keys, which keep them.
    /// Left to itself xdotool borrows a key for a moment only, and a busy game looks it up too late.
    /// </summary>
    public static void Type(string letters)
    {
        const int firstKeyCode = 10;
        string keys = string.Concat(letters.Select((letter, i) => $"replace key <AE{i + 1:00}> {{ [ U{(int)letter:X4} ] }}; "));
        using var compiler = Process.Start(new ProcessStartInfo("xkbcomp", ["-w", "0", "-", Environment.GetEnvironmentVariable("DISPLAY")!]) { RedirectStandardInput = true })!;
        compiler.StandardInput.Write($$"""
            xkb_keymap {
              xkb_keycodes { include "evdev" }; xkb_types { include "complete" }; xkb_compat { include "complete" };
              xkb_symbols { include "pc+us" {{keys}} };
            };
            """);
        compiler.StandardInput.Close();
        compiler.WaitForExit();
        Run("key " + string.Join(' ', Enumerable.Range(firstKeyCode, letters.Length)));
    }
}
