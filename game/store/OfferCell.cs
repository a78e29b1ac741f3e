/// <summary>One item of a pack. It handles no tap itself: whoever makes it binds its <see cref="OnclickOriginal"/>.</summary>
public abstract class OfferCell : IViewItem
{
    public ItemTile m_tile;
    /// <summary>The glow behind the item.</summary>
    public Sprite m_texFailedLight;

    /// <summary>What the item does, in one line: for a rod or reel, its damage.</summary>
    protected static string Effect(StoreBaseItem item, bool showTotal) => ItemLines.Effects(item, showTotal).FirstOrDefault("");

    protected void ShowItem(StoreBaseItem item, bool glows)
    {
        m_tile.Show(item);
        m_texFailedLight.Node.Active = glows;
    }
}
