using Workshop;
using static Figures;

/// <summary>./bench days: each angler lives thirty days. It fails when the game does; a missed goal is only shown.</summary>
public static class DaysBench
{
    /// <summary>Written by workshop/balance/sim/bare.py: a figure, its goal, and for each angler the range of the simulated lives.</summary>
    const string Simulated = "workshop/balance/sim/bare.csv";

    public static int Run(int seed)
    {
        if (Workers.Ask<Dictionary<string, float>>(Angler.All.Select(angler => (string[])[Month.Command, angler.Name, $"{seed}"])) is not { } lives)
            return 1;
        Row("Thirty days", [.. Angler.All.SelectMany(angler => (string[])[angler.Name, "simulated"]), "  goal of the whole game"]);
        foreach (string[] row in File.ReadLines(House.At(Simulated)).Skip(1).Select(line => line.Split(',')))
        {
            var results = lives.Select(life => Whole(life.GetValueOrDefault(row[0], float.NaN)));
            Row(row[0], [.. results.Zip(row[2..]).SelectMany(both => (string[])[both.First, both.Second]), $"  {row[1],-11}"]);
        }
        Console.WriteLine("\nThe goals count on quests, daily gifts, achievements and the aquarium.\n"
            + "The game has none of them yet, and the simulation left them out.");
        return 0;
    }
}
