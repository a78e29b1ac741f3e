// SOON
public class ViewInGame_Success
{
    public static bool m_bUnLock { get; set; }
    public void LoadResult() { }
}
