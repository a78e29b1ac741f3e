// Small gauges that a view may carry in place of the plain bars.

/// <summary>A bar that turns: the handle swings round, and what it carries turns the other way.</summary>
public sealed class SubCtrl_BendValue : Component
{
    public Node Handle, Target;
    public float m_fRotationMax = -40, m_fRotationSpan;

    public float ValueTo
    {
        get;
        set
        {
            field = Maths.Clamp01(value);
            float angle = m_fRotationMax - field * m_fRotationSpan;
            (Handle.Angles, Target.Angles) = (new(0, 0, angle), new(0, 0, -angle));
        }
    }
}

/// <summary>A bar of which only a stretch fills.</summary>
public sealed class SubCtrl_BendBlood : Component
{
    public Sprite sprite;
    public float minValue, maxValue = 1;

    public float ValueTo
    {
        get;
        set => sprite.FillAmount = float.Lerp(minValue, maxValue, field = Maths.Clamp01(value));
    }
}

/// <summary>Moves against its target. Its fish fades out towards the slack end.</summary>
public sealed class Sub_TensionPointer : Component
{
    public Node tmTarget;
    public Vector3 offset;
    public Widget fishIcon;
    public float fishHidePos = -211, fishShowPos = -189;

    protected override void OnFrame()
    {
        Node.Position = offset - tmTarget.Position;
        fishIcon.Alpha = Maths.Share(fishHidePos, fishShowPos, Node.Position.X);
    }
}

/// <summary>Leans the more, the farther aside it stands.</summary>
public sealed class Sub_PosPointer : Component
{
    public Node tmThis, tmAngleParent, tmInnerContent, tmPointer;
    public float xMax = 320, AngleMax = 30;

    protected override void OnFrame()
    {
        var lean = new Vector3(0, 0, tmThis.Position.X / xMax * AngleMax);
        tmAngleParent.Angles = tmPointer.Angles = lean;
        tmInnerContent.Angles = -2 * lean;
    }
}

/// <summary>An arc of hit points, to be turned by hand while a view is laid out.</summary>
public sealed class TestHpBar : Component
{
    const float Arc = 110;

    public Node maskBg, point, bar;
    public float curHp = 1;

    protected override void OnFrame()
    {
        curHp = Maths.Clamp01(curHp);
        float lost = Arc * (1 - curHp);
        (maskBg.Angles, point.Angles, bar.Angles) = (new(0, 0, lost), new(0, 0, lost - Arc / 2), new(0, 0, -lost));
    }
}
