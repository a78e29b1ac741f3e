/// <summary>The main saved record. Its setters are where a change of a balance becomes visible to the screens.</summary>
public partial class SaveData_UserInfo : StandardDataBase
{
    /// <summary>
    /// Both the starting value and the upper limit of the two chest counters.
    /// </summary>
    const int ChestOpensAtStart = 121;
    const int BetaJewels = 1000, BetaGold = 3000;
    const int EnergyCapBase = 73, EnergyCapPerLevel = 2;

    /// <summary>
    /// The set and the lists are created once and then filled in place; being readonly, they can be
    /// changed but not replaced.
    /// </summary>
    public readonly SaveData_EquipOnEquip m_EquipOnEquip = new();
    public readonly List<GeneralProp> m_listProp = [];
    public readonly List<FishingRecord> m_listRecord = [];
    public readonly List<FishingQuestParam> m_listQuestParam = [], m_listQuestDailyParam = [];
    public readonly List<BookCollectReward> m_listCollectReward = [];
    public readonly List<CouponQuanData> m_listCouponData = [];
    /// <summary>
    /// Five lists of the same type, told apart only by their keys in Map. Swapping two keys there
    /// would compile and mix up their contents.
    /// </summary>
    public readonly List<GeneralKV> m_listHandBook = [], m_listAchvDone = [], m_listEventComplete = [], m_listFirstEnter = [], m_listChallengeCtrl = [];

    public int m_nBagSlot;
    /// <summary>The fishing place to come back to, from 0.</summary>
    public int mapIndex;
    public float m_fExpPercent;
    /// <summary>Luck points of the first and second chest kind.</summary>
    public float m_fPointCount1, m_fPointCount2;
    public int m_iSignKeeypDay;
    /// <summary>0 ask again, 1 went to rate, 2 declined.</summary>
    public int m_iEvaluateState;
    /// <summary>Which of its two ways China Mobile bills this card by. It is not saved.</summary>
    public bool b_MobileTypeMMorCM;

    // What the quest guide asks for, and makes free.
    public string m_strBuyId = "", m_strUpGradeId = "", m_strOpenChestId = "";
    /// <summary>
    /// The -1 holds for a new record; a load replaces it with what is stored under t32.
    /// </summary>
    public int m_iUpGradeCount = -1;
    public bool m_bChestGuide, isDoneUpgrateQuest, m_bFirstShowGuideInGame, m_bCanRewardComponAtion;
    public string m_strComeAquaTime = "";

    // Offers.
    public int m_eFirstPayState, m_iActivityVersion, m_iSpecialRepairsTime;
    public bool m_bGiftBuy_GameFail_1, m_bGiftBuy_GameFail_16, m_bGiftBuy_GameFail_31;
    public bool m_GiftBuy_FristGift, m_GiftCanPop_NewPlayerGift, m_GiftBuy_TyrantGift, m_GiftBuy_TimeGift, m_GiftBuy_ExperienceGift;
    public bool m_CanOpenTenglGift, m_bViruZizoGift, m_bViruZizoTwoGift, m_bDuanWuGift, m_bGiftCheap, m_bGiftUnionMonth, m_bTimeChestAlreadyBuy;
    public string m_strExperiencePoppingDate = "";

    // Championships and chips.
    public string championshapeTime = "", chipLastUseTime = "", chipRefreshTime = "";
    public float championshapeWeight;
    public bool championshapeIsOpen, championshapeFirstOpen;
    public int championshapeUsedTimes, championshapeGettedAwards, championshapesBuyTimes, championshapesIntegral;
    public int chipStrLevel1, chipStrLevel2, chipStrLevel3, chipRefreshTimes, chipBaseHit, chipBaseCd, chipExtraHit;

    // Only carried from one save to the next.
    public bool m_TodaySign, m_bFirstChestBuy, m_bFirstStagePresent, m_GiftBuy_tyrantGift_6, m_GiftBuy_JewelGift, m_GiftComponAtion, m_bNewPlayerTag;
    public int m_iPlayedAdAmount, m_iPlayedEnergyAdAmount;
    public readonly SaveData_TimeQuest m_TimeQuest = new();

