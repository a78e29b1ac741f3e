/// <summary>How long each moment shakes, in milliseconds.</summary>
public static class ViberatorArgs
{
    public const long gc_sternClear = 20, gc_hitWater = 50, gc_vibrate_level = 100, gc_first_kiss = 200, gc_hit_once = 200;
    public const long gc_breakLine = 500, gc_afterTeasing = 800, gc_jerkingClear = 800, gc_exellent = 1000, gc_throwingTime = 1000;

    public static readonly long[] Casting_T1 = [700, 100, 50, 100, 50, 100, 50, 100, 50, 50, 50, 50, 50, 50];

    /// <summary>The bite of a fish of so many metres.</summary>
    public static long FromFishLength(float length) => length switch
    {
        < 0.15f => 20,
        < 0.5f => 200,
        < 0.8f => 800,
        _ => 1500,
    };
}
