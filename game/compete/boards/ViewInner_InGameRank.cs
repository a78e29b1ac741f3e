/// <summary>Beside a catch: the world's best of that fish, and the best among friends. Each opens its board.</summary>
public sealed class ViewInner_InGameRank : IViewInner
{
    public RankBaseItem m_world1, m_friend1;
    public OnclickEnhance m_btnWorld, m_btnFriend;

    protected override void OnCreated()
    {
        m_btnWorld.onClick = _ => RankCtrl.Instance.View(isWorld: true);
        m_btnFriend.onClick = _ => RankCtrl.Instance.View(isWorld: false);
    }

    public void Init(Go.Rank world, Go.Rank friend, Node parent)
    {
        m_world1.Set(world);
        m_friend1.Set(friend);
        Park(parent, Vector3.Zero);
    }
}
