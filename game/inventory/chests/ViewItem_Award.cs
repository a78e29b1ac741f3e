/// <summary>An item in one of the chest's lists. A tap shows it large.</summary>
public class ViewItem_Award : ItemTile
{
    public OnclickEnhance m_btn;
    /// <summary>Its name in the award list, its count among ten draws.</summary>
    public Label m_lblText;
    /// <summary>Among ten draws: the rays behind the best grade, and the sparks with which it lands.</summary>
    public Node m_goLight, m_goSparks;
}
