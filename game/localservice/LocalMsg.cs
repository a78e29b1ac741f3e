/// <summary>Answers the requests of <see cref="MsgManager"/> in this process. Callers check balances first.</summary>
public partial class LocalMsg : SingletonClass<LocalMsg>
{
    public const int MostGold = 1_000_000_000;
    const int GoldAfterNonsense = 50_000;

    public static int Gold => Player.m_nGold;
    public static int Jewel => Player.m_nJewel;
    public static int Energy => Player.m_nEnergy;
    public static int ChristmasEnergy => Player.m_nChristmasEnergy;

    static UserAquaData Tanks => UserInfo.AquaData;

    /// <summary>
    /// The result tells whether a change was asked for, not whether the balance moved: at the limit
    /// a gain still answers true. There is no floor at zero, so a caller that spends has to check
    /// the balance first.
    /// </summary>
    public bool AddGold(int nAdd)
    {
        // What goes beyond would count as nonsense, and take the rest with it.
        Player.m_nGold = Math.Min(Sum(Gold, nAdd), MostGold);
        return nAdd != 0;
    }

    /// <summary>A purse that no play could have filled, or a debt, gives way to a modest sum.</summary>
    public void CorrectGold()
    {
        // Zero and exactly MostGold are kept; -1 becomes 50,000.
        if (Gold is < 0 or > MostGold)
            Player.m_nGold = GoldAfterNonsense;
    }

    public bool AddCash(int nAdd)
    {
        // Jewels have no limit of their own. Sum works in long and stops at the ends of int, so
        // int.MaxValue - 5 plus 10 gives int.MaxValue.
        Player.m_nJewel = Sum(Jewel, nAdd);
        return nAdd != 0;
    }

    public bool AddEnergy(int nAdd)
    {
        Player.m_nEnergy = Sum(Energy, nAdd);
        return true;
    }

    public bool AddChristmasEnergy(int nAdd)
    {
        Player.m_nChristmasEnergy = Sum(ChristmasEnergy, nAdd);
        return true;
    }

    public bool AddExp(int nAdd)
    {
        Player.m_iExp = Sum(Player.m_iExp, nAdd);
        return true;
    }

    public bool SetLevel(int nLevel)
    {
        User.SetLevel(nLevel);
        return true;
    }

    public long RandomTestUID() => User.RandomTestUID();

    /// <summary>
    /// Only names a tank. Nothing is stored until RequesetPutAqua is called with an id and the
    /// fish.
    /// </summary>
    public string GetPutAquaID() => Tanks.GetAquaForLandingFish(out _, out _);

    public void RequesetPutAqua(string strAquaID, FishingAquaFish objAquaFish)
    {
        Tanks.AddFish(strAquaID, objAquaFish);
        User.SaveX_Aqua();
    }

    public void SetMainAqua(string strAquaID) => Tanks.SetMainAqua(strAquaID);

    /// <summary>
    /// Takes no payment: MsgManager.BuyAqua calls it from SpendMoney, after the charge.
    /// </summary>
    public bool BuyAqua(string strAquaID)
    {
        Tanks.BuyAqua(strAquaID);
        User.SaveX_Aqua();
        RenwuSystemManager.Instance.UpdateQuest_AquaBuy(strAquaID);
        return true;
    }

    /// <summary>
    /// The quest is told the id that was passed in, while the caller gets the one that the tanks
    /// return, so the two must not be mixed up.
    /// </summary>
    public string IncreaseAquaSize(string strAquaID)
    {
        string enlarged = Tanks.IncreaseAquaSize(strAquaID);
        User.SaveX_Aqua();
        RenwuSystemManager.Instance.UpdateQuest_AquaAddSlot(strAquaID);
        return enlarged;
    }

    /// <summary>
    /// Pays nothing itself; MsgManager.SaleAllFish adds the money. An unknown tank loses no fish,
    /// yet the answer is still true.
    /// </summary>
    public bool SaleAllFish(string strAqua, List<int> ListIndex)
    {
        // Slots are turned into fish before the first removal, since each removal shifts the slots
        // behind it. Slots 1 and 2 of A, B, C, D name B and C, and leave A and D. A slot listed
        // twice counts once.
        if (Tanks.GetAquaData(strAqua) is { } fishes)
            fishes.RemoveAll(ListIndex.Select(slot => fishes[slot]).ToHashSet().Contains);
        User.SaveX_Aqua();
        return true;
    }

    public void ChangeFishPos(string strCurAqua, int nIndex, string strNewAqua, out bool bRet)
    {
        // A slot outside the tank gives null instead of throwing, and the move is then refused
        // like one into a full or unknown tank.
        var fish = Tanks.GetAquaData(strCurAqua)?.ElementAtOrDefault(nIndex);
        bRet = false;
        if (fish == null || Tanks.GetAquaData(strNewAqua) == null || Tanks.IsFullCurAqua(strNewAqua))
            return;
        bRet = true;
        // Gets both tank ids before the fish changes place. All refusals lie above, so once the
        // move starts no check can stop it between adding and removing.
        UserAquaData.KeepGrowth(fish, strCurAqua, strNewAqua);
        Tanks.AddFish(strNewAqua, fish);
        Tanks.RemoveFish(strCurAqua, fish);
        User.SaveX_Aqua();
    }

    /// <summary>A fortune stops at the largest number; it does not turn into a debt.</summary>
    static int Sum(int balance, int change) => int.CreateSaturating((long)balance + change);
}
