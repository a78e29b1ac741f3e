/// <summary>The coupon row of the upgrade and refit pop-ups. It shows the chosen coupon, and folds out a column to choose from.</summary>
public class ViewInner_Coupon : IViewInner
{
    public const string StrNotDiscount = "NotDiscount";
    const string StrNamePre_Upg = "coupon_upgrade_", StrNamePre_Refit = "coupon_refit_";
    const int RowAboveHost = 3, ColumnAboveHost = 4;
    /// <summary>The half cell tells that the column scrolls.</summary>
    const float CellsInSight = 4.5f;
    const float _fScaleTime = 0.6f;

    /// <summary>The panel that was shown last.</summary>
    public static ViewInner_Coupon Instance;

    public OnclickEnhance m_btnArrow;
    public Sprite m_sprArrow, m_sprIcon, m_sprBg;
    public Label m_lblDiscountUse, m_lblLeftTime, m_lblNotUse;
    public Node m_tmUse, m_tmBg, m_tmItemParent;
    public ViewItem_Coupon m_tmCouponItem;
    public ScrollView m_scrollView;
    /// <summary>From one cell to the next, and the column's two ends together.</summary>
    public float _fSpace, m_fPadding;
    /// <summary>On every change of the choice: the share of the price in tenths, or <see cref="StrNotDiscount"/>.</summary>
    public ActionGeneric<string>? ActDiscount;

    readonly List<ViewItem_Coupon> cells = [];
    ViewItem_Coupon selected;
    CouponType _eCouponType;
    bool _bShow;
    float fTimer = 1;
    Tween? _cacheTween;

    public static string StrSelectItemName => Instance != null && Instance.selected != null ? Instance.selected.Node.Name : "";

    public int _iCoupon_Num => cells.Count - 1;

    bool IsRefit => _eCouponType == CouponType.Coupon_Refit;

    /// <summary>Lists the player's coupons of a type and chooses the best. Without any the row stays hidden.</summary>
    public void Show(int depthBase, CouponType eType)
    {
        Instance = this;
        _eCouponType = eType;
        Node.Active = true;
        mPanel.Depth = depthBase + RowAboveHost;
        m_scrollView.Panel.Depth = depthBase + ColumnAboveHost;
        m_sprIcon.SpriteName = IsRefit ? "item/Coupon_refit_0001" : "item/Coupon_upgrade_0001";
        m_btnArrow.onClick = _ => Fold(!_bShow, _fScaleTime);

        cells.Clear();
        m_tmItemParent.DestroyChildrenNow();
        if (GameEntryTime.IsGetNowTime)
            User.DirtyData().FindAll(coupon => coupon.m_iCouponType == (int)eType).ForEach(AddCell);
        AddCell(null);
        StartOver();
    }

    /// <summary>Chooses the cell of that name.</summary>
    public void DD(string str)
    {
        var cell = CellNamed(str);
        if (cell == null || cell == selected)
            return;
        if (selected != null)
            selected.SelectFrameActive = false;
        selected = cell;
        cell.SelectFrameActive = true;
        ShowChoice();
        ActDiscount?.Invoke(cell.m_strDiscountNum);
    }

    /// <summary>Takes a used or expired coupon from the player, and chooses the best that is left.</summary>
    public void DetachChild(string strDelItemName)
    {
        var cell = CellNamed(strDelItemName);
        if (cell == null || cell.Coupon == null)
            return;
        Player.m_listCouponData.Remove(cell.Coupon);
        cells.Remove(cell);
        cell.Node.DestroyNow();
        StartOver();
    }

    protected override void OnFrame()
    {
        fTimer -= Clock.RealDelta;
        if (fTimer > 0 || selected == null)
            return;
        fTimer = 1;
        for (int i = _iCoupon_Num - 1; i >= 0; i--)
        {
            cells[i].ShowTimeLeft();
            if (cells[i].bCouperOverDue)
                DetachChild(cells[i].Node.Name);
        }
        m_lblLeftTime.Text = selected.m_lblLeftTime.Text;
    }

    ViewItem_Coupon CellNamed(string name) => cells.Find(cell => cell.Node.Name == name)!;

    void AddCell(CouponQuanData? coupon)
    {
        var cell = m_tmCouponItem.Node.Copy(m_tmItemParent).Get<ViewItem_Coupon>();
        cell.Node.Name = (IsRefit ? StrNamePre_Refit : StrNamePre_Upg) + cells.Count;
        cell.Node.Active = true;
        cell.SetCouponInfo(coupon);
        cell.m_btnSelect.onClick = go =>
        {
            DD(go.Name);
            // The column covers the host's buttons.
            Fold(false, _fScaleTime);
        };
        cells.Add(cell);
    }

    void StartOver()
    {
        for (int i = 0; i < cells.Count; i++)
            cells[i].Node.Position = new(0, -i * _fSpace, 0);
        float height = Math.Min(cells.Count, CellsInSight) * _fSpace;
        m_sprBg.Height = height + m_fPadding;
        m_scrollView.Panel.ClipSize.Y = height;
        m_scrollView.Panel.ClipCentre.Y = m_sprBg.Height / 2;
        m_btnArrow.Node.Active = _iCoupon_Num > 0;
        Fold(false, 0);
        DD(cells[0].Node.Name);
        ShowChoice();
    }

    void ShowChoice()
    {
        m_tmUse.Active = selected.Coupon != null;
        m_lblNotUse.Node.Active = selected.Coupon == null;
        m_lblDiscountUse.Text = ItemLines.Discount(IsRefit ? "Coupon_refit_0001_01" : "Coupon_upgrade_0001_01", selected.m_strDiscountNum);
        m_lblLeftTime.Text = selected.m_lblLeftTime.Text;
        m_lblNotUse.Text = GameEntryTime.IsGetNowTime
            ? LocalizationFish.Get(IsRefit ? "Coupon_refit_LeftNum" : "Coupon_upgrade_LeftNum", _iCoupon_Num)
            : LocalizationFish.Get("_Coupon_Net");
    }

    void Fold(bool open, float seconds)
    {
        _bShow = open;
        m_sprArrow.SpriteName = open ? "arrowDown" : "arrowUp";
        _cacheTween?.Kill();
        var scale = new Vector3(1, open ? 1 : 0, 1);
        if (seconds == 0)
            m_tmBg.Scale = scale;
        else
            _cacheTween = m_tmBg.ScaleTo(scale, seconds);
        if (open)
            m_scrollView.ResetPosition();
    }
}
