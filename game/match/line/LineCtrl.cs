/// <summary>The fishing line, from the rod's tip to the lure or the fish. It stands on the second camera and is drawn after it.</summary>
public sealed partial class LineCtrl : ElementCtrl
{
    const int PointCount = SpecialData.nLineNum + 2;
    /// <summary>A loose line is this much longer than the way between its ends.</summary>
    const float Slack = 1.002f;
    /// <summary>How fast it tightens: at the bite, and at any other time.</summary>
    const float BiteRate = 3, TightenRate = 14;
    const float Tight = 0.02f;
    /// <summary>A loose line settles into this share of the rope's sag; with all of it, it would hang in a sharp loop.</summary>
    const float Settled = 0.3f, SettledInFight = 0.15f, SettleRate = 1.5f;
    /// <summary>What is left of a snapped line, how fast it shrinks to that, and how its end flies back.</summary>
    const float Stump = 0.2f, RecoilRate = 3, RecoilSpeed = 2.5f, RecoilHeight = 3.5f;
    const float Surface = 0.01f;

    public LINE_STATE m_eLineState = LINE_STATE.InvalidState;
    public bool m_bRenderLine = true, m_bRenderGuideLine = true;

    readonly Rope rope = new(PointCount) { Floor = 0, Drag = 5 };
    readonly Vector3[] _posLine = new Vector3[PointCount];
    Action[] m_delUpdateLineFunc = [];
    LINE_STATE m_eOldLineState = LINE_STATE.InvalidState;
    Node[] m_tmRodDependPoint = [];
    Node m_tmStartPoint, m_tmEndPoint, m_tmLure, m_goLandingPoint;
    /// <summary>1: it hangs as the rope does. 0: it is taut.</summary>
    float looseness;
    float snappedLength;
    /// <summary>The wake follows the end of the line.</summary>
    bool m_bEnableEffect;

    Vector3 Start => m_tmStartPoint.WorldPosition;
    Vector3 End => m_tmEndPoint.WorldPosition;
    /// <summary>The water holds what is below it: only the part above hangs loose.</summary>
    Vector3 EndInSight => End.Y < 0 ? Vector3.Lerp(Start, End, Maths.Share(Start.Y, End.Y, 0)) : End;
    bool HasEnds => m_tmStartPoint != null && m_tmEndPoint != null;

    /// <param name="args">The lure's node, and the rod's guides from the butt to the tip.</param>
    public override void Init(params object[] args)
    {
        m_delUpdateLineFunc =
        [
            UpdateReady, UpdateStraight, UpdateCurve, UpdateCurveCalc, UpdateCurveToStraight, UpdateLerpCurveToStraight,
            UpdateLineBreaking, UpdatePostLineBreaking, UpdateLanding, UpdateRetry,
        ];
        m_goLandingPoint = new Node("LandingPoint");
        ChangeFishLine((Node[])args[1], (Node)args[0]);
        m_eLineState = LINE_STATE.Ready;
    }

    /// <summary>After a change of rod, lure or line.</summary>
    public void ChangeFishLine(Node[] guides, Node lure)
    {
        (m_tmRodDependPoint, m_tmLure) = (guides, lure);
        Reset();
        TakeItemColour();
    }

    public void SetLineState(LINE_STATE state) => m_eLineState = state;
    public void RenderLine(bool shown) => m_bRenderLine = shown;
    public void RenderGuideLine(bool shown) => m_bRenderGuideLine = shown;
    public void SetEndPoint(Node end) => m_tmEndPoint = end;

    public void Pause()
    {
        if (m_eLineState != LINE_STATE.InvalidState)
            (m_eOldLineState, m_eLineState) = (m_eLineState, LINE_STATE.InvalidState);
    }

    /// <summary>A state that was set meanwhile holds.</summary>
    public void Resume()
    {
        if (m_eLineState == LINE_STATE.InvalidState)
            m_eLineState = m_eOldLineState;
    }

    /// <summary>Moves the lure, which is hidden in the fish's mouth.</summary>
    public void SetEndPointPosition(Vector3 position)
    {
        if (m_tmLure != null)
            m_tmLure.WorldPosition = position;
    }

    /// <summary>The line comes from this point instead of the rod.</summary>
    public void SetFishLandingPoint(Vector3 position)
    {
        m_tmStartPoint = m_goLandingPoint;
        m_goLandingPoint.WorldPosition = position;
    }

    /// <summary>Where it enters the water; the origin while it does not.</summary>
    public Vector3 GetIntersectPt() => FirstUnderWater() is var i and < PointCount ? Crossing(i) : Vector3.Zero;

    public Vector3 GetEndLinePos() => FirstUnderWater() is var i and < PointCount ? Crossing(i) : _posLine[^1];

