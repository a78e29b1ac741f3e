/// <summary>The player's tanks and kept fish. Growth is never stored: it follows from the server time.</summary>
public partial class UserAquaData : StandardDataBase
{
    public const int FullyGrown = 100;

    /// <summary>The owned tanks, in the order of their purchase or last enlargement.</summary>
    public readonly List<string> m_ListUser = [];
    /// <summary>A record for every tank, owned or not.</summary>
    public readonly List<FishingAquarium> m_ListData = [];
    public string m_strMainAquaID = "";

    /// <summary>Fish grow at the pace of the tank on screen, wherever they live.</summary>
    static float GrowthBonus => PaceOf(Data_AquaCur.m_CurrData);

    static IEnumerable<string> FirstSizes => GameData.ListAquarium.DistinctBy(row => row.m_strAquaBaseID).Select(row => row.m_strAquaID);

    public static int GrowthPercent(FishingAquaFish fish)
    {
        int minutes = GrownMinutes(fish, GrowthBonus);
        return minutes < fish.MinutesToGrow ? (int)(minutes * 100f / fish.MinutesToGrow) : FullyGrown;
    }

    /// <summary>
    /// In its new tank a fish is at least as far as it was in the old one, or as far as its whole life would have brought it there.
    /// So a slower tank takes nothing from it, and moving to and fro brings no more than the fastest.
    /// </summary>
    public static void KeepGrowth(FishingAquaFish fish, string from, string to)
    {
        int grown = GrownMinutes(fish, PaceOf(GameData.GetAquarium(from)));
        float pace = PaceOf(GameData.GetAquarium(to));
        int minutes = (int)(grown / pace);
        if ((int)(minutes * pace) < grown)
            minutes++;
        var since = VemuUtil.ServerDateTime - new TimeSpan(0, minutes, Age(fish).Seconds);
        fish.m_strFishMoveDate = VemuUtil.DateToStr(since < fish.KeptSince ? since : fish.KeptSince);
    }

    public void Write(JSONObject json) => DataToJson(json);

    /// <summary>A new player owns the first tank of the table.</summary>
    public void SetDefaultData()
    {
        m_ListData.Clear();
        m_ListData.AddRange(FirstSizes.Select(id => new FishingAquarium { m_strAquaID = id }));
        m_ListUser.Clear();
        m_ListUser.AddRange(m_ListData.Take(1).Select(tank => tank.m_strAquaID));
        m_strMainAquaID = m_ListUser.FirstOrDefault("");
    }

    public List<string> GetUserAqua() => m_ListUser;

    public List<FishingAquaFish>? GetAquaData(string strAqua) => Tank(strAqua)?.m_listAquaFish;

    public int FishCount(string id) => GetAquaData(id)?.Count ?? 0;

    public int GetAquaMaxSize(string strAquariumID) => GameData.GetAquarium(strAquariumID)?.m_iMaxCount ?? 0;

    public bool IsFullCurAqua(string strAquariumID) => FishCount(strAquariumID) >= GetAquaMaxSize(strAquariumID);

    public bool IsFullAqua() => m_ListUser.TrueForAll(IsFullCurAqua);

    /// <summary>Whether the player owns this tank in any size.</summary>
    public bool IsUserInclude(string strAqua) => BaseOf(strAqua) is { } tank && m_ListUser.Exists(owned => BaseOf(owned) == tank);

    /// <summary>The main tank, else the first owned one with room; empty when all are full.</summary>
    public string GetAquaForLandingFish(out int iAquaCurSize, out int iAquaMaxSize)
    {
        var withRoom = m_ListUser.FindAll(id => Tank(id) != null && !IsFullCurAqua(id));
        string chosen = withRoom.Contains(m_strMainAquaID) ? m_strMainAquaID : withRoom.FirstOrDefault("");
        (iAquaCurSize, iAquaMaxSize) = (FishCount(chosen), GetAquaMaxSize(chosen));
        return chosen;
    }

    public void AddFish(string strAqua, FishingAquaFish objFishingAqua)
    {
        if (GetAquaData(strAqua) is not { } fishes)
            return;
        objFishingAqua.m_strAquaID = strAqua;
        fishes.Add(objFishingAqua);
    }

    public void RemoveFish(string strAqua, FishingAquaFish objFish) => GetAquaData(strAqua)?.Remove(objFish);

    public void BuyAqua(string strAqua) => m_ListUser.Add(strAqua);

    public void SetMainAqua(string strAqua)
    {
        m_strMainAquaID = strAqua;
        User.SaveX_Aqua();
    }

    public string GetNextAquaID(string strAqua) => $"{strAqua[..^2]}{int.Parse(strAqua[^2..]) + 1:00}";

