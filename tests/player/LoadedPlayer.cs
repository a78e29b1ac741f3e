/// <summary>A test of the rules on the real tables, with a player but without the boot and its screens.</summary>
public abstract class LoadedPlayer : FreshStage
{
    protected LoadedPlayer()
    {
        Content.Load();
        SafeFile.WaitsForDisk = false;
        new Node("Authority").Add<StandardTrade>();
    }

    protected static SaveData_EquipOnEquip Slots => Player.m_EquipOnEquip;

    /// <summary>Without a name, from the files as they are: a new player, or a restart.</summary>
    protected static void Load(string? sample = null)
    {
        if (sample != null)
            SamplePlayer.Install(sample);
        UserInfo.LoadSettingData();
        User.LoadX();
    }

    protected static GeneralProp Give(string itemId, int count = 1, string attributes = "")
    {
        var item = new GeneralProp { m_strPropID = itemId, m_nCount = count, m_strAttr = attributes };
        User.AddItem_Enhance(item);
        return item;
    }

    /// <summary>All that the player owns and has done, as one text.</summary>
    protected static string Belongings() => string.Concat(new StandardDataBase[] { Player, UserInfo.PlayData, UserInfo.AquaData, UserInfo.AchvData }.Select(record =>
    {
        var json = JSONObject.obj;
        record.DataToJson(json);
        // Every save spells these two times anew.
        json.SetField("t10", "");
        json.SetField("t81", "");
        return json.ToString();
    }));

    protected static string SaveFile(string name) => UserInfo.SaveRootPath() + name;
}
