/// <summary>What a new level brings: a higher energy cap, energy and jewels.</summary>
public static class LevelGift
{
    const string Reason = "升级";
    const int Jewels = 2;

    public static int Energy(int levelBefore) => Math.Clamp(levelBefore / 5, 2, 10) * 5 + 5;

    /// <summary>The caller raises the level before the next save, for the saved level tells which gifts have been given.</summary>
    public static void Give(int levelBefore)
    {
        UserInfo.DefaultEnergy = SaveData_UserInfo.EnergyCapAt(levelBefore + 1);
        MsgManager.Instance.AddEnergy(Reason, Energy(levelBefore));
        MsgManager.Instance.AddJewel(Reason, Jewels);
        GoUtil.Money(0, Jewels, "LevelUpGetCash");
    }
}
