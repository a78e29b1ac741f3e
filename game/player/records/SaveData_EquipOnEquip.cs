/// <summary>The equipped set, as UIDs of bag entries; 0 is an empty slot.</summary>
public class SaveData_EquipOnEquip : StandardDataBase
{
    /// <summary>
    /// Item ids that go with the UIDs below. Put writes both halves together, so a slot should be
    /// changed through it and not field by field.
    /// </summary>
    public string m_strLastRodID = "", m_strLastReelID = "", m_strLastBaitID = "", m_strLastLineID = "";
    public long m_nRodUID, m_nReelUID, m_nBaitUID, m_nLineUID;
    public long m_nDrugUID_Place1, m_nDrugUID_Place2, m_nDrugUID_Place3;

    /// <summary>
    /// Builds a new array on each call, in the order of the places, so writing into the result does
    /// not change the slots; PutDrinks does that.
    /// </summary>
    public long[] DrinkUIDs => [m_nDrugUID_Place1, m_nDrugUID_Place2, m_nDrugUID_Place3];

    /// <summary>What the slot of a rod, reel, lure or line holds; 0 for other kinds.</summary>
    public long UidOf(PropType kind) => kind switch
    {
        PropType.PT_Rod => m_nRodUID,
        PropType.PT_Reel => m_nReelUID,
        PropType.PT_Lure => m_nBaitUID,
        PropType.PT_Line => m_nLineUID,
        _ => 0,
    };

    /// <summary>
    /// Serves the four tackle slots only. Another kind matches no case and changes nothing, without
    /// an error; drinks go through PutDrinks instead.
    /// </summary>
    public void Put(PropType kind, long uid, string itemId)
    {
        switch (kind)
        {
            case PropType.PT_Rod:
                (m_nRodUID, m_strLastRodID) = (uid, itemId);
                break;
            case PropType.PT_Reel:
                (m_nReelUID, m_strLastReelID) = (uid, itemId);
                break;
            case PropType.PT_Lure:
                (m_nBaitUID, m_strLastBaitID) = (uid, itemId);
                break;
            case PropType.PT_Line:
                (m_nLineUID, m_strLastLineID) = (uid, itemId);
                break;
        }
    }

    /// <summary>
    /// Needs at least three entries, and a 0 empties its place. The right side is evaluated first,
    /// so a shorter span throws before any slot has changed.
    /// </summary>
    public void PutDrinks(ReadOnlySpan<long> uids) =>
        (m_nDrugUID_Place1, m_nDrugUID_Place2, m_nDrugUID_Place3) = (uids[0], uids[1], uids[2]);

    /// <summary>Empties the drink slot that holds this entry; the others stay where they are.</summary>
    public void DropDrink(long uid) => PutDrinks([.. DrinkUIDs.Select(held => held == uid ? 0 : held)]);

    /// <summary>
    /// Compares the seven UIDs by slot. The last item ids are left out, and the same drinks in
    /// different places count as a different set.
    /// </summary>
    public bool HoldsSameAs(SaveData_EquipOnEquip other) =>
        m_nRodUID == other.m_nRodUID && m_nReelUID == other.m_nReelUID && m_nBaitUID == other.m_nBaitUID && m_nLineUID == other.m_nLineUID
        && m_nDrugUID_Place1 == other.m_nDrugUID_Place1 && m_nDrugUID_Place2 == other.m_nDrugUID_Place2 && m_nDrugUID_Place3 == other.m_nDrugUID_Place3;

    /// <summary>Becomes a copy of the other set.</summary>
    public void EquipSelf(SaveData_EquipOnEquip other)
    {
        // Going through Put copies each UID together with its item id, so the pair cannot be
        // split.
        Put(PropType.PT_Rod, other.m_nRodUID, other.m_strLastRodID);
        Put(PropType.PT_Reel, other.m_nReelUID, other.m_strLastReelID);
        Put(PropType.PT_Lure, other.m_nBaitUID, other.m_strLastBaitID);
        Put(PropType.PT_Line, other.m_nLineUID, other.m_strLastLineID);
        PutDrinks(other.DrinkUIDs);
    }

    /// <summary>
    /// The keys do not follow the slots: the reel has t11 and t12, behind the drinks at t8 to t10,
    /// and t2 is not in use. A new field needs a key beyond these.
    /// </summary>
    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strLastRodID);
        keys.Map("t3", ref m_strLastBaitID);
        keys.Map("t4", ref m_strLastLineID);
        keys.Map("t5", ref m_nRodUID);
        keys.Map("t6", ref m_nBaitUID);
        keys.Map("t7", ref m_nLineUID);
        keys.Map("t8", ref m_nDrugUID_Place1);
        keys.Map("t9", ref m_nDrugUID_Place2);
        keys.Map("t10", ref m_nDrugUID_Place3);
        keys.Map("t11", ref m_strLastReelID);
        keys.Map("t12", ref m_nReelUID);
    }
}
