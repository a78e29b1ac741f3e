/// <summary>All achievements, those to claim first, under the cups and points that they have brought. It is built anew for every visit.</summary>
public class ViewTiny_Achievement : GoalScreen
{
    public Grid m_Grid;
    public Node m_goItem;
    public ScrollView scrollView;
    public Label m_lblTotalIntegral;
    /// <summary>Gold, silver, copper.</summary>
    public Label[] m_lblCupNum = [];

    /// <summary>
    /// Starts at 0 for each new screen and only grows, through ShowTotalIntegral.
    /// </summary>
    int _iTotalIntegral;

    public static ViewTiny_Achievement Instance => SingleView<ViewTiny_Achievement>.Instance;

    public List<ViewTiny_AchieveItem> Cells { get; } = [];

    protected override CurrUIView Mark => CurrUIView.Achv;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Fill adds to Cells and to the total without clearing them, so an instance that was kept
        // and filled again would count everything twice.
        bDestroyOnClose = true;
    }

    public override void Exit()
    {
        base.Exit();
        MarkMgr.Instance.SetAlive_NumMarkDown(NumMarkType.Achievement);
    }

    /// <summary>
    /// Takes what is to be added, not the new total: Fill passes the sum of the claimed rows, and a
    /// later claim passes its own points.
    /// </summary>
    public void ShowTotalIntegral(int add) => m_lblTotalIntegral.SetNumber(_iTotalIntegral += add);

    protected override Steps Fill()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.GoAchieve);
        AdjustChildPanelDepth();
        // Hides the cells while they are being added and are not yet arranged.
        scrollView.Panel.Alpha = 0;
        // Two cells a frame, so that the long list stalls none.
        foreach (var (index, row) in AchievementInfo.GetAchivDataList().Index())
        {
            Cells.Add(NewCell(row));
            // Row 0 comes alone, then rows 1 and 2, then 3 and 4.
            if (index % 2 == 0)
                yield return NextFrame;
        }
        // Waits for the last cell, since the sorting goes by the names that Init has given.
        m_Grid.Arrange();
        scrollView.ResetPosition();
        scrollView.Panel.FadeTo(1, TimeAnimaCtrl.m_fTimeAchvSvIn);
        Cells.ForEach(cell => cell.CountUp());
        ShowTotalIntegral(Cells.Sum(cell => cell.m_iIntegral));
        // Label 0 counts cup type 1, label 1 type 2 and so on. A complete achievement counts here
        // even before its points are claimed.
        foreach (var (index, label) in m_lblCupNum.Index())
            label.Text = VemuUtil.Times(Cells.Count(cell => cell.m_iCupType == index + 1));
    }

    ViewTiny_AchieveItem NewCell(AchvData row)
    {
        var copy = m_goItem.Copy(m_Grid.Node);
        copy.Active = true;
        var cell = copy.Get<ViewTiny_AchieveItem>();
        cell.Init(this, row);
        return cell;
    }
}
