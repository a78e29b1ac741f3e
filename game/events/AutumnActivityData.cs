/// <summary>The server's named activity switches. No list of them arrives yet, so all are off.</summary>
public static class AutumnActivityData
{
    public static bool AO(string button) => UserInfo.Instance.m_ListAutumnAc.Find(activity => activity.name == button) is { button: true };
}
