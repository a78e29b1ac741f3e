// The testers' switches and read-outs. No other edition keeps them, and only here may a frame allocate.
public sealed partial class ViewInner_InGameAction
{
    const float SkyChangeSeconds = 5;
    /// <summary>What one step does is read out for so many.</summary>
    const int ReadOutSteps = 50;

    public Node m_goTestItem, m_lblParent, TestSound;
    public OnclickEnhance m_btnChangeS, m_btnTest, m_btnTestSound, m_btnNextSound;
    public Label m_lFishId, m_lFishRare, m_lFishHp, m_lFishCurrHP, m_lUser_RDGMAndEscape;
    public Label m_lFishDam, m_lFishNear, m_lFishRunAway, m_lUser_LineLen, m_lCurrTime_Fighting, m_lFishTime;

    /// <summary>
    /// True from a change of sky until its wait is over; further presses do nothing meanwhile.
    /// </summary>
    bool _bWaitChange;
    /// <summary>
    /// Holds the sound played last. PlayNextSound adds one before it plays, so the first press
    /// plays the value after Invalid, if that is defined.
    /// </summary>
    INGAME_EFFECT_SOUND testedSound = INGAME_EFFECT_SOUND.Invalid;

    /// <summary>A fish that bites is landed without a fight.</summary>
    public static bool FishingFastMode { get; private set; }

    public void ReadOutCast()
    {
        if (BetaMode.IsBeta)
            m_lFishTime.Text = LocalizationFish.Get("时间君加载中");
    }

    public void ReadOutFish()
    {
        if (!BetaMode.IsBeta)
            return;
        m_lFishId.Text = "#" + TargetFishInfo.CurFishData.m_strID;
        m_lFishRare.Text = $"{TargetFishInfo.CurFishData.m_iRareRate}/{TargetFishInfo.m_nFishGrade}";
        var tuning = TUI_WorldSphere.sm_bChallenge ? LocalMsg.s_facChallengeCtrl : LocalMsg.s_facNormalCtrl;
        m_lUser_RDGMAndEscape.Text = $"{TargetFishInfo.CurrMapFishData.m_RDGM:0.#}/{tuning._fEscapeSpeed:0.##}";
    }

    public void ReadOutHitPoints()
    {
        // Both labels start from the full hit points; ReadOutFight then overwrites only the
        // current ones.
        if (BetaMode.IsBeta)
            m_lFishHp.Text = m_lFishCurrHP.Text = RoundedUp(TargetFishInfo.m_fHP);
    }

    /// <summary>
    /// Does not ask for the beta edition itself, nor do the read-outs of damage and distance, so
    /// the caller has to.
    /// </summary>
    public void ReadOutFight()
    {
        m_lFishCurrHP.Text = RoundedUp(TargetFishInfo.m_fCurHP);
        m_lUser_LineLen.Text = $"{TargetFishInfo.m_fVirDist_OnceMax:0.0}/{EquipInfo.m_fLineTotalLen:0}";
        m_lCurrTime_Fighting.Text = $"{TargetFishInfo.m_fCurrTime_Fighting:0.0}/{TargetFishInfo.m_fCurrNum_Fighting}";
    }

    /// <summary>
    /// The first number is the damage per turn times 100, cut to a whole number; the second is the
    /// damage over ReadOutSteps steps. Damage 1.5 in 4 turns reads 37/75.0.
    /// </summary>
    public void ReadOutDamage(float damage, float turns) => m_lFishDam.Text = $"{(int)(damage / turns * 100)}/{damage * ReadOutSteps:0.0}";

    /// <param name="gained">Metres that the fish has gained in this step.</param>
    public void ReadOutDistance(float gained, bool reeled) => (reeled ? m_lFishNear : m_lFishRunAway).Text = RoundedUp(MathF.Abs(gained) * ReadOutSteps);

    public void ReadOutLanding()
    {
        // Writes over the waiting text that ReadOutCast has put into the same label.
        if (BetaMode.IsBeta)
            m_lFishTime.Text = RoundedUp(TargetFishInfo.m_fHookTotalTime);
    }

    /// <summary>
    /// Rounds up so that a small remainder does not read as nothing: 0.2 hit points show as 1, and
    /// 12.01 as 13.
    /// </summary>
    static string RoundedUp(float value) => $"{MathF.Ceiling(value):0}";

    void BindTestTools()
    {
        if (!BetaMode.IsBeta)
        {
            // Other editions lose the whole node and return before any test button is bound.
            m_goTestItem.DestroyNow();
            return;
        }
        m_goTestItem.Active = true;
        m_btnChangeS.onClick = _ => UI_Root.Run(ChangeSky());
        m_btnTest.onClick = _ => SwitchFastMode(!FishingFastMode);
        m_btnTestSound.onClick = _ => TestSound.Active = !TestSound.Active;
        m_btnNextSound.onClick = _ => PlayNextSound();
        // Passes the present value to write the button's text only. The flag is static and
        // outlives the panel, so a new panel has to show what was chosen before.
        SwitchFastMode(FishingFastMode);
    }

    Steps ChangeSky()
    {
        if (_bWaitChange || SceneEnvCtrlV2.Instance == null)
            yield break;
        _bWaitChange = SceneEnvCtrlV2.Instance.m_bNowNext = true;
        m_btnChangeS.SetText("...");
        yield return Seconds(SkyChangeSeconds);
        _bWaitChange = false;
        // The routine runs on UI_Root, not on this panel, so the panel may be gone when the wait
        // ends.
        if (this != null)
            m_btnChangeS.SetText("天气切换");
    }

    void SwitchFastMode(bool on)
    {
        FishingFastMode = on;
        m_btnTest.SetText($"{LocalizationFish.Get("快捷钓鱼")}\n{LocalizationFish.Get(on ? "(开启中)" : "(关闭中)")}", fromLocalization: false);
    }

    void PlayNextSound()
    {
        InGameCoreCtrl.SafeStopAllEffectSound();
        // Goes back to 0 as soon as the next number is not defined, so a gap in the enum would
        // also end the round.
        testedSound = Enum.IsDefined(testedSound + 1) ? testedSound + 1 : 0;
        InGameCoreCtrl.SafePlayEffectSound(testedSound);
        m_btnNextSound.SetText($"{testedSound}", fromLocalization: false);
    }
}
