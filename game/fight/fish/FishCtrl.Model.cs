// The model. It is placed by its mouth, after its clip has moved, so that it never comes off the line.
public sealed partial class FishCtrl
{
    /// <summary>How fast the shown fish follows a sudden change of the distance.</summary>
    const float DistanceRate = 5;
    /// <summary>A leap is shown wider than it is; the fish swims the difference back.</summary>
    const float LeapWidening = 0.8f, LeapDriftRate = 12, DriftRate = 0.8f;

    /// <summary>A line that followed a dive all the way down would meet the water, and raise its wake, far from the splash.</summary>
    const float DeepestLine = InGameData.fUnderWaterDepth;
    /// <summary>The middle of the back, in body lengths from the snout.</summary>
    static readonly Vector3 Back = new(0, 0.15f, -0.5f);

    Node m_tmFish, m_tmLureDummy;
    ClipPlayer m_animationFish;
    MeshRenderer? _fishRender;
    FISH_ANI_TYPE m_eAniType;
    Vector3 shownMouth;
    float shownMetres, drift;

    /// <summary>Where its mouth is shown.</summary>
    public Vector3 GetPosition() => shownMouth;
    public Vector3 GetLureDummyPosition() => m_tmLureDummy.WorldPosition;

    /// <summary>Above the mouth, as high as the highest part of what shows: a badge there does not cover a diving fish.</summary>
    public Vector3 GetTopPosition()
    {
        float back = _fishRender != null && _fishRender.Enabled ? _fishRender.Node.ToWorld(Back).Y : 0;
        return shownMouth with { Y = MathF.Max(MathF.Max(shownMouth.Y, back), 0) };
    }

    /// <summary>The state that a paused fish will go on with.</summary>
    FISH_STATE Doing => m_bPauseState && m_eFishState == FISH_STATE.Idle ? m_eOldFishState : m_eFishState;
    bool IsOnTheLine => Doing is >= FISH_STATE.RunAway and <= FISH_STATE.Struggling;
    bool IsLanded => Doing is >= FISH_STATE.Landing and <= FISH_STATE.PostHanging;
    bool IsLeaping => m_animationFish.IsPlaying(FishAni.Of(FISH_ANI_TYPE.Jump));

    public bool IsAnimated => m_animationFish.Playing;

    public void StopAnimation() => m_animationFish.Stop();

    public void SetAniSpeed(float speed)
    {
        if (m_animationFish != null && !m_bPauseState)
            m_animationFish[FishAni.Of(m_eAniType)].Speed = speed;
    }

    protected override void OnLate()
    {
        if (m_tmFish == null)
            return;
        // The water hides what is below it, so a leaping fish is drawn from the start of its clip to the end.
        bool shown = IsLeaping || IsLanded || Doing == FISH_STATE.Struggling;
        if (_fishRender != null)
            _fishRender.Enabled = shown;
        if (!IsLanded)
            StageInWater();
        if (shown)
            m_tmFish.WorldPosition += shownMouth - m_tmLureDummy.WorldPosition;
        if (IsOnTheLine)
            Line.SetEndPointPosition(shownMouth with { Y = MathF.Max(shownMouth.Y, DeepestLine) });
    }

    // A model without clips or mouth is stiff and hangs by its middle, but its fight comes to an end like any other.
    void TakeModel(Node model)
    {
        m_tmFish = model;
        m_tmLureDummy = model.FindBelow("Dummy_mouth");
        if (m_tmLureDummy == null)
            m_tmLureDummy = model;
        m_animationFish = model.GetOrAdd<ClipPlayer>();
        m_animationFish.Stop();
        m_eAniType = FISH_ANI_TYPE.Swim;
        _fishRender = model.GetBelow<MeshRenderer>();
        if (_fishRender != null)
            _fishRender.Enabled = false;
    }

    void StageInWater()
    {
        var point = IsLeaping ? MouthInLeap() : m_vFishPos;
        drift = IsLeaping
            ? MathUtil.FloatNearTo(drift, driftAtTakeOff + (point.X - takeOff.X) * LeapWidening, Clock.Delta, LeapDriftRate)
            : MathUtil.FloatNearTo(drift, 0, Clock.Delta, DriftRate);
        shownMetres = MathUtil.FloatNearTo(shownMetres, TargetFishInfo.m_fVirDist, Clock.Delta, DistanceRate);
        shownMouth = Staging.Shown(point, shownMetres) + Vector3.UnitX * drift;
        m_tmFish.Scale = new(size * Staging.Magnified);
    }

    void PlayAnimation(FISH_ANI_TYPE type, bool loop = false, float fadeSeconds = 0)
    {
        m_eAniType = type;
        string clip = FishAni.Of(type);
        m_animationFish[clip].Loop = loop;
        if (fadeSeconds > 0)
            m_animationFish.CrossFade(clip, fadeSeconds);
        else
            m_animationFish.Play(clip);
    }
}
