/*
 * Tests the finished Linux archive as a player would meet it, on a desktop of its own. While
 * another process compares pictures, the archive is unpacked and fingerprinted; then the game is
 * started and tapped until its save marks the first lesson as done. A second start must refuse
 * with a message while the first still runs. At the end the game must close in order, without
 * complaints and without having changed its own folder.
 */
using System.Diagnostics;
using System.Formats.Tar;
using System.IO.Compression;
using Workshop;

/// <summary>
/// ./ship try: compares the download's pictures with the developers', then unpacks the Linux archive far from the checkout
/// and plays the first lesson in it.
/// Like a small child it sees nothing and only taps; the save tells how far it has come.
/// </summary>
public static class ShippedPlay
{
    const int Width = 540, Height = 960, ReelX = 270, ReelY = 824, TapsBetweenLooks = 5;

    static readonly TimeSpan patience = TimeSpan.FromMinutes(8);

    public static int Run()
    {
        var took = Stopwatch.StartNew();
        using var desktop = new Desktop();
        var pictures = desktop.Start(Program.Again([Pictures.SittingCommand, "zh", DownloadScene.Name]));
        string folder = Unpack(Path.Combine(desktop.Home, "my games 钓鱼"));
        ulong asUnpacked = Fingerprint.Of(folder);
        Playthrough.Expect(pictures.WaitForExit(patience) && pictures.ExitCode == 0, "pictures like the developers'");

        // Started from the root folder, so that paths relative to the program's own folder would
        // fail. DOTNET_ROOT points away from any installed runtime, so the game must bring its
        // own.
        var start = new ProcessStartInfo(Path.Combine(folder, Shipping.Name)) { WorkingDirectory = "/", RedirectStandardError = true };
        start.Environment["DOTNET_ROOT"] = desktop.Home;
        var game = desktop.Start(start);
        // Read from the beginning, since a full pipe would block the game.
        var complaints = game.StandardError.ReadToEndAsync();
        // The tools that move the mouse inherit this process's environment, so they need the
        // game's display too.
        Environment.SetEnvironmentVariable("DISPLAY", start.Environment["DISPLAY"]);
        var window = new XWindow($"--pid {game.Id}");
        window.Resize(Width, Height);

        // Five taps of 0.3 + 0.15 s make about 2.25 s between two looks at the save.
        string taps = string.Concat(Enumerable.Repeat(" mousedown 1 sleep 0.3 mouseup 1 sleep 0.15", TapsBetweenLooks));
        while (!HasFinishedFirstLesson(desktop.Home))
        {
            Playthrough.Expect(!game.HasExited && took.Elapsed < patience, "the first lesson to end");
            Xdotool.Run($"{window.Way(ReelX, ReelY)}{taps} key Return");
        }
        // Must come before the window is closed, as it needs a game that is running.
        StartAgain(desktop, start.FileName);
        window.ClickClose();

        Playthrough.Expect(game.WaitForExit(Desktop.Patience) && game.ExitCode == 0, "an orderly end");
        string[] errors = [.. complaints.Result.Split('\n').Where(line => line.StartsWith("Error") || line.StartsWith("Exception") || line.StartsWith("Warning"))];
        Playthrough.Expect(errors.Length == 0, "no complaint, not:\n" + string.Join('\n', errors));
        Playthrough.Expect(Fingerprint.Of(folder) == asUnpacked, "nothing written into the program's folder");
        Console.WriteLine($"The shipped game played its first lesson in {took.Elapsed.TotalSeconds:0} s.");
        return 0;
    }

    /// <summary>A second start only tells why it ends, in a message box: whoever has clicked an icon sees no terminal.</summary>
    static void StartAgain(Desktop desktop, string program)
    {
        // Stands in for the zenity program and writes its arguments to a file. They go to a .part
        // file first and are then renamed, so whoever sees the file finds it complete.
        string box = Path.Combine(desktop.Home, "zenity"), told = box + ".told";
        File.WriteAllText(box, $"#!/bin/sh\nprintf '%s\\n' \"$@\" > '{told}.part' && mv '{told}.part' '{told}'\n");
        File.SetUnixFileMode(box, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        var start = new ProcessStartInfo(program, ["--language", "en"]) { RedirectStandardError = true };
        // The home folder comes first, so this script is found before an installed zenity.
        start.Environment["PATH"] = $"{desktop.Home}:{start.Environment["PATH"]}";
        var second = desktop.Start(start);
        Playthrough.Expect(second.WaitForExit(Desktop.Patience) && second.ExitCode == 1, "a second start to end at once");
        Playthrough.Expect(SpinWait.SpinUntil(() => File.Exists(told), Desktop.Patience), "a message box");
        Playthrough.Expect(File.ReadAllText(told).Contains("The game is already open in another window."), "it to tell that the game is open");
    }

    static string Unpack(string into)
    {
        using var archive = new GZipStream(File.OpenRead(Shipping.ArchiveOf(Shipping.Linux)), CompressionMode.Decompress);
        TarFile.ExtractToDirectory(archive, Directory.CreateDirectory(into).FullName, overwriteFiles: false);
        // The archive holds one folder with the program's name, and that is what the caller needs.
        return Path.Combine(into, Shipping.Name);
    }

    static bool HasFinishedFirstLesson(string home)
    {
        string saves = Path.Combine(home, Shipping.Name);
        // No save yet, or more than one, counts as not finished; the caller goes on tapping until
        // its patience ends.
        if (!Directory.Exists(saves) || Directory.GetFiles(saves, UserInfo._strSaveFileName_Main, SearchOption.AllDirectories) is not [var file])
            return false;
        return SamplePlayer.Saved<SaveData_UserInfo>(file).m_listFirstEnter.Exists(mark => mark is { m_strID: "basetut", m_strValue: "1" });
    }
}
