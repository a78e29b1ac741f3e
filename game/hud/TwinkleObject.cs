/// <summary>Sparkles that run from the tip of the rod down the line when the fight has something to cheer.</summary>
public sealed class TwinkleObject : Component
{
    const string m_strLoadingName = "UIParticle/Particle_SkillBlue";
    /// <summary>
    /// Both the number of slots and the step at which GetLineColor reaches full yellow.
    /// </summary>
    const int m_iMaxCnt = 5;
    /// <summary>
    /// All per second. The rotation is in degrees, so a sparkle makes one full turn each second.
    /// </summary>
    const float m_fScaleUpSpeed = 3.5f, m_fScaleDnSpeed = 0.5f, m_fRotationSpeed = -360;
    const float RestScale = 0.5f, DepthPerSecond = 10;

    /// <summary>
    /// Each slot keeps its node for good and uses it again. The entries are structs, so changes
    /// have to go through the array or a ref.
    /// </summary>
    readonly TWINKLE_EFFECT[] m_TwinkleEffect = new TWINKLE_EFFECT[m_iMaxCnt];

    /// <summary>
    /// Has to run before sparkles are started or disabled, as both use the slot's node. Calling it
    /// again fills only slots without a node.
    /// </summary>
    public void Init()
    {
        for (int i = 0; i < m_iMaxCnt; i++)
            if (m_TwinkleEffect[i].m_go == null)
                CreateTwinkleEffect(i);
    }

    void CreateTwinkleEffect(int slot)
    {
        var go = m_TwinkleEffect[slot].m_go = Resources.Make(m_strLoadingName, Node);
        go.Name = slot.ToString();
        go.SetLayerBelow(Layers.Default);
        DisableTwinkleEffect(slot);
    }

    /// <summary>From the line's own colour at 0 to yellow at 5.</summary>
    public static Colour GetLineColor(int idx) => Colour.Lerp(InGameCoreCtrl.Instance.m_ElementCtrl_Line.colour, new(1, 1, 0), idx / (float)m_iMaxCnt);

    /// <summary>Dropped when all five are on their way.</summary>
    public void StartTwinkleEffect(FIGHTING_MSG eMsg)
    {
        // A slot is free once its sparkle is no longer alive. FindIndex gives -1 when there is
        // none.
        int free = Array.FindIndex(m_TwinkleEffect, static effect => !effect.m_bAlive);
        if (free >= 0)
            ResetTwinkleEffect(free, eMsg);
    }

    void ResetTwinkleEffect(int slot, FIGHTING_MSG eMsg)
    {
        // The node is carried over by hand, because the whole entry is replaced to reset its
        // flags. Without this the slot would lose its node.
        var go = m_TwinkleEffect[slot].m_go;
        m_TwinkleEffect[slot] = new() { m_go = go, m_bAlive = true, m_bScaleUp = true, m_fScaleMax = PeakScale(eMsg) };
        go.Scale = new(RestScale);
        go.WorldPosition = InGameCoreCtrl.Instance.m_ElementCtrl_Rod.GetGuideToEnd().WorldPosition;
        go.Active = true;
    }

    /// <summary>Once a frame, when the line has its new shape.</summary>
    public void UpdateAfterLine()
    {
        for (int i = 0; i < m_iMaxCnt; i++)
        {
            // By ref, so that Pulse and Move change the entry in the array and not a copy.
            ref var effect = ref m_TwinkleEffect[i];
            // The flag was set by Move in the frame before. The sparkle is thus seen once at the
            // very end of the line before it vanishes and frees its slot.
            if (effect.m_bAlphaDown)
                DisableTwinkleEffect(i);
            if (!effect.m_bAlive)
                continue;
            Pulse(ref effect);
            effect.m_go.Rotate(new(0, 0, m_fRotationSpeed * Clock.Delta));
            Move(ref effect);
        }
    }

    public void DisableTwinkleEffectAll()
    {
        for (int i = 0; i < m_iMaxCnt; i++)
            DisableTwinkleEffect(i);
    }

    /// <summary>
    /// Switches the node off but keeps it for the next start. Harmless on a slot that is already
    /// free.
    /// </summary>
    public void DisableTwinkleEffect(int nIdx)
    {
        ref var effect = ref m_TwinkleEffect[nIdx];
        effect.m_bAlive = effect.m_bAlphaDown = false;
        effect.m_go.Active = false;
    }

    /// <summary>
    /// Longer combos give larger sparkles. Messages not listed get 1.7, which lies between the
    /// combos of 9 and 14.
    /// </summary>
    static float PeakScale(FIGHTING_MSG eMsg) => eMsg switch
    {
        FIGHTING_MSG.Reel5Combo => 1.3f,
        FIGHTING_MSG.Reel9Combo => 1.5f,
        FIGHTING_MSG.Reel14Combo => 2.1f,
        FIGHTING_MSG.Reel15Combo => 2.5f,
        _ => 1.7f,
    };

    /// <summary>
    /// Grows quickly to the peak, then shrinks slowly to RestScale. For a peak of 2.5 that is 2 /
    /// 3.5, about 0.57 seconds up, and 2 / 0.5, 4 seconds down.
    /// </summary>
    static void Pulse(ref TWINKLE_EFFECT effect)
    {
        float scale = effect.m_bScaleUp
            ? Maths.Approach(effect.m_go.Scale.X, effect.m_fScaleMax, m_fScaleUpSpeed * Clock.Delta)
            : Maths.Approach(effect.m_go.Scale.X, RestScale, m_fScaleDnSpeed * Clock.Delta);
        // Can only turn from true to false, so a sparkle that has reached its peak does not grow
        // again until its slot is reset.
        effect.m_bScaleUp &= scale < effect.m_fScaleMax;
        effect.m_go.Scale = new(scale);
    }

    static void Move(ref TWINKLE_EFFECT effect)
    {
        var line = InGameCoreCtrl.Instance.m_ElementCtrl_Line;
        // Steps forward in depth only and lets the line give the point there, so the sparkle
        // follows the line's current bend. At 10 units a second, a frame of 0.02 seconds moves it
        // 0.2.
        var next = line.GetIntersection(effect.m_go.WorldPosition + Vector3.UnitZ * DepthPerSecond * Clock.Delta);
        // Beyond its end the line answers the origin.
        effect.m_bAlphaDown = next.Z < 0.001f;
        // At the end it is put on the line's last point, since the answer beyond the end would
        // throw it to the origin.
        effect.m_go.WorldPosition = effect.m_bAlphaDown ? line.GetEndLinePos() : next;
    }

    struct TWINKLE_EFFECT
    {
        public Node m_go;
        public float m_fScaleMax;
        public bool m_bAlive, m_bScaleUp;
        /// <summary>It has reached the end of the line.</summary>
        public bool m_bAlphaDown;
    }
}
