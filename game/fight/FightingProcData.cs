public static class FightingProcData
{
    /// <summary>Damage done by reeling that the fish's badge has not shown yet.</summary>
    public static float fDamage;
}
