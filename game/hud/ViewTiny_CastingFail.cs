/// <summary>A cast or another try was refused for its tackle: a toast says what is wrong, then the remedy opens. The view itself is never seen.</summary>
public class ViewTiny_CastingFail : IView_Tiny
{
    public static bool m_rod_fail, m_reel_fail, m_line_fail, m_lure_fail;
    /// <summary>Runs when the refusal is over.</summary>
    public static ActionDefault? ActJudge;

    readonly record struct Fault(string Reminder, InGameActionEntry Remedy);

    /// <summary>The lucky rod or reel is worn out, and the pack that follows them has not been bought.</summary>
    static bool LuckRanOut => !Player.m_bViruZizoGift
        && (m_rod_fail && EquipInfo.m_strLastRodID == Packs.SpecialRod || m_reel_fail && EquipInfo.m_strLastReelID == Packs.SpecialReel);

    static Fault InitEndSceneAndReminder() =>
        m_rod_fail ? new("_Equip_NotEnough", InGameActionEntry.OpenByRod)
        : m_reel_fail ? new("_Reel_NotEnough", InGameActionEntry.OpenReel)
        : m_line_fail ? new("_Line_NotEnough", InGameActionEntry.OpenByLine)
        : new("_Lure_NotEnough", InGameActionEntry.OpenByLure);

    /// <summary>The tackle in hand cannot take a cast. ShowIt then tells why.</summary>
    public static bool IsDue()
    {
        User.CheckCastingEquip(out m_rod_fail, out m_line_fail, out m_lure_fail, out m_reel_fail);
        return m_rod_fail || m_line_fail || m_lure_fail || m_reel_fail;
    }

    public void ShowIt()
    {
        Player.m_CanOpenTenglGift |= LuckRanOut;
        if (LuckRanOut && UserInfo.IsBeginner && PackOffers.IsOffered(Packs.ViruZizo))
        {
            OfferLuckyPack();
            return;
        }
        var fault = InitEndSceneAndReminder();
        string? farewell = Farewell();
        var showRepair = CommonUIReminder.IfStillHere(() => VeMu_DelayShowRepair(fault.Remedy));
        CommonUIReminder.ShowCommonMark(farewell ?? fault.Reminder, act: () =>
        {
            if (this != null)
                Out();
            if (farewell == null)
                showRepair();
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

    void OfferLuckyPack()
    {
        PackOffers.ShowLucky(GiftStatisPlace.CastingFailShow);
        ViewTiny_Common.InstantiateSimple("_Time_PrivilegeDesc").TitleText("_Time_Privilege");
        Out();
    }

    /// <summary>The words for a rod or reel that is beyond repair; null when there is a remedy.</summary>
    static string? Farewell()
    {
        if (LuckRanOut && !UserInfo.IsBeginner)
            return "_NoneNaijiu_ChangeEquip";
        string rod = EquipInfo.m_strLastRodID, reel = EquipInfo.m_strLastReelID;
        bool onTrial = m_rod_fail && PropCommon.GetPropRod(rod) is { m_bRepairable: false }
            || m_reel_fail && PropCommon.GetPropReel(reel) is { m_bRepairable: false };
        return onTrial ? "_NoneNaijiu_ExpersionEquip" : null;
    }

    static void VeMu_DelayShowRepair(InGameActionEntry remedy) => UI_InGame.Instance.JudgeInGameAction(remedy);
}
