/// <summary>The second camera, which draws the line. It sees what the main one sees, and stands before the widgets during a fight.</summary>
public sealed class CameraSub : Component
{
    static CameraSub _instance;

    public Camera m_CameraMain;
    public Node m_tmTargetMain;

    Camera _cameraSub;

    public static void SetDepth(float depth)
    {
        if (_instance != null)
            _instance._cameraSub.Order = depth;
    }

    protected override void OnCreated()
    {
        _instance = this;
        _cameraSub = Node.Get<Camera>();
    }

    protected override void OnLate()
    {
        Node.WorldRotation = m_tmTargetMain.WorldRotation;
        Node.WorldPosition = m_tmTargetMain.WorldPosition;
        _cameraSub.FieldOfView = m_CameraMain.FieldOfView;
    }
}
