/// <summary>The constants of rod, lure and line.</summary>
public static class SpecialData
{
    public const float fDamageConst = 10;
    /// <summary>Metres of the weakest cast.</summary>
    public const float fDrivingStdDist = 10;
    /// <summary>The length of every lure's model, and of the float's.</summary>
    public const float LureModelSize = 0.16f;
    public const int nLineNum = 15, nRodBoneNum = 7, nRodGuideNum = 6;

    /// <summary>By a line's colour number, from 1.</summary>
    public static readonly Colour[] colorLine = [new(0, 1, 0), new(0, 1, 1), new(1, 0.4f, 0), new(1, 1, 0), new(0.392157f, 0, 1)];

    /// <summary>The angles of the rod's joints with a fish on the hook: under the least load, and under the greatest.</summary>
    public static readonly float[] fRodBonePullStartRot = [270, 1, 1, 2.5f, 3, 3.5f, 5], fRodBonePullEndRot = [236, 15, 17, 20, 26, 24, 18];

    /// <summary>The butt of the rod, in the lower right corner of the picture, and where reeling draws it.</summary>
    public static readonly Vector3 vRodInitPos = new(0.35f, 2.89f, 0.625f), vRodPullOffset = new(0.31f, 2.91f, 0.64f);
    /// <summary>At rest, held up to aim, wound up, and after the throw.</summary>
    public static readonly Vector3 vRodInitRot = new(56, 0, 0), vRodAimRot = new(43, 9, 0), vRodCastStartRot = new(10, 5, 0), vRodCastEndRot = new(74, 0, 0);

    /// <summary>Where the lure waits, before staging.</summary>
    public static readonly Vector3 vWatingLurePos = new(-0.2421961f, -0.3f, 9.139211f);
}
