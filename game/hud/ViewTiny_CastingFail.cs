/// <summary>A cast was refused for its tackle: a toast says what is wrong, then the remedy opens. The view itself is never seen.</summary>
public class ViewTiny_CastingFail : IView_Tiny
{
    const string GiftRod = "Rod_0016_01", GiftReel = "Sr_0016_01";
    /// <summary>From this level on, the tackle of the gift is outgrown.</summary>
    const int GiftOutgrown = 16;

    public static bool m_rod_fail, m_reel_fail, m_line_fail, m_lure_fail;
    /// <summary>Runs when the refusal is over.</summary>
    public static ActionDefault? ActJudge;

    readonly record struct Fault(string Reminder, InGameActionEntry Remedy);

    static Fault InitEndSceneAndReminder() =>
        m_rod_fail ? new("_Equip_NotEnough", InGameActionEntry.OpenByRod)
        : m_reel_fail ? new("_Equip_NotEnough", InGameActionEntry.OpenReel)
        : m_line_fail ? new("_Line_NotEnough", InGameActionEntry.OpenByLine)
        : new("_Lure_NotEnough", InGameActionEntry.OpenByLure);

    public void ShowIt()
    {
        var fault = InitEndSceneAndReminder();
        string? farewell = Farewell();
        CommonUIReminder.ShowCommonMark(farewell ?? fault.Reminder, act: () =>
        {
            if (this != null)
                Out();
            if (farewell == null)
                VeMu_DelayShowRepair(fault.Remedy);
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
    static void VeMu_DelayShowRepair(InGameActionEntry remedy)
    {
        if (UISceneManager.IsInGame && InGameUICtrl.InGameAction.IsUndisturbed)
            UI_InGame.Instance.JudgeInGameAction(remedy, "", "");
    }
}
