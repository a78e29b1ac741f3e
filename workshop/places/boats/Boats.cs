/*
 * Writes the wood texture and the models of the boats, then one shared rocking animation. For each
 * entry Make has Built run the recipes through a BoatMaker, and Boat then takes the finished mesh,
 * the shadow and the lamps from that maker and hangs them under one root node. Numbered boats come
 * from the file at Looks; places that define an "own boat" get one more each.
 */
using System.Text.Json.Nodes;

namespace Workshop.Places;

/// <summary>What the angler stands on, built where it stands in the scene: hull, shadow and lamps. Also the boats that only one place has.</summary>
public static class Boats
{
    const string Looks = "content/looks/boats.json";
    const string Wood = "Item/Boat/wood";

    static readonly string[] Makers =
    [
        .. House.Files("workshop/places/boats", "*.cs"), "workshop/places/Tiles.cs", .. Sources.Places, .. Sources.Models,
        "game/match/place/SceneEnvConfig.cs",
    ];

    public static IEnumerable<Job> Jobs() => [new("boats", [Looks, .. House.Files("content/looks/places", "*.json"), .. Makers], Make)];

    static void Make(Output output)
    {
        new Texture(Tiles.WoodSize, Tiles.WoodSize, Tiles.Wood()) { Repeats = true, Mipmaps = true }.Write(output.Resource(Wood + ".tex"));
        foreach (var (key, boat) in PlaceFile.Parse(Looks))
        {
            // The key has to be a whole number, for it is both the seed and the name: "7" gives
            // Bo_0007.
            int number = int.Parse(key);
            string name = $"Bo_{number:0000}";
            output.Model(output.Resource($"Item/Boat/{name}.model"), Boat(name, Built(number, boat!["parts"], Looks)));
        }
        foreach (string id in ScenePlaceData.PlaceIds)
            if (PlaceFile.Parse(PlaceFile.PathOf(id))["own boat"] is { } parts)
                output.Model(output.Resource(PlaceLook.BoatPath(id) + ".model"), Boat(id, Built(0, parts, PlaceFile.PathOf(id))));
        output.Model(output.Resource("Item/Boat/Boat_Anim_01.model"), Rocking());
    }

    /// <summary>
    /// Recipes are added in the order of the file. A complaint about the content is passed on with
    /// the file's name, which BoatMaker does not know; other exceptions go through unchanged.
    /// </summary>
    static BoatMaker Built(int seed, JsonNode? parts, string file)
    {
        var maker = new BoatMaker(seed);
        try
        {
            foreach (var part in PlaceLook.Recipes(parts))
                maker.Add(part);
        }
        catch (InvalidDataException error)
        {
            throw new ContentError(file, 0, error.Message);
        }
        return maker;
    }

    static Node Boat(string name, BoatMaker maker)
    {
        var boat = ModelFile.NewRoot(name);
        var hull = boat.Add(Painted(maker));
        new Node("Shadow", boat).Add(new MeshRenderer { Mesh = maker.Shadow(), Shared = new Material("Scenery/Shadow") });
        if (maker.Lamps.Count == 0)
            return boat;
        var first = maker.Lamps[0].AsVector3();
        // Only the first lamp gives the hull its place for light, so the order of lamps matters.
        // Without lamps the method has already returned, and the boat gets neither halos nor
        // BoatLamps.
        hull.Shared!.Set("lampPlace", first);
        boat.Add(new BoatLamps
        {
            Hull = hull,
            Halos = new Node("Halos", boat).Add(new MeshRenderer { Mesh = Halos(maker.Lamps), Shared = new Material("Scenery/Halo") }),
        });
        return boat;
    }

    static MeshRenderer Painted(BoatMaker maker) => new() { Mesh = maker.Finish(), Shared = new Material("Scenery/Boat") { Texture = Texture.Shared(Wood) } };

    /// <summary>A square for each lamp that faces the angler, a little towards him, or it would cut into the deck.</summary>
    static Mesh Halos(List<Vector4> lamps)
    {
        Vector2[] corners = [new(-1, 1), new(1, 1), new(1, -1), new(-1, -1)];
        ushort[] quad = [0, 3, 2, 0, 2, 1];
        Vector4[] lit = [.. lamps.Where(lamp => lamp.W > 0)];
        var positions = lit.SelectMany(lamp =>
        {
            // Moves the square 0.3 along the line from the lamp to the camera's starting place.
            var middle = lamp.AsVector3() + Vector3.Normalize(SceneEnvConfig.vMainCamInitPos - lamp.AsVector3()) * 0.3f;
            return corners.Select(corner => middle + Card.Lean(new Vector3(corner * lamp.W, 0)));
        });
        // Each lamp owns four vertices, so its indices start at four times its number: the second
        // lamp turns 0, 3, 2 into 4, 7, 6.
        return new Mesh([.. positions], [.. lit.SelectMany((_, i) => quad.Select(k => (ushort)(i * 4 + k)))], null, [.. lit.SelectMany(_ => corners)]);
    }

    /// <summary>One slow wave: the boat leans, and rises a little later.</summary>
    static Node Rocking()
    {
        const float length = 2.6f;
        const int keys = 8;
        // Nine keys cover one full turn, the last equal to the first, so the loop closes without a
        // jerk. The slope is the derivative of the sine, which keeps the curve smooth between
        // keys. A phase of -0.9 delays the rise by 0.9 / Tau * 2.6, about 0.37.
        static Curve Wave(float height, float phase) => new([.. Enumerable.Range(0, keys + 1).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / keys + phase);
            float slope = height * cos * MathF.Tau / length;
            return new Curve.Key(i * length / keys, height * sin, slope, slope);
        })]);
        var root = ModelFile.NewRoot("Boat_Anim_01");
        root.Add(new ClipPlayer
        {
            Clips = [new Clip("Boat_Anim_01", length, true, new Track("", "angles.z", Wave(0.7f, 0)), new Track("", "position.y", Wave(0.018f, -0.9f)))],
        });
        return root;
    }
}
