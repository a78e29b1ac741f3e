/// <summary>When a fish may bite, by waiting step.</summary>
public static class WaitingProcData
{
    /// <summary>Seconds since the wait began.</summary>
    public static readonly float[] fWaitingTime = [2.0f, 2.6f, 3.2f];
    /// <summary>Percent; the last is certain, so no wait goes beyond it.</summary>
    public static readonly int[] nBiteChance = [70, 100];
}
