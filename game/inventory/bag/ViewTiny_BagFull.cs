/// <summary>The bag is full: make it larger here, or go and make room.</summary>
public class ViewTiny_BagFull : BagDialog
{
    static ViewTiny_BagFull current;

    public OnclickEnhance m_btnYes1, m_btnYes2;
    public Label m_lblQuestion, m_lblNowSlot, m_lblNextSlot, m_lblBuyCost;
    public Sprite m_sprBuyIcon;
    public Node m_goDescPrice, m_goDescLimit;
    public Colour m_colourAtLimit;

    /// <summary>From the button that makes room. The opener closes the prompt and opens the bag.</summary>
    public ActionGeneric<ViewTiny_BagFull>? ActGoToBag;
    public ActionDefault? ActHide;

    /// <summary>A new one after each close.</summary>
    public static ViewTiny_BagFull Instance => current != null ? current : current = SingleView<ViewTiny_BagFull>.New;

    /// <summary>True when the bag has no free slot: the prompt is then shown.</summary>
    /// <param name="goToBag">When the player wants to make room. The prompt has closed by then.</param>
    /// <param name="price">Of what he wants to buy. Who cannot pay it is asked for no room, and hears from the trade what is missing.</param>
    public static bool Stops(ActionDefault goToBag, int price = 0, string currency = PriceTag.Gold)
    {
        if (BagExtension.FreeSlots > 0 || PriceLabel.Held(currency) < price)
            return false;
        Instance.ActGoToBag = prompt =>
        {
            prompt.CloseAct();
            goToBag();
        };
        Instance.Show();
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnClose.onClick = _ => CloseAct();
        m_btnYes1.onClick = _ => Expand();
        m_btnYes2.onClick = _ => ActGoToBag?.Invoke(this);
    }

    public override void Show()
    {
        Load();
        base.Show();
    }

    public void Load()
    {
        var row = BagExtension.Next;
        int slots = Player.m_nBagSlot;
        BagExtension.ShowSpace(m_lblNowSlot);
        m_lblNextSlot.SetNumber(row?.m_iAfterBagSize ?? slots);
        m_btnYes1.isEnabled = row != null;
        m_btnYes1.SetText(row != null ? "_Bag_ExpandQuickly" : "_Bag_ExpandNoWay");
        m_goDescPrice.Active = row != null;
        m_goDescLimit.Active = row == null;
        if (row != null)
            BagExtension.ShowPrice(row, m_sprBuyIcon, m_lblBuyCost);
        else
            ShowLimit();
    }

    void ShowLimit()
    {
        m_lblNextSlot.Colour = m_colourAtLimit;
        m_lblQuestion.Text = LocalizationFish.Get("_Gift_BagFull");
        // It has no price below it.
        m_btnYes1.Text.Node.Position = new(0, 5, 0);
    }

    protected override void OnClosing()
    {
        current = null!;
        ActHide?.Invoke();
    }

    void Expand()
    {
        if (BagExtension.Next is not { } row)
            return;
        BagExtension.Buy(row, () =>
        {
            CloseAct();
            ViewTiny_Bag.ShowArrivals();
            ViewTiny_Common.InstantiateSimple("_BagCapacityUpTo", null, row.m_iBeforeBagSize, row.m_iAfterBagSize).TitleText("_Bag_ExpandSuc");
        });
    }
}
