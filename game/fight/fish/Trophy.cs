/// <summary>
/// The landed fish on the catch screen: hung by its mouth and fitted into the picture above the info block, whatever its shape.
/// It twitches and turns a little; a drag spins it, a tap makes it thrash.
/// </summary>
public sealed class Trophy
{
    // The picture, in UI units from its middle.
    const float MouthX = 26, MouthY = 442, Top = 494, Bottom = -54, Widest = 400, BeadSize = 32;
    const string BeadModel = "Item/Lure/Model/Bead";
    /// <summary>The smallest grade fills this share of the room, each further one so much more.</summary>
    const float SmallestShare = 0.84f, ShareByGrade = 0.04f;
    /// <summary>Its distance from the camera.</summary>
    const float Depth = 0.76f;
    const float Unit = Depth * 0.57735f / 568;

    const float TwitchSeconds = 1, TurnSeconds = 3, FadeSeconds = 0.3f;
    const int TwitchesInTen = 3;
    /// <summary>Degrees a second of its own turning, and how far from its best side that takes it.</summary>
    const float TurnSpeed = 30, FarthestTurn = 22, TurnEaseRate = 2;
    const float SpinByPixel = 0.75f;
    /// <summary>The swing after a tap: how long, how far aside and away, and how many degrees of it pass in a second.</summary>
    const float SwingSeconds = 5, SwingAside = 34, SwingAway = 70, AsideRate = 190, AwayRate = 160;
    const float VibratesEvery = 1.5f;
    const float HoistHeight = 720, HoistSeconds = 1.35f;

    static readonly Vector3 Hanging = new(-90, 40, 0);
    static readonly Quaternion View = Turn.Of(SceneEnvConfig.vMainCamInitRot);

    readonly Node fish;
    readonly ClipPlayer clips;
    readonly bool lives;
    readonly float mouthX, mouthY, length;

    float m_fAccumTime, m_fAccumRotTime, turn, turnSpeed, heading = 1;
    float m_fTouchTime = SwingSeconds, swingSide = 1, swingPhase, hoisted;
    double vibratesFrom;

    /// <param name="lives">A fish is heard when it moves; a boot is not.</param>
    public Trophy(Node fish, Node mouth, bool lives, int grade)
    {
        (this.fish, this.lives) = (fish, lives);
        clips = fish.Get<ClipPlayer>();
        var body = fish.Get<FishBody>();
        if (body != null)
            body.Hangs = true;
        (fish.Angles, fish.Scale) = (Hanging, Vector3.One);
        clips.Play(FishAni.Hang);

        var (above, below, left, right) = Extent(mouth);
        // One with its wings on one side hangs half way towards the other, and has more room.
        float aside = (left - right) / 4, wide = 2 * MathF.Max(left - aside, right + aside);
        float share = MathF.Min(SmallestShare + ShareByGrade * (grade - 1), 1);
        float size = share * MathF.Min(MathF.Min((MouthY - Bottom) / below, (Top - Bottom) / (above + below)), Widest / wide);
        // What is short hangs on a longer line, in the middle of the room.
        float spare = MouthY - Bottom - size * below;
        mouthY = MathF.Min(MouthY - spare / 2, Top - size * above);
        length = size * below;
        mouthX = MouthX + size * aside;
        LineTop = InPicture(mouthX, 1200);
        fish.Scale = new(size * Unit);

        Bead = Resources.Make(BeadModel);
        (Bead.Rotation, Bead.Scale) = (View * Turn.Of(0, 0, -90), new(BeadSize * Unit / SpecialData.LureModelSize));
    }

    /// <summary>A bead sits on the line just above the mouth; the line ends at its top.</summary>
    public Node Bead { get; }
    public Vector3 Mouth { get; private set; }
    public Vector3 LineTop { get; }

    public void Step()
    {
        StrugglingAfterLanding();
        UpdateFishRotation();
        if (Touches.Began && OpenPopups.Top == null && !ViewMask.IsLock && IsUnder(Touches.Position))
            Tap();
        UpdateTouch();
    }

    /// <summary>Draws it up out of the picture, which it leaves together with the screen.</summary>
    public void Hoist() => Tween.Float(fish, () => hoisted, height => hoisted = height, HoistHeight, HoistSeconds).With(Ease.InQuad);

    public void TakeDown() => Bead.Destroy();

