/// <summary>A cast was refused for its tackle: a toast says what is wrong, then the remedy opens. The view itself is never seen.</summary>
public class ViewTiny_CastingFail : IView_Tiny
{
    const string GiftRod = "Rod_0016_01", GiftReel = "Sr_0016_01";
    /// <summary>From this level on, the tackle of the gift is outgrown.</summary>
    const int GiftOutgrown = 16;

    public static bool m_rod_fail, m_reel_fail, m_line_fail, m_lure_fail;
    /// <summary>Runs when the refusal is over.</summary>
    public static ActionDefault? ActJudge;

    readonly record struct Fault(PropType Kind, string Reminder, InGameActionEntry Remedy);

    /// <summary>The gravest first.</summary>
    static IEnumerable<Fault> Faults => new (bool Failed, Fault Fault)[]
    {
        (m_rod_fail, new(PropType.PT_Rod, "_Equip_NotEnough", InGameActionEntry.OpenByRod)),
        (m_reel_fail, new(PropType.PT_Reel, "_Equip_NotEnough", InGameActionEntry.OpenReel)),
        (m_line_fail, new(PropType.PT_Line, "_Line_NotEnough", InGameActionEntry.OpenByLine)),
        (m_lure_fail, new(PropType.PT_Lure, "_Lure_NotEnough", InGameActionEntry.OpenByLure)),
    }.Where(one => one.Failed).Select(one => one.Fault);

    public void ShowIt()
    {
        var fault = Faults.First();
        string? farewell = Farewell();
        bool hasBag = UI_ViewPool.Has("ViewTiny_Bag");
        if (!hasBag)
            FallBackOnStarters();
        CommonUIReminder.ShowCommonMark(farewell ?? fault.Reminder, act: () =>
        {
            if (this != null)
                Out();
            if (hasBag && farewell == null)
                OpenRemedy(fault.Remedy);
        });
    }

    public override void Out()
    {
        base.Out();
        ActJudge?.Invoke();
    }

    public override void OnTinyEscape() { }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
    }

    /// <summary>The words for a rod or reel that is beyond repair; null when there is a remedy.</summary>
    static string? Farewell()
    {
        var player = UserInfo.UserData;
        string rod = EquipInfo.m_strLastRodID, reel = EquipInfo.m_strLastReelID;
        if ((m_rod_fail && rod == GiftRod || m_reel_fail && reel == GiftReel) && !player.m_bViruZizoGift)
        {
            player.m_CanOpenTenglGift = true;
            if (player.m_nLevel >= GiftOutgrown)
                return "_NoneNaijiu_ChangeEquip";
        }
        bool onTrial = m_rod_fail && PropCommon.GetPropRod(rod) is { m_bRepairable: false }
            || m_reel_fail && PropCommon.GetPropReel(reel) is { m_bRepairable: false };
        return onTrial ? "_NoneNaijiu_ExpersionEquip" : null;
    }

    /// <summary>The player may have gone elsewhere while the toast showed.</summary>
    static void OpenRemedy(InGameActionEntry remedy)
    {
        if (UISceneManager.IsInGame && InGameStateCtrl.GETCurrent == STATE_INGAME.Ready && OpenPopups.Top == null)
            UI_InGame.Instance.JudgeInGameAction(remedy, "", "");
    }

    /// <summary>Without a bag to choose from, the tackle that never wears out steps in.</summary>
    static void FallBackOnStarters()
    {
        foreach (var fault in Faults)
            UserInfo.Instance.EquipItem(UserInfo.StarterUID(fault.Kind));
        UI_InGame.Instance._ReCheckEquipInfo();
        ViewInner_InGameAction.Instance.UpdateEquipItem();
    }
}
