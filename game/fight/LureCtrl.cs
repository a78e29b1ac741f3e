// SOON
public class LureCtrl : Component
{
    /// <summary>
    /// Read from the node at each call, in world space.
    /// </summary>
    public Vector3 GetPosition() => Node.WorldPosition;
}
