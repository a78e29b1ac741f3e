/// <summary>The end of the line: a lure that swings at the rod's tip and flies out, then a float on the water until a fish takes it.</summary>
public sealed class LureCtrl : ElementCtrl
{
    const string FloatModel = "Item/Lure/Model/Float";

    const float FlightSeconds = 1.4f, SettleSeconds = 0.3f;
    /// <summary>How far the throw rises above the straight way from the tip to the water.</summary>
    const float FlightHeight = 1.25f;
    /// <summary>Of the line that it hangs on.</summary>
    const float Leader = 0.11f;
    /// <summary>Sizes: at the tip, at the end of the flight, where it would be a speck, and of the float.</summary>
    const float NearSize = 0.8f, FarSize = 2, FloatSize = 3.4f;

    /// <summary>How high the float's top stands above the water, and how it rides the waves.</summary>
    const float Afloat = 0.38f, Heave = 0.022f, HeaveRate = 2.6f, RockDegrees = 6;
    /// <summary>After so many seconds on the water something begins to nibble.</summary>
    const float NibblesFrom = 2.3f, NibbleDepth = 0.13f;

    /// <summary>Models lie along x; turned so, they hang from their knot.</summary>
    static readonly Vector3 Hanging = new(0, 0, -90);

    public LURE_STATE m_eLureState = LURE_STATE.InvalidState;

    readonly Rope leader = new(2) { Drag = 2.5f };
    Action?[] m_delUpdateLureFunc = [];
    MeshRenderer? lure;
    Node bobber;
    bool hangs;
    float m_fVirtualDist;
    /// <summary>Seconds since the throw, then since the splash.</summary>
    float time;
    Vector3 thrownFrom, m_vFixedLurePos;

    public Node m_tmThis => Node;

    static Vector3 RodTip => _InGamCoreCtrl.m_ElementCtrl_Rod.GetGuideToEnd().WorldPosition;

    public override void Init(params object[] args)
    {
        m_delUpdateLureFunc = [UpdatePrepare, null, UpdateThrowRod, UpdateThrowFast, UpdateEmitParticle, UpdateWaiting, UpdateStopAnimate, UpdateRetry];
        lure = Node.GetBelow<MeshRenderer>(inactiveToo: true);
        bobber = Resources.Make(FloatModel, Node);
        Reset();
    }

    /// <summary>Back at the rod's tip.</summary>
    public void Reset()
    {
        m_fVirtualDist = 0;
        hangs = true;
        leader.Lay(RodTip, RodTip - Vector3.UnitY * Leader);
        (Node.WorldPosition, Node.Angles, Node.Scale) = (leader.Points[^1], Hanging, new Vector3(NearSize));
        RenderEnable(true);
        bobber.Active = false;
    }

    public void SetLureState(LURE_STATE s) => m_eLureState = s;

    /// <summary>Metres that the cast has gone.</summary>
    public float GetVirtualDist() => m_fVirtualDist;

    public Vector3 GetPosition() => Node.WorldPosition;
    public void SetLurePosition(Vector3 v) => Node.WorldPosition = v;
    public void SetUnderWaterPosition() => SetLurePosition(GetPosition() with { Y = InGameData.fUnderWaterDepth });

    protected override void OnFrame()
    {
        time += Clock.Delta;
        if (m_eLureState != LURE_STATE.InvalidState)
            m_delUpdateLureFunc[(int)m_eLureState]?.Invoke();
    }

    protected override void OnLate()
    {
        if (!hangs || _InGamCoreCtrl.m_ElementCtrl_Rod == null)
            return;
        leader.Step(RodTip, null, Leader);
        var down = leader.Points[^1] - leader.Points[0];
        Node.WorldPosition = leader.Points[^1];
        Node.Angles = new(0, 0, MathF.Atan2(-MathF.Abs(down.Y), down.X) * Maths.Degrees);
    }

    void RenderEnable(bool shown)
    {
        if (lure != null)
            lure.Enabled = shown;
    }

    void UpdateRetry() => m_eLureState = LURE_STATE.Ready;

    void UpdatePrepare()
    {
        Reset();
        m_eLureState = LURE_STATE.Idle;
    }

