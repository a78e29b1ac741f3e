/*
 * Fills one row with a player and shows the buttons of at most one role. Each public Init variant
 * goes through the private Init, which stores the player and hides the other groups, and then adds
 * what its role needs. The handlers act on the stored player through FriendCtrl or
 * ViewTiny_Friend; those for energy and applications then redraw their buttons from the item that
 * was changed.
 */
using static Go.Social;

/// <summary>One player on the friends' screen, with the buttons of his role.</summary>
public sealed class ViewItem_FriendInfo : RivalRow
{
    public Label m_lblLevel, m_lblSelfUid;
    public Node m_goNewApplyModeParent, m_goMyFriendModeParent, m_goNewFriendTag;
    public Widget m_widgetSelectCheck;
    public OnclickOriginal m_btnApplyAccept, m_btnApplyIgnore, m_btnEnergyGet, m_btnEnergySend, m_btnSelectToDelete, m_btnApplyRecommend;

    Go.Player player = null!;

    /// <summary>
    /// These casts throw on the wrong kind, so they may be used only where the matching Init has
    /// filled the row; a row filled by InitSelf shows no button that would use them.
    /// </summary>
    FriendItemData Friend => (FriendItemData)player;
    RecommendsItemData Stranger => (RecommendsItemData)player;

    protected override void OnCreated()
    {
        // The handlers read player when pressed, so a row that is filled again acts on its new
        // player without being bound anew.
        ViewTiny_Friend.Bind(m_btnApplyAccept, () => ViewTiny_Friend.Send("accpet", [player.UID], "已成功处理"));
        ViewTiny_Friend.Bind(m_btnApplyIgnore, () => ViewTiny_Friend.Send("remove", [player.UID], "已处理"));
        ViewTiny_Friend.Bind(m_btnEnergyGet, Collect);
        ViewTiny_Friend.Bind(m_btnEnergySend, Give);
        ViewTiny_Friend.Bind(m_btnSelectToDelete, ToggleMark);
        ViewTiny_Friend.Bind(m_btnApplyRecommend, Apply);
    }

    public void InitSelf(Go.Player data)
    {
        Init(data, idx: 0, role: null, showsId: true);
        MarkOwn(true);
    }

    public void InitForNewApply(FriendItemData data, int idx) => Init(data, idx, m_goNewApplyModeParent);

    public void InitForMyFriend(FriendItemData data, int idx)
    {
        Init(data, idx, m_goMyFriendModeParent);
        m_goNewFriendTag.Active = data.isNewFriend;
        ShowEnergy();
    }

    public void InitForDelete(FriendItemData data, int idx)
    {
        Init(data, idx, m_btnSelectToDelete.Node);
        // The tick is read from the screen's set of ids, so it survives the row being filled
        // again.
        m_widgetSelectCheck.Enabled = ViewTiny_Friend.Instance.Marked.Contains(data.UID);
    }

    public void InitForRecommend(RecommendsItemData data, int idx)
    {
        Init(data, idx, m_btnApplyRecommend.Node, showsId: true);
        ShowApplication();
    }

    void Init(Go.Player data, int idx, Node? role, bool showsId = false)
    {
        player = data;
        ShowPlayer(data.Name, data.Avatar);
        m_lblIdx.Text = idx > 0 ? $"{idx}" : "";
        m_lblLevel.Text = LocalizationFish.Get("lv {0}", Math.Clamp(data.Level, 0, 999));
        m_lblSelfUid.Text = showsId ? $"ID: {data.UID}" : "";
        // A null role, as InitSelf passes, hides all four groups.
        foreach (var group in (Node[])[m_goNewApplyModeParent, m_goMyFriendModeParent, m_btnSelectToDelete.Node, m_btnApplyRecommend.Node])
            group.Active = group == role;
    }

    void ShowEnergy()
    {
        // Nil and Sended hide the button, GetOk offers the gift, and GetEnd leaves the button
        // visible but disabled.
        m_btnEnergyGet.Node.Active = Friend.energyGetState is FriendEnergyState.GetOk or FriendEnergyState.GetEnd;
        m_btnEnergyGet.isEnabled = Friend.energyGetState == FriendEnergyState.GetOk;
        m_btnEnergyGet.SetText(Friend.energyGetState == FriendEnergyState.GetOk ? "领取" : "已领");
        m_btnEnergySend.isEnabled = Friend.energySendState == FriendEnergyState.Nil;
        m_btnEnergySend.SetText(Friend.energySendState == FriendEnergyState.Nil ? "送出" : "已送");
    }

    void ShowApplication()
    {
        m_btnApplyRecommend.isEnabled = Stranger.applyState == FriendRecommendApplyState.Nil;
        m_btnApplyRecommend.SetText(Stranger.applyState switch
        {
            FriendRecommendApplyState.Nil => "申请一下",
            FriendRecommendApplyState.AlreadySend => "已经申请",
            FriendRecommendApplyState.IsFriend => "已是好友",
            _ => "被申请中",
        });
    }

    void Collect()
    {
        // The 5 in the text repeats FriendCtrl.GiftEnergy; change both together.
        X.Msg(FriendCtrl.Instance.AddToGetEnergy(Friend) ? "体力 +5" : "再点也领不到啦", X.Green);
        ShowEnergy();
    }

    void Give()
    {
        FriendCtrl.Instance.AddToSendEnergy(Friend);
        ShowEnergy();
        ViewTiny_Friend.Instance.RefreshLimitInfo();
        X.Msg("体力已赠送", X.Green);
    }

    void Apply()
    {
        FriendCtrl.Instance.AddToApply(Stranger);
        ShowApplication();
        // Shown without waiting for the service: the application is still in its batch.
        X.Msg("好友申请已发送", X.Green);
    }

    void ToggleMark()
    {
        var marked = ViewTiny_Friend.Instance.Marked;
        // For a marked id Remove gives true, Add is skipped and the tick goes; for an unmarked one
        // Remove gives false, and Add puts it in and gives true.
        m_widgetSelectCheck.Enabled = !marked.Remove(player.UID) && marked.Add(player.UID);
        m_btnSelectToDelete.ClearRepeatGuard();
    }
}
