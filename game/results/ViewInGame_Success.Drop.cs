// What a catch carries with it: a coupon, or the lake's thanks for a piece of litter. A tap on the catch collects it.
public partial class ViewInGame_Success
{
    /// <summary>Keeps the buttons covered during the reveal, and while a drop waits.</summary>
    public OnclickEnhance m_btnDropCollider;
    /// <summary>The lit place around the catch, so that the smallest one is easy to hit.</summary>
    public HitBox m_hitDrop;
    /// <summary>The dark that stays once the spotlight has closed in.</summary>
    public Widget _goGameMask;
    public GameMask _gameMask;

    public bool m_bDropOpen => m_hitDrop.Node.Active;

    static ParticleEffManager Effects => InGameCoreCtrl.Instance.m_ParticleCtrl;

    static bool HasDrop => !TUI_WorldSphere.sm_bTutorial && !TUI_WorldSphere.sm_bChallenge
        && (_bTargetTypeIsSpecialItem || UserInfo.m_lastFishRes is { m_strDropItemID: not "", m_iDropItemCount: not 0 });

    static PropAwardData? PrizeRow => GameData.ListPropAward.Find(row => row.PropID == Landed.m_strID);

    void BindDrop()
    {
        m_btnDropCollider.onClick = _ => _OnDropCollider();
        m_hitDrop.Clicked += CollectDrop;
    }

    void DropColliderEnable(bool isEnable) => m_btnDropCollider.Node.Active = isEnable;

    void CoverButtons()
    {
        DropColliderEnable(true);
        m_hitDrop.Node.Active = _goGameMask.Node.Active = false;
    }

    void _OnPlayFinish()
    {
        TargetFishInfo.m_fMaxVirDist = TargetFishInfo.m_fMaxDist;
        RenwuSystemManager.Instance.UpdateOnFightingEnd();
        if (!HasDrop)
        {
            DropColliderEnable(false);
            return;
        }
        Effects.TryShowEffect(ParticleEffType.Diaoluo, Vector3.Zero);
        m_hitDrop.Node.Active = true;
        m_bUnLock = false;
    }

    /// <summary>After a tap beside the catch, the dark closes in on it.</summary>
    void _OnDropCollider()
    {
        if (!m_bDropOpen)
            return;
        _goGameMask.Node.Active = true;
        _gameMask.InitMainSprite(m_hitDrop.Size, m_hitDrop.Node.WorldPosition);
        _gameMask.ClickGameMaskSprite();
    }

    void CollectDrop()
    {
        if (!m_bDropOpen)
            return;
        DropColliderEnable(false);
        m_hitDrop.Node.Active = _goGameMask.Node.Active = false;
        _gameMask.Rest();
        Effects.StopEffect(ParticleEffType.Diaoluo);
        CameraSub.SetDepth(InGameStateCtrl.LineBehindWidgets);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.DropItemGet);
        if (_bTargetTypeIsSpecialItem)
        {
            showPropAward();
            return;
        }
        StandardTrade.Instance.JudgeGetDropItem();
        User.CurCouponData = null;
    }

    /// <summary>For whoever leaves before collecting it.</summary>
    void GiveDropUnseen()
    {
        if (!m_btnDropCollider.Node.Active || !HasDrop)
            return;
        if (!_bTargetTypeIsSpecialItem)
            StandardTrade.Instance.GiveDropItem();
        else if (PrizeRow is { } row)
            LitterPrize.RewardItem(LitterPrize.random(row));
    }

    static void showPropAward()
    {
        if (PrizeRow is not { } row)
            return;
        var prize = LitterPrize.random(row);
        bool allGiven = LitterPrize.RewardItem(prize);
        var popup = ViewTiny_FishingProp.Instance;
        popup.init(row.PropID, [.. prize.Select(gift => gift.Id)], [.. prize.Select(gift => gift.Count)]);
        popup.Show();
        // Afterwards, for it leads to the bag, which lies below the prize.
        if (!allGiven)
            popup.SetOnceAct_DisMissAfter(TellBagIsFull);
    }

    static void TellBagIsFull()
    {
        var box = ViewTiny_Common.InstantiateSimple("_Gift_BagFull", () =>
        {
            ViewTiny_Bag.Instance.ActOut = UI_InGame.Instance._OnShopOut;
            ViewTiny_Bag.Instance.ShowGotoInMy(ViewTiny_Bag.Slot_Nil, BagViewItemType.All);
        });
        box.Btn1Text("_GoTo");
    }
}
