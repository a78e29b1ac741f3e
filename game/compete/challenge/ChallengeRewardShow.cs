/// <summary>One prize of a challenge, promised or won. A tap tells more about it.</summary>
public class ChallengeRewardShow : Component
{
    /// <summary>Money has no grade of its own.</summary>
    static readonly Dictionary<string, int> MoneyGrades = new() { ["Ie_exp_01"] = 2, ["Ie_gold_01"] = 4, ["Ie_jewel_01"] = 5 };

    public ItemTile m_tile;
    public OnclickEnhance m_btn;
    public Label m_strName;
    /// <summary>Only where the prize is won.</summary>
    public Label m_lblNum;

    public void Reward(string itemId)
    {
        Show(itemId);
        m_btn.onClick = _ =>
        {
            ViewTiny_ItemShow.Instance.Init(itemId, 0, 0, "", ItemShow.Gift);
            ViewTiny_ItemShow.Instance.Open();
        };
    }

    public void GetNewItem(GeneralProp line)
    {
        Show(line.m_strPropID);
        m_lblNum.Text = VemuUtil.Times(UserInfo.IsRodOrReel(line.m_strPropID) ? 1 : line.m_nCount);
        m_btn.onClick = _ =>
        {
            ViewTiny_ItemShow.Instance.Init(line.m_strPropID, line.m_nCount, 0, line.m_strAttr, ItemShow.Gift);
            ViewTiny_ItemShow.Instance.Open();
        };
    }

    void Show(string itemId)
    {
        var item = StoreBaseItem.CreateStoreItemData(itemId);
        int grade = MoneyGrades.GetValueOrDefault(itemId, item.m_nGrade);
        m_tile.Show(item);
        m_tile.SetStarAndGradeBg(grade);
        m_strName.Text = item.m_strQuanCheng;
        m_strName.Colour = StoreInfo.GradeColor(grade);
    }
}
