// The row for gift codes, where there is somebody to take them.
public partial class ViewTiny_Setting
{
    /// <summary>The room for the row, and its template.</summary>
    public Widget m_sprCDKBg;
    public Node m_cdkitem;
    public ViewTiny_CDK_2 m_cdk;

    public void PutCDKOnSetting()
    {
        if (m_cdk != null || !ViewTiny_CDK_2.IsOfUse)
            return;
        m_cdk = m_cdkitem.Copy(m_sprCDKBg.Node).Get<ViewTiny_CDK_2>();
        m_cdk.settingOut = Out;
        m_sprCDKBg.Node.Active = true;
        m_paper.Arrange();
    }
}
