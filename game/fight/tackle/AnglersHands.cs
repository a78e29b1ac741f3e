/// <summary>Carries the rod along with the camera, so that it keeps its corner of the picture while the look turns, zooms and shakes.</summary>
public sealed class AnglersHands : Component
{
    /// <summary>The share of a zoom that the rod takes part in.</summary>
    const float Zooms = 0.12f;

    /// <summary>Below it, things stand as they would in the world with the camera at rest.</summary>
    Node grip;

    public static void Take(Node rod)
    {
        var hands = Stage.First<AnglersHands>();
        if (hands == null)
            hands = new Node(nameof(AnglersHands), rod.Parent).Add<AnglersHands>();
        rod.Parent = hands.grip;
    }

    protected override void OnCreated()
    {
        var back = Quaternion.Inverse(Turn.Of(SceneEnvConfig.vMainCamInitRot));
        grip = new Node("Grip", Node) { Rotation = back, Position = Vector3.Transform(-SceneEnvConfig.vMainCamInitPos, back) };
        (Node.Position, Node.Angles) = (SceneEnvConfig.vMainCamInitPos, SceneEnvConfig.vMainCamInitRot);
    }

    protected override void OnFrame()
    {
        var camera = Camera.Main;
        if (camera == null)
            return;
        float narrowed = camera.HalfHeightAt(1) / MathF.Tan(SceneEnvConfig.fMainCamInitFov / 2 * Maths.Radians);
        float size = float.Lerp(narrowed, 1, Zooms);
        (Node.Position, Node.Rotation, Node.Scale) = (camera.Node.WorldPosition, camera.Node.WorldRotation, new Vector3(size, size, 1));
    }
}
