/// <summary>The badge that floats over a hooked fish: its picture and mood, its hit points, and the damage that it takes.</summary>
public sealed class SubCtrl_HpDamage : VeMu_SingletonVT<SubCtrl_HpDamage>
{
    const float ShrinkRate = 2.47f, DuckRate = 18;
    /// <summary>What is no higher than this lies in the water.</summary>
    const float Awash = 0.1f;
    /// <summary>The badge flashes at each such share of the hit points that is lost.</summary>
    const float FlashStep = 0.15f;
    const float m_fNextDmgTime = 1;

    /// <summary>For each fight cycle the fish's face and the rings round it; none: the rings stay as they are.</summary>
    static readonly (string Face, string[]? Rings)[] moods =
    [
        ("diaoyu_yu_lv0", Rings("diaoyu_guangquan_lv0")),
        ("diaoyu_yu_huang0", Rings("diaoyu_guangquan_huang0")),
        ("diaoyu_yu_hong0", Rings("diaoyu_guangquan_hong0")),
        ("diaoyu_yu_lose0", null), ("diaoyu_yu_lose0", null), ("diaoyu_yu_lose0", null),
        ("diaoyu_yu_hong0", Rings("hongquan_")), ("diaoyu_yu_hong0", Rings("hongquan_")), ("diaoyu_yu_hong0", Rings("hongquan_")),
        ("diaoyu_yu_zi0", null),
    ];

    public Node m_goBody;
    /// <summary>How far the badge's middle stays inside the screen's sides.</summary>
    public float m_fSideMargin;
    /// <summary>It follows the fish no higher, or it would slip behind the line bar or a shout.</summary>
    public float m_fCeiling, m_fCeilingUnderShout;
    public Sprite m_sprHpHpHp, m_sprFish, m_sprFishState;
    public Sprite[] m_arrSprStateChange = [];
    public ClipPlayer m_animStateChange, _tweenerForHpPrompt;
    public Sub_DamageFloat m_damageFloat;

    FISHINFO_STATE m_eFishInfoState = FISHINFO_STATE.Out;
    FIGHTING_LOOPSTATE _eCurrState;
    float _hpRatioForPrompt = 0.75f, m_fDamageTime, ceiling;
    (FISHINFO_STATE State, float Hp, float Distance, float Stun) paused;

    protected override void OnFrame()
    {
        if (m_eFishInfoState == FISHINFO_STATE.In)
            In();
        else if (m_eFishInfoState == FISHINFO_STATE.Down)
            Shrink();
        if (m_eFishInfoState == FISHINFO_STATE.Out)
            return;
        ShowMood();
        FollowFish();
        Recore_HpUpdate();
        if (TargetFishInfo.m_eCycleState != FIGHTING_LOOPSTATE.DizzyCycle)
            ShowDamage();
    }

    public void SetFishingInfoState(FISHINFO_STATE s)
    {
        if (s == FISHINFO_STATE.In)
        {
            m_fDamageTime = 0;
            _eCurrState = FIGHTING_LOOPSTATE.Nil;
            Enabled = true;
        }
        m_eFishInfoState = s;
    }

    public void Out()
    {
        Enabled = m_goBody.Active = false;
        m_eFishInfoState = FISHINFO_STATE.Out;
    }

    /// <summary>As SetFishingInfoState, but the badge comes and goes at once.</summary>
    public void JudgeState_Info1(FISHINFO_STATE s)
    {
        if (s == m_eFishInfoState)
            return;
        SetFishingInfoState(s);
        if (s == FISHINFO_STATE.Out)
            Out();
        else if (s == FISHINFO_STATE.In)
            In();
    }

    /// <summary>Whatever happens to the fish until Continue is taken back then.</summary>
    public void Pause()
    {
        paused = (m_eFishInfoState, TargetFishInfo.m_fCurHP, TargetFishInfo.m_fVirDist, FightingInfo.m_fCurStunDMG);
        m_eFishInfoState = FISHINFO_STATE.Out;
    }