    /// <returns>The tank's new id; empty when there is no such tank.</returns>
    public string IncreaseAquaSize(string strAqua)
    {
        if (Tank(strAqua) is not { } tank)
        {
            Journal.Write("UserAquaData  IncreaseAquaSize strNextAqua == null ", Severity.Error);
            return "";
        }
        tank.m_strAquaID = GetNextAquaID(strAqua);
        if (m_strMainAquaID == strAqua)
            m_strMainAquaID = tank.m_strAquaID;
        m_ListUser.Remove(strAqua);
        m_ListUser.Add(tank.m_strAquaID);
        return tank.m_strAquaID;
    }

    /// <summary>What the fish in a slot is worth now (in jewels when bCash), and its growth in percent. False for an empty slot.</summary>
    public bool GetFishMoney(string strCurAqua, int nIndex, out bool bCash, out int nFishMoney, out int nPro)
    {
        (bCash, nFishMoney, nPro) = (false, 0, 0);
        if (FishAt(strCurAqua, nIndex) is not { } fish)
            return false;
        nPro = GrowthPercent(fish);
        (bCash, nFishMoney) = Worth(fish, nPro);
        return true;
    }

    public static (bool InJewels, int Amount) WorthWhenGrown(FishingAquaFish fish) => Worth(fish, FullyGrown);

    /// <summary>Its worth when fully grown.</summary>
    public void GetTotalMoney(string strCurAqua, int nIndex, out bool bCash, out int nTotalMoney) =>
        (bCash, nTotalMoney) = FishAt(strCurAqua, nIndex) is { } fish ? WorthWhenGrown(fish) : (false, 0);

    /// <summary>The time to full growth; -1 and -1 for a grown fish. False for an empty slot.</summary>
    public bool GetCurTimeLeft(string strCurAqua, int nIndex, out int nLeftMin, out int nLeftSecond)
    {
        (nLeftMin, nLeftSecond) = (-1, -1);
        if (FishAt(strCurAqua, nIndex) is not { } fish)
            return false;
        var age = Age(fish);
        int minutesLeft = (int)MathF.Ceiling(fish.MinutesToGrow * (1 / GrowthBonus)) - (int)age.TotalMinutes;
        if (minutesLeft > 0)
            (nLeftMin, nLeftSecond) = (minutesLeft - 1, 60 - age.Seconds);
        return true;
    }

    public bool IsMaxFish(string strCurAqua, int nID) => FishAt(strCurAqua, nID) is { } fish && GrowthPercent(fish) == FullyGrown;

    public int GetMaxFishCount(string strCurAqua)
    {
        int grown = 0;
        for (int slot = Math.Min(FishCount(strCurAqua), GetAquaMaxSize(strCurAqua)) - 1; slot >= 0; slot--)
            if (IsMaxFish(strCurAqua, slot))
                grown++;
        return grown;
    }

    protected override void Map(SavedKeys keys)
    {
        string owned = string.Concat(m_ListUser.Select(id => id + ","));
        keys.Map("User", ref owned);
        keys.Map("MainAqua", ref m_strMainAquaID);
        keys.Map("Data", m_ListData);
        if (keys.IsReading)
            m_ListUser.AddRange(owned.Split(',').Where(id => id.Length > 1));
    }

    FishingAquarium? Tank(string id)
    {
        foreach (var tank in m_ListData)
            if (tank.m_strAquaID == id)
                return tank;
        return null;
    }

    FishingAquaFish? FishAt(string id, int slot) => GetAquaData(id)?.ElementAtOrDefault(slot);

    static string? BaseOf(string id) => GameData.GetAquarium(id)?.m_strAquaBaseID;

    static float PaceOf(Data_Aquarium? tank) => tank?.m_fGrowthBonus ?? 1;

    static int GrownMinutes(FishingAquaFish fish, float pace) => (int)((int)Age(fish).TotalMinutes * pace);

    static TimeSpan Age(FishingAquaFish fish) =>
        TimeSpan.FromTicks(Math.Max((VemuUtil.ServerDateTime - fish.GrowsSince).Ticks, 0));

    /// <summary>A fish that the table no longer knows has no price in jewels, and pays gold.</summary>
    static (bool InJewels, int Amount) Worth(FishingAquaFish fish, int percent)
    {
        if (percent == FullyGrown && !fish.m_bIsGoldBoos && GameData.GetFish(fish.m_strFishID) is { } row)
            return (true, row.m_iGrowthCompleteCash);
        return (false, fish.m_iGoldFish + Math.Max((int)(fish.m_iGrowMax * (fish.m_iGoldFishNeedGrow * (percent / 100f))), 0));
    }
}
