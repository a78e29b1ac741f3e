/// <summary>Shows what a rank wins: jewels, gold or both.</summary>
public sealed class ContestPrize : Component
{
    public const string OnlyGold = "goldIcon", OnlyJewels = "jewelIcon", Both = "AllIcon";

    /// <summary>A rank belongs to the first reward tier whose bound lies above it.</summary>
    public static readonly int[] RankScore = [2, 10, 100, 500, 1000, 100_000_000];

    public Label m_lblJewels, m_lblGold;
    public Node m_goNone;
    public Arrangement m_layout;

    /// <summary>-1 for a rank that wins nothing.</summary>
    public static int ReturnIdx(int rank) => rank < 1 ? -1 : Array.FindIndex(RankScore, bound => bound > rank);

    /// <summary>What is no whole number above 0 counts as 0.</summary>
    public static (int Jewels, int Gold) Read(string kind, string? entry)
    {
        string[] parts = (entry ?? "").Split('_');
        return kind switch
        {
            Both => (Count(parts[0]), Count(parts.ElementAtOrDefault(1))),
            OnlyGold => (0, Count(entry)),
            _ => (Count(entry), 0),
        };

        static int Count(string? text) => Math.Max(U.i2s(text), 0);
    }

    public static (int Jewels, int Gold) Of(GameEntryInfo session, int tier) => Read(session.GameIcon, session.GameRewardList.ElementAtOrDefault(tier));

    public void Show((int Jewels, int Gold) prize)
    {
        Show(m_lblJewels, prize.Jewels);
        Show(m_lblGold, prize.Gold);
        m_goNone.Active = prize == default;
        m_layout.Arrange();
    }

    static void Show(Label label, int count)
    {
        label.Node.Parent!.Active = count > 0;
        label.Text = $"{count:n0}";
    }
}
