/// <summary>The one door through which screens and the match change the player's values and ask for a fish. It answers at once.</summary>
public partial class MsgManager : SingletonClass<MsgManager>
{
    /// <summary>
    /// Lure and bread bonuses come in percent, those of rod and reel as fractions; dividing by this
    /// brings them to one scale.
    /// </summary>
    const float Percent = 100;
    const string NoReward = "0";

    static LocalMsg Local => LocalMsg.Instance;

    public bool AddGold(string strReason, int nAdd) => Local.AddGold(nAdd);

    public bool AddJewel(string strReason, int nAdd) => Local.AddCash(nAdd);

    public bool AddEnergy(string strReason, int nAdd) => Local.AddEnergy(nAdd);

    public void CorrectGold() => Local.CorrectGold();

    public bool AddExp(int nAdd) => Local.AddExp(nAdd);

    public bool SetLevel(int nLevel) => Local.SetLevel(nLevel);

    /// <summary>
    /// Sums the equipment's bonuses into two fractions. Rod and reel at 0.05, a lure at 4 and bread
    /// at 3 make 0.12 for rarity, which GetRate turns into step 12 of its table before any casting
    /// adjustment. The callback has run by the time this returns.
    /// </summary>
    public void RequestFish(ActionGeneric<ResData_TryFish> callback)
    {
        var loadout = EquipInfo.GetCurEquip;
        var slots = Player.m_EquipOnEquip;
        float rare = loadout.m_fRodReelRareAdd + loadout.m_fLureRareAdd / Percent + loadout.m_fBreadRare / Percent;
        float big = loadout.m_fRodReelWeightAdd + loadout.m_fLureWeightAdd / Percent + loadout.m_fBreadWeightAdd / Percent;
        Local.RequestFish(new ReqFishData(slots.m_nRodUID, slots.m_nReelUID, slots.m_nBaitUID, rare, big), callback);
    }

    /// <summary>Takes jewels (bCash) or gold and then delivers, as one trade. A shortage is answered only by its prompt.</summary>
    public void SpendMoney(string strReason, bool bCash, int nPrice, ActionDefault? OKCall)
    {
        // A price equal to the balance leaves 0 missing and goes through. On a shortage nothing is
        // charged and OKCall does not run.
        int missing = nPrice - (bCash ? LocalMsg.Jewel : LocalMsg.Gold);
        if (missing > 0)
        {
            if (bCash)
                PreStart.Instance.VeMu_JewelMark(missing);
            else
                PreStart.Instance.VeMu_GoldMark();
            return;
        }
        using (UserInfo.OneTrade())
        {
            // Both balances are called, one of them with zero: a price of 30 jewels adds -30
            // jewels and 0 gold. The charge comes before OKCall, so the goods are handed over with
            // the new balance already in place.
            AddJewel(strReason, bCash ? -nPrice : 0);
            AddGold(strReason, bCash ? 0 : -nPrice);
            UserInfo.Save();
            OKCall?.Invoke();
        }
    }

    /// <summary>Reports a purchase of jewels, if the analytics service has a number for that way to pay.</summary>
    public void Evt_PaySuccess(string itemType, string itemName, double rmb, bool isSanWangPay, double diamond)
    {
        // The way to pay becomes a number through getPayTypeOrder; 0 means that there is none, and
        // nothing is sent.
        var types = SingleAndroidPluginSdk.Instance;
        if (getPayTypeOrder(isSanWangPay ? $"{types.EPayTypeSanWang}" : $"{types.EPayTypeOnline}") is not 0 and var source)
            UmengSDK.Instance.CashBuyJewel(rmb, source, diamond);
    }

    /// <summary>
    /// Names must match exactly, in lower case. Null and unlisted names give 0, which
    /// Evt_PaySuccess takes as a reason not to report, so 0 must not be given to a real way to pay.
    /// </summary>
    public static int getPayTypeOrder(string? payType) => payType switch
    {
        "mm" => 5,
        "union" => 6,
        "telcom" => 7,
        "qihoo" => 21,
        "oppo" => 22,
        "uc" => 23,
        "mi" => 24,
        "anzhi" or "match" => 25,
        _ => 0,
    };

    /// <summary>
    /// The delivery runs inside SpendMoney's trade and only after the charge, so a shortage means
    /// no energy, no callback and no report.
    /// </summary>
    public void BuyEnergy(int nAdd, int nPrice, ActionDefault? CallBack) => SpendMoney("", bCash: true, nPrice, () =>
    {
        Local.AddEnergy(nAdd);
        CallBack?.Invoke();
        ReportSpent(bCash: true, nPrice, "CashBuyEneryUse");
    });

