/// <summary>An item's picture on its grade's colour, with a row of stars where the view has one.</summary>
public class ItemTile : Component
{
    public Sprite m_sprGradeBg, m_sprIcon;
    public ItemStar m_ItemStar;

    public void Show(StoreBaseItem item)
    {
        SetIcon(item.m_strTuBiao);
        SetStarAndGradeBg(item.m_nGrade);
    }

    public void SetIcon(string name) => m_sprIcon.SpriteName = name == "" ? "" : "item/" + name;

    public void SetStarAndGradeBg(int grade)
    {
        m_sprGradeBg.SpriteName = StoreInfo.GradeSprite(grade);
        if (m_ItemStar != null)
            m_ItemStar.Star(grade);
    }
}
