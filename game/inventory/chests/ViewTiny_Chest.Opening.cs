// From a press on a draw button to its result.
public partial class ViewTiny_Chest
{
    const float RattleSeconds = 0.2f, LiftSeconds = 0.25f, LidSeconds = 0.25f;
    /// <summary>The answer comes a frame after the press; the Back key must not close the pier in between.</summary>
    const float AnswerLock = 0.1f;

    /// <summary>The draw under way was asked for from a result; the trade authority labels its report with it.</summary>
    public bool bChestOneAgain, bChestTenAgain;

    ViewTiny_ItemList10 m_viewList;

    /// <summary>Whether the result of a single draw offers the next: only for what paid for this one, while there is more of it.</summary>
    public bool OffersNext { get; private set; }

    /// <summary>How much of each item the last ten draws gave; empty if they were refused.</summary>
    public List<int> m_listItemCount { get; } = [];

    /// <param name="playAnim">False for a draw that a result asks for: the chest stays as it is.</param>
    /// <param name="free">The copper chest takes no keys for it.</param>
    public void OnClickOnce(bool playAnim, bool free = false)
    {
        BeginDraw();
        bool byKey = Chest.PaysWithKey;
        if ((free || CanPay(1, iPrice1)) && CheckBagSlotFull())
            return;
        if (m_CurrChestType == ChestType.Copper)
            EndLesson(LessonLifeCycle.Owarida);
        bChestOneAgain = !playAnim;
        var draw = GetNewReq();
        StandardTrade.Instance.Judge_TreasureChest(draw, answer =>
        {
            if (!Accept(answer, draw))
                return;
            OffersNext = byKey ? Chest.Keys > 0 : StandardTrade.Sells(m_CurrChestType, 1);
            StartRoutine(_OpenChest(playAnim, GetOpenKeyId(draw), () => _LuckyOver_One(draw)));
        }, freeCopperChest: free);
    }

    /// <inheritdoc cref="OnClickOnce"/>
    public void OnClickKingTen(bool playAnim) => DrawTen(playAnim, (draws, done) => StandardTrade.Instance.Judge_TreasureChest10(draws, done));

    /// <inheritdoc cref="OnClickOnce"/>
    public void OnClickSilverTen(bool playAnim) => DrawTen(playAnim, (draws, done) => StandardTrade.Instance.VeMu_SilverChestTen(draws, done));

    void DrawTen(bool playAnim, Action<FishingReqGacha[], ActionGeneric<FishingResGacha, List<GeneralProp>>> judge)
    {
        int shown = iPrice10;
        BeginDraw();
        int price = playAnim ? iPrice10 : iPrice10_Dis;
        // Nobody pays more than he has read.
        if (iPrice10 > shown || CanPay(TenDraws, price) && CheckBagSlotFull())
            return;
        bChestTenAgain = !playAnim;
        m_listItemCount.Clear();
        var draws = GetNewReq_Ten(price);
        judge(draws, (answer, items) =>
        {
            if (!Accept(answer, draws[1]))
                return;
            m_listItemCount.AddRange(items.Select(item => item.m_nCount));
            StartRoutine(_OpenChest(playAnim, GetOpenKeyId(draws[1]), () => _LuckyOver_Ten(items)));
        });
    }

    public void OnCloseRewardView()
    {
        m_bDrawFishLine = true;
        TakeTaps(true);
        FadeGuides(1, GuideSeconds);
        FollowLesson();
    }

    /// <summary>True, after telling the player, when the bag has no free slot. One is enough for ten draws.</summary>
    public bool CheckBagSlotFull() => ViewTiny_BagFull.Stops(() => UI_Root.Run(GoToBag()));