    public void BuyGold(int nAddGold, int nPrice, ActionDefault? CallBack, string? dataeyestr = null) => SpendMoney("", bCash: true, nPrice, () =>
    {
        // AddGold stops at LocalMsg.MostGold, so close to that limit less than nAddGold arrives.
        Local.AddGold(nAddGold);
        CallBack?.Invoke();
    });

    public void BuyAqua(string strAquaID, bool bCash, int nPrice, ActionDefault? OkCall) => SpendMoney("", bCash, nPrice, () =>
    {
        Local.BuyAqua(strAquaID);
        // Runs once the tank has been added and saved, so the callback can already count on it.
        OkCall?.Invoke();
        ReportSpent(bCash, nPrice, "BuyAquaUse");
    });

    /// <param name="OkCall">Gets the id of the enlarged tank.</param>
    public void IncreaseAquaSize(string strAquaID, bool bCash, int nPrice, ActionGeneric<string>? OkCall) => SpendMoney("", bCash, Math.Max(nPrice, 0), () =>
    {
        string enlarged = Local.IncreaseAquaSize(strAquaID);
        OkCall?.Invoke(enlarged);
        // The floor at zero matches the one in the charge. Without it SpendMoney would pay out on
        // a negative price: -5 would add 5.
        ReportSpent(bCash, Math.Max(nPrice, 0), "IncreaseAquaUse");
    });

    /// <summary>
    /// The caller works out both totals; they are not checked against the fish in ListIndex.
    /// Removal and payment share one trade.
    /// </summary>
    public void SaleAllFish(string strAqua, List<int> ListIndex, int nTotalGold, int nTotalCash)
    {
        using (UserInfo.OneTrade())
        {
            Local.SaleAllFish(strAqua, ListIndex);
            Local.AddGold(nTotalGold);
            Local.AddCash(nTotalCash);
        }
        // Income is reported with positive sums, where ReportSpent sends negative ones.
        GoUtil.Money(nTotalGold, nTotalCash, "SaleFish");
    }

    public void ChangeFishPos(string strCurAqua, int nIndex, string strNewAqua, out bool bRet) => Local.ChangeFishPos(strCurAqua, nIndex, strNewAqua, out bRet);

    /// <summary>The tank that a landed fish would go into; empty when all are full.</summary>
    public string GetPutAquaID() => Local.GetPutAquaID();

    public void RequesetPutAqua(string strID, FishingAquaFish objAquaFish) => Local.RequesetPutAqua(strID, objAquaFish);

    public void SetMainAqua(string strAquaID)
    {
        Preferences.Set("mainID", strAquaID);
        Local.SetMainAqua(strAquaID);
    }

    /// <summary>Grants an achievement's reward and notes the claim.</summary>
    public void RequestAchieve(ReqData_SomeEvtReward req, ActionDefault? res)
    {
        // An unknown achievement ends here, without reward, sound or callback.
        if (GameData.GetAchivData(req.m_strEventID) is not { } row)
            return;
        // Lasts to the end of the method, so reward, callback and claim fall into one trade.
        // S_Reward.Judge opens its own inside it, so trades have to bear nesting.
        using var trade = UserInfo.OneTrade();
        // Without a reward the callback is not called either, but the chest still sounds and the
        // claim is noted.
        if (row.m_strRewardId != NoReward)
        {
            var reward = S_Reward.Line(row.m_strRewardId, row.m_nRewardNum);
            S_Reward.Judge(reward);
            if (reward.m_eRewardType is RewardType.gold or RewardType.jewel)
            {
                VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.GetJewelGold);
                // The minus turns spending into income: 50 jewels go in as a price of -50 and come
                // out as +50.
                ReportSpent(reward.m_eRewardType == RewardType.jewel, -reward.m_iCount, "AchieveGet");
            }
            // Runs before the claim is noted below, so a callback that reads m_listAchvDone does
            // not find this one yet.
            res?.Invoke();
        }
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.ChestOpen);
        Player.m_listAchvDone.Add(new GeneralKV { m_strID = row.m_strCjId });
    }

    /// <summary>
    /// The first amount is gold and the second jewels: a price of 30 jewels is sent as 0 and -30.
    /// </summary>
    static void ReportSpent(bool bCash, int price, string why) => GoUtil.Money(bCash ? 0 : -price, bCash ? -price : 0, why);
}
