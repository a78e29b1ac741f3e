/// <summary>Builds the level "Fishing": cameras, light, water, card and effects. It shows no place until one is loaded into it.</summary>
public static class FishingLevel
{
    public const string Name = "Fishing";
    /// <summary>Water, card and life stand on this layer; a camera that sees it gets the light of the hour.</summary>
    public const string SceneryLayer = "Scenery";
    public const string BoatLayer = "Boat";

    const float Reach = Card.Reach;
    const float ZoomInSeconds = 2;

    /// <summary>The level with its driver, which loads the selected place and runs the match.</summary>
    public static void Build()
    {
        BuildScene();
        new Node(nameof(SceneCtrl_InGame)).Add<SceneCtrl_InGame>();
    }

    /// <summary>The scene alone: <c>BuildScene().ShowPlace(done)</c> shows the selected place without a match.</summary>
    public static SceneObject BuildScene()
    {
        var root = new Node("SceneObject") { Tag = "SceneObject" };
        root.Add(new SceneType { m_sceneName = "InGame" });
        var camera = MainCamera(root);
        var scenery = new Node("Scenery", root);
        var boats = new Node("BoatParent", root) { Layer = Layers.Of(BoatLayer) };
        var water = Water(scenery);
        var light = MainLight(root);
        Sky(scenery, water, light);
        scenery.SetLayerBelow(Layers.Of(SceneryLayer));
        return root.Add(new SceneObject
        {
            m_tmBoatParent = boats,
            m_tmCameraMain = camera.Node,
            m_tmCameraSub = SecondCamera(root, camera),
            m_tmEffectCtrl = MatchEffects.Build(root).Node,
            m_tmWaterSurface = water.Node,
            m_blur = BlurredPlace.Build(root, camera),
        });
    }

    static Camera MainCamera(Node root)
    {
        var node = new Node("MainCamera", root) { Tag = Camera.MainTag };
        // "Fish" is where the last fish hides.
        var camera = node.Add(new Camera { Sees = ~Layers.Mask("UI", "Fish", "SecondCamera"), Near = 0.1f, Far = Reach * 2 });
        var zoomIn = ZoomIn();
        var player = node.Add(new ClipPlayer { Clips = [zoomIn], Default = zoomIn.Name, PlayOnEnable = false });
        node.Add(new CameraCtrl_Main { m_MainCamera = camera, MainCamera_ZoomIn = player });
        return camera;
    }

    /// <summary>The look sinks from the far shore to the boat.</summary>
    static Clip ZoomIn()
    {
        static Curve Settle(float from, float to) => Curve.EaseInOut(0, from, ZoomInSeconds, to);
        return new Clip("ZoomIn", ZoomInSeconds, false,
            new Track("", "position.y", Settle(4.2f, SceneEnvConfig.vMainCamInitPos.Y)),
            new Track("", "angles.x", Settle(17, SceneEnvConfig.vMainCamInitRot.X)),
            new Track("", "Camera.FieldOfView", Settle(68, SceneEnvConfig.fMainCamInitFov)));
    }

    static Node SecondCamera(Node root, Camera main)
    {
        var node = new Node("SecondCamera", root) { Tag = "SecondCamera", Layer = Layers.Of("SecondCamera") };
        node.Add(new Camera { Order = 1, Clear = CameraClear.Depth, Background = Colour.Clear, Sees = Layers.Mask("SecondCamera"), Near = main.Near });
        node.Add(new CameraSub { m_CameraMain = main, m_tmTargetMain = main.Node });
        return node;
    }

    /// <summary>It shines from behind the angler, wherever the sun is painted: boats and fish that are lit from the front look dull.</summary>
    static Light MainLight(Node root) =>
        new Node("MainLight", root) { Angles = new Vector3(53, 40, 0) }.Add(new Light { Reaches = Layers.Mask(SceneryLayer) });

    static WaterAWater Water(Node scenery)
    {
        var node = new Node("WaterSurface", scenery) { Position = new Vector3(0, 0, (Card.Distance - Reach) / 2) };
        node.Add(new MeshRenderer { Mesh = Mesh.Plane(Reach * 2, Card.Distance + Reach), Material = new Material("Scenery/Water") });
        return node.Add<WaterAWater>();
    }

    static void Sky(Node scenery, WaterAWater water, Light light)
    {
        var sky = new Node("Sky", scenery);
        sky.Add(new SceneEnvCtrlV2
        {
            m_card = new Node("Card", sky).Add(new MeshRenderer { Mesh = Card.NewMesh(), Material = new Material("Scenery/Card") }),
            m_life = new Node("Life", sky).Add<LifeRenderer>(),
            m_lifeNext = new Node("NextLife", sky).Add<LifeRenderer>(),
            m_water = water,
            m_lightMain = light,
        });
    }
}
