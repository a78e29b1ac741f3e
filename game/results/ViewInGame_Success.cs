// SOON
public class ViewInGame_Success : Component
{
    public static bool m_bUnLock { get; set; }
    public void LoadResult() { }
}
