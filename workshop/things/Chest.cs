namespace Workshop.Things;

/// <summary>Wood = the boards, metal = bands, rims and lock, jewel = the stone in the lock. The lid is a piece of its own.</summary>
static class Chest
{
    const float Width = 2.5f, Height = 1.15f, Deep = 1.6f;

    public static readonly Vector3 HingeAt = new(0, Height / 2, -Deep / 2);

    public static IEnumerable<Part> Parts(ThingLook look)
    {
        var wood = look.Wood ?? new Part { Colour = "B97843 9A5E30", Pattern = "bands", Count = [5] };
        var metal = look.Metal ?? new Part { Colour = "E0A070", Finish = "metal" };
        var jewel = look.Jewel ?? new Part { Colour = "7BE07A" };
        float top = Height / 2;

        // Three boards high, hollow inside. Every second board takes the second colour.
        string[] colours = wood.Colour.Split(' ');
        for (int i = 0; i < 3; i++)
        {
            var board = wood with { Shape = "box", Pattern = "", Colour = colours[i % colours.Length], Round = 0.07f };
            float y = (i - 1) * Height / 3;
            yield return board with { Size = [Width, Height / 3, 0.16f], At = [0, y, Deep / 2 - 0.08f] };
            yield return board with { Size = [Width, Height / 3, 0.16f], At = [0, y, -Deep / 2 + 0.08f] };
            yield return board with { Size = [Deep, Height / 3, 0.16f], At = [Width / 2 - 0.08f, y, 0], Turn = [0, 90, 0], Mirror = true };
        }
        yield return new Part { Shape = "box", Size = [Width - 0.2f, 0.2f, Deep - 0.2f], At = [0, -0.3f, 0], Colour = "5A3420", Finish = "cloth" };
        yield return new Part
        {
            Size = [1.08f, 0.34f, 0.66f],
            At = [0, 0.16f, 0],
            Colour = "FFB41E FFE27A",
            Pattern = "specks",
            Count = [6, 0.36f],
            Finish = "metal",
        };
        yield return new Part { Shape = "box", Piece = "lid", Size = [Width - 0.24f, 0.04f, Deep - 0.24f], At = [0, top, 0], Colour = "8A2A3A", Finish = "cloth" };
        foreach (float y in new[] { -top + 0.07f, top - 0.1f })
        {
            yield return metal with { Shape = "box", Size = [Width + 0.16f, 0.2f, 0.14f], At = [0, y, Deep / 2], Round = 0.05f };
            yield return metal with { Shape = "box", Size = [Width + 0.16f, 0.2f, 0.14f], At = [0, y, -Deep / 2], Round = 0.05f };
            yield return metal with
            {
                Shape = "box",
                Size = [Deep + 0.1f, 0.2f, 0.14f],
                At = [Width / 2 + 0.01f, y, 0],
                Turn = [0, 90, 0],
                Mirror = true,
                Round = 0.05f,
            };
        }
        yield return metal with { Shape = "box", Size = [0.32f, Height, 0.12f], At = [0.82f, 0, Deep / 2 + 0.01f], Mirror = true, Round = 0.05f };

        // The lid is a barrel's end drawn out sideways.
        var barrel = new Part { Shape = "disc", Outline = "lid", Turn = [0, 90, 0], Piece = "lid", Round = 0.05f };
        float up = top + 0.4f * Deep / 2;
        yield return wood with
        {
            Shape = "disc",
            Outline = "lid",
            Turn = [0, 90, 0],
            Piece = "lid",
            Size = [Deep / 2],
            Depth = Width,
            At = [0, up, 0],
            Pattern = "stripes",
            Count = [18],
        };
        foreach (float x in new[] { 0.82f, -0.82f, Width / 2 - 0.06f, -Width / 2 + 0.06f })
            yield return barrel with
            {
                Colour = metal.Colour,
                Finish = metal.Finish,
                Size = [Deep / 2 + 0.07f],
                Depth = MathF.Abs(x) < 1 ? 0.32f : 0.2f,
                At = [x, up, 0],
            };
        yield return metal with { Shape = "box", Piece = "lid", Size = [Width + 0.16f, 0.2f, 0.16f], At = [0, top + 0.12f, Deep / 2], Round = 0.05f };

        yield return metal with { Shape = "disc", Piece = "lid", Outline = "shield", Size = [0.42f], Depth = 0.16f, At = [0, top + 0.02f, Deep / 2 + 0.14f] };
        yield return jewel with { Shape = "ball", Piece = "lid", Size = [0.2f, 0.2f, 0.13f], At = [0, top + 0.06f, Deep / 2 + 0.23f] };
        foreach (var part in look.Parts)
            yield return part;
    }
}
