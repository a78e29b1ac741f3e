/// <summary>Today's championships for the player's level. Showing an open one begins its round. It lies over the map.</summary>
public class ViewTiny_Championshapes : ModeScreen
{
    public Grid listParent;
    public Node listItem;
    public Label m_lblPoints;

    public static ViewTiny_Championshapes Instance => SingleView<ViewTiny_Championshapes>.Instance;

    /// <summary>By opening time.</summary>
    public List<ChampionshapeItem> Cells { get; } = [];

    protected override CurrUIView Current => CurrUIView.Championshapes;

    /// <summary>
    /// Starts a round under the given key with no casts used, no awards taken and no weight. Bought
    /// casts are not cleared here, because their count goes by the day and not by the round.
    /// </summary>
    public static void ResetChampionshapes(string key)
    {
        Player.championshapeTime = key;
        Player.championshapeUsedTimes = Player.championshapeGettedAwards = 0;
        Player.championshapeWeight = 0;
    }

    public override void In()
    {
        base.In();
        InitItems();
        m_lblPoints.Text = $"{Player.championshapesIntegral:n0}";
    }

    public override void Exit() => EndModeOverMap();

    void InitItems()
    {
        // Opening the list drops the earlier choice; only Enter sets a new one.
        ChampionshapesSaveDate.currentData = null;
        // Must run before the cells are made: MakeCell may replace championshapeTime with today's
        // key, and the change of day would then go unnoticed.
        if (ChampionshapesDate.GetDateTime(Player.championshapeTime).Date != Clock.Now.Date)
            Player.championshapesBuyTimes = 0;
        Cells.ForEach(cell => cell.Node.DestroyNow());
        Cells.Clear();
        foreach (var row in ChampionshapesDate.GetUsebleChampions().OrderBy(row => row.startTime.OfDay))
            Cells.Add(MakeCell(row));
        listParent.Arrange();
    }

    ChampionshapeItem MakeCell(ChampionshapesDate row)
    {
        bool isOpen = ChampionshapesDate.IsRightTime(row.startTime, row.endTime);
        // The key is today's date, the opening time and the id, so 19:30 with id 7 ends in 193007.
        // Reopening the list in the same round keeps the score, while another day or another
        // championship clears it. This comes before SetItemInfo, whose lamps read the used casts.
        if (isOpen && Player.championshapeTime != row.GetStartTimeStr())
            ResetChampionshapes(row.GetStartTimeStr());
        var cell = listItem.Copy(listParent.Node).Get<ChampionshapeItem>();
        cell.Node.Active = true;
        cell.SetItemInfo(row, isOpen);
        if (isOpen)
            cell.button.onClick = _ => Enter(row);
        return cell;
    }

    void Enter(ChampionshapesDate row)
    {
        // Levels in the rows count from 1, the map's selection from 0.
        TUI_WorldSphere.Select(row.level - 1);
        // ShowOnce shows the rules only while this is set, and ExitFromGame clears it.
        TUI_WorldSphere.sm_bChampionshapes = true;
        ChampionshapesSaveDate.currentData = row;
        MapInfo.SetPlaceDataByID = AllPlaceSubData.GetChampionshapePlaceName();
        // The rules are shown at the championship's water, not over the loading screen.
        View_Loading.QuestTryShow = false;
        UI_MainMenu.Instance.SetOut();
        TUI_WorldSphere.Instance.EnterFishing(AllPlaceSubData.nSelLPlaceIdx);
        CloseWithMap();
    }
}
