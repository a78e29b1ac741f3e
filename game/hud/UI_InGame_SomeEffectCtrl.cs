/// <summary>The banner of a special bite, the prompts for the swipes, and the flashes.</summary>
public sealed class UI_InGame_SomeEffectCtrl : Component
{
    const float BlurSeconds = 1;

    public Panel m_panel;
    public Node m_e_WhiteBlur, m_e_TwinkleWhiteScreen, m_popupX_FishStrike;
    public Node m_popup_SkillPower_Can, m_goPowerWords, m_popup_SkillPower_Use;
    public Node m_popup2X_SkillDragLeft, m_popup2X_SkillDragRight, m_popup_SkillDrag_Use;
    /// <summary>On the banner: what has bitten, and in its place the badge of a boss, which the iOS build does without.</summary>
    public Sprite m_sprStrike, m_sprStrikeBoss;
    public Label m_lblStrike;

    public static UI_InGame_SomeEffectCtrl Instance { get; private set; }

    /// <summary>
    /// True while any prompt waits for a swipe; the clips that confirm a swipe do not count.
    /// </summary>
    public bool AsksForSwipe => m_popup_SkillPower_Can.Active || m_popup2X_SkillDragLeft.Active || m_popup2X_SkillDragRight.Active;

    protected override void OnCreated() => Instance = this;

    /// <summary>Only a boss, a key or the fish of the quest is announced.</summary>
    public void Action_Popup_FishStrike()
    {
        // Null means silence, while "Nil" is a picture name like the others. A boss is therefore
        // announced even when its fish is neither a key nor wanted by the quest.
        string? picture = TargetFishInfo.m_bBoss ? "Nil" : StrikePicture(TargetFishInfo.CurFishData.m_strID);
        if (picture == null)
            return;
        m_sprStrike.SpriteName = picture;
        m_lblStrike.Text = LocalizationFish.Get(GameData.IsKey(TargetFishInfo.CurFishData.m_strID) ? "_Fight_StrikeKey" : "_Fight_Strike");
        m_sprStrikeBoss.Node.Active = TargetFishInfo.m_bBoss && SinglePay.Instance.bShowCheseSprite;
        // PlayAnimation switches the banner on and hides it at the end of the clip, so nothing
        // here has to.
        UI_AnyCommand.Instance.PlayAnimation(m_popupX_FishStrike);
        ShowWhiteBlur();
    }

    public void Action_SkillPowerOpen()
    {
        // A drag prompt has precedence: while either side is up, the request for the power prompt
        // is dropped, not queued.
        if (!m_popup2X_SkillDragLeft.Active && !m_popup2X_SkillDragRight.Active)
            m_popup_SkillPower_Can.Active = true;
    }

    public void Action_SkillPowerClose() => m_popup_SkillPower_Can.Active = false;

    public void Action_SkillPowerOK()
    {
        // The request goes before its confirmation plays, so AsksForSwipe no longer counts it.
        Action_SkillPowerClose();
        UI_AnyCommand.Instance.PlayAnimation(m_popup_SkillPower_Use);
        ShowWhiteBlur();
    }

    public void Action_SkillDragOpen(bool isLeft)
    {
        // A boss may leap at once. What must be done now is more urgent than what has bitten.
        UI_AnyCommand.StopAnimation(m_popupX_FishStrike);
        (isLeft ? m_popup2X_SkillDragLeft : m_popup2X_SkillDragRight).Active = true;
    }

    /// <summary>
    /// Both sides go out together, so the caller need not know which one was opened.
    /// </summary>
    public void Action_SkillDragClose() => m_popup2X_SkillDragLeft.Active = m_popup2X_SkillDragRight.Active = false;

    public void Action_SkillDragOK()
    {
        // A scale of -1 mirrors the picture for a fish moving left. The direction is read once, so
        // a later turn of the fish does not flip a clip already playing.
        m_popup_SkillDrag_Use.Scale = new(TargetFishInfo.m_bMoveRight ? 1 : -1, 1, 1);
        UI_AnyCommand.Instance.PlayAnimation(m_popup_SkillDrag_Use);
    }

    /// <summary>The flash under which a lifted fish comes to hang on the line.</summary>
    public void Action_E_TwinkleWhiteScreen() =>
        UI_AnyCommand.Instance.PlayAnimation(m_e_TwinkleWhiteScreen, UI_AnyCommand.DefaultClip, 0,
            () => InGameCoreCtrl.Instance.m_ElementCtrl_Fish.SetFishState(FISH_STATE.Hanging));

    public void Idle()
    {
        // This halts the routines of the shared UI_AnyCommand, those begun by other screens
        // included. Pending callbacks go with them, such as the one that sets the fish to Hanging.
        // As no routine is left to hide the clips, the lines below do it by hand.
        UI_AnyCommand.Instance.Stop();
        m_e_WhiteBlur.Active = m_e_TwinkleWhiteScreen.Active = m_popupX_FishStrike.Active = false;
        m_popup_SkillPower_Use.Active = m_popup_SkillDrag_Use.Active = false;
        Action_SkillLose();
    }

    public void Action_SkillLose()
    {
        Action_SkillDragClose();
        Action_SkillPowerClose();
    }

    public void InActive()
    {
        // Idle leaves the blur's own timer running, which would merely switch the blur off once
        // more; here it is ended too.
        StopRoutines();
        Idle();
    }

    static string? StrikePicture(string fishId)
    {
        // Keys are judged before the quest. A key of none of the three kinds gets "Nil", so it is
        // still announced.
        if (GameData.IsKey(fishId))
            return GameData.IsKey_King(fishId) ? "diaoyu_yaoshi_jin"
                : GameData.IsKey_Silver(fishId) ? "diaoyu_yaoshi_yin"
                : GameData.IsKey_Copper(fishId) ? "diaoyu_yaoshi_tong" : "Nil";
        string? wanted = RenwuSystemManager.Instance.TryGetQuestRunning_AtMapId(MapInfo.CurPlace.m_strID)?.Data?.m_strPerformTarget;
        // Without a running quest here wanted is null, Equals gives false and the bite stays
        // silent. The target must also be a fish, and upper or lower case does not matter.
        return fishId.Equals(wanted, StringComparison.OrdinalIgnoreCase) && GameData.IsFish(wanted) ? "diaoyu_tishi02" : null;
    }

    void ShowWhiteBlur()
    {
        // An older timer would cut the new flash short: with flashes at 0 and 0.6 seconds, the
        // first would end the second at 1.0. Switching the node off as well makes the next
        // activation a real change.
        StopRoutines();
        m_e_WhiteBlur.Active = false;
        StartRoutine(WaitingInActive(m_e_WhiteBlur, BlurSeconds));
    }

    static Steps WaitingInActive(Node go, float delay)
    {
        go.Active = true;
        yield return Seconds(delay);
        go.Active = false;
    }
}
