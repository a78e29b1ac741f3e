/// <summary>A kept fish in its tank: as large as it has grown, with a coin above it when one is ready.</summary>
public sealed class AquaFishObject : AquaSwimmer
{
    public const int TapReward = 1200;
    const string Effects = "ParticleEffect/Prefab/";
    /// <summary>Its centre lies this deep, less its length: large fish keep to the front.</summary>
    const float HomeDepth = 10;
    /// <summary>In its own lengths: an eel seen from the front must be a target too.</summary>
    const float ThinnestTarget = 0.45f;
    /// <summary>In UI units: how far above the fish its coin floats, and how near to that a tap must come.</summary>
    const float CoinHeight = 56, CoinReach = 44;
    const float RewardSeconds = 1;
    /// <summary>No fish hides behind the open list: its middle, and its coin, stay left of that edge.</summary>
    const float BesideList = 0.17f;
    /// <summary>How much of the water's colour lies before the farthest fish, and before all of them while one is shown large.</summary>
    const float FarHaze = 0.4f, CloseUpHaze = 0.7f;
    const float EvasionSpeed = 1.3f;

    /// <summary>Two fish give way to each other within this share of their joint length, across and up.</summary>
    static readonly Vector2 Berth = new(0.75f, 0.3f);

    Node m_objStarModel;
    BoxShape collider;
    float m_fishModelSize;
    (Mesh? Mesh, Texture? Texture) coarse;

    public FishingAquaFish m_faAqua { get; private set; } = null!;
    /// <summary>A tap on it pays.</summary>
    public bool m_bSpe => m_faAqua.m_bForward;
    /// <summary>From half its size when it is new to all of it.</summary>
    public float GrownShare { get; private set; }
    /// <summary>In UI units.</summary>
    public Vector2 OnScreen => Screen.ToUi(camera.WorldToScreen(Node.WorldPosition).AsVector2());

    /// <summary>The list opens when a tank has loaded.</summary>
    protected override float FreeToTheRight => AquaCoreCtrl.Instance.IsLoading || ViewInner_Aquarium.Instance.m_bFishInfoUIShowing ? BesideList : 1;
    /// <summary>When the bars have gone, they spread over the whole tank.</summary>
    protected override (float Floor, float Surface) FreeHeight =>
        ViewInner_Aquarium.Instance._eWatchMode == ViewInner_Aquarium.WatchMode.WM1_FullScreen ? (0.86f, 0.92f) : base.FreeHeight;
    protected override Vector3 WayToCentre => base.WayToCentre with { Y = m_fGoalPosY * (1 - Clock.Delta) };

    protected override float Evasion
    {
        get
        {
            var (own, push) = (Apparent, 0f);
            foreach (var other in AquaCoreCtrl.Instance.m_dicLoadOverFish.Values)
            {
                if (other.m_enFishState != AquaFishState.MoveFree)
                    continue;
                var theirs = other.Apparent;
                var apart = (own - theirs).AsVector2() / (Berth * (own.Z + theirs.Z));
                push += MathF.Sign(apart.Y) * MathF.Max(1 - apart.Length(), 0);
            }
            return EvasionSpeed * Math.Clamp(2 * push, -1, 1);
        }
    }

    public static AquaFishObject SetUp(Node model, FishingAquaFish record, Camera viewer, float lane)
    {
        var fish = model.Add(new AquaFishObject { m_faAqua = record, lane = lane, glass = (Near: 6.5f, Far: 14, Floor: 0.6f, Surface: 0.76f) });
        fish.Settle(RowOf(record.m_strFishID), viewer);
        return fish;
    }

    public void Grow()
    {
        GrownShare = 0.5f + 0.5f * UserAquaData.GrowthPercent(m_faAqua) / 100;
        m_fMaxModelScale = m_fishModelSize * GrownShare;
    }

    /// <summary>True when the tap was meant for it: it pays what it has ready, and flees.</summary>
    public bool EscAction(Ray ray)
    {
        if (m_enFishState != AquaFishState.MoveFree || (collider.Distance(ray) is null && !IsCoinTouched()))
            return false;
        if (m_bSpe)
            Pay();
        SetSpeedState(FISH_SPEED.Escape);
        TurnEitherWay();
        return true;
    }