    static void Refuse(int code, FishingReqGacha draw)
    {
        switch (code)
        {
            case FishingResGacha.ReturnCode_Fail_NotEnough_ChestNum:
                ViewTiny_Common.FastType_NotChestNum();
                break;
            case FishingResGacha.ReturnCode_Fail_NotEnough_Cash:
                ViewTiny_Common.FastType_NotEnoughCash(draw.m_iCashPrice - Player.m_nJewel);
                break;
            case FishingResGacha.ReturnCode_Fail_NotEnough_Gold:
                ViewTiny_Common.FastType_NotEnoughGold();
                break;
            case FishingResGacha.ReturnCode_Fail_NotEnough_GachaTicket:
            case FishingResGacha.ReturnCode_Fail_NotEnough_GachaGoldTicket:
            case FishingResGacha.ReturnCode_Fail_NotEnough_GachaCashTicket:
                VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
                ViewTiny_Common.InstantiateSimple("_Common_KeyNotEnough", () => VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut));
                break;
        }
    }

    void BeginDraw()
    {
        ViewMask.LockSecond(AnswerLock);
        // A voucher may have run out since the panel was written, or a new level have brought new opens.
        _RefreshInnerView();
    }

    /// <summary>Only who can pay is asked for room in the bag. Anybody else hears from the trade authority what is missing.</summary>
    bool CanPay(int draws, int price)
    {
        bool byKey = draws == 1 && Chest.PaysWithKey;
        return (byKey || StandardTrade.Sells(m_CurrChestType, draws)) && PriceLabel.Held(byKey ? Chest.KeyId : Chest.Currency) >= price;
    }

    bool Accept(FishingResGacha answer, FishingReqGacha draw)
    {
        _RefreshInnerView();
        if (answer.IsCodeFail)
            Refuse(answer.m_iReturnCode, draw);
        return !answer.IsCodeFail;
    }

    Steps _OpenChest(bool playAnim, string keyId, Action reveal)
    {
        // All this is saved with the trade. Ten draws open one chest.
        RenwuSystemManager.Instance.UpdateQuest_TreasureChest(keyId);
        Player.m_strOpenChestId = "";
        Player.m_bChestGuide = false;
        TryMark();
        TakeTaps(false);
        HideHands();
        using (ViewMask.Hold())
        {
            if (playAnim)
                yield return StartRoutine(PlayRandomItem());
            m_bDrawFishLine = false;
            yield return NextFrame;
        }
        Chosen.Shut();
        reveal();
    }

    Steps PlayRandomItem()
    {
        Chosen.Rattle();
        yield return Seconds(RattleSeconds);
        Chosen.Lift(LiftSeconds);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.ChestUp);
        yield return Seconds(LiftSeconds);
        m_bDrawFishLine = false;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.ChestOpen);
        Chosen.Open();
        yield return Seconds(LidSeconds);
        yield return StartRoutine(buyLightAnim.PlayAnim(isReverse: false));
    }

    void _LuckyOver_One(FishingReqGacha draw)
    {
        RoleValueCtrl.PlayFireWork(true);
        if (UserInfo.IsRodOrReel(draw.m_strItemID))
        {
            ViewTiny_ShopBuyRodOption.Present(draw.m_strItemID, draw.m_strItemAttr, ViewTiny_ShopBuyRodOption.ViewType.ChestOneAgain, OnClosed).ChestTranCtrl(this);
            return;
        }
        var show = ViewTiny_ItemShow.Instance;
        show.ActJudge = _ => OnClosed(again: false);
        show.m_btnSure.SetText("_Btn_Again");
        show.Init(draw.m_strItemID, draw.m_iItemCount, 0, draw.m_strItemAttr, ItemShow.Shop);
        show.Open();

        void OnClosed(bool again)
        {
            RoleValueCtrl.PlayFireWork(false);
            OnCloseRewardView();
            if (again)
                OnClickOnce(playAnim: false);
        }
    }

    void _LuckyOver_Ten(List<GeneralProp> items)
    {
        m_viewList = ViewTiny_ItemList10.Instance;
        if (m_CurrChestType == ChestType.King)
            m_viewList.OpenKingBox(this, items);
        else
            m_viewList.OpenSilverBox(this, items);
    }
}
