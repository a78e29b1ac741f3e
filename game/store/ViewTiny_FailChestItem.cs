/// <summary>The wide cell of a pack: an item with its name and what it does.</summary>
public class ViewTiny_FailChestItem : OfferCell
{
    public Label nameLabel, descLabel, desc1Label, desc2Lable;
    /// <summary>The badge that carries m_lblDamage.</summary>
    public Sprite m_spDamage;
    public Label m_lblDamage;
    /// <summary>The caption of a rod that comes upgraded, which takes the name's place.</summary>
    public Node specialLabel;
    public Label m_specialName, m_specialUpgrade;

    /// <param name="bShowDamageSp">A rod or reel shows its damage on the badge, not as a line.</param>
    /// <param name="showCount">A lure or line has its count after its name.</param>
    /// <param name="bAutoGet">The badge gets the real damage, whatever was written on it.</param>
    public void Init(string name, StoreBaseItem sData, bool bShowDamageSp, bool showCount, bool specialShow, bool bAutoGet)
    {
        var kind = sData.m_viewItemType;
        bool isTackle = ItemLines.IsTackle(sData);
        ShowItem(sData, glows: isTackle);
        nameLabel.Text = showCount && kind is BagViewItemType.Lure or BagViewItemType.Line ? $"{name} {VemuUtil.Times(sData.m_nBuyAmount)}" : name;
        bool isSpecial = specialShow && kind == BagViewItemType.Rod;
        if (isTackle && bAutoGet || isSpecial)
            m_lblDamage.Text = Effect(sData, showTotal: false);
        ShowSpecial(name, isSpecial, sData.m_nUpg);

        m_spDamage.Node.Active = isTackle && bShowDamageSp;
        descLabel.Text = isTackle && bShowDamageSp ? "" : Effect(sData, showTotal: true);
        desc1Label.Text = kind == BagViewItemType.Lure ? PropCommon.BaitAttrText(sData.m_strPropID, BaitAttr.RareAdd) : "";
        desc2Lable.Text = isTackle
            ? LocalizationFish.Get("*B1_Option_Property", sData.m_nGrade)
            : LocalizationFish.Get("_Shop_Duration_Count", sData.m_nBuyAmount);
    }

    void ShowSpecial(string name, bool isSpecial, int upgrade)
    {
        specialLabel.Active = isSpecial;
        nameLabel.Node.Active = !isSpecial;
        if (!isSpecial)
            return;
        m_specialName.Text = name;
        m_specialUpgrade.Text = LocalizationFish.Get("_UpgradeAdd", upgrade);
    }
}
