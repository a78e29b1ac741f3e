/// <summary>Asks whether to buy the next size of the bag. The opener trades and closes it.</summary>
public class ViewTiny_BuyBag : BagDialog
{
    public Label m_lblMyBagQustion, m_lblMyBagDes, m_lblBuyPrice;
    public Sprite m_sprBuyIcon;
    public OnclickEnhance m_btnJudge;

    /// <summary>True from the buy button, false from the close button.</summary>
    public ActionGeneric<ViewTiny_BuyBag, bool>? ActJudge;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnJudge.onClick = _ => ActJudge?.Invoke(this, true);
        m_btnClose.onClick = _ => ActJudge?.Invoke(this, false);
    }

    public void Init(InvenExtendData row)
    {
        m_lblMyBagQustion.Text = LocalizationFish.Get("*B1_BuyBag_sure", row.m_iAfterBagSize - row.m_iBeforeBagSize);
        m_lblMyBagDes.Text = LocalizationFish.Get("*B1_BuyBag_Desc", row.m_iAfterBagSize);
        BagExtension.ShowPrice(row, m_sprBuyIcon, m_lblBuyPrice);
    }

    public void Close() => CloseAct();
}
