using System.Globalization;

/// <summary>A pop-up in which a rod or reel is worked on for a price, which a coupon may lower.</summary>
public abstract class WorkbenchPopup : IView_Tiny
{
    const float Tenth = 0.1f;

    public OnclickEnhance m_btnClose;
    public PaperFit m_paper;
    /// <summary>Holds the coupon panel; left out when the player has no coupon for this work.</summary>
    public Node m_goCouponRow;
    public ViewInner_Coupon _innerCoupon;

    /// <summary>The share of the price that the chosen coupon leaves; none without one.</summary>
    protected float? _fCouponDiscount { get; private set; }

    protected bool _bCouponDiscount => _fCouponDiscount != null;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnClose.onClick = _ => OnTinyEscape();
    }

    /// <summary>Writes the prices anew, after the coupon or an activity has changed them.</summary>
    public abstract void RefreshUI();

    /// <summary>For news of activities, which may come at any time.</summary>
    public static void RefreshOpen()
    {
        foreach (var bench in UI_Root.IViewTiny.AllBelow<WorkbenchPopup>())
            if (bench.Running)
                bench.RefreshUI();
    }

    protected void _AddInner_Coupon(CouponType type)
    {
        _fCouponDiscount = null;
        // Which coupons still hold is not known without the server's time: the row then says that they need a connection.
        var coupons = GameEntryTime.IsGetNowTime ? User.DirtyData() : Player.m_listCouponData;
        m_goCouponRow.Active = coupons.Exists(coupon => coupon.m_iCouponType == (int)type);
        if (!m_goCouponRow.Active)
            return;
        _innerCoupon.ActDiscount = _CouponDiscount;
        _innerCoupon.Show(mPanel.Depth, type);
    }

    protected int WithCoupon(int price) => _fCouponDiscount is { } share ? (int)MathF.Ceiling(price * share) : price;

    /// <summary>Sends the trade. A coupon that it used goes in the same step as the price, so that no save falls between them.</summary>
    protected void Trade(ReqData_TradeIn request, bool success, DataEyeSDKType kind, ActionGeneric<ResData_TradeIn> answer)
    {
        request.m_fCouponDiscount = _fCouponDiscount ?? 0;
        var purse = (Player.m_nGold, Player.m_nJewel);
        using var trade = UserInfo.OneTrade();
        StandardTrade.Instance.Judge_BuyItem(request, success, answer, kind);
        if (request.m_bCouponDiscount && purse != (Player.m_nGold, Player.m_nJewel))
        {
            _innerCoupon.DetachChild(ViewInner_Coupon.StrSelectItemName);
            UI_MainMenu.Instance.TryMark();
        }
    }

    void _CouponDiscount(string discount)
    {
        _fCouponDiscount = float.TryParse(discount, CultureInfo.InvariantCulture, out float tenths) ? tenths * Tenth : null;
        m_goCouponRow.Active = _innerCoupon._iCoupon_Num > 0 || !GameEntryTime.IsGetNowTime;
        m_paper.Arrange();
        RefreshUI();
    }
}
