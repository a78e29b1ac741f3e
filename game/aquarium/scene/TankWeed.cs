/// <summary>A tuft of long leaves that sway. It stands on its node.</summary>
public sealed class TankWeed : MeshRenderer
{
    const int Joints = 12;
    /// <summary>Gives each leaf its own measures without drawing on the game's luck.</summary>
    const float GoldenShare = 0.618034f;

    public int Leaves = 7;
    public float Height = 300, Width = 22;
    /// <summary>How far apart the outermost roots stand, and their tips.</summary>
    public float Roots = 50, Tips = 150;
    /// <summary>0 for a smooth blade, 1 for the wavy edge of kelp.</summary>
    public float Frill;
    public float Sway = 22;
    public Colour Dark = Colour.Hex(0x1D6B45), Bright = Colour.Hex(0x8FD25F);

    protected override void OnDestroyed() => Mesh?.Release();

    protected override void Prepare()
    {
        if (Mesh is not null)
            return;
        Mesh = Grow();
        Material = new Material("Tank/Weed");
        Material.Set("dark", Dark);
        Material.Set("bright", Bright);
        Material.Set("shape", new Vector2(Sway, Frill));
    }

    public override int Queue => Transparent;

    /// <summary>Texture x runs across a leaf and y up it; the normal's x is the leaf's own number from 0 to 1.</summary>
    Mesh Grow()
    {
        List<Vector3> places = [], own = [];
        List<Vector2> uvs = [];
        List<ushort> corners = [];
        for (int leaf = 0; leaf < Leaves; leaf++)
        {
            float side = Maths.Repeat(leaf * GoldenShare + 0.5f, 1) - 0.5f, luck = Maths.Repeat(leaf * 0.377f + Node.Position.X * 0.013f, 1);
            // The short ones come last, in front.
            float height = Height * float.Lerp(1, 0.45f, (float)leaf / Leaves);
            for (int joint = 0; joint <= Joints; joint++)
            {
                float up = (float)joint / Joints, x = side * float.Lerp(Roots, Tips, up * up);
                if (joint > 0)
                    corners.AddRange(((int[])[-2, -1, 1, -2, 1, 0]).Select(step => (ushort)(places.Count + step)));
                foreach (int edge in (int[])[-1, 1])
                {
                    places.Add(new(x + edge * Width / 2, up * height, 0));
                    uvs.Add(new(edge, up));
                    own.Add(new(luck, 0, 0));
                }
            }
        }
        return new([.. places], [.. corners], [.. own], [.. uvs]);
    }
}
