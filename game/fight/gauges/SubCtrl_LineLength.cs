/// <summary>How far out the fish is, beside how long the line is. It warns when the one comes near the other.</summary>
public sealed class SubCtrl_LineLength : Component
{
    /// <summary>Shares of the line that are left.</summary>
    const float YellowShare = 0.2f, RedShare = 0.1f;
    /// <summary>A fish can take the last fifth within a second. Beginners are told while it still helps.</summary>
    const float AdviceShare = 0.45f;
    const float GlitterSeconds = 0.5f, GlitterPausePerMetre = 0.01f;
    const float PeakScale = 7, PumpedScale = 3.5f, SwellRate = 54, SettleRate = 45, ShrinkRate = 10, HomingRate = 13;
    /// <summary>For each time its size. So the shout below it can be read.</summary>
    const float RiseWhenPumped = 9;
    const int CastsWithHint = 3;

    static readonly Vector2 ShakeRate = new(45, 18), ShakeReach = new(2.11f, 0.51f);

    public Label m_lblCurrLine, m_lblMaxLine;
    /// <summary>The plate and the words beside the distance, which give way while it is pumped up.</summary>
    public Widget m_captions;
    /// <summary>Pops the distance by scaling its parent, so that it never fights with the pump.</summary>
    public ClipPlayer lblAnima;
    public Node m_sprWarning;
    /// <summary>The red and the yellow edge of the screen.</summary>
    public Node m_sprScreenAnim, m_sprScreenAnimY;
    /// <summary>Explains the two numbers at the first casts.</summary>
    public Node m_goDistanceHint;
    /// <summary>Says what helps when the line runs out. A lesson has its own words for it.</summary>
    public Node m_goKeepReeling;
    public Colour m_colourNear, m_colourLast;

    LINE_STYLE m_eLineStyle;
    Vector2 shakeAngle;
    float m_fGlitterTime, besideCaptions, shownTotal;
    bool hasLine;

    Node m_tmCurrLinelbl => m_lblCurrLine.Node;

    protected override void OnCreated() => besideCaptions = lblAnima.Node.Position.X;

    protected override void OnFrame()
    {
        float distance = TargetFishInfo.m_fVirDist;
        if (distance <= 0)
            return;
        ShowDistance(distance);
        ShowTotal();
        TargetFishInfo.m_fMaxDist = Math.Max(TargetFishInfo.m_fMaxDist, distance);
        Pump();
        if (hasLine && EquipInfo.m_fLineTotalLen > 0)
            DoLine_Warning(EquipInfo.m_fLineTotalLen - distance);
    }

    public void In()
    {
        Node.Active = true;
        hasLine = EquipInfo.GetCurProp(PropType.PT_Line) != null;
        ResetLineText();
        if (UserInfo.PlayData.m_nCastingCnt <= CastsWithHint && !TUI_WorldSphere.sm_bTutorial)
            UI_AnyCommand.Instance.PlayAnimation(m_goDistanceHint);
    }

    void ResetLineText()
    {
        m_eLineStyle = LINE_STYLE.Nil;
        m_tmCurrLinelbl.ResetPose();
        MakeRoomFor(scale: 1);
        ShowDistance(InGameCoreCtrl.Instance.m_ElementCtrl_Lure.GetVirtualDist());
        ShowTotal();
        DoLine_Warning(float.PositiveInfinity);
    }

    /// <summary>The tackle of a fight is only worked out once the fish is on, and a new level has made the line longer.</summary>
    void ShowTotal()
    {
        if (shownTotal == EquipInfo.m_fLineTotalLen)
            return;
        shownTotal = EquipInfo.m_fLineTotalLen;
        m_lblMaxLine.Text = LocalizationFish.Get("_Fight_LineLength", LocalizationFish.GetLengthOfLineDistanceInt(shownTotal));
    }

    public void Out() => Node.Active = m_goDistanceHint.Active = false;

    public void LineStyleTo(LINE_STYLE s) => m_eLineStyle = s;

    void ShowDistance(float metres) => m_lblCurrLine.Write($"{LocalizationFish.ShownDistance(metres):0.0} {LocalizationFish.DistanceUnit}");

    void Pump()
    {
        switch (m_eLineStyle)
        {
            // A number of that size would hide the jump.
            case LINE_STYLE.Up when !TargetFishInfo.m_bJump:
                ScaleTowards(PeakScale, SwellRate, LINE_STYLE.Down);
                break;
            case LINE_STYLE.Down:
                ScaleTowards(PumpedScale, SettleRate, LINE_STYLE.Shake);
                break;
            case LINE_STYLE.Shake:
                shakeAngle += ShakeRate * Clock.Delta;
                m_tmCurrLinelbl.Position = new(new Vector2(MathF.Sin(shakeAngle.X), MathF.Cos(shakeAngle.Y)) * ShakeReach, 0);
                break;
            case LINE_STYLE.End:
                ScaleTowards(1, ShrinkRate, LINE_STYLE.Nil);
                break;
        }
    }

    void ScaleTowards(float goal, float rate, LINE_STYLE next)
    {
        float scale = Maths.Approach(m_tmCurrLinelbl.Scale.X, goal, rate * Clock.Delta);
        m_tmCurrLinelbl.Scale = new(scale, scale, 1);
        MakeRoomFor(scale);
        m_tmCurrLinelbl.Position = Maths.Lerp(m_tmCurrLinelbl.Position, Vector3.Zero, scale == goal ? 1 : HomingRate * Clock.Delta);
        if (scale != goal)
            return;
        m_eLineStyle = next;
        shakeAngle = Vector2.Zero;
    }

    /// <summary>The larger the distance, the nearer it comes to the middle.</summary>
    void MakeRoomFor(float scale)
    {
        m_captions.Alpha = Maths.Share(PumpedScale, 1, scale);
        lblAnima.Node.Position = new(besideCaptions * m_captions.Alpha, RiseWhenPumped * (scale - 1), 0);
    }

    void DoLine_Warning(float remaining)
    {
        float share = remaining / EquipInfo.m_fLineTotalLen;
        bool warns = share < YellowShare, last = share <= RedShare;
        m_lblCurrLine.Colour = last ? m_colourLast : warns ? m_colourNear : Colour.White;
        m_sprScreenAnim.Active = last;
        m_sprScreenAnimY.Active = warns && !last;
        // Whoever reels on while the line is too tight loses the fish.
        m_goKeepReeling.Active = share < AdviceShare && EquipInfo.m_fCurTensRate <= SubCtrl_TensionCaution.HighLimit
            && UserInfo.IsBeginner && !m_goDistanceHint.Active && !TUI_WorldSphere.sm_bTutorial;
        if (warns && !lblAnima.Playing && m_eLineStyle == LINE_STYLE.Nil)
            lblAnima.Play();

        // The pause between two blinks shrinks with the line that is left.
        m_fGlitterTime = warns ? m_fGlitterTime + Clock.Delta : 0;
        float blinking = m_fGlitterTime - remaining * GlitterPausePerMetre;
        m_sprWarning.Active = warns && blinking is > 0 and <= GlitterSeconds;
        if (blinking > 2 * GlitterSeconds)
            m_fGlitterTime = 0;
    }
}
