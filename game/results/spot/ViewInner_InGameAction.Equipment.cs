// The tray at the right edge: four cells of tackle and three of drinks.
public sealed partial class ViewInner_InGameAction
{
    const float TrayFolded = 102;

    static readonly (PropType Kind, InGameActionEntry Entry)[] tackleCells =
    [
        (PropType.PT_Rod, InGameActionEntry.OpenByRod), (PropType.PT_Reel, InGameActionEntry.OpenReel),
        (PropType.PT_Line, InGameActionEntry.OpenByLine), (PropType.PT_Lure, InGameActionEntry.OpenByLure),
    ];

    public Node m_tmBarEquip;
    public Sprite m_sprHandle;
    /// <summary>The tray's handle.</summary>
    public HitBox m_btnRight;
    /// <summary>Rod, reel, line, lure.</summary>
    public EquipItem[] m_equipArr = [];
    public DrugItem[] m_sodaArr = [];

    public bool isBarEquipShow { get; private set; } = true;

    /// <param name="force">Also while the panel is not on screen.</param>
    public static void Refresh(bool force)
    {
        if (force || SingleView<ViewInner_InGameAction>.IsLifeOn(needRunning: true))
            Instance.UpdateEquipItem();
    }

    public void UpdateEquipItem()
    {
        var slots = Player.m_EquipOnEquip;
        string[] lastIds = [slots.m_strLastRodID, slots.m_strLastReelID, slots.m_strLastLineID, slots.m_strLastBaitID];
        for (int i = 0; i < m_equipArr.Length; i++)
        {
            var owned = User.GetProp(slots.UidOf(tackleCells[i].Kind));
            m_equipArr[i].Show(owned?.m_strPropID ?? lastIds[i], owned);
        }
        foreach (var (cell, uid) in m_sodaArr.Zip(slots.DrinkUIDs))
            cell.Show(User.GetProp(uid));
    }

    public void ShowBarEquip() => SlideTray(true);

    public void HideBarEquip() => SlideTray(false);

    /// <summary>Of the rod and of the line in use.</summary>
    public static List<string> _GetEquipId() => [EquipInfo.GetCurProp(PropType.PT_Rod)?.m_strID ?? "", EquipInfo.GetCurProp(PropType.PT_Line)?.m_strID ?? ""];

    void BindEquipment()
    {
        foreach (var (cell, (_, entry)) in m_equipArr.Zip(tackleCells))
            cell.m_btn.onClick = _ => _OnInGameAction(entry);
        foreach (var (slot, cell) in m_sodaArr.Index())
            cell.m_btn.onClick = _ => _OnInGameAction(InGameActionEntry.OpenBySoda1 + slot);
        // No button, with its guard against double taps: who has folded it by mistake wants it back at once.
        m_btnRight.Clicked += () => SlideTray(!isBarEquipShow);
    }

    void SlideTray(bool show)
    {
        if (show == isBarEquipShow)
            return;
        isBarEquipShow = show;
        m_sprHandle.SpriteName = show ? "parts/handle" : "parts/handle-folded";
        Slide(m_tmBarEquip, new(show ? 0 : TrayFolded, 0, 0), m_fBarEquipDuration);
    }
}
