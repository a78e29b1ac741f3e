/// <summary>One coupon in the column, or the choice to use none.</summary>
public class ViewItem_Coupon : Component
{
    /// <summary>By the first digit of the discount, from 1 to 9.</summary>
    static readonly int[] tints = [0xB456FF, 0xFF54B2, 0xFF5188, 0xFF551B, 0xFFBE45, 0xF2CB1F, 0x7ACB3C, 0x31C782, 0x33BCE8];

    public OnclickOriginal m_btnSelect;
    public Label m_lblDiscountNum, m_lblLeftTime;
    public Sprite m_sprBg, m_sprSelectFrame;
    public Node m_tmDiscount, m_tmNotDiscount;

    /// <summary>Null in the cell that stands for no coupon.</summary>
    public CouponQuanData? Coupon { get; private set; }

    /// <summary>
    /// The cell for no coupon yields the marker that the row passes on to its host through
    /// ActDiscount.
    /// </summary>
    public string m_strDiscountNum => Coupon?.m_strDiscountNum ?? ViewInner_Coupon.StrNotDiscount;
    /// <summary>
    /// The cell for no coupon never expires, so the row always keeps one choice.
    /// </summary>
    public bool bCouperOverDue => Coupon != null && VemuUtil.IsTimeOverDue(Coupon.m_strOverDueTime);
    public bool SelectFrameActive { set => m_sprSelectFrame.Node.Active = value; }

    public void SetCouponInfo(CouponQuanData? coupon)
    {
        Coupon = coupon;
        m_tmDiscount.Active = coupon != null;
        m_tmNotDiscount.Active = coupon == null;
        SelectFrameActive = false;
        // Without a coupon there is neither a discount to colour by nor a time to show.
        if (coupon == null)
        {
            m_sprBg.SpriteName = "couponBgNotuse";
            return;
        }
        m_sprBg.Colour = GetBgColor(coupon.m_strDiscountNum);
        m_lblDiscountNum.Text = ItemLines.Discount("_ItemList_discount", coupon.m_strDiscountNum);
        ShowTimeLeft();
    }

    public void ShowTimeLeft() => VemuUtil.SetLblTime(m_lblLeftTime, Coupon?.m_strOverDueTime);

    /// <summary>
    /// Only the first character counts: "85" gives '8' - '1' = 7, the eighth tint, 0x31C782. A text
    /// that is null, empty or starts with anything but 1 to 9, such as "05", gives white instead of
    /// an index out of range.
    /// </summary>
    static Colour GetBgColor(string discount) => discount is [>= '1' and <= '9', ..] ? Colour.Hex(tints[discount[0] - '1']) : Colour.White;
}
