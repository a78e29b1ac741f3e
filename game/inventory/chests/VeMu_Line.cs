/// <summary>The fishing line that holds the chosen chest: a thin widget that hangs from its node down to the lid. It is not to be seen behind a pop-up.</summary>
public class VeMu_Line : Component
{
    public ViewTiny_Chest chest;
    public Widget line;
    /// <summary>How far above the chest's foot the line ends.</summary>
    public float hookHeight;

    protected override void OnLate()
    {
        line.Enabled = chest.m_bDrawFishLine && OpenPopups.Top == chest;
        if (!line.Enabled)
            return;
        var hook = Vector3.Transform(Vector3.UnitY * hookHeight, chest.Chosen.body.Node.World);
        var way = UiRoot.ToUi(hook) - UiRoot.ToUi(Node.WorldPosition);
        Node.Angles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)));
        Node.Scale = new(1, way.Length() / line.Height, 1);
    }
}
