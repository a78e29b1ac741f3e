/// <summary>The average angler's casts at one challenge, equally many for each of its five fish.</summary>
/// <param name="Wanted">The power that the third fish asks for.</param>
public sealed record ChallengeStay(int Place, float Wanted, float Power, List<Cast> Casts)
{
    public const string Command = "challenge";

    public static ChallengeStay Play(int place, int casts)
    {
        using var game = Session.Boot("angler");
        Chance.Seed(place);
        var stage = new ChallengeStage(place);
        float wanted = stage.Fish.ElementAt(2).m_RDGM;
        var outfit = Allowed(stage.Place.m_iRequireLv).MinBy(one => MathF.Abs(PowerOf(one) - wanted))!;
        List<Cast> played = [];
        for (int number = 0; number < casts; number++)
        {
            outfit.PutOn();
            User.StateSaveChanllenge(place, FiveFishState.FishOne + number % ChallengeStage.FishCount);
            // The fifth fish ends the visit.
            if (!TUI_WorldSphere.sm_bChallenge)
            {
                game.GoHome();
                game.StartChallenge(place);
            }
            played.Add(Cast.Play(game, Angler.Average));
        }
        return new(place, wanted, PowerOf(outfit), played);
    }

    /// <summary>Any rod with its reel, at any upgrade, and the line that is recommended at this level.</summary>
    static IEnumerable<Outfit> Allowed(int level) =>
        from pair in Enumerable.Range(1, PropCommon.m_listPropRod.Count)
        let rod = PropCommon.GetPropRod($"Rod_{pair:0000}_01")!
        where rod.m_nLv <= level
        from upgrade in Enumerable.Range(0, rod.m_nRodMaxUpgNum + 1)
        select new Outfit(pair, Outfit.Steps.Last(set => set.Level <= level).Line, level, upgrade);

    static float PowerOf(Outfit outfit)
    {
        outfit.PutOn();
        return EquipInfo.CurrSelfDamage;
    }
}
