/// <summary>Draws a straight rod along its joints. They bend in this node's xy plane; the shader rounds their corners.</summary>
public sealed class RodRenderer : MeshRenderer
{
    const int JointCount = 6;
    static readonly Uniform Chain = "chain";

    /// <summary>Those above the butt, each the child of the one before, running along their -x.</summary>
    public Node[] Joints = [];
    public float Length;

    /// <summary>For the butt, each joint and the tip: its place in the plane, and its height on the straight rod.</summary>
    readonly Vector4[] chain = new Vector4[JointCount + 2];

    protected override int Fringe => 2;

    protected override void Prepare()
    {
        float lean = 0;
        for (int i = 0; i < JointCount; i++)
        {
            AddLink(i, -Joints[i].Position.X, lean);
            lean += Joints[i].Angles.Z * Maths.Radians;
        }
        AddLink(JointCount, Length - chain[JointCount].Z, lean);
        Material.Set(Chain, chain);
    }

    void AddLink(int from, float length, float lean) => chain[from + 1] = chain[from] + new Vector4(-MathF.Sin(lean), MathF.Cos(lean), 1, 0) * length;
}
