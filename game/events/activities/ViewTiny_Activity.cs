/// <summary>The server's activities that are running, and a way to the jewel shop.</summary>
public sealed class ViewTiny_Activity : IView_Tiny
{
    public OnclickEnhance CloseBtn, GoShopBtn;
    public ScrollView m_scrollView;
    public Grid m_grid;
    public Node m_template, m_goEmpty;

    public static ViewTiny_Activity Instance => SingleView<ViewTiny_Activity>.Instance;

    public void Show()
    {
        PopUp();
        AdjustChildPanelDepth();
        // Sorting comes first, because the filter below copies entries in the order in which
        // Itemlist holds them.
        Commondata_Activitys.SortServData();
        Commondata_Activitys.CreatNewListData();
        // Clears the cells of an earlier Show, which would otherwise stay beside the new ones.
        m_grid.Node.DestroyChildrenNow();
        foreach (var (index, data) in Commondata_Activitys.CanDisplayItemList.Index())
        {
            var cell = m_template.Copy(m_grid.Node).Get<ActivityItem>();
            cell.Init(data, index);
            cell.Left = OnTinyEscape;
        }
        m_goEmpty.Active = Commondata_Activitys.CanDisplayItemList.Count == 0;
        m_grid.Arrange();
        m_scrollView.ResetPosition();
    }

    public override void OnTinyEscape()
    {
        // The flag is static and outlives this view. Closed in mid-drag without this reset, the
        // list would open again with its cells deaf to presses until another drag had ended.
        Commondata_Activitys.SetDragable(false);
        FadeAway();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_scrollView.DragStarted += () => Commondata_Activitys.SetDragable(true);
        m_scrollView.DragEnded += () => Commondata_Activitys.SetDragable(false);
        CloseBtn.onClick = _ => OnTinyEscape();
        GoShopBtn.onClick = _ =>
        {
            UIBuyManager.Instance.ShowChargeUI(BuyType.Jewel);
            OnTinyEscape();
        };
    }
}
