/// <summary>The client of the back end. There is none: the device's clock answers as the server's, and all reports are dropped.</summary>
public static class GoUtil
{
    /// <summary>Set when loading has ended; changes of equipment before that are not the player's.</summary>
    public static bool AfterInitEquip;

    /// <summary>Stores the time for the whole game and then calls back, in the next step.</summary>
    public static void TryServerTime(ActionGeneric<string>? actSetValue) => Errands.NextStep(() =>
    {
        string now = VemuUtil.DateToStr(Clock.Now);
        UserInfo.Instance.m_strNowTime = now;
        VemuUtil.UpdateServerTime(now);
        actSetValue?.Invoke(now);
    });

    public static void Money(int addGold, int addCash, string useWhy) { }
    public static void Evt(string key, string value = "") { }
    public static void LevelUp() { }
    public static void EquipChange(GeneralProp item) { }
    public static void Refit(string strEquipID, string strOption, bool[] locked, int upLevel) { }
}
