/// <summary>For testers: chooses the fish that bites next. In any other build it removes itself.</summary>
public sealed class TestFishForTopBar : DebugPanel
{
    /// <summary>
    /// Choosing a fish is not enough: ForcedFish stays null until this is on as well. Both values
    /// are static, so they are shared by every instance of the panel.
    /// </summary>
    public static bool bEnhanceTestFishId;
    static string _strCurrFishId = "";

    public Node _goScollView;
    public ScrollView list;
    public OnclickEnhance openBtn, switchBtn;
    public Label _lblOpen, curr;

    /// <summary>Null while the bites follow their rules.</summary>
    public static string? ForcedFish => AreWanted && bEnhanceTestFishId && GetFishId() != "" ? GetFishId() : null;

    public static string GetFishId() => _strCurrFishId;

    protected override void OnCreated()
    {
        // The switch is static and could still be on from an earlier panel, so each new one starts
        // with it off. The chosen id is kept.
        Force(false);
        openBtn.onClick = _ => OnClick();
        switchBtn.onClick = _ => Force(!bEnhanceTestFishId);
        if (!AreWanted)
            Node.Destroy();
    }

    /// <summary>Opens or closes the list.</summary>
    public void OnClick()
    {
        _goScollView.Active = !_goScollView.Active;
        // Runs after the flip above, so opening lists the fish of the place, and closing passes an
        // empty list, which removes the rows.
        Fill(list, _goScollView.Active ? FishOfThePlace() : [], Caption, Choose, id => id == _strCurrFishId);
    }

    /// <summary>
    /// A contest takes the fish of the current place from the map's data; elsewhere the fish
    /// manager supplies them.
    /// </summary>
    static IEnumerable<string> FishOfThePlace() =>
        TUI_WorldSphere.InContest ? MapInfo.CurPlace.m_fishes.Select(row => row.m_strFishID) : FishManager.Instance.GetFishList();

    static string Caption(string id) => LocalizationFish.Get("{0}/{1} [{2}星]", id, LocalizationFish.Get(id), GameData.GetFish(id)?.m_iRareRate);

    /// <summary>
    /// Only stores the id and shows it. It does not turn the switch on.
    /// </summary>
    void Choose(string id) => (_strCurrFishId, curr.Text) = (id, "Next: " + id);
    void Force(bool on) => (bEnhanceTestFishId, _lblOpen.Text) = (on, on ? "On" : "Off");
}
