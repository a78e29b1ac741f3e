/// <summary>A place where a badge may show. A screen hands it to <see cref="MarkMgr.SignMarkNew"/>.</summary>
public class MarkAttr_New
{
    public NumMarkType m_eType;
    /// <summary>The button that carries the badge.</summary>
    public Node m_goParent;
    public Vector3 m_vBornPos;
    /// <summary>The badge, while it shows.</summary>
    public Node m_goMark;

    public bool m_bAlive => m_goMark != null;
}
