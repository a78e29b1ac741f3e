// A save and the tables may be of different releases.
public partial class UserAquaData
{
    public override void CompatibleHistoryJson(JSONObject json) => Map(SavedKeys.ReadingOld(json));

    /// <summary>Takes every fish's stars from the table anew.</summary>
    public void JianRongStars()
    {
        foreach (var fish in m_ListData.SelectMany(tank => tank.m_listAquaFish))
            if (GameData.GetFish(fish.m_strFishID) is { } row)
                fish.m_nAquaFishUID = row.m_iRareRate;
    }

    /// <summary>
    /// Afterwards every tank of the table has one record in a size that exists, and the main tank is an owned one.
    /// No fish is lost: those without a home crowd into the main tank.
    /// </summary>
    public void FitToTables()
    {
        var owned = m_ListUser.Select(NearestSize).OfType<string>().OrderDescending().DistinctBy(TankId.Tank).ToList();
        var inOrder = m_ListUser.Select(id => owned.Find(size => TankId.Same(size, id))).OfType<string>().Distinct().ToList();
        m_ListUser.Clear();
        m_ListUser.AddRange(inOrder.DefaultIfEmpty(GameData.ListAquarium[0].m_strAquaID));
        m_strMainAquaID = OwnedSize(m_strMainAquaID) ?? m_ListUser[0];

        var saved = m_ListData.ToList();
        m_ListData.Clear();
        m_ListData.AddRange(FirstSizes.Select(id => new FishingAquarium { m_strAquaID = OwnedSize(id) ?? id }));
        foreach (var old in saved)
        {
            var home = Tank(OwnedSize(old.m_strAquaID) ?? m_strMainAquaID)!;
            home.m_listAquaFish.AddRange(old.m_listAquaFish);
            home.m_nAquaGradeUp = Math.Max(home.m_nAquaGradeUp, old.m_nAquaGradeUp);
        }
    }

    string? OwnedSize(string id) => m_ListUser.Find(owned => TankId.Same(owned, id));

    /// <summary>Itself, or the largest size below it; null for a tank that is no more.</summary>
    static string? NearestSize(string id) =>
        GameData.ListAquarium.FindLast(row => TankId.Same(row.m_strAquaID, id) && string.CompareOrdinal(row.m_strAquaID, id) <= 0)?.m_strAquaID;
}
