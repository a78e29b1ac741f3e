public partial class UserInfo
{
    public const long PlayerUID = 77777;
    public const string _strSaveFileName_Main = "d_main.wtf", _strSaveFileName_Sub = "d_sub.wtf", _strSaveFileName_Aqua = "d_aqua.wtf";
    public const string _strSaveFileName_Achv = "d_achv.wtf", m_strFileName_Setting = "d_set.wtf", _strSaveFileName_Version = "d_ver.wtf";
    const string _strSaveFileName_Save2Real = "save2Real.txt", _strSaveFileName_Play2Real = "play2Real.txt", _strSaveFileName_AquaData = "AquaData.txt";

    public static readonly string[] RecordFiles =
        [_strSaveFileName_Main, _strSaveFileName_Sub, _strSaveFileName_Aqua, _strSaveFileName_Achv, m_strFileName_Setting];

    /// <summary>Files of the previous release. They are never read, and go once their successor exists.</summary>
    static readonly (string Old, string New)[] OldFiles =
    [
        (_strSaveFileName_Save2Real, _strSaveFileName_Main),
        (_strSaveFileName_Play2Real, _strSaveFileName_Sub),
        (_strSaveFileName_AquaData, _strSaveFileName_Aqua),
    ];

    public static bool LoadEnd { get; private set; }
    /// <summary>A file was damaged, and so was its copy: what they held begins anew.</summary>
    public static bool HasLostRecord { get; private set; }

    static FileSet SaveFiles => new(SaveRootPath());

    public static string SaveRootPath() => $"{UserFolder.Path}/{PlayerUID}/";

    /// <summary>Asked before anything begins.</summary>
    /// <inheritdoc cref="FileSet.Read" path="/exception"/>
    public static void AssureReadable() => SaveFiles.AssureReadable([.. RecordFiles, .. Ledger.Files], IsWhole);

    /// <param name="onRead">For the iOS build, from its second start on.</param>
    public static void LoadSettingData(ActionDefault? onRead = null)
    {
        var files = SaveFiles;
        files.Recover();
        bool isFirstStart = !files.Exists(m_strFileName_Setting);
        SetData = LoadRecord<SettingData>(files, m_strFileName_Setting, (record, json) => record.Read(json), record => record.SetDefalutData());
        if (!isFirstStart && BetaMode.SDKMode == eSDKMode.C_IOS)
            onRead?.Invoke();
    }

    /// <summary>Loads the player, or makes a new one. It always reaches its end, whatever state the files are in.</summary>
    public void LoadX()
    {
        LoadEnd = false;
        DefaultEnergy = InitEnergy;
        DefaultChristmasEnergy = ChristmasEnergyCap;

        var files = SaveFiles;
        files.Recover();
        foreach (var (old, successor) in OldFiles)
            if (files.Exists(old) && files.Exists(successor))
                files.Delete(old);
        UserData = _Load_Main_New(files);
        PlayData = _Load_Sub_New(files);
        AquaData = _Load_Aqua_New(files);
        AchvData = _Load_Achv(files);
        Ledger.Load(files);

        QihooSDK.GetUserInfo("enterServer");
        if (SetData.m_strName == "" || SetData.m_strAvatar == "")
        {
            SetData.SetDefalutData();
            QihooSDK.GetUserInfo("createRole");
        }
        InitLocalPaySign();
        _Load_End();
    }

    static SaveData_UserInfo _Load_Main_New(FileSet files) =>
        LoadRecord<SaveData_UserInfo>(files, _strSaveFileName_Main, (record, json) => record.DataSetFromJson(json), record => record.SetDefaultData());

    static FishingPlayData _Load_Sub_New(FileSet files) =>
        LoadRecord<FishingPlayData>(files, _strSaveFileName_Sub, (record, json) => record.DataSetFromJson(json), _ => { });

    static UserAquaData _Load_Aqua_New(FileSet files) =>
        LoadRecord<UserAquaData>(files, _strSaveFileName_Aqua, (record, json) => record.DataSetFromJson(json), record => record.SetDefaultData());

    static AchievementInfo _Load_Achv(FileSet files) =>
        LoadRecord<AchievementInfo>(files, _strSaveFileName_Achv, (record, json) => record.Read(json), record => record.SetDefaltData());

    void _Load_End()
    {
        energyRefill.Since = UserData.m_dateLastTime;
        christmasRefill.Since = UserData.m_dateChristmasLastTime;
        UserData.m_nBagSlot = Math.Max(UserData.m_nBagSlot, SlotSizeMin);
        RemoveDuplicateData();
        AquaData.FitToTables();
        UserData.m_listProp.ForEach(_JianRongMain_Kelp_Option);
        InitEquipSetting();
        HandBookInfo.Instance.Init();
        CatchUpLevel();
        // Not every save marks all places that its level has opened. The game begins at the newest, so that needs no news.
        MarkOpenPlaces();
        m_iStartExp = UserData.m_iExp;
        LoadEnd = true;
    }

    /// <summary>The level follows the experience only as fast as the bar runs: a game that ended in between still owes the gifts.</summary>
    void CatchUpLevel()
    {
        int earned = GameData.GetLevelByExp(UserData.m_iExp);
        // A new player, or a save without a level, is owed nothing.
        int reached = UserData.m_nLevel > 0 ? UserData.m_nLevel : earned;
        for (int level = reached; level < earned; level++)
            LevelGift.Give(level);
        SetLevel(earned);
        m_iMadeUpFrom = reached < earned ? reached : null;
    }

    /// <summary>From the file, else from the copy of the last save, else new.</summary>
    static T LoadRecord<T>(FileSet files, string name, Action<T, JSONObject> read, Action<T> setDefaults) where T : class, new()
    {
        var loaded = files.Read(name, text =>
        {
            var record = new T();
            try { read(record, ShuateJson(text)); }
            catch (Exception error)
            {
                GoUtil.ExData($"Load:{(text == "" ? "Read-Nil" : error.Message)}>{name}");
                throw;
            }
            return record;
        });
        if (loaded != null)
            return loaded;
        HasLostRecord |= files.Exists(name);
        setDefaults(loaded = new T());
        return loaded;
    }

    /// <summary>Every save holds all records. Only who has met a store has a ledger.</summary>
    static bool IsWhole(string name, string? text) => text == null ? Ledger.Files.Contains(name) : ShuateJson(text) != null;

    static JSONObject ShuateJson(string text)
    {
        string plain = DataProtect.DecryptTextStr(text) ?? throw new InvalidDataException("Decrypt-Nil");
        // The parser forgives much, and plain JSON has no digest: what it leaves unread shows the damage.
        int position = 0;
        var json = new JSONObject(plain, ref position);
        if (position < plain.Length || !plain.TrimEnd().EndsWith('}'))
            throw new InvalidDataException("not one whole JSON object");
        return json;
    }

    /// <summary>Options of the previous release have neither mark nor level behind their key.</summary>
    static void _JianRongMain_Kelp_Option(GeneralProp item)
    {
        string converted = string.Concat(item.m_strAttr.Split('/')
            .Where(option => option.Length >= 2)
            .TakeWhile(option => option is not [_, _, 'O' or 'C', ..])
            .Select(option => $"{option[..2]}O{item.m_nUpgrade}/"));
        if (converted != "")
            item.m_strAttr = converted;
    }

    static void RemoveDuplicateData()
    {
        HashSet<long> uids = [];
        HashSet<string> fishIds = [];
        UserData.m_listProp.RemoveAll(item => !uids.Add(item.Key));
        UserData.m_listRecord.RemoveAll(record => !fishIds.Add(record.Key));
    }
}
