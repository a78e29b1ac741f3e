/// <summary>Shares, quantiles and rows for the reports.</summary>
public static class Figures
{
    /// <summary>Not a number when there is nothing to count.</summary>
    public static float Percent<T>(this IEnumerable<T> all, Func<T, bool> counts) => all.Select(one => counts(one) ? 100f : 0).DefaultIfEmpty(float.NaN).Average();

    public static float Quantile(this IEnumerable<float> values, float share)
    {
        float[] sorted = [.. values.Order()];
        return sorted.Length == 0 ? float.NaN : sorted[(int)(share * (sorted.Length - 1))];
    }

    public static float Median(this IEnumerable<float> values) => values.Quantile(0.5f);

    public static string Whole(float value) => float.IsNaN(value) ? "-" : $"{value:n0}";

    /// <summary>A heading on the left, then cells that line up with those of the other rows.</summary>
    public static void Row(string heading, params IEnumerable<string> cells) =>
        Console.WriteLine($"{heading,-34}{string.Concat(cells.Select(cell => $" {cell,11}"))}");
}
