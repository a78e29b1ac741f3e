/// <summary>Tells that a new level has opened a place, then leads to it on the map.</summary>
public class ViewTiny_StageUp : IView_Tiny
{
    const int KioskLesson = 3;
    const float MapDelay = 0.2f, GuideSeconds = 1;

    /// <summary>Who waits at each place of the journey.</summary>
    static readonly string[] Friends = ["duck", "otter", "bear", "seal", "orangutan", "turtle", "lizard", "fox", "octopus", "rabbit"];

    public OnclickEnhance m_btnGo;
    public Label m_lblContent, m_lblOpenLevel, m_lblStageName, m_lblDesc, m_lblHello;
    public Sprite m_sprScene, m_sprFriend;
    /// <summary>Runs when it has closed.</summary>
    public ActionDefault? ActHide;

    int placeIndex;
    bool closing;

    public static ViewTiny_StageUp Instance => SingleView<ViewTiny_StageUp>.Instance;

    protected override bool ComesInFront => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnGo.onClick = _ => OnTinyEscape();
    }

    /// <summary>Opens it for the place next, if the player's level has reached that.</summary>
    public void Init(MapData? curr, MapData next)
    {
        if (Player.m_nLevel < next.m_iRequireLv)
            return;
        placeIndex = MapInfo.IndexOf(next.m_strID);
        string name = LocalizationFish.Get(next.m_strID + "_OpenName");
        m_lblStageName.Text = name;
        m_lblContent.Text = LocalizationFish.Get("_Congratulate_LvUp", next.m_iRequireLv, name);
        m_lblOpenLevel.Text = LocalizationFish.Get("_LvShow", next.m_iRequireLv);
        m_lblDesc.Text = LocalizationFish.Get(next.m_strID + "_Desc");
        m_lblHello.Text = LocalizationFish.Get(next.m_strID + "_Hello");
        m_sprScene.SpriteName = MapInfo.PictureOf(next);
        m_sprFriend.SpriteName = "icons/npc_" + Friends[placeIndex];
        PopUp();
        User.SaveTutorialKBK(KioskLesson, LessonLifeCycle.Begin);
    }

    public override void OnTinyEscape()
    {
        if (closing)
            return;
        closing = true;
        FadeAway();
    }

    public override void Out()
    {
        base.Out();
        ActHide?.Invoke();
        if (UISceneManager.IsInGame)
            PreStart.GoCoroutine(GuideToMap(placeIndex));
    }

    static Steps GuideToMap(int place)
    {
        // At the water of a contest or a feast there is no way to the map: a look at a place would end them.
        if (TUI_WorldSphere.InOtherMode && !TUI_WorldSphere.sm_bChallenge)
            yield break;
        ViewMask.LockSecond(MapDelay);
        yield return Seconds(MapDelay);
        // A level also comes with a quest's reward, over the catch or another screen: the map waits until those have closed.
        // So do the rewards of this water, for which nobody would come back. Who goes elsewhere meanwhile needs no guide.
        yield return Until(() => !UISceneManager.IsInGame || View_Loading.Run || ViewTiny_Map.isShow || ViewInner_InGameAction.IsCasting
            || InGameUICtrl.InGameAction.IsUndisturbed && RenwuSystemManager.Instance.GetQuestList_MainCompleteOfStage().Count == 0);
        if (!UISceneManager.IsInGame || !InGameUICtrl.InGameAction.IsUndisturbed)
            yield break;
        ViewTiny_Map.guideIndex = place;
        InGameUICtrl.InGameAction.OnMapClick();
        yield return Seconds(GuideSeconds);
        ViewTiny_Map.guideIndex = 0;
    }
}
