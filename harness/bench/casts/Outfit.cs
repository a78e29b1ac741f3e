/// <summary>The set that is recommended at a place, as a player has it on arriving there.</summary>
public sealed record Outfit(int Pair, int Line, int Level, int Upgrade = 3)
{
    const int Uses = 20, Energy = 50;

    /// <summary>One for each place, and the best there is as one step beyond the last.</summary>
    public static readonly Outfit[] Steps =
    [
        new(1, 1, 1), new(3, 3, 4), new(7, 4, 5), new(8, 6, 7), new(9, 5, 11), new(11, 7, 16),
        new(12, 9, 21), new(13, 10, 26), new(22, 8, 31), new(24, 14, 38), new(23, 13, 46),
    ];

    /// <summary>Takes the place of all that the player owns and has earned.</summary>
    public void PutOn()
    {
        foreach (var item in Player.m_listProp.FindAll(item => !PropCommon.m_arrDefaultProp.Contains(item.m_strPropID)))
            User.DeleteItem(item.m_nPropUID);
        // Halfway, for the game refuses to save less experience than the sample player began with.
        Player.m_iExp = (GameData.GetMinExp(Level) + GameData.GetMinExp(Level + 1)) / 2;
        Player.m_nLevel = Level;
        Player.m_nEnergy = Energy;
        foreach (string id in (string[])[$"Rod_{Pair:0000}_01", $"Sr_{Pair:0000}_01", $"Line_{Line:0000}_01", "Bait_0001_01"])
        {
            if (User.FindItem(id) == null)
                User.AddItem_Enhance(new GeneralProp { m_strPropID = id, m_nCount = Uses, m_nUpgrade = UserInfo.IsRodOrReel(id) ? Upgrade : 0 });
            if (User.EquipItem(User.FindItem(id)!.m_nPropUID) == null)
                throw new InvalidOperationException($"Level {Level} is too low for {id}.");
        }
        EquipInfo.ResetEquipAttrSet();
        InGameCoreCtrl.Instance.ReloadTackle();
    }
}
