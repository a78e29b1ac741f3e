/// <summary>A fish behind glass. Its places count from its parent, which stands unturned before the camera.</summary>
public abstract partial class AquaSwimmer : Component
{
    public const float Deflt_Move_Speed = 0.55f, Min_Move_Speed = 0.4f, Max_Move_Speed = 0.7f;
    public const float Max_Small_Length = 0.15f, Max_Normal_Length = 1;
    public const float Min_Velocity_Small = 0.8f, Min_Velocity_Normal = 1, Min_Velocity_Big = 1.3f, Max_Velocity = 4, Esc_Velocity_Ratio = 2.5f;
    public const float UsualClipSpeed = 0.7f;
    /// <summary>A fish of this length has the default speed.</summary>
    const float UsualLength = 2.98f;
    /// <summary>Before the glass a fish may close at most so many times its distance in a second.</summary>
    const float Braking = 2;

    protected static readonly Uniform Haze = "haze";

    /// <summary>By <see cref="FISH_SWIM"/>. Swell: how much larger it is drawn for being behind its centre.</summary>
    static readonly (float ClipSpeed, float LeastRatio, float Swell)[] classes =
        [(0.7f, Min_Velocity_Small, 0.1f), (0.6f, Min_Velocity_Normal, 0.1f), (0.5f, Min_Velocity_Big, 0.3f)];

    public AquaFishState m_enFishState;

    protected Camera camera;
    protected FishRenderer skin;
    protected Vector3 m_PosCenter, m_vWorldPosMax;
    protected float m_fMaxModelScale = 3, m_fFar = 30, m_fGoalPosY;
    /// <summary>The nearest and the farthest place, and the free height while bars frame the picture.</summary>
    protected (float Near, float Far, float Floor, float Surface) glass;
    /// <summary>The height that it keeps to: 0 at the ground, 1 at the surface.</summary>
    protected float lane;

    ClipPlayer anim;
    Data_AquaFish row = null!;
    Vector3 eye;
    bool m_bGoalUp;

    public FISH_SWIM SwimType { get; private set; }
    /// <summary>The figure inside the model's root.</summary>
    public Node m_tmAniFish => Node[0];

    public Vector3 CenterPos
    {
        get => m_PosCenter;
        set
        {
            Node.Position = m_PosCenter = value;
            MeasureView(value.Z);
        }
    }

    protected virtual float Pace => m_fVelocity;
    /// <summary>The share of the picture's right half that nothing covers.</summary>
    protected virtual float FreeToTheRight => 1;
    /// <summary>The shares of the picture's half height that it may use below and above the middle.</summary>
    protected virtual (float Floor, float Surface) FreeHeight => (glass.Floor, glass.Surface);
    protected virtual Vector3 WayToCentre => m_PosCenter - Node.Position;
    /// <summary>How fast it rises or sinks to get out of the way of others.</summary>
    protected virtual float Evasion => 0;
    /// <summary>Its middle (x, y) and its length (z) as they appear to the eye.</summary>
    protected Vector3 Apparent => ((Node.Position - eye) with { Z = Node.Scale.X }) / (Node.Position.Z - eye.Z);

    /// <summary>The first row stands in for a fish without one.</summary>
    public static Data_AquaFish RowOf(string fishId) => GameData.GetAquaFish(fishId) ?? GameData.ListAquaFish[0];

    public void PlaySwim(float speed)
    {
        SwimClip.Speed = speed;
        anim.CrossFade(FishAni.Of(FISH_ANI_TYPE.Swim));
    }

    protected void Init(Node parent, Camera viewer, Data_AquaFish kind)
    {
        (camera, row, anim, skin) = (viewer, kind, Node.Get<ClipPlayer>(), Node.GetBelow<FishRenderer>());
        Node.Parent = parent;
        Node.ResetPose();
        eye = parent.ToLocal(camera.Node.WorldPosition);
        skin.Body.SwimsBehindGlass = true;
        SwimClip.Loop = true;
        m_bGoalUp = Chance.Range(0, 2) == 0;
        // The first stretch is a calm one, whatever the kind.
        SetRotState(FISH_ROTATE.Go);
        SetSpeedState(FISH_SPEED.Down);

        float length = row.m_fFishBaseLength;
        SwimType = length < Max_Small_Length ? FISH_SWIM.Small : length < Max_Normal_Length ? FISH_SWIM.Normal : FISH_SWIM.Big;
        DefaultVel = Math.Clamp(UsualLength / length * Deflt_Move_Speed, Min_Move_Speed, Max_Move_Speed);
        AnimSpeed = classes[(int)SwimType].ClipSpeed;
        SetVelRat(classes[(int)SwimType].LeastRatio, Max_Velocity);
        SetSpeedDurationTime(row.m_fMinSpeedDurTime, row.m_fMaxSpeedDurTime);
        SetActRad(row.m_fMinRight, row.m_fMaxRight, row.m_fMinLeft, row.m_fMaxLeft);
    }

