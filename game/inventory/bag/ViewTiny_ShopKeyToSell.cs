/// <summary>The question before many things are sold at once.</summary>
public class ViewTiny_ShopKeyToSell : TradeQuestion
{
    const float SellLock = 0.3f;

    public enum ButtonType { UseCash, UseGold, Normal, Close }

    public Label m_textTitle, m_textContents, m_lblGoldPrice, m_lblCount;
    public OnclickEnhance m_btnBuyGold, m_btnFalse;

    /// <summary>
    /// Buttons only report the answer here; closing the dialog is left to the handler.
    /// </summary>
    public ActionGeneric<ButtonType>? ActJudge;
    public ActionGeneric<ViewTiny_ShopKeyToSell>? ActHide;

    /// <summary>
    /// Takes a localization key, not the finished text.
    /// </summary>
    public string TitleName { set => m_textTitle.Text = LocalizationFish.Get(value); }
    public string ContentsText { set => m_textContents.Text = LocalizationFish.Get(value); }
    public int Count { set => m_lblCount.Text = LocalizationFish.Get("_Sell_Count", value); }
    /// <summary>
    /// Digits are grouped by the current culture without decimals: 1234567 shows as 1,234,567 in
    /// English.
    /// </summary>
    public long GoldPrice { set => m_lblGoldPrice.Text = $"{value:n0}"; }

    public static ViewTiny_ShopKeyToSell Instantiate() => (ViewTiny_ShopKeyToSell)UI_ViewPool.Instance.GiveTinyUI_OnceUse("ViewTiny_KeyToSell");

    protected override void OnCreated()
    {
        base.OnCreated();
        // Set after the base call, so this handler replaces one the base may have put on
        // m_btnClose.
        m_btnClose.onClick = m_btnFalse.onClick = _ => ActJudge?.Invoke(ButtonType.Close);
        m_btnBuyGold.onClick = _ =>
        {
            // Requested before the answer goes out, so it already holds while the handler runs.
            ViewMask.LockSecond(SellLock);
            ActJudge?.Invoke(ButtonType.UseGold);
        };
    }

    protected override void OnClosing()
    {
        ActHide?.Invoke(this);
        base.OnClosing();
    }
}