    public void Continue() => (m_eFishInfoState, TargetFishInfo.m_fCurHP, TargetFishInfo.m_fVirDist, FightingInfo.m_fCurStunDMG) = paused;

    /// <summary>The blow of a skill, which is no part of the reel's running total.</summary>
    public void ShowStrike(float damage)
    {
        if (damage >= 1)
            m_damageFloat.DamageOnce((long)damage, strike: true);
    }

    static string[] Rings(string prefix) => [prefix + 1, prefix + 2, prefix + 3];

    static void Replay(ClipPlayer player)
    {
        player.Stop();
        player.Play();
    }

    void In()
    {
        Node.Scale = Vector3.One;
        ceiling = m_fCeiling;
        m_sprFish.SpriteName = TargetFishInfo.ShownId;
        m_goBody.Active = true;
        m_eFishInfoState = FISHINFO_STATE.Nil;
    }

    void Shrink()
    {
        float scale = Node.Scale.X - ShrinkRate * Clock.Delta;
        if (scale < 0)
            Out();
        else
            Node.Scale = new(scale, scale, 1);
    }

    void ShowMood()
    {
        if (_eCurrState == TargetFishInfo.m_eCycleState)
            return;
        _eCurrState = TargetFishInfo.m_eCycleState;
        if (_eCurrState == FIGHTING_LOOPSTATE.Nil)
            return;
        var (face, rings) = moods[(int)_eCurrState];
        m_sprFishState.SpriteName = face;
        if (rings == null)
            return;
        for (int i = 0; i < m_arrSprStateChange.Length; i++)
            m_arrSprStateChange[i].SpriteName = rings[i];
        Replay(m_animStateChange);
    }

    void FollowFish()
    {
        if (InGameStateCtrl.GETCurrent is not (STATE_INGAME.Hooking or STATE_INGAME.Braking or STATE_INGAME.Fighting))
            return;
        var core = InGameCoreCtrl.Instance;
        bool unseen = TargetFishInfo.m_fVirDist > FishDefData.NearZone && !TargetFishInfo.m_bJump;
        var point = unseen ? core.m_ElementCtrl_Line.GetIntersectPt() : core.m_ElementCtrl_Fish.GetTopPosition();
        var place = UiRoot.FromScreen(core.m_CamMain.m_MainCamera.WorldToScreen(point).AsVector2());
        float reach = Screen.UiWidth / 2 - m_fSideMargin;
        // It never ducks onto a fish in the air.
        bool ducks = point.Y < Awash && ViewInner_InGameFighting.Instance.combo.IsShoutingAbove;
        ceiling = MathUtil.FloatNearTo(ceiling, ducks ? m_fCeilingUnderShout : m_fCeiling, Clock.Delta, DuckRate);
        Node.Position = new(Math.Clamp(place.X, -reach, reach), Math.Min(place.Y, ceiling), 0);
    }

    void Recore_HpUpdate()
    {
        float ratio = TargetFishInfo.m_fCurHP / TargetFishInfo.m_fHP;
        m_sprHpHpHp.FillAmount = ratio;
        m_sprHpHpHp.SpriteName = ratio switch
        {
            > 0.7f => "diaoyu_shanggou_zhuangtai02",
            > 0.4f => "diaoyu_shanggou_zhuangtai01",
            _ => "diaoyu_shanggou_zhuangtai04",
        };
        if (ratio > 0.9f)
            _hpRatioForPrompt = 1 - FlashStep;
        if (ratio <= _hpRatioForPrompt && _hpRatioForPrompt > 0)
        {
            _hpRatioForPrompt -= FlashStep;
            Replay(_tweenerForHpPrompt);
        }
    }

    void ShowDamage()
    {
        m_fDamageTime += Clock.Delta;
        if (m_fDamageTime < m_fNextDmgTime)
            return;
        m_fDamageTime = Chance.Range(0.35f, 0.75f);
        if (FightingProcData.fDamage < 1)
            return;
        m_damageFloat.DamageOnce((long)FightingProcData.fDamage);
        FightingProcData.fDamage = 0;
    }
}
