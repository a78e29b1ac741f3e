/// <summary>./bench monkeys [COUNT [FIRST]]: so many games, of which none may go wrong. "./bench monkeys 1 NUMBER" plays one of them again.</summary>
public static class MonkeysBench
{
    public const string Command = "monkeys";
    public const int UsualCount = 1000;
    const int GamesOfAWorker = 20;
    const float Seconds = 150;

    public static int Run(int count, int first)
    {
        var shares = Enumerable.Range(first, count).Chunk(GamesOfAWorker);
        if (Workers.Ask<MonkeyGame[]>(shares.Select(share => (string[])[Command, $"{share[0]}", $"{share.Length}"])) is not { } answers)
            return 1;
        MonkeyGame[] games = [.. answers.SelectMany(share => share)];
        Figures.Row("Edition", "games", "faults");
        foreach (var edition in games.GroupBy(game => game.Edition))
            Figures.Row(edition.Key, $"{edition.Count()}", $"{edition.Count(game => game.Fault != null)}");
        var reached = games.SelectMany(game => game.Seen).CountBy(view => view).OrderBy(view => view.Value);
        Console.WriteLine("Games that reached: " + string.Join(", ", reached.Select(view => $"{view.Key} {view.Value}")));
        return games.Any(game => game.Fault != null) ? 1 : 0;
    }

    /// <summary>A worker's share.</summary>
    public static MonkeyGame[] Play(int first, int count)
    {
        // The game warns of every partner that misbehaves.
        Journal.Written -= Launch.Print;
        return [.. Enumerable.Range(first, count).Select(PlayAndTell)];
    }

    /// <summary>A fault is told at once, for the whole takes long.</summary>
    static MonkeyGame PlayAndTell(int number)
    {
        var game = MonkeyGame.Play(number, Seconds);
        if (game.Fault != null)
            Console.Error.WriteLine($"FAULT {game.Fault}\n");
        return game;
    }
}
