/// <summary>Builds the level "Aquarium". It shows no tank until its controller loads one.</summary>
public static class AquariumLevel
{
    public const string Name = "Aquarium";
    /// <summary>So wide that a fish at its usual pace takes some six seconds from glass to glass.</summary>
    const float FieldOfView = 72;

    public static void Build()
    {
        var root = new Node(Name);
        root.Add(new SceneType { m_sceneName = "Aqua" });
        var camera = new Node("Main Camera", root) { Tag = Camera.MainTag, Position = AquaCoreCtrl.m_vCamPos }
            .Add(new Camera { FieldOfView = FieldOfView, Clear = CameraClear.Depth });
        var tapEffect = Resources.Make("Aquarium/Aqua_EffClick", root);
        tapEffect.SetLayerBelow(Layers.Default);
        // Opposite to the holder of the fish below it, whose places are thus those of the world.
        new Node("SubCamera", root) { Position = -AquaFishInfoCamera.HolderPlace }.Add<AquaFishInfoCamera>();
        root.Add(new SceneCtrl_Aqua { m_camera = camera, m_tapEffect = tapEffect.Get<ParticleEmitter>() });
        root.Add<Manager_AquaUI>();
    }
}
