/// <summary>The anchors of the fishing level, and the three loads that make a place of it: water, boat and backdrop.</summary>
public sealed class SceneObject : Component
{
    const string BoatFolder = "Item/Boat/";
    const string RockingClip = "dududu";
    const float RockingSpeed = 0.45f;

    /// <summary>Porches, platforms and piers: they stand still.</summary>
    static readonly int[] FixedBoats = [1, 7, 8, 9];
    /// <summary>Stage numbers with the first kind of water; all others have the second.</summary>
    static readonly int[] FirstWaterStages = [1, 4, 6, 7, 8];

    public Node m_tmBoatParent;
    public Node m_tmCameraMain;
    public Node m_tmCameraSub;
    public Node m_tmEffectCtrl;
    public Node m_tmWaterSurface;
    public Node m_blur;

    /// <summary>For the catch screen: the place is a blurred still with stronger colours, and the fish hangs in good light at any hour.</summary>
    public bool Blurred
    {
        get => m_blur.Active;
        set => m_blur.Active = value;
    }

    protected override void OnCreated() => Node.WorldPosition = Vector3.Zero;
    protected override void OnDestroyed() => OtherBundle.ClearOnLeaveScene();

    /// <summary>All three loads for the selected place, one after the other.</summary>
    public void ShowPlace(Action done) => LoadWater(() =>
    {
        SetBoat();
        LoadBackdrop(done);
    });

    /// <summary>Answers in a later frame, also when the water is missing; never when the level was left meanwhile.</summary>
    public void LoadWater(Action done)
    {
        int index = ScenePlaceData.PlaceIndex;
        int stage = 1 + (TUI_WorldSphere.sm_bChallenge ? index / ScenePlaceData.ChallengesInScene : index);
        OtherBundle.TryWater(FirstWaterStages.Contains(stage) ? 1 : 2, waves =>
        {
            if (!this.Alive)
                return;
            Journal.Guard(() => m_tmWaterSurface.Get<WaterAWater>().LoadOn(waves));
            done();
        });
    }

    /// <summary>Puts the boat of the selected place in the place of any other. An empty node stands in for a missing one.</summary>
    public Node SetBoat()
    {
        m_tmBoatParent.DestroyChildrenNow();
        string name = ScenePlaceData.GetMapBoatName(out int number);
        string own = PlaceLook.BoatPath(ScenePlaceData.ShownId);
        var boat = Resources.Make(Resources.Has(own) ? own : BoatFolder + name, m_tmBoatParent);
        if (boat == null)
            boat = new Node(name, m_tmBoatParent);
        ScenePlaceData.SetBoatPosition(boat);
        boat.SetLayerBelow(m_tmBoatParent.Layer);
        if (!FixedBoats.Contains(number))
            Rock();
        return boat;
    }

    /// <inheritdoc cref="LoadWater"/>
    public void LoadBackdrop(Action done) => OtherBundle.TryStageBg(ScenePlaceData.PlaceIndex + 1, pictures =>
    {
        if (!this.Alive)
            return;
        Journal.Guard(() => SceneEnvCtrlV2.Instance.LoadOn(pictures));
        done();
    });

    void Rock()
    {
        var source = Resources.Load<ClipPlayer>(BoatFolder + "Boat_Anim_01");
        if (source == null)
            return;
        var player = m_tmBoatParent.GetOrAdd<ClipPlayer>();
        player.Add(source.Clips[0], RockingClip);
        player[RockingClip].Speed = RockingSpeed;
        player.Play(RockingClip);
    }
}
