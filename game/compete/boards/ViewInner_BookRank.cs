/// <summary>On a fish's page in the book: a handle that pulls out the buttons of its two boards.</summary>
public sealed class ViewInner_BookRank : IViewInner
{
    const float SlideSeconds = 0.2f;

    public OnclickEnhance m_btnLa, m_btnWorld, m_btnFriend;
    public Widget m_drawer;

    bool isOut;

    public void Init(string fishID, Node parent)
    {
        Park(parent, Vector3.Zero);
        m_btnLa.onClick = _ => Pull();
        m_btnWorld.onClick = _ => RankCtrl.Instance.BookRank(fishID, isWorld: true);
        m_btnFriend.onClick = _ => RankCtrl.Instance.BookRank(fishID, isWorld: false);
    }

    void Pull()
    {
        isOut = !isOut;
        m_drawer.FadeTo(isOut ? 1 : 0, SlideSeconds);
        m_drawer.Node.ScaleTo(new Vector3(isOut ? 1 : 0.2f, 1, 1), SlideSeconds);
    }
}
