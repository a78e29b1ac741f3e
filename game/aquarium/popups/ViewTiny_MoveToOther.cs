/// <summary>The other tanks, for a fish that is to move.</summary>
public sealed class ViewTiny_MoveToOther : FishQuestion
{
    public Grid m_Grid;
    public Node m_goCell;

    public readonly List<ViewTiny_MoveToOtherItem> Cells = [];

    public override void Init(int nID)
    {
        base.Init(nID);
        m_Grid.Node.DestroyChildrenNow();
        Cells.Clear();
        // Tanks that the player does not own are listed too, since m_ListData has a record for
        // them; their cells offer a purchase instead of a move.
        foreach (var tank in UserInfo.AquaData.m_ListData.Where(tank => tank.m_strAquaID != Data_AquaCur.m_strCurAquaID))
        {
            Cells.Add(m_goCell.Copy(m_Grid.Node).Get<ViewTiny_MoveToOtherItem>());
            Cells[^1].Init(tank.m_strAquaID, this);
        }
        m_Grid.Arrange();
    }

    /// <summary>Gives way to the offer of that tank, or of its next size.</summary>
    public void Offer(string tankId)
    {
        if (Leave())
            ViewTiny_BuyAqua.Offer(tankId);
    }

    public void MoveToOther(string strMoveToAquaID)
    {
        // m_nID is a position in the list. Once the fish in slot 3 has left, the one from slot 4
        // takes its place, and a second tap would move that one.
        if (!isShow)
            return;
        MsgManager.Instance.ChangeFishPos(Data_AquaCur.m_strCurAquaID, m_nID, strMoveToAquaID, out bool moved);
        if (!moved)
        {
            ViewTiny_Common.InstantiateSimple("_SpaceLack");
            return;
        }
        // Not CloseButtonClick, which would lead back to slot m_nID, where this fish no longer is.
        Leave();
        SceneCtrl_Aqua.AquaCoreCtrl.ChangeAquarium(strMoveToAquaID, null);
        ViewInner_InAqua.Instance.InitItem();
        ViewInner_Aquarium.Instance.InitAferMove();
        AchievementInfo.RefreshAchvRemoveFish();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
    }
}
