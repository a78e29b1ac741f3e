/// <summary>A place where a number may show. A screen hands it to <see cref="MarkMgr.Sign_NumMark"/>.</summary>
public class NumMarkAttr
{
    public NumMarkType eType;
    /// <summary>The button that carries the badge.</summary>
    public Node goParent;
    public Vector3 vBornPos;
    /// <summary>The badge, while it shows.</summary>
    public Node goMark;
    public bool bAlive;
}
