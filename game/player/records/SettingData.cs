/// <summary>The player's switches, name and avatar.</summary>
public class SettingData
{
    const int AvatarCount = 32;
    const string AvatarForOldIds = "009";

    public bool m_bBgMusic = true, m_bEffect = true, m_bVIB = true, m_bAccel;
    public bool m_bShowCdkAndPingLun;
    public int m_iTimesChangeName, m_iPayVersion;

    string _strAvatar = "", _strName = "";
    /// <summary>
    /// Stays at -1 until an id above 0 has been set or a load brings one.
    /// </summary>
    int _iID = -1;

    public event ActionGeneric<int>? EvtOnPlayerIdChange;
    public event ActionGeneric<string>? OnAvatarChange, OnNameChange;

    public string m_strAvatar
    {
        get => _strAvatar;
        set
        {
            // Setting the same avatar again raises no event, so a listener may write it back
            // without starting a loop.
            if (value == _strAvatar)
                return;
            _strAvatar = value;
            OnAvatarChange?.Invoke(value);
        }
    }

    public string m_strName
    {
        get => _strName;
        set
        {
            if (value == _strName)
                return;
            _strName = value;
            OnNameChange?.Invoke(value);
        }
    }

    public int IPlayerID
    {
        get => _iID;
        set
        {
            // An id of 0 or less is logged and dropped, and the previous one stays. Unlike the
            // avatar and the name, a repeated valid id is announced again.
            if (value <= 0)
            {
                Journal.Write("Set PlayerId to SettingData Fail.");
                return;
            }
            _iID = value;
            EvtOnPlayerIdChange?.Invoke(value);
        }
    }

    public void Read(JSONObject json)
    {
        // Map fills the fields directly, so a loaded avatar, name or id raises no event. Screens
        // have to read them after the load.
        Map(SavedKeys.Reading(json));
        if (_strAvatar.StartsWith('F'))
            _strAvatar = AvatarForOldIds;
        // Runs after Map, when an empty name means that none was saved. The new name goes through
        // its property and is announced.
        if (_strName == "")
            RandomName();
    }

    public void Write(JSONObject json) => Map(SavedKeys.Writing(json));

    /// <summary>A random avatar and name.</summary>
    public void SetDefalutData()
    {
        // Padded to three digits, so 7 gives 007, the same form as AvatarForOldIds.
        m_strAvatar = Chance.Range(1, AvatarCount + 1).ToString("000");
        RandomName();
    }

    public void ResetAllSetData()
    {
        m_bBgMusic = m_bEffect = m_bVIB = true;
        m_bAccel = m_bShowCdkAndPingLun = false;
        m_iTimesChangeName = m_iPayVersion = 0;
        // Written to the field because the setter refuses -1; listeners are therefore not told
        // that the id is gone.
        _iID = -1;
        SetDefalutData();
    }

    public void RandomName() => m_strName = SetNpcName();
    /// <summary>A name for somebody else; the player keeps his.</summary>
    public static string SetNpcName() => NickNameData.Instance.RandomName();

    void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_bBgMusic);
        keys.Map("t2", ref m_bEffect);
        keys.Map("t3", ref m_bVIB);
        keys.Map("t4", ref m_bAccel);
        keys.Map("t6", ref _strAvatar);
        keys.Map("t7", ref _strName);
        keys.Map("t8", ref _iID);
        keys.Map("t9", ref m_iTimesChangeName);
        keys.Map("t10", ref m_iPayVersion);
    }
}
