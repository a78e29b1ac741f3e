/// <summary>What the loadout adds to a cast; the bonuses are fractions (0.05 is 5 %).</summary>
public record ReqFishData(long m_nRodUID, long m_nReelUID, long m_nLureUID, float m_fTotalRare, float m_fTotalBig);
