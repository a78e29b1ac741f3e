/// <summary>One row of a contest's ranking.</summary>
public class InGameItem : RivalRow
{
    public Label m_lblScore;

    /// <param name="info">Null for a place that nobody holds.</param>
    public void Init(DataGameEntryRes? info)
    {
        MarkOwn(info?.UserID == Contest.UserId);
        m_lblScore.Text = info == null ? Nobody : Contest.WeightText(info.UserScore);
        if (info == null)
        {
            ShowNobody();
            return;
        }
        ShowPlayer(info.UserName, info.UserHead);
        SetRankIdx(info.UserRankScore);
    }
}