    /// <summary>For the close-up: the fine model's shape and skin, as soon as they have loaded.</summary>
    public void LookFine() => CreateFish.Instance.LoadFish(m_faAqua.m_strFishID, model =>
    {
        if (model == null)
            return;
        if (this != null && m_enFishState == AquaFishState.Show && model.GetBelow<FishRenderer>() is var fine)
            (skin.Mesh, skin.Material.Texture, skin.Body.ShowsBestSide) = (fine.Mesh, fine.Material.Texture, true);
        model.DestroyNow();
    });

    /// <summary>Back among the others, the coarse ones do again.</summary>
    public void SetNormalFishShader()
    {
        if (skin.Mesh != coarse.Mesh)
            Release(skin.Mesh, skin.Material.Texture);
        (skin.Mesh, skin.Material.Texture, skin.Body.ShowsBestSide) = (coarse.Mesh, coarse.Texture, false);
    }

    protected override float NextCentreHeight(bool isAbove) => m_vWorldPosMax.Y * (isAbove ? Chance.Range(-1, 0.5f) : Chance.Range(-0.5f, 1));

    protected override void OnLate()
    {
        bool swims = m_enFishState == AquaFishState.MoveFree;
        float focus = AquaFishInfoCamera.Instance.Focus;
        float haze = float.Lerp(FarHaze * Maths.Share(glass.Near + 2, glass.Far, Node.Position.Z), CloseUpHaze, focus);
        skin.Material.Set(Haze, AquaCoreCtrl.Instance.Scenery.Water with { A = swims ? haze : 0 });
        if (m_objStarModel == null)
            return;
        m_objStarModel.Active = swims && focus < 0.5f;
        m_objStarModel.Position = new(OnScreen + new Vector2(0, CoinHeight), 0);
    }

    protected override void OnDestroyed()
    {
        SetNormalFishShader();
        base.OnDestroyed();
        if (m_objStarModel != null)
            m_objStarModel.Destroy();
    }

    void Settle(Data_AquaFish row, Camera viewer)
    {
        Init(AquaFishInfoCamera.Instance.m_tmFishParent, viewer, row);
        (m_fishModelSize, coarse) = (row.m_fFishScale, (skin.Mesh, skin.Material.Texture));
        skin.Material.Colour = Tint(AquaCoreCtrl.Instance.Light.m_environ);
        collider = m_tmAniFish.Add(new BoxShape { Size = Vector3.Max((skin.Mesh!.High - skin.Mesh.Low) * skin.Node.Scale, new(ThinnestTarget)) });
        Grow();
        CenterPos = new(0, 0, HomeDepth - row.m_fFishBaseLength);
        SetRandomPlacement();
        m_PosCenter = Node.Position;
        if (m_bSpe)
            m_objStarModel = Resources.Make(Effects + "TX_shouchong_iconStar", UI_Root.IViewTiny);
    }

    /// <summary>A fish brings its own light; that of the tank only colours it a little.</summary>
    static Colour Tint(Colour light) => new(0.8f + light.R / 2.2f, 0.8f + light.G / 2.2f, 0.8f + light.B / 2.2f);

    bool IsCoinTouched() =>
        m_objStarModel != null && m_objStarModel.Active && Vector2.Distance(m_objStarModel.Position.AsVector2(), Touches.UiPosition) < CoinReach;

    void Pay()
    {
        (m_faAqua.m_bForward, m_faAqua.m_strUpdateDate) = (false, VemuUtil.GetDate8Now());
        MsgManager.Instance.AddGold("水族箱活动", TapReward);
        GoUtil.Money(TapReward, 0, "ClickAquaFish");
        if (m_objStarModel != null)
            m_objStarModel.DestroyNow();
        ShowAtPointer("goldGet");
        ShowAtPointer("RewardLBL").Get<Label>("w/text").Text = $"+{TapReward:n0}";
    }

    static Node ShowAtPointer(string effect)
    {
        var node = Resources.Make(Effects + effect, UI_Root.IViewTiny);
        node.Position = new(Touches.UiPosition, 0);
        node.Destroy(RewardSeconds);
        return node;
    }
}
