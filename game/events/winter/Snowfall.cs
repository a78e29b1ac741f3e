/// <summary>The snow is single flakes that their shader lets fall: a sheet over the whole picture would cost more to draw than the water.</summary>
public static class Snowfall
{
    const int Flakes = 240;
    const float Nearest = 3.2f, Deep = 8.4f, Ceiling = 5;

    /// <summary>All four corners of a flake lie at its middle. The normal holds its size, its falls in one pass and its sway.</summary>
    public static Mesh NewMesh()
    {
        var lots = new Random(Flakes);
        Vector2[] corners = [new(0, 1), new(1, 1), new(1, 0), new(0, 0)];
        List<Vector3> places = [], ways = [];
        for (int flake = 0; flake < Flakes; flake++)
        {
            float away = Nearest + Deep * lots.NextSingle(), reach = 1.2f + away * 0.34f;
            Vector3 place = new((lots.NextSingle() * 2 - 1) * reach, lots.NextSingle() * Ceiling, away);
            Vector3 way = new(0.016f + 0.022f * lots.NextSingle(), lots.Next(4, 8), lots.NextSingle() * MathF.Tau);
            places.AddRange(corners.Select(_ => place));
            ways.AddRange(corners.Select(_ => way));
        }
        var each = Enumerable.Range(0, Flakes);
        ushort[] quad = [0, 1, 2, 0, 2, 3];
        return new([.. places], [.. each.SelectMany(flake => quad.Select(corner => (ushort)(flake * 4 + corner)))], [.. ways], [.. each.SelectMany(_ => corners)]);
    }
}
