/// <summary>What happens between one start of the program and its end.</summary>
/// <param name="Play">Begins at the fishing spot.</param>
public sealed record Act(Action<Session> Play)
{
    /// <summary>In a real window only: begins before the first step.</summary>
    public Action<Session>? WhileLoading { get; init; }

    /// <summary>How long the game has been closed before it.</summary>
    public TimeSpan Away { get; init; }

    public bool HasSoundCard { get; init; }

    /// <summary>Nothing more is saved, and the next act sees for itself what is left.</summary>
    public bool EndsKilled { get; init; }

    /// <summary>The X server drops the game, as when the player logs off. In a real window only.</summary>
    public bool EndsWithScreen { get; init; }
}
