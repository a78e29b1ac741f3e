/// <summary>The program that players get: reads its options, opens the package that lies beside it, and plays.</summary>
static class Start
{
    static int Main(string[] args)
    {
        Journal.Written += Launch.Print;
        if (Options.Read(args) is not { } options)
            return Launch.Refuse("yangbo [--language zh|en|id] [--edition FILE]", Launch.BadOptions);
        if (!Launch.ChooseEdition(options))
            return Launch.BadOptions;
        string package = Path.Combine(AppContext.BaseDirectory, "package");
        if (!Directory.Exists(package))
            return Launch.Refuse($"The game's package is missing: {package}");
        Package.Open(package);
        return new Launch { Language = options.GetValueOrDefault(Options.Language) }.Run();
    }
}
