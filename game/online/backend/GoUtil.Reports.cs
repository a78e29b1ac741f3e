using static Go.DataCollect;

// What the game reports of play, money and its saves. Without an address nothing is recorded.
public sealed partial class GoUtil
{
    /// <summary>Set when loading has ended; changes of equipment before that are not the player's.</summary>
    public static bool AfterInitEquip;

    static PlayerBaseInfo? _playerBase;

    static bool Collects => HasAddress(GoProtocol.dc) && DataCollect.Instance.Alive;

    public static void Money(int addGold, int addCash, string useWhy)
    {
        if (Collects && (addGold != 0 || addCash != 0))
            DataCollect.Instance.OnMoneyChange(addGold, addCash, useWhy);
    }

    public static void Evt(string key, string value = "")
    {
        if (Collects)
            DataCollect.Instance.Evt(key, value);
    }

    public static void LevelUp()
    {
        if (Collects)
            DataCollect.Instance.LevelUp();
    }

    public static void FightingResult(FightingResult record)
    {
        if (Collects)
            DataCollect.Instance.OnFightingResult(record);
    }

    /// <param name="price">In yuan.</param>
    public static void Pay(string productId, float price)
    {
        if (Collects)
            DataCollect.Instance.OnPaySuccess((int)MathF.Ceiling(price), productId);
    }

    /// <param name="place">Where the offer was opened.</param>
    /// <param name="process">10 shown, 20 buy pressed, 31 paid, 32 given up: the order query has ended without a yes.</param>
    public static void GiftStatis(string productId, string place, int process)
    {
        if (DataCollect.Instance.Alive && !BuildManager.IsEditor())
            DataCollect.Instance.sendGiftStatis(productId, place, process);
    }

    public static void EquipChange(GeneralProp item)
    {
        if (!Collects || !AfterInitEquip)
            return;
        string[]? options = item.m_strAttr == "" ? null : Options(item.m_strAttr);
        int damage = (int)MathF.Ceiling(EquipInfo.CurrSelfDamage);
        Report("equip", new DataOfEquipChange(options, VemuUtil.GetDate8Now(), item.m_strPropID, damage, Get_PlayerBaseInfo(), item.m_nUpgrade));
    }

    /// <param name="locked">For each option; those that are kept go in parentheses.</param>
    public static void Refit(string strEquipID, string strOption, bool[] locked, int upLevel)
    {
        if (!Collects)
            return;
        string[] options = [.. Options(strOption).Select((option, i) => option != "" && locked.ElementAtOrDefault(i) ? $"({option})" : option)];
        Report("refit", new DataOfRefit(options, VemuUtil.GetDate8Now(), strEquipID, Get_PlayerBaseInfo(), upLevel));
    }

    public static void Report(string code, object record, ActionGeneric<bool, object?>? hear = null) =>
        TrySend(new() { code = code, p = GoProtocol.dc, o = record, actEndJudge = hear });

    /// <summary>Once all four ids are known they stay, and only the level follows the player.</summary>
    public static PlayerBaseInfo Get_PlayerBaseInfo()
    {
        if (_playerBase is not { UID: > 0, PayID: > 0, ChannelID: > 0, ApkVer: > 0 })
            _playerBase = new() { UID = UID, PayID = PAYID, ChannelID = BuildManager.GetChannelId(), ApkVer = CheckVersion.ApkVersion };
        _playerBase.Level = PlayerLevel;
        return _playerBase;
    }

    public static Go.RegInfo Get_RegInfo() => new()
    {
        ApkVer = CheckVersion.ApkVersion,
        ChannelID = BuildManager.GetChannelId(),
        IMEI = Device.InstallId,
        Level = Preferences.GetInt(Regist.NewPlayerKey) == 1 ? 0 : PlayerLevel,
        PayID = PAYID,
        RealIMEI = UserInfo.REALIMEI,
        UID = UID,
    };

    /// <summary>Something has gone wrong with a save. The back end hears of it after the next one.</summary>
    public static void ExData(string message)
    {
        Note($"ExEvt:{message}");
        if (Regist.Instance.Alive)
            Regist.Instance.ExDataIn(message);
    }

    public static void CheckSaveExData()
    {
        if (Regist.Instance.Alive)
            Regist.Instance.CheckExData();
    }

    static string[] Options(string text) => text.Contains('/') ? text.Split('/') : [];
}
