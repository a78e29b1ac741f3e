// The lost fish, which swims on in its window.
public partial class ViewInGame_FailV2
{
    const float DefaultSize = 250;

    public FishOnShow m_tmParentFish;
    /// <summary>From the right.</summary>
    public List<Node> m_arrGoStar = [];
    public Sprite m_sprGradeS1;
    public Label m_lblFishName;

    public void UpdateFishObj(bool bShow) => m_tmParentFish.Node.Active = bShow;
    public void TryEnableFish(bool bEnable) => UpdateFishObj(bEnable);

    void _ShowFishInfo()
    {
        bool feast = TUI_WorldSphere.sm_bChristmasActivities;
        var fish = TargetFishInfo.CurFishData;
        var shown = feast ? GameData.GetFish(TargetFishInfo.ShownId) : fish;
        int grade = TargetFishInfo.m_nFishGrade;
        m_lblFishName.Text = LocalizationFish.Get(shown.m_strID);
        m_lblFishName.Colour = feast ? Colour.White : TargetFishInfo.FishNameColor(grade);
        m_sprGradeS1.SpriteName = TargetFishInfo.GradeMedal(grade);
        foreach (var (index, star) in m_arrGoStar.Index())
            star.Active = index < fish.m_iRareRate && !TUI_WorldSphere.sm_bChallenge;
        UpdateFishObj(true);
        // A fish can be seen from either side; a boot has a front and a back.
        m_tmParentFish.heading = shown.m_iLandingType == FishData.LandsAsLitter ? 90 : -90;
        m_tmParentFish.Show(shown.m_strID, shown.m_fFailedFishSize > 0 ? shown.m_fFailedFishSize : DefaultSize, known: true);
    }
}
