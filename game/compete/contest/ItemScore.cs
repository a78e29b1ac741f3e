/// <summary>A row of a ranking with the prize of its rank.</summary>
public sealed class ItemScore : InGameItem
{
    public ContestPrize m_prize;

    public void Init(DataGameEntryRes? row, GameEntryInfo session)
    {
        Init(row);
        m_prize.Show(ContestPrize.Of(session, ContestPrize.ReturnIdx(row?.UserRankScore ?? 0)));
    }
}
