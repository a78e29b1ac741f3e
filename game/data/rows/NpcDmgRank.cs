/// <summary>How hard and how long a made-up rival of a level fights: one of five values each.</summary>
public sealed class NpcDmgRank(Json.Value row)
{
    const int Values = 5, DrawsOfAValue = 10_000;

    public readonly int m_iLv = row["t0"].i;
    public readonly int[] m_ListDmg = Read(row, 1), m_ListTime = Read(row, 1 + Values);

    public int m_iDMG() => Draw(m_ListDmg);
    public int m_iTime() => Draw(m_ListTime);

    static int[] Read(Json.Value row, int first) => [.. Enumerable.Range(first, Values).Select(column => row["t" + column].i)];
    static int Draw(int[] values) => values[Chance.Range(0, Values * DrawsOfAValue - 1) / DrawsOfAValue];
}