    void UpdateThrowRod()
    {
        CastLure();
        _InGamCoreCtrl.m_ElementCtrl_Line.SetLineState(LINE_STATE.Curve);
        _InGamCoreCtrl.m_CamMain.SetMainCamState(MAIN_CAM_STATE.CastLookUp);
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.LureCasting);
        VibratorCtrl.Instance.VibePattern(ViberatorArgs.Casting_T1, -1);
        Node.WorldPosition = thrownFrom;
        m_eLureState = LURE_STATE.PostCasting;
    }

    void CastLure()
    {
        hangs = false;
        time = 0;
        thrownFrom = RodTip;
        m_vFixedLurePos = Staging.Shown(SpecialData.vWatingLurePos, EquipInfo.m_fCurCastedDist) with { Y = 0 };
    }

    // A fixed arc: the cast ends at exactly the distance that the meter promised.
    void UpdateThrowFast()
    {
        float flown = Maths.Share(0, FlightSeconds, time);
        m_fVirtualDist = EquipInfo.m_fCurCastedDist * flown;
        Node.WorldPosition = Vector3.Lerp(thrownFrom, m_vFixedLurePos, flown) + Vector3.UnitY * (FlightHeight * 4 * flown * (1 - flown));
        Node.Angles = Hanging + new Vector3(0, 0, 360 * flown);
        Node.Scale = new(float.Lerp(NearSize, FarSize, flown));
        if (flown >= 1)
            HitWater();
    }

    void HitWater()
    {
        time = 0;
        RenderEnable(false);
        bobber.Active = true;
        Node.Scale = new(FloatSize);
        _InGamCoreCtrl.m_ParticleCtrl.TryShowEffect(ParticleEffType.FallInWater, m_vFixedLurePos);
        // A retry has shown the rings already, somewhere else.
        _InGamCoreCtrl.m_ParticleCtrl.TryShowEffect(ParticleEffType.Circlewise, m_vFixedLurePos);
        _InGamCoreCtrl.m_ParticleCtrl.MoveEffect(ParticleEffType.Circlewise, m_vFixedLurePos);
        _InGamCoreCtrl.m_CamMain.SetMainCamState(MAIN_CAM_STATE.Waiting);
        InGameUICtrl.GetCtrl_Main.SetState(REEL_STATE.HitWater);
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.LureFallInto);
        VibratorCtrl.Instance.Vibe(ViberatorArgs.gc_hitWater);
        m_eLureState = LURE_STATE.EmitParticle;
    }

    void UpdateEmitParticle()
    {
        UpdateWaiting();
        if (time <= SettleSeconds)
            return;
        _InGamCoreCtrl.m_ParticleCtrl.StopEffect(ParticleEffType.FallInWater, waitDone: true);
        m_eLureState = LURE_STATE.Waiting;
    }

    void UpdateWaiting()
    {
        float popsUp = 1 - MathF.Exp(-4 * time) * MathF.Cos(9 * time);
        // Two waves that meet now and then make short tugs at uneven times.
        float tug = time < NibblesFrom ? 0 : Maths.Share(0.45f, 1, MathF.Sin(11 * time) * MathF.Sin(2.3f * (time - NibblesFrom)));
        Node.WorldPosition = m_vFixedLurePos with { Y = Afloat * popsUp + Heave * MathF.Sin(HeaveRate * time) - NibbleDepth * tug };
        Node.Angles = Hanging + new Vector3(0, 0, RockDegrees * (MathF.Sin(0.7f * HeaveRate * time) + tug));
    }

    /// <summary>The bite pulls the float under. From here on the fish moves the end of the line.</summary>
    void UpdateStopAnimate()
    {
        hangs = bobber.Active = false;
        RenderEnable(false);
        SetUnderWaterPosition();
        _InGamCoreCtrl.m_ParticleCtrl.TryShowEffect(ParticleEffType.FallInWater, m_vFixedLurePos);
        _InGamCoreCtrl.PlayEffectSound(INGAME_EFFECT_SOUND.FishSplash);
        m_eLureState = LURE_STATE.Idle;
    }
}
