/// <summary>One coupon in the column, or the choice to use none.</summary>
public class ViewItem_Coupon : Component
{
    /// <summary>By the first digit of the discount, from 1 to 9.</summary>
    static readonly (int Red, int Green, int Blue)[] tints =
        [(180, 86, 255), (255, 84, 178), (255, 81, 136), (255, 85, 27), (255, 190, 69), (255, 251, 0), (56, 255, 0), (49, 199, 130), (0, 255, 247)];

    public OnclickOriginal m_btnSelect;
    public Label m_lblDiscountNum, m_lblLeftTime;
    public Sprite m_sprBg, m_sprSelectFrame;
    public Node m_tmDiscount, m_tmNotDiscount;

    /// <summary>Null in the cell that stands for no coupon.</summary>
    public CouponQuanData? Coupon { get; private set; }

    public string m_strDiscountNum => Coupon?.m_strDiscountNum ?? ViewInner_Coupon.StrNotDiscount;
    public bool bCouperOverDue => Coupon != null && VemuUtil.IsTimeOverDue(Coupon.m_strOverDueTime);
    public bool SelectFrameActive { set => m_sprSelectFrame.Node.Active = value; }

    public void SetCouponInfo(CouponQuanData? coupon)
    {
        Coupon = coupon;
        m_tmDiscount.Active = coupon != null;
        m_tmNotDiscount.Active = coupon == null;
        SelectFrameActive = false;
        if (coupon == null)
        {
            m_sprBg.SpriteName = "couponBgNotuse";
            return;
        }
        m_sprBg.Colour = TintOf(coupon.m_strDiscountNum);
        m_lblDiscountNum.Text = ItemLines.Discount("_ItemList_discount", coupon.m_strDiscountNum);
        ShowTimeLeft();
    }

    public void ShowTimeLeft() => VemuUtil.SetLblTime(m_lblLeftTime, Coupon?.m_strOverDueTime);

    static Colour TintOf(string discount)
    {
        if (discount is not [>= '1' and <= '9', ..])
            return Colour.White;
        var (red, green, blue) = tints[discount[0] - '1'];
        return new(red / 255f, green / 255f, blue / 255f, 1);
    }
}
