namespace Platform;

/// <summary>A chain that sags and swings but hardly stretches: its links are shortened to their length, never pushed apart.</summary>
public sealed class Rope(int points)
{
    const float InnerStep = 1f / 120;
    const int Passes = 12;

    readonly Vector3[] previous = new Vector3[points];
    float owed;

    /// <summary>From the start to the end, both included. Code may move them.</summary>
    public Vector3[] Points { get; } = new Vector3[points];
    /// <summary>Share of its speed that it loses in a second.</summary>
    public float Drag { get; set; } = 4;
    public Vector3 Gravity { get; set; } = Physics.Gravity;
    /// <summary>It lies on this height instead of sinking below it.</summary>
    public float Floor { get; set; } = float.NegativeInfinity;

    /// <summary>Straight and at rest.</summary>
    public void Lay(Vector3 start, Vector3 end)
    {
        for (int i = 0; i < Points.Length; i++)
            previous[i] = Points[i] = Vector3.Lerp(start, end, i / (Points.Length - 1f));
    }

    /// <summary>Adds to the speed of one point.</summary>
    public void Throw(int point, Vector3 velocity) => previous[point] -= velocity * InnerStep;

    /// <summary>Once a frame.</summary>
    /// <param name="end">None: that end is loose.</param>
    public void Step(Vector3 start, Vector3? end, float length)
    {
        owed += Clock.Delta / InnerStep;
        Points[0] = start;
        Points[^1] = end ?? Points[^1];
        int lastLoose = Points.Length - (end is null ? 1 : 2);
        for (; owed > 0.99f; owed--)
        {
            Fall(lastLoose);
            for (int pass = 0; pass < Passes; pass++)
                Tighten(length / (Points.Length - 1), lastLoose);
        }
        if (end is not null)
            previous[^1] = Points[^1];
    }

    void Fall(int lastLoose)
    {
        float kept = MathF.Max(0, 1 - Drag * InnerStep);
        for (int i = 1; i <= lastLoose; i++)
        {
            var next = Points[i] + (Points[i] - previous[i]) * kept + Gravity * (InnerStep * InnerStep);
            previous[i] = Points[i];
            Points[i] = next with { Y = MathF.Max(next.Y, Floor) };
        }
    }

    void Tighten(float link, int lastLoose)
    {
        for (int i = 1; i < Points.Length; i++)
        {
            var way = Points[i] - Points[i - 1];
            float distance = way.Length();
            if (distance <= link)
                continue;
            var excess = way * (1 - link / distance);
            bool nearMoves = i > 1, farMoves = i <= lastLoose;
            if (nearMoves)
                Points[i - 1] += farMoves ? excess / 2 : excess;
            if (farMoves)
                Points[i] -= nearMoves ? excess / 2 : excess;
        }
    }
}