    /// <summary>The point of the line that lies as far out as the given one; the origin when the line ends before it.</summary>
    public Vector3 GetIntersection(Vector3 pos)
    {
        if (pos.Z > GetEndLinePos().Z)
            return Vector3.Zero;
        for (int i = 1; i < PointCount; i++)
            if (_posLine[i].Z > pos.Z)
                return Vector3.Lerp(_posLine[i - 1], _posLine[i], Maths.Share(_posLine[i - 1].Z, _posLine[i].Z, pos.Z));
        return Vector3.Zero;
    }

    /// <summary>The wake of the fish: a small one all through the fight, and a large one while it pulls hard.</summary>
    public void EnableEffect(bool on)
    {
        m_bEnableEffect = on;
        if (on)
            return;
        _InGamCoreCtrl.m_ParticleCtrl.StopEffect(ParticleEffType.Circlewise);
        _InGamCoreCtrl.m_ParticleCtrl.StopEffect(ParticleEffType.MoveHor);
        _InGamCoreCtrl.m_ParticleCtrl.StopEffect(ParticleEffType.SmallMoveHor);
    }

    protected override void OnLate()
    {
        if (m_eLineState == LINE_STATE.InvalidState || (!HasEnds && m_eLineState != LINE_STATE.Ready))
            return;
        m_delUpdateLineFunc[(int)m_eLineState]();
        Shape();
        MoveWake();
        if (_InGamCoreCtrl.m_TwinkleObject != null)
            _InGamCoreCtrl.m_TwinkleObject.UpdateAfterLine();
    }

    void Reset()
    {
        (m_tmStartPoint, m_tmEndPoint) = (m_tmRodDependPoint[^1], m_tmLure);
        looseness = 0;
    }

    void UpdateRetry() => m_eLineState = LINE_STATE.Ready;

    void UpdateReady()
    {
        Reset();
        m_eLineState = LINE_STATE.Straight;
    }

    void UpdateStraight()
    {
        EnableEffect(true);
        Tighten(TightenRate);
    }

    void UpdateCurve()
    {
        rope.Lay(Start, EndInSight);
        looseness = IsFighting ? SettledInFight : 1;
        // Until a jumping fish breaks the surface, its wake shows where it is.
        EnableEffect(IsFighting && End.Y < 0);
        m_eLineState = LINE_STATE.CurveCalc;
    }

    void UpdateCurveCalc()
    {
        if (m_bEnableEffect && End.Y >= 0)
            EnableEffect(false);
        looseness = MathUtil.FloatNearTo(looseness, IsFighting ? SettledInFight : Settled, Clock.Delta, SettleRate);
        Dangle();
    }

    void Dangle() => rope.Step(Start, EndInSight, Vector3.Distance(Start, EndInSight) * Slack);

    void UpdateCurveToStraight()
    {
        EnableEffect(true);
        m_eLineState = LINE_STATE.LerpCurveToStraight;
    }

    void UpdateLerpCurveToStraight()
    {
        Tighten(BiteRate);
        if (looseness == 0)
            m_eLineState = LINE_STATE.Straight;
    }

    void Tighten(float rate)
    {
        looseness = looseness < Tight ? 0 : MathUtil.FloatNearTo(looseness, 0, Clock.Delta, rate);
        if (looseness > 0)
            Dangle();
    }

    void UpdateLineBreaking()
    {
        var parted = End with { Y = MathF.Max(End.Y, Surface) };
        rope.Lay(Start, parted);
        snappedLength = Vector3.Distance(Start, parted);
        var back = (Start + Vector3.UnitY * RecoilHeight - parted) * RecoilSpeed;
        for (int i = 1; i < PointCount; i++)
            rope.Throw(i, (back + Vector3.UnitX * (MathF.Sin(i * 0.8f) * back.Y / 4)) * i / PointCount);
        looseness = 1;
        EnableEffect(false);
        m_eLineState = LINE_STATE.PostLineBreaking;
    }

    void UpdatePostLineBreaking()
    {
        snappedLength = MathUtil.FloatNearTo(snappedLength, Stump, Clock.Delta, RecoilRate);
        rope.Step(Start, null, snappedLength);
    }

    void UpdateLanding()
    {
        looseness = 0;
        m_eLineState = LINE_STATE.Straight;
    }

    void MoveWake()
    {
        if (!m_bEnableEffect || !IsFighting)
            return;
        var place = GetEndLinePos() with { Y = 0 };
        _InGamCoreCtrl.m_ParticleCtrl.TryShowEffect(ParticleEffType.SmallMoveHor, place);
        if (TargetFishInfo.m_eCycleState is FIGHTING_LOOPSTATE.Fighting2StepCycle or FIGHTING_LOOPSTATE.Fighting3StepCycle
            or FIGHTING_LOOPSTATE.JerkingFail1Cycle or FIGHTING_LOOPSTATE.JerkingFail2Cycle)
            _InGamCoreCtrl.m_ParticleCtrl.TryShowEffect(ParticleEffType.MoveHor, place);
        else
            _InGamCoreCtrl.m_ParticleCtrl.StopEffect(ParticleEffType.MoveHor);
    }
}
