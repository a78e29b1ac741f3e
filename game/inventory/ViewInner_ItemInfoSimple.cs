/// <summary>The lines of an item in the item pop-up, from the node downwards, and its description below them.</summary>
public class ViewInner_ItemInfoSimple : Component
{
    public Label[] m_lblArr = [];
    public Label m_desc;
    public float m_fDescGap;
    /// <summary>
    /// Tackle's effects take this colour; those of other items are white.
    /// </summary>
    public Colour DGMColor = new(1, 1, 0.22f, 1);

    public StoreBaseItem m_data { get; private set; } = null!;
    /// <summary>The next free line.</summary>
    public int m_index { get; private set; }
    public bool m_bShowDesc => m_desc.Text != "";
    /// <summary>Of all that is written.</summary>
    public float Height => LinesHeight + (m_bShowDesc ? m_fDescGap + m_desc.TextSize.Y : 0);

    /// <summary>
    /// Takes each line to be as high as the first label, so m_lblArr must hold at least one.
    /// </summary>
    float LinesHeight => m_index * m_lblArr[0].Height;

    public void Set(StoreBaseItem data, ItemShow viewType)
    {
        m_data = data;
        m_index = 0;
        // AddLine writes only the lines it uses, so a longer item shown before would leave its
        // last lines behind.
        foreach (var line in m_lblArr)
            line.Text = "";

        bool isTackle = ItemLines.IsTackle(data);
        AddAmount(viewType);
        foreach (string effect in ItemLines.Effects(data, showTotal: viewType != ItemShow.UpgGift))
            AddLine(effect, isTackle ? DGMColor : Colour.White);
        // In a challenge's shop the hidden options stand where the needed level would be. The bag
        // shows neither.
        if (viewType == ItemShow.Shop && UISceneManager.IsChallenge)
            AddHiddenOptions();
        else if (viewType != ItemShow.Bag)
            AddLine(ItemLines.NeedsLevel(data));
        m_desc.Text = isTackle && viewType == ItemShow.Shop ? "" : ItemLines.Description(data);
        m_desc.Colour = StoreInfo.GradeColor(data.m_nGrade);
        resize();
    }

    /// <summary>One more line; the description moves down. An empty text takes no line.</summary>
    public void AddLine(string text, Colour? colour = null)
    {
        // Once the labels run out, further text is dropped, which keeps m_index within the array.
        if (text == "" || m_index == m_lblArr.Length)
            return;
        m_lblArr[m_index].Text = text;
        m_lblArr[m_index].Colour = colour ?? Colour.White;
        m_index++;
        resize();
    }

    /// <summary>
    /// With three lines of 30 and a gap of 10 the description sits at -(90 + 10) = -100.
    /// </summary>
    public void resize() => m_desc.Node.Position = new(0, -LinesHeight - m_fDescGap, 0);

    void AddAmount(ItemShow viewType)
    {
        // In a challenge only cash says anything about its amount, unless a treasure chest is
        // open; then the usual line below is written.
        if (TUI_WorldSphere.sm_bChallenge && !UISceneManager.IsTreasureChest)
        {
            if (GameData.IsCash(m_data.m_strPropID))
                AddLine(LocalizationFish.Get("_CurrencyWorthOwn"), StoreInfo.GradeColor(m_data.m_nGrade));
            return;
        }
        AddLine(ItemLines.Amount(m_data, owned: viewType == ItemShow.Bag));
        if (viewType == ItemShow.Bag && m_data.m_strDiscount != "" && !TUI_WorldSphere.sm_bChallenge)
            AddLine(ItemLines.Discount("_CouponDiscount_Num", m_data.m_strDiscount));
    }

    void AddHiddenOptions()
    {
        // The number depends only on whether the grade is GradeSpecial; the loop adds nothing for
        // an item without m_bLinkBox, and AddLine stops at the last label.
        int hidden = m_data.m_nGrade == StoreInfo.GradeSpecial ? StoreInfo.GradeSpecial : StoreInfo.GradeLegend;
        for (int i = 0; m_data.m_bLinkBox && i < hidden; i++)
            AddLine(ItemLines.HiddenOption(i), StoreInfo.GradeColor(m_data.m_nGrade));
    }
}
