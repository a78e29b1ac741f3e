namespace Workshop.Fish;

/// <summary>A smooth curve through points that never overshoots them, so that no body gets a dent it was not given.</summary>
sealed class Profile
{
    readonly float[] x, y, slope;

    public Profile(float[][] points)
    {
        var n = points.Length;
        x = [.. points.Select(p => p[0])];
        y = [.. points.Select(p => p[1])];
        slope = new float[n];
        for (var i = 1; i < n - 1; i++)
        {
            var a = (y[i] - y[i - 1]) / (x[i] - x[i - 1]);
            var b = (y[i + 1] - y[i]) / (x[i + 1] - x[i]);
            if (a * b > 0)
                slope[i] = 2 * a * b / (a + b);
        }
        if (n > 1)
        {
            slope[0] = (y[1] - y[0]) / (x[1] - x[0]);
            slope[n - 1] = (y[n - 1] - y[n - 2]) / (x[n - 1] - x[n - 2]);
        }
    }

    /// <summary>Values at equal steps from 0 to 1.</summary>
    public Profile(float[] values) : this([.. values.Select((v, i) => new[] { i / Math.Max(1f, values.Length - 1), v })]) { }

    public float this[float at]
    {
        get
        {
            if (at <= x[0])
                return y[0];
            var i = 1;
            while (i < x.Length && at > x[i])
                i++;
            if (i == x.Length)
                return y[^1];
            var h = x[i] - x[i - 1];
            float s = (at - x[i - 1]) / h, s2 = s * s, s3 = s2 * s;
            return (2 * s3 - 3 * s2 + 1) * y[i - 1] + (s3 - 2 * s2 + s) * h * slope[i - 1]
                + (3 * s2 - 2 * s3) * y[i] + (s3 - s2) * h * slope[i];
        }
    }
}
