/// <summary>
/// Keeps its node on the surface, where the angler sees its parent through the water or against it.
/// Effects are placed at the depth of lure and fish, and the water hides all that is below it.
/// </summary>
public sealed class OnWater : Component
{
    const float Lift = 0.015f;

    protected override void OnEnabled() => OnLate();

    protected override void OnLate()
    {
        var eye = SceneEnvConfig.vMainCamInitPos;
        var point = Node.Parent!.WorldPosition;
        point.Y = MathF.Min(point.Y, 0);
        Node.WorldPosition = Vector3.Lerp(eye, point, (eye.Y - Lift) / (eye.Y - point.Y));
    }
}
