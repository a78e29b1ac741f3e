public partial class UserInfo
{
    /// <summary>The kinds of the starter items, whose UIDs are -1 to -4 in this order.</summary>
    static readonly PropType[] m_arrDefaultPropType = [PropType.PT_Rod, PropType.PT_Line, PropType.PT_Lure, PropType.PT_Reel];
    static readonly PropType[] SlotKinds = [PropType.PT_Rod, PropType.PT_Reel, PropType.PT_Lure, PropType.PT_Line, PropType.PT_Drug];

    static SaveData_EquipOnEquip Equipped => UserData.m_EquipOnEquip;

    /// <summary>The bag UID of the starter rod, reel, lure or line, which never wears out.</summary>
    public static long StarterUID(PropType kind) => -1 - Array.IndexOf(m_arrDefaultPropType, kind);

    /// <summary>The kind of slot an item fits into; PT_Default when it cannot be equipped.</summary>
    public static PropType SlotKindOf(string itemId) => Array.Find(SlotKinds, kind => PropCommon.IsExistProp(kind, itemId));

    public bool IsEquipOn(PropType kind, long uid) =>
        uid != 0 && (kind == PropType.PT_Drug ? Equipped.DrinkUIDs.Contains(uid) : Equipped.UidOf(kind) == uid);

    public void ConvertEquipItemType(PropType kind, out bool rod, out bool reel, out bool lure, out bool line, out bool other)
    {
        rod = kind == PropType.PT_Rod;
        reel = kind == PropType.PT_Reel;
        lure = kind == PropType.PT_Lure;
        line = kind == PropType.PT_Line;
        other = kind == PropType.PT_Drug;
    }

    public string GetEquipSodaID_1() => DrinkIn(ref Equipped.m_nDrugUID_Place1)?.m_strPropID ?? PropCommon.NoDrink;
    public string GetEquipSodaID_2() => DrinkIn(ref Equipped.m_nDrugUID_Place2)?.m_strPropID ?? PropCommon.NoDrink;
    public string GetEquipSodaID_3() => DrinkIn(ref Equipped.m_nDrugUID_Place3)?.m_strPropID ?? PropCommon.NoDrink;
    public int GetEquipSodaCount_1() => DrinkIn(ref Equipped.m_nDrugUID_Place1)?.m_nCount ?? 0;
    public int GetEquipSodaCount_2() => DrinkIn(ref Equipped.m_nDrugUID_Place2)?.m_nCount ?? 0;
    public int GetEquipSodaCount_3() => DrinkIn(ref Equipped.m_nDrugUID_Place3)?.m_nCount ?? 0;

    public int GetEquipDrugCount(string itemId) =>
        Equipped.DrinkUIDs.Select(GetProp).FirstOrDefault(drink => drink?.m_strPropID == itemId)?.m_nCount ?? 0;

    /// <summary>Which of the four things that a cast needs are missing or worn out.</summary>
    public void CheckCastingEquip(out bool rodFail, out bool lineFail, out bool lureFail, out bool reelFail)
    {
        rodFail = IsUnusable(Equipped.m_nRodUID);
        lineFail = IsUnusable(Equipped.m_nLineUID);
        lureFail = IsUnusable(Equipped.m_nBaitUID);
        reelFail = IsUnusable(Equipped.m_nReelUID);
    }

    /// <summary>Puts a bag entry into its slot; a drink that is equipped already is taken off.</summary>
    /// <returns>The other entries whose cells have changed; null when the player's level is too low.</returns>
    public long[]? EquipItem(long uid)
    {
        RemoveFirstEnter(uid.ToString());
        if (GetProp(uid) is not { } item)
            return [];
        string id = item.m_strPropID;
        var kind = SlotKindOf(id);
        int level = kind is PropType.PT_Default or PropType.PT_Drug ? 0 : StoreBaseItem.CreateStoreItemData(id).m_nLv;
        Journal.Write($"UserInfo --- EquipItem ---stroeItem.m_nLv = {id}stroeItem.m_nLv = {level}");
        if (UserData.m_nLevel < level)
            return null;

        if (!TUI_WorldSphere.sm_bTutorial)
        {
            RenwuSystemManager.Instance.UpdateQuest_ItemEquip(id);
            AchievementInfo.RefreshAchvItem(id);
        }
        GoUtil.EquipChange(item);
        if (kind == PropType.PT_Default)
            return [];
        if (kind == PropType.PT_Drug)
            return EquipDrink(item);
        long before = Equipped.UidOf(kind);
        Equipped.Put(kind, uid, id);
        return [before];
    }

    long[] EquipDrink(GeneralProp drink)
    {
        long uid = drink.m_nPropUID;
        long[] slots = Equipped.DrinkUIDs;
        int held = Array.IndexOf(slots, uid);
        if (held >= 0)
        {
            Equipped.PutDrinks([.. slots[..held], .. slots[(held + 1)..], 0]);
            return slots[..(slots.Length - 1 - held)];
        }

        int same = Array.FindIndex(slots, other => GetProp(other)?.m_strPropID == drink.m_strPropID);
        if (same >= 0)
        {
            Equipped.PutDrinks([.. slots[..same], uid, .. slots[(same + 1)..]]);
            return [slots[same]];
        }

        // The new drink comes first and pushes the others on, up to the first gap or off the end.
        long[] pushed = [.. slots.TakeWhile(other => other != 0)];
        Equipped.PutDrinks([uid, .. pushed, .. slots.Skip(pushed.Length + 1)]);
        return pushed;
    }

    GeneralProp? DrinkIn(ref long slot)
    {
        var drink = slot == 0 ? null : GetProp(slot);
        if (drink == null)
            slot = 0;
        return drink;
    }

    public bool IsUnusable(long uid) => GetProp(uid) is not { } item || (item.m_nCount < 1 && PropCommon.IsXiaoHaoPin(item.m_strPropID));

    /// <summary>After a load: the starter items are in the bag, and every slot holds something that exists.</summary>
    void InitEquipSetting()
    {
        foreach (var (kind, starterId) in m_arrDefaultPropType.Zip(PropCommon.m_arrDefaultProp))
        {
            long starter = StarterUID(kind);
            if (GetProp(starter) == null && PropCommon.IsExistProp(kind, starterId))
                UserData.m_listProp.Add(new GeneralProp { m_nPropUID = starter, m_strPropID = starterId, m_nCount = 1 });
            if (ItemOfKind(kind, Equipped.UidOf(kind)) is { } item)
                Equipped.Put(kind, item.m_nPropUID, item.m_strPropID);
            else
                Equipped.Put(kind, starter, starterId);
        }
        foreach (long uid in Equipped.DrinkUIDs)
            if (ItemOfKind(PropType.PT_Drug, uid) == null)
                Equipped.DropDrink(uid);
    }

    GeneralProp? ItemOfKind(PropType kind, long uid) => GetProp(uid) is { } item && PropCommon.IsExistProp(kind, item.m_strPropID) ? item : null;
}
