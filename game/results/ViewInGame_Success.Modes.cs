// What a catch does for a challenge or a championship.
public partial class ViewInGame_Success
{
    /// <summary>The fifth fish is landed: the chapters open on its place.</summary>
    public static bool sm_bChallengeWait;

    public OnclickEnhance m_btnChampionshapesNext;
    public Node m_goPoints;
    public Label m_lblPoints;

    /// <summary>The place's state at the bite.</summary>
    FiveFishState currChallengeState;

    void _ChallengeComplete()
    {
        currChallengeState = ChallengeStage.Selected.State;
        ChallengeStage.Selected.MoveOn();
    }

    void _ChallengeComOut()
    {
        if (!TUI_WorldSphere.sm_bChallenge || currChallengeState != FiveFishState.FishFive)
            return;
        sm_bChallengeWait = true;
        InGameUICtrl.InGameAction.LeaveMode();
    }

    /// <summary>A championship pays at once, and in points alone.</summary>
    void _ChampionshapeSave()
    {
        m_goPoints.Active = TUI_WorldSphere.sm_bChampionshapes;
        if (!m_goPoints.Active || ChampionshapesSaveDate.currentData is not { } row)
            return;
        _iFishExp = _iFishGold = 0;
        var (points, extra) = ChampionshapesSaveDate.Score(row, _fFishWeight);
        m_lblThingNote.Text = "";
        m_lblPoints.Text = LocalizationFish.Get(extra > 0 ? "_Championship_Reached" : "_Championship_Catch", points + extra, ChampionshapesSaveDate.CastsLeft);
    }
}
