/// <summary>A tier of a timed contest.</summary>
public sealed class GameEntryItemData(Json.Value row)
{
    public readonly int m_iSession = row["t0"].i;
    public readonly int m_idx = row["t1"].i;
}
