/// <summary>Draws a straight rod along its joints. They bend in this node's xy plane; the shader rounds their corners.</summary>
public sealed class RodRenderer : MeshRenderer
{
    const int JointCount = 7;
    static readonly Uniform Chain = "chain";

    /// <summary>From the butt to the tip, each the child of the one before, running along their -x.</summary>
    public Node[] Joints = [];
    public float Length;

    /// <summary>For each joint and the tip: its place in the plane, and its height on the straight rod.</summary>
    readonly Vector4[] chain = new Vector4[JointCount + 1];

    protected override void Prepare()
    {
        var place = Vector2.Zero;
        float height = 0, degrees = 0;
        for (int i = 0; i < JointCount; i++)
        {
            float link = i + 1 < JointCount ? -Joints[i + 1].Position.X : Length - height;
            degrees += Joints[i].Angles.Z;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            place -= new Vector2(cos, sin) * link;
            height += link;
            chain[i + 1] = new Vector4(place, height, 0);
        }
        Material.Set(Chain, chain);
    }
}
