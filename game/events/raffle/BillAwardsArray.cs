/// <summary>The row of one box: its awards, and how near the raffle gold is to its price.</summary>
public sealed class BillAwardsArray : Component
{
    public BillAwards[] cells = [];
    public Sprite progress;
    public Label progressText;
    /// <summary>The shade lies over a box of which the service has not told.</summary>
    public Node dark, enough_bar, poor_bar, lightShow;

    int index;
    List<BillData>? datas;

    public void Init(int index)
    {
        this.index = index;
        datas = BillData.RowsOf(index);
        foreach (var (i, cell) in cells.Index())
        {
            cell.Node.Active = datas != null;
            if (datas != null)
                cell.SetContent(datas[i].awardType, datas[i].awardNum);
        }
        Refresh();
    }

    public void Refresh()
    {
        int gold = FishBillManager.gold;
        int? price = datas?[0].cost;
        progress.FillAmount = price is not { } full ? 0 : gold >= full ? 1 : (float)gold / full;
        progressText.Text = price == null ? "" : $"{gold:n0}/{price:n0}";
        dark.Active = price == null;
        poor_bar.Active = FishBillManager.jfpoint < FishBillManager.billPointLimit;
        enough_bar.Active = !poor_bar.Active;
        lightShow.Active = enough_bar.Active && index == ViewTiny_BillList.Instance.mostSuitableIndex;
    }
}
