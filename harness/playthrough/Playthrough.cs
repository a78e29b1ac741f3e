using System.Runtime.CompilerServices;

/// <summary>A stretch of play from the start of the program. Between two acts the game is ended and started again, and must have lost nothing.</summary>
/// <param name="Player">A sample of content/players, or SamplePlayer.Newcomer; none for a fresh player who has finished the lessons.</param>
public sealed record Playthrough(string Name, string? Player, string Language, params Act[] Acts)
{
    /// <summary>It needs a real window, and chooses its own pace.</summary>
    public bool IsAboutTheWindow { get; init; }

    /// <summary>The ready-made edition whose partners answer; none for the plain game.</summary>
    public string? Edition { get; init; }
    /// <summary>Its partners have news of every kind.</summary>
    public bool IsEventful { get; init; }

    /// <summary>With the scripted hand, in a second or two.</summary>
    public void PlayWithoutWindow()
    {
        using var partners = Edition == null ? null : Partners.Start(Edition);
        partners?.Eventful = IsEventful;
        using var game = partners == null ? Session.Boot(Player, language: Language) : Session.Boot(Player, partners, language: Language);
        Acts[0].Play(game);
        foreach (var (before, act) in Acts.Zip(Acts[1..]))
        {
            string owned = Belongings.List();
            game.Restart(quit: !before.EndsKilled, act.Away);
            if (!before.EndsKilled)
                Belongings.Expect(owned);
            act.Play(game);
        }
    }

    public static void Expect(bool holds, [CallerArgumentExpression(nameof(holds))] string what = "")
    {
        if (!holds)
            throw new InvalidOperationException($"Expected: {what}");
    }
}
