/// <summary>One item of a pack. It handles no tap itself: whoever makes it binds its <see cref="OnclickOriginal"/>.</summary>
public abstract class OfferCell : IViewItem
{
    /// <summary>The frame in the colour of the grade.</summary>
    public Sprite icon;
    public IconItem iconSprite;
    public ItemStar m_itemStar;
    /// <summary>The glow behind the item.</summary>
    public Sprite m_texFailedLight;

    /// <summary>Rod or reel as the item tables call them; the default for everything else.</summary>
    protected static PropType TackleKind(StoreBaseItem item) => item.m_viewItemType switch
    {
        BagViewItemType.Rod => PropType.PT_Rod,
        BagViewItemType.Reel => PropType.PT_Reel,
        _ => PropType.PT_Default,
    };

    protected static string Damage(StoreBaseItem item, bool showTotal) => PropCommon.AttrText_RodReel(TackleKind(item), item, item.m_nUpg, showTotal);

    /// <summary>What a lure, a line or a drink does, in one line.</summary>
    protected static string Effect(StoreBaseItem item) => item.m_viewItemType switch
    {
        BagViewItemType.Lure => PropCommon.BaitAttrText(item.m_strPropID, BaitAttr.WeightAdd),
        BagViewItemType.Line => PropCommon.LineAttrText(item.m_strPropID, LineAttr.LA_Len),
        BagViewItemType.Etc when PropCommon.IsExistProp(PropType.PT_Drug, item.m_strPropID) => PropCommon.PropDrugAttr(item.m_strPropID),
        _ => "",
    };

    protected void ShowItem(StoreBaseItem item, bool glows)
    {
        iconSprite.spriteName = item.m_strTuBiao;
        icon.SpriteName = StoreInfo.GradeSprite(item.m_nGrade);
        m_itemStar.Star(item.m_nGrade);
        m_texFailedLight.Node.Active = glows;
    }
}
