/// <summary>One game of a monkey, told by its number. Every second one has partners that misbehave, in each ready-made edition by turns.</summary>
/// <param name="Fault">What the overseer has found, with the moves that led to it; null when all was well.</param>
public sealed record MonkeyGame(int Number, string Edition, string? Fault, string[] Seen)
{
    public const string Download = "download";

    /// <summary>With no partners, but a store that pays every order.</summary>
    const string Till = "till";
    const int TillEvery = 9, Rivals = 70;

    static readonly string[] editions = [.. Partners.Editions];

    public bool HasPartners => Edition is not (Download or Till);

    public static string EditionOf(int number) =>
        number % 2 == 1 ? editions[number / 2 % editions.Length] : number / 2 % TillEvery == TillEvery - 1 ? Till : Download;

    public static MonkeyGame Play(int number, float seconds)
    {
        int seed = number / 2;
        MonkeyGame game = new(number, EditionOf(number), null, []);
        try
        {
            using var partners = game.HasPartners ? Invite(game.Edition, eventful: seed % 4 < 2) : null;
            using var monkey = new Monkey(seed, restarts: seed % 3 != 0, game.Edition == Till ? new() { name = Till, debug = true } : null, partners);
            monkey.Play(seconds);
            return game with { Seen = [.. monkey.Seen] };
        }
        catch (Exception fault)
        {
            return game with { Fault = $"Game {number} ({game.Edition}): {fault.Message}\n{fault.GetBaseException().StackTrace}" };
        }
    }

    static Partners Invite(string edition, bool eventful)
    {
        var partners = Partners.Start(edition);
        partners.Eventful = eventful;
        partners.Party<Partner.Leaderboards>().RivalCount = Rivals;
        return partners;
    }
}
