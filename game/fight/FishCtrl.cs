// SOON
public class FishCtrl : Component
{
    public Vector3 GetPosition() => Node.WorldPosition;
    /// <summary>
    /// The same point as GetPosition, with no offset for the lure.
    /// </summary>
    public Vector3 GetLureDummyPosition() => Node.WorldPosition;
    public void SetAniSpeed(float speed) { }
}
