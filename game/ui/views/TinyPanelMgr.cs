/// <summary>
/// A stack that deals out depths and places the dim layer. The game's pop-ups bring their own depth and blocker
/// and never enter it, and screens count on finding it empty. For what is really open, ask <see cref="OpenPopups"/>.
/// </summary>
public static class TinyPanelMgr
{
    const int m_iDepthStart = IView_Tiny.BaseDepth;
    const int DepthStep = 10;

    static readonly List<IOvOI> list = [];

    public static int QueueSize
    {
        get
        {
            list.RemoveAll(static tiny => tiny.GetPanel() == null);
            return list.Count;
        }
    }

    public static int GetTopDepth() => QueueSize == 0 ? m_iDepthStart : list[^1].GetPanel().Depth;
    public static int GetHighDepth() => QueueSize == 0 ? m_iDepthStart : GetTopDepth() + DepthStep;

    public static void Push(IOvOI tiny)
    {
        if (QueueSize > 0 && ReferenceEquals(list[^1], tiny))
            return;
        tiny.GetPanel().Depth = GetHighDepth();
        list.Add(tiny);
        if (tiny is IView_Tiny popup && popup.m_bAdjustChildPanelDepth)
            popup.AdjustChildPanelDepth();
        if (tiny.CheckBgCollider())
            ViewGrayBg.Instance.SetState(GrayBGState.Up, tiny.GetPanel().Depth);
    }

    public static void Pop(IOvOI tiny)
    {
        int index = list.LastIndexOf(tiny);
        if (index >= 0)
            list.RemoveAt(index);
        var blocking = list.FindLast(other => other.CheckBgCollider());
        if (blocking.Alive)
            ViewGrayBg.Instance.SetState(GrayBGState.Up, blocking.GetPanel().Depth);
        else
            ViewGrayBg.Instance.SetState(list.Count == 0 ? GrayBGState.Reset : GrayBGState.Down, -1);
    }

    /// <summary>At a change of scene. It hides the dim layer and leaves the entries.</summary>
    public static void PopAll() => ViewGrayBg.Instance.SetState(GrayBGState.Reset, -1);

    public static void Escape()
    {
        if (QueueSize > 0)
            list[^1].OnTinyEscape();
    }

    public static void LogQueue()
    {
        foreach (var tiny in list.Where(tiny => tiny.GetPanel() != null))
            Journal.Write("->" + tiny.GetType().Name, Severity.Error);
    }
}
