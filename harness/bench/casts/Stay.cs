/// <summary>All casts at one place, in one game that is never restarted. The lineups take turns.</summary>
/// <param name="Place">Counted from 0.</param>
/// <param name="Growth">Bytes by which the heap grew during the second half of the casts.</param>
public sealed record Stay(int Place, List<Stay.Turn> Turns, List<JumpClock.Jump> Jumps, long Growth)
{
    public const string Command = "stay";

    /// <param name="Step">The set, counted from the one that is recommended here.</param>
    public sealed record Lineup(string Angler, int Step);

    /// <summary>A cast, with the figures of the tackle that made it.</summary>
    public sealed record Turn(Lineup By, Cast Cast, float Power, float LineLength);

    public static readonly Lineup Average = new(Angler.Average.Name, 0), Child = new(Angler.Child.Name, 0), Expert = new(Angler.Expert.Name, 0);
    public static readonly Lineup Weaker = Average with { Step = -1 }, Stronger = Average with { Step = 1 };
    public static readonly Lineup Careful = new(Angler.Careful.Name, 0);
    public static readonly Lineup[] Lineups = [Average, Weaker, Stronger, Child, Expert, Careful];

    public static Stay Play(int place, int casts)
    {
        using var game = Session.Boot("angler", place: MapInfo.Journey[place]);
        Session.EndQuests();
        Chance.Seed(place);
        var lineups = Array.FindAll(Lineups, lineup => place + lineup.Step >= 0);
        var clock = new JumpClock();
        List<Turn> turns = [];
        long halfway = 0;
        for (int number = 0; number < casts; number++)
        {
            if (number == casts / 2)
                halfway = GC.GetTotalMemory(forceFullCollection: true);
            var lineup = lineups[number % lineups.Length];
            Outfit.Steps[place + lineup.Step].PutOn();
            var (power, line) = (EquipInfo.m_fPower, EquipInfo.m_fLineTotalLen);
            turns.Add(new(lineup, Cast.Play(game, Angler.Named(lineup.Angler), clock.Watch), power, line));
        }
        return new(place, turns, clock.Jumps, GC.GetTotalMemory(forceFullCollection: true) - halfway);
    }
}
