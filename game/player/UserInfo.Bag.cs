public partial class UserInfo
{
    /// <summary>Rods and reels never stack: each is an entry of its own, whose count is its durability.</summary>
    public static bool IsRodOrReel(string itemId) =>
        PropCommon.IsExistProp(PropType.PT_Rod, itemId) || PropCommon.IsExistProp(PropType.PT_Reel, itemId);

    public GeneralProp? FindItem(string itemId) => UserData.m_listProp.Find(item => item.m_strPropID == itemId);

    public GeneralProp? GetProp(long uid)
    {
        foreach (var item in UserData.m_listProp)
            if (item.m_nPropUID == uid)
                return item;
        return null;
    }

    public bool IsExistsProp(long uid) => uid != 0 && GetProp(uid) != null;

    public bool HaveMoreUserLine() => HasBetterThanStarter(PropType.PT_Line, PropCommon.StarterLine);

    public bool HaveMoreUserLure() => HasBetterThanStarter(PropType.PT_Lure, PropCommon.StarterLure);

    /// <summary>A UID that no entry of the bag has.</summary>
    public long RandomTestUID()
    {
        while (true)
        {
            long uid = Chance.Range(1_000_000, 100_000_000) + Chance.Range(1, 999);
            if (GetProp(uid) == null)
                return uid;
        }
    }

    /// <summary>Whether one more takes a slot of its own. Keys, coupons and money lie elsewhere.</summary>
    public bool NeedsSlot(string itemId) => IsRodOrReel(itemId) || SlotKindOf(itemId) != PropType.PT_Default && FindItem(itemId) == null;

    /// <summary>Gives the player an item: keys and coupons go to their own places. The caller has seen to room in the bag.</summary>
    public void AddItem_Enhance(GeneralProp item)
    {
        string id = item.m_strPropID;
        if (GameData.IsCash(id) || GameData.IsGold(id))
            return;
        if (GameData.IsKey(id))
            AddKeys(id, item.m_nCount);
        else if (GameData.IsCoupon(id))
            DropCoupons(id, item.m_nCount);
        else if (!IsRodOrReel(id) && FindItem(id) is { } stack)
            stack.m_nCount += item.m_nCount;
        else
        {
            if (item.m_nPropUID < 1)
                item.m_nPropUID = RandomTestUID();
            UserData.m_listProp.Add(item);
            GiveNewItem(item.m_nPropUID);
        }
    }

    /// <summary>Gives the item of a reward line; a rod or reel comes new, with random attributes.</summary>
    public void AddItem_EnhanceV2(RewardItem reward)
    {
        if (reward.m_eRewardType != RewardType.EtcItem)
            return;
        string id = reward.m_strItemId;
        if (GameData.IsCoupon(id))
        {
            GiveCoupons(id, reward.m_iCount);
            return;
        }
        var item = new GeneralProp { m_strPropID = id, m_nCount = reward.m_iCount, m_nUpgrade = reward.m_iUpgrade };
        if (IsRodOrReel(id))
        {
            var row = StoreBaseItem.CreateStoreItemData(id);
            item.m_strAttr = PropCommon.GetRandomRodOption(row.m_nGrade, reward.m_iUpgrade, null, null, false);
            item.m_nCount = row.m_nBuyAmount;
        }
        AddItem_Enhance(item);
    }

    public void AddKeys(string keyId, int count)
    {
        if (GameData.IsKey_Copper(keyId))
            UserData.m_iBoxKey_Copper += count;
        else if (GameData.IsKey_Silver(keyId))
            UserData.m_iBoxKey_Silver += count;
        else if (GameData.IsKey_King(keyId))
            UserData.m_iBoxKey_King += count;
        if (MarkMgr.Instance != null)
            MarkMgr.Instance.SetAlive_NumMarkUp(NumMarkType.TreasureChest);
    }

    public void DeleteItem(long uid)
    {
        if (GetProp(uid) is { } item)
            Discard(item);
    }

    public void SetItemCount(long uid, int count)
    {
        if (GetProp(uid) is { } item)
            item.m_nCount = count;
    }

    /// <summary>Throws away used-up lures, lines and drinks and empties their slots. Worn rods and reels stay, to be repaired.</summary>
    public void DestroyItemDurationZero()
    {
        foreach (var item in UserData.m_listProp.FindAll(item => item.m_nCount < 1 && PropCommon.IsXiaoHaoPin(item.m_strPropID)))
        {
            if (SlotKindOf(item.m_strPropID) is not (PropType.PT_Lure or PropType.PT_Line or PropType.PT_Drug))
                continue;
            Discard(item);
            if (Equipped.m_nBaitUID == item.m_nPropUID)
                Equipped.m_nBaitUID = 0;
            if (Equipped.m_nLineUID == item.m_nPropUID)
                Equipped.m_nLineUID = 0;
            Equipped.DropDrink(item.m_nPropUID);
        }
    }

    // The "new" mark goes with its item, or the save would grow with every thing sold unseen.
    void Discard(GeneralProp item)
    {
        UserData.m_listProp.Remove(item);
        RemoveFirstEnter(item.m_nPropUID.ToString());
    }

    static bool HasBetterThanStarter(PropType kind, string starterId) => UserData.m_listProp.Exists(item =>
        PropCommon.IsExistProp(kind, item.m_strPropID) && string.Compare(item.m_strPropID, starterId, StringComparison.OrdinalIgnoreCase) > 0);
}
