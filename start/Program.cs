using Workshop;

/// <summary>Bakes what is stale, then does what the first word asks; without one, plays.</summary>
public static class Program
{
    public const string Title = "漾波垂纶";

    public static int Main(string[] args)
    {
        Journal.Written += Print;
        if (args is [Pictures.SittingCommand, var language, .. var names])
            return Pictures.Sit(language, names);
        if (args is [Trader.Command, var folder])
            return Trader.Run(folder);
        if (!Bake())
            return 1;
        return args switch
        {
            ["bake"] => 0,
            ["bench", "bag"] => BagBench.Run(),
            ["pictures", .. var wanted] => Pictures.Run(wanted),
            _ => Play.Run(args),
        };
    }

    /// <summary>False, after telling why, when the content breaks a rule.</summary>
    public static bool Bake()
    {
        var errors = new Bakery(House.Package).Bake(Bakery.AllJobs());
        foreach (string error in errors)
            Console.Error.WriteLine(error);
        return errors.Count == 0;
    }

    static void Print(Severity severity, string text, string stack)
    {
        if (severity >= Severity.Warning)
            Console.Error.WriteLine($"{severity}: {(severity == Severity.Exception ? stack : text)}");
    }
}
