/// <summary>A place in the catalogue of the fish book. A locked one opens like any other.</summary>
public class ViewItem_BookMain : IViewItem
{
    public OnclickOriginal m_btnEnter;
    public Sprite m_sprIcon, m_spSilderAmount;
    public Label m_lblName, m_lblPerCent;
    /// <summary>The lock, and the ribbon that tells of a waiting reward.</summary>
    public Node m_sprBlackIcon, m_sprNew;

    public void Init(int index, HandBookMainData data)
    {
        var place = MapInfo.PlaceAt(index);
        int met = HandBookInfo.Instance.GetPlaceDGradeComplete(data.m_strHandBookID, out _);
        bool locked = Player.m_nLevel < data.m_iOpenLevel && User.GetEventComplete(place.m_strID) == null;
        m_sprIcon.SpriteName = data.m_strIconID;
        m_sprIcon.Grey = m_sprBlackIcon.Active = locked;
        m_lblName.Text = LocalizationFish.GetMapName(place);
        SetProgressText(met, data.m_iFishCount);
        m_sprNew.Active = data.m_subDataList.Exists(row => User.GetMyBestRecord(row.m_strSubBookFishID) is { m_bRewardDone: false });
    }

    void SetProgressText(int iCompleteCount, int all)
    {
        m_lblPerCent.Text = $"{iCompleteCount}/{all}";
        m_spSilderAmount.FillAmount = (float)iCompleteCount / all;
    }
}
