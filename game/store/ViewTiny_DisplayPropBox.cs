/// <summary>A cell of a pack in the gift store: an item, its count, and its damage or what it does.</summary>
public class ViewTiny_DisplayPropBox : OfferCell
{
    public Label m_lblName, m_lblCount, m_lblDamage, m_lblDescription;
    public Node m_goDamage;

    /// <param name="item">None leaves an empty frame.</param>
    /// <param name="enchantLv">Not shown.</param>
    public void Init(StoreBaseItem? item, int enchantLv, int count)
    {
        m_lblCount.Text = item == null ? "x" : VemuUtil.Times(ItemLines.IsTackle(item) ? 1 : count);
        item ??= new StoreBaseItem(BagSlotType.Nil) { m_nGrade = 0 };
        bool isTackle = ItemLines.IsTackle(item);
        ShowItem(item, glows: isTackle);
        m_lblName.Text = StoreInfo.GradeColorStr(item.m_nGrade) + LocalizationFish.Get(item.m_strPropID);
        m_goDamage.Active = isTackle;
        m_lblDescription.Node.Active = !isTackle;
        m_lblDamage.Text = m_lblDescription.Text = Effect(item, showTotal: false) is { Length: > 0 } effect ? effect : ItemLines.Description(item);
    }
}