    /// <summary>Anywhere along its lane, at the centre's depth.</summary>
    protected void SetRandomPlacement()
    {
        Node.Angles = new(0, Chance.Range(0f, 360f), 0);
        Node.Scale = new(m_fMaxModelScale);
        Node.Position = m_PosCenter;
        var (low, high) = Room();
        Node.Position = new(Chance.Range(low.X, high.X), float.Lerp(low.Y, high.Y, lane), m_PosCenter.Z);
    }

    protected override void OnFrame()
    {
        if (m_enFishState != AquaFishState.MoveFree)
            return;
        Steer();
        ChangeSpeed();
        Move();
    }

    /// <summary>Others of its kind read their skin again.</summary>
    protected override void OnDestroyed() => Release(skin.Mesh, skin.Material.Texture);

    protected static void Release(Mesh? mesh, Texture? texture)
    {
        mesh?.Release();
        texture?.Release();
    }

    void Move()
    {
        var way = WayToCentre;
        bool big = SwimType == FISH_SWIM.Big;
        float scale = m_fMaxModelScale - classes[(int)SwimType].Swell * (big ? way : Maths.Direction(way)).Z;
        Node.Scale = new(SwimType == FISH_SWIM.Small ? scale : MathF.Max(scale, m_fMaxModelScale));

        var wanted = Node.Forward * Pace + Vector3.UnitY * Evasion + (big ? Vector3.Zero : way * DefaultVel / row.m_fRange);
        var (low, high) = Room();
        var allowed = Vector3.Clamp(wanted, (low - Node.Position) * Braking, (high - Node.Position) * Braking);
        Node.Position += allowed * Clock.Delta;
        // Along the ground and the surface it may glide.
        float headway = allowed.X * wanted.X + allowed.Z * wanted.Z;
        if (m_eFishState < FISH_ROTATE.U_turn_pre && headway < (wanted.X * wanted.X + wanted.Z * wanted.Z) / 2)
            TurnAtGlass(Node.Position.X > 0 ? low.X : high.X, float.Lerp(low.Y, high.Y, lane));
    }

    /// <summary>Where its middle may be, so that all of it is seen.</summary>
    (Vector3 Low, Vector3 High) Room()
    {
        var half = HalfViewAt(Node.Position.Z - eye.Z);
        float reach = MathF.Min(Node.Scale.X * m_tmAniFish.Scale.X / 2, half.X / 2);
        var (floor, surface) = FreeHeight;
        return (new(eye.X - half.X + reach, eye.Y - half.Y * floor + reach / 2, glass.Near),
            new(eye.X + MathF.Min(half.X - reach, half.X * FreeToTheRight), eye.Y + half.Y * surface - reach / 2, glass.Far));
    }

    Vector2 HalfViewAt(float depth) => new Vector2(camera.Pixels.X / camera.Pixels.Y, 1) * camera.HalfHeightAt(depth);

    void MeasureView(float depth)
    {
        m_vWorldPosMax = eye + new Vector3(HalfViewAt(depth), depth);
        m_fGoalPosY = 0.6f * m_vWorldPosMax.Y * Chance.Range(0.1f, 1) * (m_bGoalUp ? 1 : -1);
    }

    bool IsOutOfView()
    {
        bool big = SwimType == FISH_SWIM.Big;
        var place = Node.Position * new Vector3(big ? -0.5f : 1, 1, 1) - eye;
        var half = HalfViewAt(place.Z);
        return MathF.Abs(place.X) > half.X || MathF.Abs(place.Y) > half.Y || place.Z > m_fFar * (big ? 0.75f : 0.9f);
    }
}