    /// <summary>
    /// Map reads and writes these directly. Other code changes them through the properties below,
    /// which apply the limits and tell the listeners.
    /// </summary>
    int _Level, _Exp, _Jewel, _Gold, _Energy, _ChristmasEnergy;
    int _iBoxKey_Copper, _iBoxKey_Silver, _iBoxKey_King;
    int _iKingChestNum = ChestOpensAtStart, _iSilverChestNum = ChestOpensAtStart;
    string _strdateLastTime = "", _strdateChristmasLastTime = "";
    /// <summary>
    /// May be empty until a getter or Map passes them through Dated.
    /// </summary>
    string _strLastSignDate = "", _strChallengeResetDate = "", _strTimeChestLastBuyDate = "", _strLastGuideEvaluateDate = "", _strLastPlayAdDate = "";

    /// <summary>
    /// Listeners receive the new balance as stored, after any floor, and not the difference.
    /// </summary>
    public event ActionGeneric<int>? OnGoldChange, OnJewelChange, OnExpChange, OnEnergyChange, OnEnergyChristmasChange, OnLevelChange;

    public int m_nGold { get => _Gold; set => Change(ref _Gold, value, OnGoldChange); }
    public int m_nJewel { get => _Jewel; set => Change(ref _Jewel, value, OnJewelChange); }
    public int m_iExp { get => _Exp; set => Change(ref _Exp, value, OnExpChange); }

    // The counters bar has one energy counter: it hears only of the pool that is in use.
    public int m_nEnergy
    {
        get => _Energy;
        // The new value is stored whichever pool is in use; with null as the event, it just goes
        // unannounced. From 5, a value of -3 stores 0, and 0 is what the listeners hear.
        set => Change(ref _Energy, value, TUI_WorldSphere.sm_bChristmasActivities ? null : OnEnergyChange, floor: 0);
    }

    public int m_nChristmasEnergy
    {
        get => _ChristmasEnergy;
        set => Change(ref _ChristmasEnergy, value, TUI_WorldSphere.sm_bChristmasActivities ? OnEnergyChristmasChange : null, floor: 0);
    }

    public int m_nLevel
    {
        get => _Level;
        set
        {
            // The cap is raised before the level is announced, so a listener that reads
            // UserInfo.DefaultEnergy already finds the one for the new level.
            if (value != _Level)
                UserInfo.DefaultEnergy = EnergyCapAt(value);
            Change(ref _Level, value, OnLevelChange);
        }
    }

    /// <summary>
    /// The key counts have no event for outside listeners; a change refreshes the marks through
    /// ChangeKeys.
    /// </summary>
    public int m_iBoxKey_Copper { get => _iBoxKey_Copper; set => ChangeKeys(ref _iBoxKey_Copper, value); }
    public int m_iBoxKey_Silver { get => _iBoxKey_Silver; set => ChangeKeys(ref _iBoxKey_Silver, value); }
    public int m_iBoxKey_King { get => _iBoxKey_King; set => ChangeKeys(ref _iBoxKey_King, value); }

    /// <summary>
    /// Counting down stops at 1, so 0 stays free to mean that no count is stored. No event is
    /// raised.
    /// </summary>
    public int m_iKingChestNum { get => _iKingChestNum; set => _iKingChestNum = Math.Clamp(value, 1, ChestOpensAtStart); }
    public int m_iSilverChestNum { get => _iSilverChestNum; set => _iSilverChestNum = Math.Clamp(value, 1, ChestOpensAtStart); }

    /// <summary>From when the energy refill counts.</summary>
    public string m_dateLastTime { get => _strdateLastTime; set => _strdateLastTime = OrToday(value); }
    /// <summary>
    /// An empty value becomes today on the server's clock, and not the default date that the
    /// properties below fall back to.
    /// </summary>
    public string m_dateChristmasLastTime { get => _strdateChristmasLastTime; set => _strdateChristmasLastTime = OrToday(value); }

