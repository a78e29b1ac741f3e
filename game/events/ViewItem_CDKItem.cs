/// <summary>A line of the rewards pop-up.</summary>
public class ViewItem_CDKItem : IViewItem
{
    /// <summary>Currencies have pictures too, so one tile serves for all.</summary>
    public ItemTile m_icon;
    public Label m_content;

    public void Init(string icon, string content)
    {
        m_icon.SetIcon(icon);
        m_icon.SetStarAndGradeBg(PropCommon.GetPropStar(icon));
        m_content.Text = content;
    }

    public void SetPos(float distance)
    {
        m_icon.Node.Position += new Vector3(distance, 0, 0);
        m_content.Node.Position += new Vector3(distance, 0, 0);
    }
}
