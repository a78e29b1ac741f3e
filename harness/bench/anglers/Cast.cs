/// <summary>One cast of an angler, played by pointer from the first press until the spot is free again, and how it went.</summary>
public sealed record Cast
{
    public string Fish { get; init; } = "";
    public float Length { get; init; }
    /// <summary>How far the lure flew.</summary>
    public float Metres { get; init; }
    public LineBreak Lost { get; init; }

    // Seconds: until the bite, of the fight, and from its end to the next cast.
    public float Before { get; init; }
    public float Fight { get; init; }
    public float After { get; init; }

    public bool Won => Lost == LineBreak.None;

    /// <summary>Throws when the game hangs, or leaves something switched on that belongs to the cast before.</summary>
    /// <param name="watch">Runs after each step of the fight.</param>
    /// <param name="keeps">Whether a landed fish goes into a tank.</param>
    public static Cast Play(Session game, Angler angler, Action? watch = null, Func<FishData, bool>? keeps = null)
    {
        double began = Clock.RealTime;
        Throw(game, Chance.Range(angler.LeastLamps, angler.MostLamps + 1));
        double bit = Clock.RealTime;
        Refuse(InGameInfo.m_bUseStunOk || InGameInfo.m_bUseDargOk || InGameInfo.m_bInDragTime || EquipInfo.m_bLoseTens,
            "A skill or a jump of the last fight is still on.");

        var thumb = new Thumb(game, angler);
        var lost = thumb.FightItOut(watch) ? LineBreak.None : TargetFishInfo.m_lastLineBreakWhy;
        double ended = Clock.RealTime;
        thumb.Lift();

        if (lost == LineBreak.None)
            game.TakeCatch(keep: TargetFishInfo.CurFishData.IsFish && keeps?.Invoke(TargetFishInfo.CurFishData) == true);
        else
            game.GiveUp();
        Refuse(Clock.Scale != 1 || InGameData.bInputLock, "The game is still slowed or locked.");
        return new()
        {
            Fish = TargetFishInfo.CurFishData.m_strID,
            Length = TargetFishInfo.m_fFishLen,
            Metres = EquipInfo.m_fCurCastedDist,
            Lost = lost,
            Before = (float)(bit - began),
            Fight = (float)(ended - bit),
            After = (float)(Clock.RealTime - ended),
        };
    }

    static void Throw(Session game, int lamps)
    {
        if (TUI_WorldSphere.sm_bChallenge)
        {
            game.HookTarget();
            return;
        }
        game.ThrowWith(lamps);
        game.Until(() => Session.Match == STATE_INGAME.Braking);
    }

    static void Refuse(bool fault, string what)
    {
        if (fault)
            throw new InvalidOperationException(what);
    }
}
