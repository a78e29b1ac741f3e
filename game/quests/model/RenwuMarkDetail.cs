/// <summary>A quest mark that a screen has placed and will take away again.</summary>
public class RenwuMarkDetail
{
    public Node m_goMark, m_goTarget;
    public Vector3 m_vMarkOffset;

    public void KillMark()
    {
        if (m_goMark != null)
            m_goMark.DestroyNow();
    }
}