    /// <summary>
    /// The setters of these five store the text as given. An empty one is replaced with the default
    /// date at the next read, and the replacement stays in the field.
    /// </summary>
    public string m_strLastSignDate { get => Dated(ref _strLastSignDate); set => _strLastSignDate = value; }
    public string m_strChallengeResetDate { get => Dated(ref _strChallengeResetDate); set => _strChallengeResetDate = value; }
    public string m_TimeChestLastBuyDate { get => Dated(ref _strTimeChestLastBuyDate); set => _strTimeChestLastBuyDate = value; }
    public string m_strLastGuideEvaluateDate { get => Dated(ref _strLastGuideEvaluateDate); set => _strLastGuideEvaluateDate = value; }
    public string m_strLastPlayAdDate { get => Dated(ref _strLastPlayAdDate); set => _strLastPlayAdDate = value; }

    /// <summary>
    /// Linear in the level: at level 20 it is 73 + 2 * 20 = 113.
    /// </summary>
    public static int EnergyCapAt(int level) => EnergyCapBase + EnergyCapPerLevel * level;

    /// <summary>A new player. The end of the load adds the starter tackle and takes the level from the experience.</summary>
    public void SetDefaultData()
    {
        // Goes through the properties, so screens that already listen hear the starting balances.
        m_iExp = 1;
        m_nEnergy = UserInfo.DefaultEnergy;
        m_nChristmasEnergy = UserInfo.DefaultChristmasEnergy;
        m_nBagSlot = UserInfo.SlotSizeMin;
        // One call supplies both dates, so the two refills start from the same moment.
        m_dateLastTime = m_dateChristmasLastTime = VemuUtil.GetDate8Now();
        SetDefaultChips();
        if (BetaMode.IsBeta)
            (m_nJewel, m_nGold) = (BetaJewels, BetaGold);
    }

    void SetDefaultChips()
    {
        chipStrLevel1 = chipStrLevel2 = chipStrLevel3 = 1;
        // Depends on championshapeIsOpen, which must have its final value before this call. In a
        // new record it is false, and the base hit is 0.
        chipBaseHit = championshapeIsOpen ? ChipData.baseHit : 0;
        chipBaseCd = ChipData.baseCd;
        chipExtraHit = ChipData.baseExtraHit;
    }

    /// <summary>
    /// Shared by the balances. An equal value ends here without an event. The default floor lets
    /// every int through; only the energy pools pass 0. The test uses the value before the floor,
    /// so setting -3 on a stored 0 still announces 0.
    /// </summary>
    static void Change(ref int stored, int value, ActionGeneric<int>? changed, int floor = int.MinValue)
    {
        if (value == stored)
            return;
        // Stored before anyone is told, so a listener that reads the property sees the new value.
        // As this is a reference to the field, a listener that sets the balance again also changes
        // what the later listeners receive.
        stored = Math.Max(value, floor);
        // A screen that fails must not stop a trade between its price and its goods.
        foreach (var listener in Delegate.EnumerateInvocationList(changed))
        {
            // The catch stands inside the loop, so after a failing listener the next ones are
            // still called. An event without listeners, or null, gives an empty loop.
            try { listener(stored); }
            catch (Exception error) { Journal.Write(error); }
        }
    }

    /// <summary>
    /// Borrows the equality test and the error handling of Change by passing the refresh as its
    /// only listener; the new count itself is not needed there.
    /// </summary>
    static void ChangeKeys(ref int stored, int value) => Change(ref stored, value, static _ =>
    {
        // Keys can change while there is no MarkMgr; the count is then stored without a refresh.
        if (MarkMgr.Instance == null)
            return;
        MarkMgr.Instance.RefreshMarkKeyInner();
        MarkMgr.Instance.RefreshMarkChestKey();
    });

    static string OrToday(string date) => string.IsNullOrEmpty(date) ? VemuUtil.ServerDateTime.ToString("yyyy/MM/dd") : date;

    /// <summary>
    /// Returns the field itself and not a copy, so Map can read into it or write from it, and the
    /// default date is kept once it has been filled in.
    /// </summary>
    static ref string Dated(ref string date)
    {
        if (string.IsNullOrEmpty(date))
            date = VemuUtil.DefaultDateStr;
        return ref date;
    }
}
