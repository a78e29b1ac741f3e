/// <summary>A cell with one reward: picture, grade and count.</summary>
public class RewardAtReward : Component
{
    public ItemTile m_tile;
    public Label m_lblCount;

    /// <summary>The item picture of experience is green, like the cell of its grade.</summary>
    public static string PictureOf(string itemId) => GameData.IsExp(itemId) ? "exp" : "item/" + itemId;

    /// <param name="grade">None: the item's own.</param>
    public void Reward(int count, string itemId, int? grade = null)
    {
        m_tile.m_sprIcon.SpriteName = PictureOf(itemId);
        m_tile.SetStarAndGradeBg(grade ?? PropCommon.GetPropStar_ByPrefix(itemId));
        m_lblCount.Text = VemuUtil.Times(count);
    }
}
