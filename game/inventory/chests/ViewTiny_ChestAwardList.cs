/// <summary>Everything that the chosen chest can give.</summary>
public class ViewTiny_ChestAwardList : IView_Tiny
{
    public OnclickEnhance btnSure, m_btnClose;
    public ScrollView scroll;
    /// <summary>Its first row is the pattern of the others.</summary>
    public Grid grid;

    /// <summary>
    /// A rod or reel gets options rolled for its grade on each call, so they are an example and not
    /// what a draw will give. Other items have none.
    /// </summary>
    public static void Preview(StoreBaseItem item)
    {
        var show = ViewTiny_ItemShow.Instance;
        string options = UserInfo.IsRodOrReel(item.m_strPropID) ? PropCommon.GetRandomRodOption(item.m_nGrade, 0) : "";
        show.Init(item.m_strPropID, item.m_nNaiJiu, 0, options, ItemShow.Gift);
        show.Open();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnSure.onClick = m_btnClose.onClick = _ => CloseIt();
    }

    /// <param name="notes">On each item.</param>
    public void ShowDetail(List<StoreBaseItem> storeData, string[] notes)
    {
        PopUp();
        scroll.Panel.Depth = mPanel.Depth + 1;
        // Rows must exist before the loop below reaches for them by index. The notes need at least
        // as many entries as the items.
        CheckItemCount(storeData.Count);
        foreach (var (index, item) in storeData.Index())
            InitNewItem(grid.Node[index].Get<ViewItem_Award>(), item, notes[index]);
    }

    public override void In()
    {
        base.In();
        grid.Arrange();
        scroll.ResetPosition();
    }

    public override void OnTinyEscape() => CloseIt();

    public void CloseIt() => FadeAway();

    /// <summary>
    /// Rows are reused between chests, so everything that depends on the item is written anew, the
    /// click handler included; otherwise a row would preview the item it held before.
    /// </summary>
    static void InitNewItem(ViewItem_Award row, StoreBaseItem item, string note)
    {
        row.Show(item);
        row.Node.Get<Label>("ratioValue").Text = note;
        row.m_lblText.Text = $"{StoreInfo.GradeColorStr(item.m_nGrade)}{item.m_strQuanCheng}[-]";
        row.m_btn.onClick = _ => Preview(item);
    }

    /// <summary>
    /// Rows are added but never removed. With 12 rows and 8 items, rows 8 to 11 are switched off;
    /// 15 items later add 3 copies. The first row must exist, since it is what gets copied.
    /// </summary>
    void CheckItemCount(int count)
    {
        var rows = grid.Node;
        while (rows.Count < count)
            rows[0].Copy(rows);
        for (int i = 0; i < rows.Count; i++)
            rows[i].Active = i < count;
    }
}
