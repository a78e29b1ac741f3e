using System.Buffers;

/// <summary>The words of the bag's detail panel, and the buttons for the care of a rod or reel.</summary>
public class ViewInner_ItemInfo : Component
{
    const string WordColour = "[BFE3F0]";
    static readonly SearchValues<char> numberBegins = SearchValues.Create("+0123456789");

    /// <summary>Durability or count, the level that the item needs, and what is said about it.</summary>
    public Label m_lblAmount, m_lblLevel, m_lblDescription;
    /// <summary>What the item does, and beside each line how that differs from the item in use.</summary>
    public Label[] m_lblEffects = [], m_lblDifferences = [];
    public Node m_goDescription;
    public OnclickEnhance m_btnRodRepair, m_btnSpecialRepairs, m_btnRodUpgrade, m_btnBaptize;
    public Node m_goDiscountUpgrade, m_goDiscountBaptize;
    public bool m_bShowDuration = true;

    StoreBaseItem m_data = null!;

    protected override void OnCreated()
    {
        m_btnRodRepair.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.RepairIt, m_data);
        m_btnSpecialRepairs.onClick = _ => SingleView<ViewTiny_SpecialRepairs>.Instance.Show(GiftStatisPlace.RepairPress);
        m_btnRodUpgrade.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.UpgradeIt, m_data);
        m_btnBaptize.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.Baptize, m_data);
    }

    public void Set(StoreBaseItem data, BagViewType viewType)
    {
        m_data = data;
        bool inShop = viewType == BagViewType.Shop;
        m_lblAmount.Text = m_bShowDuration ? WithQuietWords(ItemLines.Amount(data, owned: !inShop)) : "";
        string[] effects = ItemLines.Effects(data);
        for (int i = 0; i < m_lblEffects.Length; i++)
        {
            m_lblEffects[i].Text = i < effects.Length ? WithQuietWords(effects[i]) : "";
            m_lblDifferences[i].Text = "";
        }

        m_lblDescription.Text = ItemLines.IsTackle(data) ? "" : ItemLines.Description(data);
        m_lblDescription.Colour = StoreInfo.GradeColor(data.m_nGrade);
        m_goDescription.Active = m_lblDescription.Text != "";

        m_lblLevel.Text = ItemLines.NeedsLevel(data);
        m_lblLevel.Node.Active = m_lblLevel.Text != "";
    }

    /// <summary>Tints what stands before the number, so that the number is read first.</summary>
    static string WithQuietWords(string line)
    {
        int number = line.AsSpan().IndexOfAny(numberBegins);
        return number > 0 ? $"{WordColour}{line[..number]}[-]{line[number..]}" : line;
    }
}
