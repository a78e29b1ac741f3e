/*
 * Gets the raw language text in a different way on Windows, macOS and elsewhere, then Read cuts
 * all three down to one form.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Platform;

/// <summary>The process runs in the invariant culture, so the system is asked directly.</summary>
static class SystemLanguage
{
    /// <summary>
    /// In order of precedence: the first that is set and not empty decides.
    /// </summary>
    static readonly string[] variables = ["LANGUAGE", "LC_ALL", "LC_MESSAGES", "LANG"];

    public static string Read()
    {
        string name = OperatingSystem.IsWindows() ? OfWindows() : OperatingSystem.IsMacOS() ? OfMac() : OfEnvironment();
        // Skips leading punctuation, as in the list macOS prints, and stops at the first character
        // that is no small letter: "zh_CN.UTF-8" gives "zh", while "C" and "fil" give an empty
        // text.
        string letters = string.Concat(name.SkipWhile(c => !char.IsAsciiLetter(c)).TakeWhile(char.IsAsciiLetterLower));
        return letters.Length == 2 ? letters : "";
    }

    static string OfEnvironment() => variables.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value)) ?? "";

    static string OfWindows()
    {
        char[] name = new char[85];
        // The returned length counts the closing null, which Read cuts off; on failure it is 0 and
        // the name empty.
        return new(name, 0, LCIDToLocaleName(GetUserDefaultUILanguage(), name, name.Length, 0));
    }

    static string OfMac()
    {
        using var defaults = Process.Start(new ProcessStartInfo("/usr/bin/defaults", "read -g AppleLanguages") { RedirectStandardOutput = true });
        return defaults?.StandardOutput.ReadToEnd() ?? "";
    }

    [DllImport("kernel32")]
    static extern ushort GetUserDefaultUILanguage();

    [DllImport("kernel32", CharSet = CharSet.Unicode)]
    static extern int LCIDToLocaleName(uint locale, [Out] char[] name, int length, uint flags);
}
