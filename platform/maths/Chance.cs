namespace Platform;

/// <summary>The game's one source of random numbers. Same seed, same game.</summary>
public static class Chance
{
    static Random source = new(Environment.TickCount);

    public static void Seed(int seed) => source = new(seed);

    /// <summary>Without the upper bound; the lower one when they are equal or crossed.</summary>
    public static int Range(int from, int below) => below <= from ? from : source.Next(from, below);

    /// <summary>Both ends included.</summary>
    public static float Range(float from, float to) => float.Lerp(from, to, Value);

    /// <summary>0 to 1, both included.</summary>
    public static float Value => source.Next((1 << 24) + 1) / (float)(1 << 24);
}
