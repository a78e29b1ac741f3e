/// <summary>One challenge a day: the next one when the tackle is nearly strong enough for it, else the last one again.</summary>
public sealed class Challenger(Session game, Angler angler)
{
    /// <summary>The share of the suggested power with which he dares, and the lost fish that end a day's tries.</summary>
    const float Daring = 0.9f;
    const int MostLosses = 4;

    int losses;
    bool hasWon;

    public List<Cast> Casts { get; } = [];
    public int Prizes { get; private set; }
    /// <summary>The number of the farthest one whose prize he has taken.</summary>
    public int Mastered { get; private set; }

    static IEnumerable<ChallengeStage> Stages => Enumerable.Range(0, ChallengeStage.Count).Select(index => new ChallengeStage(index));

    public void WakeUp() => (losses, hasWon) = (0, false);

    /// <summary>False when there is nothing for him today. Else he comes home with the prize, or when he cannot cast on.</summary>
    public bool Play(Func<bool> canCast)
    {
        if (hasWon || losses >= MostLosses || Stages.Where(Tempts).ToList() is not [.., var stage])
            return false;
        if (!stage.IsUnderWay)
        {
            game.OpenChallenges();
            game.ResetChallenge(game.OpenStage(stage.Index));
            game.GoHome();
        }
        var (landed, tries) = (stage.Landed, 0);
        // Every try before this one has landed a fish or lost one.
        var casts = game.PlayChallenge(stage.Index, angler, () => losses + tries++ - (stage.Landed - landed) < MostLosses && canCast());
        Casts.AddRange(casts);
        losses += casts.Count(cast => !cast.Won);
        hasWon = !stage.IsUnderWay;
        if (hasWon)
            (Prizes, Mastered) = (Prizes + 1, Math.Max(Mastered, stage.Index + 1));
        return casts.Count > 0;
    }

    static bool Tempts(ChallengeStage stage) =>
        (stage.IsUnderWay || stage.State == FiveFishState.Reset && UserInfo.ResetTimeAll != AllResetTime.NotTime)
        && TUI_WorldSphere.IsOpen(stage.Place) && EquipInfo.CurrSelfDamage >= Daring * stage.Fish.ElementAt(2).m_RDGM;
}
