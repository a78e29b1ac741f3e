/// <summary>An item's picture on its grade's colour, with a row of stars where the view has one.</summary>
public class ItemTile : Component
{
    public Sprite m_sprGradeBg, m_sprIcon;
    public ItemStar m_ItemStar;

    public void Show(StoreBaseItem item)
    {
        m_sprGradeBg.SpriteName = StoreInfo.GradeSprite(item.m_nGrade);
        m_sprIcon.SpriteName = "item/" + item.m_strTuBiao;
        if (m_ItemStar != null)
            m_ItemStar.Star(item.m_nGrade);
    }
}
