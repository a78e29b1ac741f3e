/// <summary>Hands the movement of a fish to the shader that bends it.</summary>
public sealed class FishRenderer : MeshRenderer
{
    static readonly Uniform Wave = "wave", Bend = "bend", Flap = "flap";

    public FishBody Body;

    /// <summary>Only a fish that keeps still is looked at closely enough.</summary>
    protected override int Fringe => Body.Hangs || Body.ShowsBestSide ? 4 : 0;

    protected override void Prepare()
    {
        Material.Set(Wave, new Vector4(Body.Reach, Body.Waves, Body.Head, Body.Phase));
        Material.Set(Bend, new Vector4(Body.SideBend, Body.Arch, Body.Wing, Body.Pulse));
        Material.Set(Flap, Body.Flap);
    }
}
