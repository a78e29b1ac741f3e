/// <summary>The player's figures below the name: the tackle's, and the fish that have been met.</summary>
public class ViewInner_MainUserBaseInfo : ViewInner_UserBaseInfo
{
    public Label m_lblBookCompletePercent;

    public override void UpdateInfo()
    {
        base.UpdateInfo();
        m_lblWeightAdd.Text = "+" + m_lblWeightAdd.Text;
        m_lblRareAdd.Text = "+" + m_lblRareAdd.Text;
        m_lblBookCompletePercent.Text = $"{HandBookInfo.Instance.GetCompleteNum()}/{HandBookInfo.Instance.GetAllCompleteAmount()}";
    }
}
