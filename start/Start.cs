/// <summary>The program that players get: reads its options, opens the package that lies beside it, and plays.</summary>
static class Start
{
    static int Main(string[] args)
    {
        Journal.Written += Launch.Print;
        // Whoever has clicked an icon sees no terminal.
        if (OperatingSystem.IsWindows() || Console.IsErrorRedirected)
            Launch.Refused += why => Alert.Show(Lang.Title, why);
        if (Options.Read(args) is not { } options)
            return Launch.Refuse("yangbo [--language zh|en|id] [--edition FILE]", Launch.BadOptions);
        if (!Launch.ChooseEdition(options))
            return Launch.BadOptions;

        string? language = options.GetValueOrDefault(Options.Language);
        string package = Path.Combine(AppContext.BaseDirectory, "package");
        string note = Path.Combine(Launch.UsualFolder, ".package");
        if (PackageList.Damaged(package, note) is { } file)
        {
            Lang.Choose(language, null, Device.Language);
            return Launch.Refuse($"{Refusals.Damaged}\n(package/{file})");
        }
        Package.Open(package);
        return new Launch { Language = language, Prepare = () => PackageList.Trust(package, note) }.Run();
    }
}
