/// <summary>Offers a tank, or the next size of one that the player has. It also opens at the fishing spot.</summary>
public sealed class ViewTiny_BuyAqua : StorePopup
{
    const string VideoIcon = "ksp";
    const FishAdHelper.VideoTarget Video = FishAdHelper.VideoTarget.Extend;
    const float HandPointsUp = 180;

    static readonly Vector3 HandPlace = new(35, -40, 0);

    public Sprite iconSprite, coinSprite;
    public Label nameLabel, countLabel, nowCountLabel, nextCountLabel, desLabel, promptLabel, m_lblGrowth;
    public Node m_goRoom;
    public OnclickEnhance btnYes, btnClose;

    string m_strAquaID = "";
    /// <summary>
    /// Taken once in Init and charged as it stands, so the player pays the amount that was on the
    /// label.
    /// </summary>
    TankPrice price;
    bool bBuy;

    static bool bInAqua => Manager_AquaUI.Instance != null;

    public static void Offer(string tankId)
    {
        var popup = SingleView<ViewTiny_BuyAqua>.Instance;
        popup.Init(tankId);
        popup.Appear(BaseDepth);
        if (AquaLessons.IsOn)
            AquaLessons.PointAt(popup.btnYes.Node, HandPlace, HandPointsUp);
    }

    /// <summary>When it is the tank on screen that has grown, that takes its new id.</summary>
    public static bool IsExpandCurInAqua(string strNewAquaID)
    {
        // Compares the first seven characters: Aq_0003_01 on screen and Aq_0003_02 as the new id
        // both give Aq_0003, while Aq_0002_01 does not match.
        if (!TankId.Same(Data_AquaCur.m_strCurAquaID, strNewAquaID))
            return false;
        // The setter also looks up the table row again, so the growth pace follows the new size.
        // With the old id left in place, Data_AquaCur.Fishes would find no record and give an
        // empty list, once UserAquaData.IncreaseAquaSize has renamed it.
        Data_AquaCur.m_strCurAquaID = strNewAquaID;
        return true;
    }

    public void Init(string strAquaId)
    {
        var offer = new RoomOffer(strAquaId);
        (m_strAquaID, bBuy, price) = (strAquaId, offer.IsNewTank, offer.Price);
        (iconSprite.SpriteName, nameLabel.Text) = (TankId.Icon(strAquaId), TankId.Name(strAquaId));
        price.Show(countLabel, coinSprite);
        // Must follow Show, which sets the sprite to a currency. A price of 0 counts as jewels
        // there; the video icon replaces that picture, and YesButtonClick reads it back to learn
        // that a video is due.
        if (price.Amount == 0 && FishAdHelper.instance.HasVideo(Video) >= 1)
            coinSprite.SpriteName = VideoIcon;
        (desLabel.Node.Active, m_goRoom.Active) = (bBuy, !bBuy);
        nowCountLabel.Text = $"{LocalizationFish.Get("Aqua_ItemCapacity")}: {UserInfo.AquaData.GetAquaMaxSize(strAquaId)}";
        nextCountLabel.SetNumber(offer.Capacity);
        promptLabel.Text = bBuy ? LocalizationFish.Get("_Aqua_ItemIsBuy") : LocalizationFish.Get("_Aqua_ItemCapacityMax", TankId.MostFish);
        // A bonus of 1.15 becomes 15. It is rounded because the float product comes out just under
        // 15, which a bare cast would cut to 14.
        int faster = (int)MathF.Round(100 * (GameData.GetAquarium(strAquaId).m_fGrowthBonus - 1));
        m_lblGrowth.Text = bBuy && faster > 0 ? LocalizationFish.Get("_Aqua_GrowsFaster", faster) : "";
        btnYes.SetText(bBuy ? "_Buy" : "_Aqua_Expand");
    }

    public void _Close()
    {
        if (!Leave())
            return;
        AquaLessons.RemoveHand();
        AquaLessons.SetAll(LessonLifeCycle.Ready);
    }

    public override void OnTinyEscape() => _Close();

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        btnClose.onClick = _ => _Close();
        btnYes.onClick = _ => YesButtonClick();
    }

    void YesButtonClick()
    {
        if (isShow && coinSprite.SpriteName == VideoIcon)
            FishAdHelper.instance.ShowVideo(DoYesButtonClick, Video, null);
        else
            DoYesButtonClick();
    }

    void DoYesButtonClick()
    {
        // A video calls back later, when the pop-up may be closed or destroyed; then nothing is
        // bought.
        if (this == null || !isShow)
            return;
        if (bBuy)
            MsgManager.Instance.BuyAqua(m_strAquaID, price.InJewels, price.Amount, OnBought);
        else
            MsgManager.Instance.IncreaseAquaSize(m_strAquaID, price.InJewels, price.Amount, OnEnlarged);
    }

    void OnEnlarged(string newId)
    {
        AquaLessons.Finish(AquaLessons.Enlarge);
        // Called for its effect, not its answer: the current id must be the new one before the
        // screens below are refreshed.
        IsExpandCurInAqua(newId);
        _Close();
        CommonUIReminder.ShowCommonMark("_Aqua_ExpandSuc");
        if (!bInAqua)
            return;
        ViewInner_Aquarium.Instance.UpdateItem();
        ViewInner_InAqua.Instance.InitItem();
    }

    void OnBought()
    {
        AquaLessons.Finish(AquaLessons.Buy);
        AchievementInfo.RefreshAchvBuyAqua();
        _Close();
        CommonUIReminder.ShowCommonMark("_Aqua_BuySuc");
        if (!bInAqua)
            return;
        ViewInner_Aquarium.Instance.UpdateItem();
        ViewInner_Aquarium.Instance.CellOf(m_strAquaID).ItemClick();
    }
}
