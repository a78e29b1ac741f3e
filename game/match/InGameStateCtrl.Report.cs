// What the back end hears of a fight.
public sealed partial class InGameStateCtrl
{
    /// <summary>
    /// Real time at which EnterBreaking began. The reported duration therefore covers the run of
    /// the fish as well as the fight, rounded up: 12.1 s is sent as 13.
    /// </summary>
    double _fFightingBenginTime;

    void ReportFight(bool won)
    {
        // Only a loss without a running fight is logged; a win in that case is skipped silently.
        if (!fightRuns && !won)
            Journal.Write("战斗胜负统计失败,bengintime=0", Severity.Error);
        // Weight and drop come from the fish reply, so without one nothing is sent.
        if (!fightRuns || UserInfo.m_lastFishRes is not { } reply)
            return;
        string fish = TargetFishInfo.ShownId;
        GoUtil.FightingResult(new()
        {
            FishID = TUI_WorldSphere.sm_bTutorial ? $"tut_{fish}" : fish,
            Weight = reply.m_fFishWeight,
            Duration = (float)Math.Ceiling(Clock.RealTime - _fFightingBenginTime),
            Level = Player.m_nLevel,
            CastingCnt = UserInfo.PlayData.m_nCastingCnt,
            CatchCnt = UserInfo.PlayData.m_nCatchCnt,
            DmgNeed = (int)TargetFishInfo.CurrMapFishData.m_RDGM,
            DmgSelf = (int)EquipInfo.CurrSelfDamage,
            Drop = DropOf(reply, won),
            IsWin = won,
            LoseWhy = won ? 0 : (int)TargetFishInfo.m_lastLineBreakWhy,
        });
    }

    static string DropOf(ResData_TryFish reply, bool won)
    {
        // The pattern takes both coupon types together, so "won" is required for either. A
        // discount then replaces the item count: item "A" with count 3 gives "A_3", with discount
        // 20 "A_20".
        bool discount = won && User.ECouponType is CouponType.Coupon_Upgrade or CouponType.Coupon_Refit;
        return reply.m_strDropItemID == "" ? "" : $"{reply.m_strDropItemID}_{(discount ? User.CurCouponData?.strDiscountNum : reply.m_iDropItemCount)}";
    }
}
