using static FishingResGacha;

// Chest draws. The screen has drawn the items; a frame after its call they are paid for and handed over.
public partial class StandardTrade
{
    public const int TenDraws = 10;
    /// <summary>The open counters fall from 121, through a band of 40 for each level band.</summary>
    public const int FirstBandTop = 121, OpensPerBand = 40;
    // Every paid draw comes with one of these.
    const string SilverBonus = "Bait_0100_01", KingBonus = "Line_0011_01";

    public bool canOpenKingChest, canOpenSilverChest;

    /// <summary>The highest open counter of the player's level band.</summary>
    public static int OpenCounterTop => FirstBandTop - LevelBand.Pick(0, 1, 2) * OpensPerBand;

    /// <summary>The chest screen while it is open; asking for it at another time would build it.</summary>
    static ViewTiny_Chest? ChestScreen => UISceneManager.IsTreasureChest ? ViewTiny_Chest.Instance : null;

    public void Judge_TreasureChest(FishingReqGacha req, ActionGeneric<FishingResGacha>? callBack, ActionDefault? actCancel = null, bool freeCopperChest = false) =>
        StartRoutine(_JudgeTreasureChest(req, callBack, freeCopperChest));

    /// <summary>Ten draws of the king chest.</summary>
    public void Judge_TreasureChest10(FishingReqGacha[] reqArr, ActionGeneric<FishingResGacha, List<GeneralProp>>? callBack, ActionDefault? actCancel = null) =>
        StartRoutine(_JudgeTreasureChest10(ChestType.King, reqArr, callBack));

    public void VeMu_SilverChestTen(FishingReqGacha[] reqArr, ActionGeneric<FishingResGacha, List<GeneralProp>>? callBack, ActionDefault? actCancel = null) =>
        StartRoutine(_JudgeTreasureChest10(ChestType.Silver, reqArr, callBack));

    /// <summary>Whether the king or the silver chest sells draws, one or ten at once.</summary>
    public static bool Sells(ChestType chest, int draws) =>
        (chest == ChestType.King ? Player.m_iKingChestNum : Player.m_iSilverChestNum) > OpenCounterTop - OpensPerBand || OwesFirstTen(chest, draws);

    public void ChestOpenNumCtrl()
    {
        int top = OpenCounterTop;
        canOpenKingChest = Player.m_iKingChestNum <= top && Player.m_iKingChestNum > top - OpensPerBand;
        canOpenSilverChest = Player.m_iSilverChestNum <= top && Player.m_iSilverChestNum > top - OpensPerBand;
    }

    Steps _JudgeTreasureChest(FishingReqGacha req, ActionGeneric<FishingResGacha>? done, bool free)
    {
        yield return NextFrame;
        var res = new FishingResGacha();
        using (UserInfo.OneTrade())
        {
            res.m_iReturnCode = free ? TradeAnswer.Success : PayOneDraw(req);
            if (!res.IsCodeFail)
                GiveDrawn(req);
            // The screen tells the quests: the one that gave the key must not lose its chest.
            done?.Invoke(res);
        }
    }

    Steps _JudgeTreasureChest10(ChestType chest, FishingReqGacha[] draws, ActionGeneric<FishingResGacha, List<GeneralProp>>? done)
    {
        yield return NextFrame;
        var res = new FishingResGacha();
        List<GeneralProp> granted = [];
        using (UserInfo.OneTrade())
        {
            // The first draw may be an extra one with a price of its own.
            res.m_iReturnCode = PayOpens(chest, draws[1], TenDraws);
            if (!res.IsCodeFail)
            {
                granted.AddRange(draws.Select(GiveDrawn));
                AfterTenDraws(chest);
            }
            done?.Invoke(res, granted);
        }
    }

    /// <summary>In the first currency that the request names.</summary>
    int PayOneDraw(FishingReqGacha req) => req switch
    {
        { m_iCopperKeyPrice: > 0 } => PayKeys(GameData.CopperKey, Player.m_iBoxKey_Copper, req.m_iCopperKeyPrice, ReturnCode_Fail_NotEnough_GachaTicket),
        { m_iGoldKeyPrice: > 0 } => PayKeys(GameData.SilverKey, Player.m_iBoxKey_Silver, req.m_iGoldKeyPrice, ReturnCode_Fail_NotEnough_GachaGoldTicket),
        { m_iJewelKeyPrice: > 0 } => PayKeys(GameData.KingKey, Player.m_iBoxKey_King, req.m_iJewelKeyPrice, ReturnCode_Fail_NotEnough_GachaCashTicket),
        { m_iGoldPrice: > 0 } => PayOpens(ChestType.Silver, req, 1),
        { m_iCashPrice: > 0 } => PayOpens(ChestType.King, req, 1),
        _ => 0,
    };