    static Vector3 InPicture(float x, float y, float away = 0) =>
        SceneEnvConfig.vMainCamInitPos + Vector3.Transform(new Vector3(x * Unit, y * Unit, Depth + away * Unit), View);

    /// <summary>How far the hung model of size 1 reaches above its mouth, below it and to both sides.</summary>
    (float Above, float Below, float Left, float Right) Extent(Node mouth)
    {
        var skin = fish.GetBelow<MeshRenderer>();
        if (skin == null || skin.Mesh is not { } mesh)
            return (0, 1, 0.5f, 0.5f);
        float above = 0, below = 0, left = 0, right = 0;
        foreach (var vertex in mesh.Positions)
        {
            var point = skin.Node.ToWorld(vertex) - mouth.WorldPosition;
            // So high in the picture, what is nearer looks higher; and as it turns, its depth adds to its width.
            above = MathF.Max(above, point.Y + float.Hypot(point.X, point.Z) * (MouthY * Unit / Depth));
            below = MathF.Max(below, -point.Y);
            float turned = MathF.Abs(point.Z) * FarthestTurn * Maths.Radians;
            (left, right) = (MathF.Max(left, turned - point.X), MathF.Max(right, turned + point.X));
        }
        return (above, below, left, right);
    }

    void StrugglingAfterLanding()
    {
        m_fAccumTime += Clock.Delta;
        if (m_fAccumTime <= TwitchSeconds)
            return;
        m_fAccumTime = 0;
        if (Chance.Range(0, 10) < TwitchesInTen)
            Struggle(1, INGAME_EFFECT_SOUND.FishJoggleSmall);
        else
            clips.CrossFade(FishAni.Hang, FadeSeconds);
    }

    void Struggle(float speed, INGAME_EFFECT_SOUND sound)
    {
        string clip = FishAni.Of(FISH_ANI_TYPE.Struggling);
        clips[clip].Speed = speed;
        clips.CrossFade(clip, FadeSeconds);
        if (lives)
            InGameCoreCtrl.SafePlayEffectSound(sound);
    }

    void UpdateFishRotation()
    {
        m_fAccumRotTime += Clock.Delta;
        if (m_fAccumRotTime > TurnSeconds)
        {
            m_fAccumRotTime = 0;
            heading *= Chance.Range(0, 2) == 0 ? -1 : 1;
        }
        if (MathF.Abs(turn) > FarthestTurn)
            heading = -MathF.Sign(turn);
        turnSpeed = MathUtil.FloatNearTo(turnSpeed, Touches.Down ? 0 : TurnSpeed * heading, Clock.Delta, TurnEaseRate);
        turn = Turn.Difference(0, turn + (Touches.Down ? -SpinByPixel * Touches.Delta.X : turnSpeed * Clock.Delta));
        fish.Rotation = View * Turn.Of(0, turn, 0) * Turn.Of(Hanging);
    }

    bool IsUnder(Vector2 pointer)
    {
        var ray = Camera.Main.ScreenToRay(pointer);
        return MathUtil.IsCollideLineSphere(ray.Origin, ray.Direction, InPicture(mouthX, mouthY - length / 2), length / 2 * Unit);
    }

    void Tap()
    {
        EventManager.Notify("TouchFish");
        if (Clock.Time >= vibratesFrom)
        {
            VibratorCtrl.Instance.Vibe(ViberatorArgs.gc_hit_once);
            vibratesFrom = Clock.Time + VibratesEvery;
        }
        if (m_fTouchTime >= SwingSeconds)
            (swingSide, swingPhase) = (Chance.Range(0, 2) == 0 ? -1 : 1, 0);
        m_fTouchTime = m_fAccumTime = 0;
        Struggle(2, INGAME_EFFECT_SOUND.TouchFish);
    }

    void UpdateTouch()
    {
        m_fTouchTime += Clock.Delta;
        swingPhase += Clock.Delta * Maths.Radians;
        float left = Maths.Share(SwingSeconds, 0, m_fTouchTime);
        float aside = MathF.Sin(swingPhase * AsideRate) * SwingAside * swingSide, away = (1 - MathF.Cos(swingPhase * AwayRate)) * SwingAway;
        Mouth = InPicture(mouthX + aside * left, mouthY + hoisted, away * left);
        Bead.Position = Mouth + Vector3.Normalize(LineTop - Mouth) * (BeadSize * 0.9f * Unit);
    }
}
