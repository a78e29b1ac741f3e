/// <summary>A cell with one reward: picture, grade and count.</summary>
public class RewardAtReward : Component
{
    public IconItem m_icon;
    public ItemStar m_itemStar;
    public Sprite m_sprBg;
    public Label m_lblCount;

    /// <summary>
    /// The star number sets both the stars and the background. The count is shown as given, so "5"
    /// becomes x5.
    /// </summary>
    public void Reward(string count, string itemId)
    {
        int stars = PropCommon.GetPropStar(itemId);
        m_icon.spriteName = itemId;
        m_itemStar.Star(stars);
        m_sprBg.SpriteName = StoreInfo.GradeSprite(stars);
        m_lblCount.Text = $"x{count}";
    }
}