    static int PayKeys(string keyId, int held, int price, int shortage)
    {
        if (held < price)
            return shortage;
        User.AddKeys(keyId, -price);
        return TradeAnswer.Success;
    }

    /// <summary>The king chest takes jewels, the silver chest gold. One or ten draws count as one open.</summary>
    int PayOpens(ChestType chest, FishingReqGacha req, int draws)
    {
        bool king = chest == ChestType.King;
        int gold = king ? 0 : req.m_iGoldPrice, jewels = king ? req.m_iCashPrice : 0;
        ChestOpenNumCtrl();
        bool left = king ? canOpenKingChest : canOpenSilverChest;
        if (!left && !OwesFirstTen(chest, draws))
            return ReturnCode_Fail_NotEnough_ChestNum;
        if (Player.m_nGold < gold)
            return ReturnCode_Fail_NotEnough_Gold;
        if (Player.m_nJewel < jewels)
            return ReturnCode_Fail_NotEnough_Cash;

        Charge(gold, jewels, DrawCode(king, draws));
        if (left && king)
            Player.m_iKingChestNum--;
        else if (left)
            Player.m_iSilverChestNum--;
        S_Reward.Judge(S_Reward.Line(king ? KingBonus : SilverBonus, draws));
        return TradeAnswer.Success;
    }

    /// <summary>The trophy for ten at once stays within reach: who has not won it can buy one ten when no open is left.</summary>
    static bool OwesFirstTen(ChestType chest, int draws) =>
        draws == TenDraws && (chest == ChestType.King ? UserInfo.PlayData.m_nKingBoxTenSuc : UserInfo.PlayData.m_nSliverBoxTenSuc) == 0;

    /// <summary>Ten king draws name the coupon that lowered their price, and count only at the chests.</summary>
    static string DrawCode(bool king, int draws)
    {
        string code = $"{(king ? "kingbox" : "SliverBox")}-{draws}";
        if (TakeAgainFlag(draws))
            return code + "-again";
        if (!king || draws != TenDraws)
            return code;
        var screen = ChestScreen;
        if (screen == null)
            return "";
        return screen.m_currCouponBoxData == null ? code : $"{code}_{screen.m_currCouponBoxData.m_strID}";
    }

    static bool TakeAgainFlag(int draws)
    {
        var screen = ChestScreen;
        if (screen == null)
            return false;
        ref bool flag = ref draws == TenDraws ? ref screen.bChestTenAgain : ref screen.bChestOneAgain;
        bool again = flag;
        flag = false;
        return again;
    }

    /// <returns>The drawn item as the result list shows it: a stack's UID with only the drawn count.</returns>
    static GeneralProp GiveDrawn(FishingReqGacha draw)
    {
        var stack = UserInfo.IsRodOrReel(draw.m_strItemID) ? null : User.FindItem(draw.m_strItemID);
        long uid = stack?.m_nPropUID ?? User.RandomTestUID();
        GeneralProp Drawn() => new() { m_nPropUID = uid, m_strPropID = draw.m_strItemID, m_nCount = draw.m_iItemCount, m_strAttr = draw.m_strItemAttr ?? "" };
        User.AddItem_Enhance(Drawn());
        UserInfo.Save();
        return Drawn();
    }

    static void AfterTenDraws(ChestType chest)
    {
        if (chest == ChestType.Silver)
        {
            AchievementInfo.RefreshAchvSliverBoxTen();
            return;
        }
        AchievementInfo.RefreshAchvKingBoxTen();
        var screen = ChestScreen;
        if (screen != null && screen.m_currCouponBoxData != null)
            RefreshCouponNum(screen.m_currCouponBoxData.m_strID);
    }

    /// <summary>One coupon lowered the price, so one is used up, however many of its kind the player holds.</summary>
    static void RefreshCouponNum(string couponId)
    {
        if (User.DirtyData().Find(held => held.m_strCouponID == couponId) is { } coupon)
            coupon.m_iCouponNum--;
        // Here, so that a spent one is gone from the save of this very trade.
        User.DirtyData();
    }
}
