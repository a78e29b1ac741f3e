/// <summary>The fixed poses of the fishing scene.</summary>
public static class SceneEnvConfig
{
    public const float fMainCamInitFov = 60;

    public static readonly Vector3 vMainCamInitPos = new(0, 4, 0);
    public static readonly Vector3 vMainCamInitRot = new(30, 0, 0);
    public static readonly Vector3 vFishDefaultPos = new(0, -3, 10);
}
