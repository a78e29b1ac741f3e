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

    /// <summary>Null from an empty list.</summary>
    public static T? OneOf<T>(IReadOnlyList<T> things) where T : class => things.Count == 0 ? null : things[Range(0, things.Count)];

    /// <summary>The position of one of the weights, each as likely as it is large.</summary>
    public static int Weighted(ReadOnlySpan<float> weights)
    {
        float total = 0;
        foreach (float weight in weights)
            total += weight;
        float left = Range(0, total);
        int drawn = 0;
        for (int i = 0; i < weights.Length; i++)
        {
            if (weights[i] <= 0)
                continue;
            // When rounding leaves a rest, the last one that could be drawn takes it.
            drawn = i;
            left -= weights[i];
            if (left <= 0)
                break;
        }
        return drawn;
    }
}
