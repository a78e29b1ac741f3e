/// <summary>Turns the messages of a fight into a shout, a sparkle on the line and points for the power bar.</summary>
public sealed class SubCtrl_Combo : Component
{
    /// <summary>There is room for one shout between the line bar and the fish: a new one takes the place of the last.</summary>
    public ClipPlayer m_animShout;
    public Label m_lblShout, m_lblSmallLine;
    /// <summary>During a jump, fish and badge have that room, and it comes so much lower.</summary>
    public float m_fDropInJump;

    /// <summary>The bonus for a long fight that fell due during a stun. A fish that is landed first leaves it to the next.</summary>
    float _fStunSavedDamege;
    /// <summary>By message. Put together beforehand, for a combo is shouted every few seconds.</summary>
    string[] smallLines = [];

    public bool IsShoutingAbove => m_animShout.Node.Active && Node.Position.Y == 0;

    static InGameCoreCtrl _inGameProc => InGameCoreCtrl.Instance;
    static SubCtrl_Tension Gauge => ViewInner_InGameFighting.Instance.tension;

    protected override void OnCreated() => smallLines = [.. FightingMsgData.m_strMsg.Select(SmallLine)];

    protected override void OnLate()
    {
        if (!m_animShout.Playing)
            HideShouts();
    }

    protected override void OnFrame()
    {
        if (_fStunSavedDamege <= 0 || InGameInfo.m_bUseStunOk || InGameStateCtrl.GETCurrent != STATE_INGAME.Fighting)
            return;
        Gauge.DizzyDamage(_fStunSavedDamege);
        _fStunSavedDamege = 0;
    }

    public void Active() => Node.Active = true;

    public void Idle()
    {
        HideShouts();
        Active();
    }

    public void InActive()
    {
        HideShouts();
        Node.Active = false;
    }

    public void HideShouts() => m_animShout.Node.Active = false;

    public void ShowMsg(FIGHTING_MSG msg)
    {
        bool firstLesson = TUI_WorldSphere.sm_bTutorial && TUI_WorldSphere.sm_BaseTutorial;
        if (firstLesson || msg is < 0 or >= FIGHTING_MSG.MSG_MAX or FIGHTING_MSG.GrabOK)
            return;
        if (msg is not (FIGHTING_MSG.OverTensionGage or FIGHTING_MSG.JustMissedOne or FIGHTING_MSG.RotatationCombo))
            Announce(msg);
        Pay(msg);
        if (msg is not (FIGHTING_MSG.JustMissedOne or FIGHTING_MSG.RotatationCombo))
            _inGameProc.m_TwinkleObject.StartTwinkleEffect(msg);
    }

    void Pay(FIGHTING_MSG msg)
    {
        var tackle = EquipInfo.GetCurEquip;
        float damage = (tackle.m_fNormalSkillRatio + tackle.m_fBreadAddRatio / 100) * 100 + StunDamage.fValue[(int)msg];
        if (msg == FIGHTING_MSG.OverTensionGage)
        {
            Gauge.DizzyDamage(damage);
            return;
        }
        bool waits = InGameInfo.m_bUseStunOk && msg is >= FIGHTING_MSG.LongRun and <= FIGHTING_MSG.LongRun4;
        _fStunSavedDamege = waits ? damage : 0;
        if (!InGameInfo.m_bUseStunOk)
            Gauge.DizzyDamage(damage);
    }

    void Announce(FIGHTING_MSG msg)
    {
        switch (msg)
        {
            case FIGHTING_MSG.Reel5Combo:
                _inGameProc.PlayEffectSound(INGAME_EFFECT_SOUND.RodSound01);
                break;
            case FIGHTING_MSG.Reel9Combo:
                AchievementInfo.RefreshAchvCombo(AchvCombo.Combo3Hit);
                break;
            case FIGHTING_MSG.Reel15Combo:
                _inGameProc.PlayEffectSound(INGAME_EFFECT_SOUND.RodSound02);
                AchievementInfo.RefreshAchvCombo(AchvCombo.Combo6Hit);
                break;
            case FIGHTING_MSG.Groggy:
                _inGameProc.m_ElementCtrl_Rod.ResetJerkingVariable();
                break;
        }
        _inGameProc.PlayEffectSound(msg == FIGHTING_MSG.Groggy ? INGAME_EFFECT_SOUND.TextEffect01 : INGAME_EFFECT_SOUND.TextEffect03);
        Shout(LocalizationFish.Get(FightingMsgData.m_strMsg[(int)msg]), smallLines[(int)msg]);
    }

    static string SmallLine(string key, int msg) => msg <= (int)FIGHTING_MSG.Reel15Combo ? LocalizationFish.Get("FM_RotationCombo", msg + 1)
        : LocalizationFish.IsExists(key + "_Sub") ? LocalizationFish.Get(key + "_Sub") : "";

    void Shout(string words, string smallLine)
    {
        if (!Node.ActiveInTree)
            return;
        HideShouts();
        (m_lblShout.Text, m_lblSmallLine.Text) = (words, smallLine);
        Node.Position = new(0, TargetFishInfo.m_bJump ? -m_fDropInJump : 0, 0);
        m_animShout.Node.Active = true;
        m_animShout.Stop();
        m_animShout.Play();
    }
}
