namespace Workshop.Things;

/// <summary>Small things that many things carry. They are made of plain parts.</summary>
static class Fittings
{
    public static Part[] Parts(Part part) => part.Shape switch
    {
        "hook" => Hook(part),
        "treble" => [.. Enumerable.Range(0, 3).Select(i => new Part { Shape = "hook", Colour = part.Colour, Finish = part.Finish, Turn = [0, i * 120 + 20, 0] })],
        "eye" => Eye(part),
        "smile" => [new Part
        {
            Shape = "tube",
            Points = [[-0.5f, 0.12f, 0], [-0.25f, -0.1f, 0.03f], [0.25f, -0.1f, 0.03f], [0.5f, 0.12f, 0]],
            Radius = [0.07f],
            Colour = part.Colour,
        }],
        "tassel" => Tassel(part),
        _ => [],
    };

    /// <summary>Eye of the hook at the origin, the bend one unit below.</summary>
    static Part[] Hook(Part part)
    {
        var steel = part with { Shape = "tube", At = [0, 0, 0], Turn = [0, 0, 0], Scale = [1], Around = 1, Mirror = false, Piece = "" };
        return
        [
            steel with
            {
                Points = [[0, 0, 0], [0, -0.62f, 0], [0.1f, -0.9f, 0], [0.3f, -1, 0], [0.5f, -0.88f, 0], [0.56f, -0.55f, 0]],
                Radius = [0.055f, 0.06f, 0.07f, 0.07f, 0.06f, 0.012f],
            },
            steel with { Points = [[0.54f, -0.62f, 0], [0.42f, -0.74f, 0]], Radius = [0.035f, 0.01f] },
            steel with { Shape = "ring", Size = [0.1f], Radius = [0.035f], At = [0, 0.08f, 0] },
        ];
    }

    /// <summary>Looks along z. The first colour is the iris.</summary>
    static Part[] Eye(Part part) =>
    [
        new Part { Size = [1, 1, 0.45f], Colour = "FFFFFF" },
        new Part { Size = [0.74f, 0.74f, 0.3f], At = [0.05f, 0, 0.24f], Colour = part.Colour },
        new Part { Size = [0.5f, 0.5f, 0.24f], At = [0.08f, 0, 0.36f], Colour = "12222E" },
        new Part { Size = [0.19f, 0.19f, 0.1f], At = [-0.08f, 0.2f, 0.56f], Colour = "FFFFFF", Finish = "glow" },
    ];

    static Part[] Tassel(Part part)
    {
        string[] colours = part.Colour.Split(' ');
        var thread = new Part { Shape = "tube", Finish = part.Finish, Radius = [0.07f, 0.1f, 0.07f] };
        return
        [
            .. Enumerable.Range(0, 7).Select(i => thread with
            {
                Colour = colours[i % colours.Length],
                Points = [[0, 0, 0], [(i - 3) * 0.07f, -0.4f, 0.08f * (i % 3 - 1)], [(i - 3) * 0.13f, -1 - 0.06f * (i % 2), 0.1f * (i % 3 - 1)]],
            }),
            new Part { Size = [0.17f], Colour = colours[0], Finish = part.Finish },
        ];
    }
}
