// The two skills: a swipe to the side against a fish that darts, and one upwards when the power gauge is full.
public sealed partial class ViewInGame_MainCtrl
{
    /// <summary>Least length of a drag step, on a screen 1920 high.</summary>
    const float SidewaysSwipe = 20, UpwardSwipe = 50;
    /// <summary>A drag strike takes this share of the first run, twice, and brings the fish no nearer than the least distance.</summary>
    const float StrikePull = 0.1f, StrikeLeastDistance = 10;

    static readonly Vector2 ReelArea = new(360, 310), SwipeArea = new(500, 530), SwipeAreaCentre = new(0, 110);

    public enum ReelDragType { Up, Left, Right }

    /// <summary>The side that the open sideways detection waits for.</summary>
    ReelDragType m_ReelDragType;
    bool m_bReelJerkLROpen, m_bReelJerkUpOpen;
    /// <summary>A finger that stays down through a swing reels on after it.</summary>
    bool m_bCheckBoostInput;

    public bool ReelJerkLeft { get; private set; }
    public bool ReelJerkRight { get; private set; }
    public bool ReelJerkUp { get; private set; }

    static UI_InGame_SomeEffectCtrl Effects => InGameUICtrl.GetCtrl_SomeEffect;

    public void Show(MAIN_PANEL_CTRL eDir, bool bShow)
    {
        if (eDir == MAIN_PANEL_CTRL.ReelEffect)
            ActiveReelEffect(bShow);
        bool untaught = TUI_WorldSphere.sm_bTutorial
            && !(eDir == MAIN_PANEL_CTRL.StunDir ? TUI_WorldSphere.sm_AngerTutorial : VeMu_AngerDoubleHitSkillController.CanUse_Dir);
        if (eDir is MAIN_PANEL_CTRL.ReelEffect or MAIN_PANEL_CTRL.LineBreak || untaught)
            return;
        if (eDir == MAIN_PANEL_CTRL.StunDir)
            ShowPowerPrompt(bShow);
        else
            ShowDragPrompt(eDir == MAIN_PANEL_CTRL.LeftDir, bShow);
        ColliderSwitch(Effects.AsksForSwipe);
    }

    public void ReelJerk_Open(ReelDragType dragType)
    {
        swipe = Vector2.Zero;
        if (dragType == ReelDragType.Up)
        {
            m_bReelJerkUpOpen = true;
            return;
        }
        m_ReelDragType = dragType;
        m_bReelJerkLROpen = InGameInfo.m_bInDragTime && !InGameInfo.m_bUseDargOk && (IsFighting || m_bReelJerkLROpen);
    }

    public void ReelJerk_Close(bool isUp)
    {
        if (isUp)
            m_bReelJerkUpOpen = ReelJerkUp = false;
        else
            m_bReelJerkLROpen = ReelJerkLeft = ReelJerkRight = false;
    }

    public void OnReelDrag(Node? go, Vector2 delta)
    {
        if (m_bOnPopInfo)
            return;
        if (m_bReelJerkUpOpen && delta.Y >= UpwardSwipe)
        {
            ReelJerkUp = true;
            m_bReelJerkUpOpen = false;
        }
        bool right = m_ReelDragType == ReelDragType.Right;
        if (m_bReelJerkLROpen && (right ? delta.X : -delta.X) >= SidewaysSwipe)
        {
            ReelJerkRight |= right;
            ReelJerkLeft |= !right;
            m_bReelJerkLROpen = false;
        }
    }

    /// <summary>The drag strike.</summary>
    public void DecreaseFishHealth()
    {
        float damage = EquipInfo.GetCurEquip.DragStrike + EquipInfo.m_fPower * SpecialData.fDamageConst;
        FightingUtil.ReduceFishHp(damage);
        ViewInner_InGameFighting.Instance.hpBar.ShowStrike(damage);

        float pull = StrikePull * TargetFishInfo.m_fRunAwayDist;
        float distance = TargetFishInfo.m_fVirDist - pull;
        // The run of a giant is so long that the second pull could carry it past the boat.
        TargetFishInfo.m_fVirDist = distance > StrikeLeastDistance ? Math.Max(distance - pull, FishDefData.LandingDistance) : StrikeLeastDistance;
    }

    public bool CheckBoostInput()
    {
        if (!m_bCheckBoostInput || !m_bReelOnPress)
            return false;
        m_bReelBtnDn = true;
        m_bCheckBoostInput = false;
        InputFightingLoop(true);
        return true;
    }

    void ShowPowerPrompt(bool open)
    {
        if (open)
        {
            Effects.Action_SkillPowerOpen();
            ReelJerk_Open(ReelDragType.Up);
        }
        else
        {
            Effects.Action_SkillPowerClose();
            ReelJerk_Close(isUp: true);
        }
    }

    void ShowDragPrompt(bool left, bool open)
    {
        if (open)
        {
            Effects.Action_SkillDragOpen(left);
            ReelJerk_Open(left ? ReelDragType.Left : ReelDragType.Right);
        }
        else
        {
            Effects.Action_SkillDragClose();
            ReelJerk_Close(isUp: false);
        }
    }

    /// <summary>While a swipe is asked for, it may also begin on its arrow.</summary>
    void ColliderSwitch(bool isDragSkillMode)
    {
        _reelCollider.Centre = isDragSkillMode ? SwipeAreaCentre : Vector2.Zero;
        _reelCollider.Size = isDragSkillMode ? SwipeArea : ReelArea;
    }

    void CheckDrag()
    {
        bool swiped = TargetFishInfo.m_bMoveRight ? ReelJerkRight : ReelJerkLeft;
        if (!swiped || !InGameInfo.m_bInDragTime || InGameInfo.m_bUseDargOk || !IsFighting)
            return;
        m_bCheckBoostInput = true;
        RenwuSystemManager.UseDragging_Count++;
        InGameInfo.m_bUseDargOk = true;
        VibratorCtrl.Instance.Vibe(800);
        AchievementInfo.RefreshAchvDragging();
        ResetTotalAngle();
        DecreaseFishHealth();
        Show(MAIN_PANEL_CTRL.LeftDir, false);
        m_eReelState = REEL_STATE.DraggingGo;
        Core.m_ElementCtrl_Rod.SetRodState(ROD_STATE.Jerking);
        Core.m_ElementCtrl_Line.SetLineState(LINE_STATE.Straight);
        Core.PlayEffectSound(INGAME_EFFECT_SOUND.JerkOK);
        Effects.Action_SkillDragOK();
    }
}
