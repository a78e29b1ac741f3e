/*
 * Makes the pictures of the winter bundle in one job. Make gathers textures in a dictionary keyed
 * by Slot: the face parts, the frames of the flight and, through PaintLandscape, the painted
 * layers. It then writes one numbered file for each slot number. Clouds, mirror, flake, sheet and
 * look file go out as resources of their own.
 */
using System.Text.Json.Nodes;
using static ChristmasThemeCtrl;

namespace Workshop.Places;

/// <summary>The bundle of the winter night. Its landscape is painted like a place, but in layers; its figures are drawings.</summary>
public static class WinterDress
{
    const string Bundle = "Others/CA_CT", Drawings = "content/looks/winter", Hour = "night";
    const float PixelsAUnit = 128;
    const int FlakeSize = 32;

    static readonly (Slot Slot, string File)[] Face =
    [
        (Slot.Eyes, $"{Drawings}/eye.png"), (Slot.LitEyes, $"{Drawings}/eye-lit.png"), (Slot.Ear, $"{Drawings}/ear.png"), (Slot.Cap, "content/pictures/art/red-cap.png"),
        (Slot.Nose, $"{Drawings}/nose.png"), (Slot.RedNose, $"{Drawings}/nose-red.png"), (Slot.ReelIcon, $"{Drawings}/head.png"),
    ];
    static readonly string Flight = $"{Drawings}/flight.png";

    public static IEnumerable<Job> Jobs() =>
    [
        new(Bundle, ["workshop/places/winter/WinterDress.cs", "game/events/winter/ThemeModel.cs", Flight, .. Face.Select(part => part.File),
            .. Stages.Painters, .. Sources.Pictures, .. PlaceFile.Sources(LookId)], Make),
    ];

    static void Make(Output output)
    {
        var pictures = Face.ToDictionary(part => part.Slot, part => PictureFile.Read(House.At(part.File)));
        // Frames take consecutive slots from SantaClaus on, so that many numbers must stay free in
        // Slot.
        foreach (var (frame, picture) in Frames(PictureFile.Read(House.At(Flight))).Index())
            pictures[Slot.SantaClaus + frame] = picture;
        // Must come before the loop below, which writes a clear picture of one pixel for a slot
        // still empty.
        PaintLandscape(pictures, output);
        // The loader stops at the first number that is missing.
        for (int number = 0; number < ChristmasPictures; number++)
            (pictures.GetValueOrDefault((Slot)number) ?? new Texture(1, 1, new byte[4])).Write(output.InBundle(Bundle, $"CT_{number:00}.tex"));
        Flake().Write(output.Resource(SnowPath + ".tex"));
    }

    static void PaintLandscape(Dictionary<Slot, Texture> pictures, Output output)
    {
        var file = PlaceFile.Read(LookId, [Hour]);
        var place = new PlaceLook(file);
        var mood = place.Moods[0];
        var layers = file["layers"]!.AsObject();
        // Keeps the order of the names and of the recipes within each layer. Cut paints in that
        // order, so later parts lie over earlier ones.
        Recipe[] Parts(params string[] names) => [.. names.SelectMany(name => PlaceLook.Recipes(layers[name]))];
        Texture Layer(string name, Vector4 cut) => Cut(Parts(name), cut, mood, place.Seed, repeats: name == "clouds");

        var far = new Backdrop(Parts("far"), mood, place.Seed, withSun: false);
        pictures[Slot.Far] = far.ToTexture();
        (pictures[Slot.Moon], pictures[Slot.Tower], pictures[Slot.Near]) =
            (Layer("moon", ThemeModel.MoonCut), Layer("tower", ThemeModel.TowerCut), Layer("near", ThemeModel.NearCut));
        Layer("clouds", ThemeModel.CloudCut).Write(output.Resource(CloudsPath + ".tex"));

        byte[] Mirror(params string[] names) => new Backdrop(Parts(names), mood, place.Seed, withSun: false).Mirror();
        // Two mirrors in one picture: the first MirrorRows rows with the tower, the rest without
        // it.
        new Texture(Backdrop.MirrorWide, Card.MirrorRows * 2, [.. Mirror("far", "moon", "tower", "near"), .. Mirror("far", "moon", "near")]) { Mipmaps = true }
            .Write(output.Resource(MirrorPath + ".tex"));

        // The file is written out again as the look file: without the layers, which are painted by
        // now, and with the skyline of the far layer alone.
        file.Remove("layers");
        Stages.WriteSheet(LookId, place, mood, output);
        file["skyline"] = new JsonArray([.. far.Skyline.Select(height => JsonValue.Create(height))]);
        File.WriteAllText(output.Resource(PlaceLook.LookPath(LookId) + ".json"), file.ToJsonString());
    }

    /// <summary>Paints on clear ground.</summary>
    static Texture Cut(Recipe[] parts, Vector4 cut, Mood mood, int seed, bool repeats)
    {
        // A cut holds left, bottom, right and top in units; one 4 units wide gives 512 pixels.
        var canvas = new Canvas((int)((cut.Z - cut.X) * PixelsAUnit), (int)((cut.W - cut.Y) * PixelsAUnit), PixelsAUnit, cut.X, cut.Y);
        var painter = new Painter(canvas, mood, seed);
        foreach (var part in parts)
            painter.Paint(part);
        return canvas.ToTexture(repeats: repeats);
    }

    /// <summary>The frames stand one below the other. The scene wants them multiplied by their alpha.</summary>
    static IEnumerable<Texture> Frames(Texture sheet)
    {
        // Colour channels are scaled and alpha stays: 200 at an alpha of 128 becomes 100.
        byte[] pixels = [.. sheet.Pixels().Chunk(4).SelectMany(pixel => pixel.Select((value, channel) => channel == 3 ? value : (byte)(value * pixel[3] / 255)))];
        // The height must divide by SantaClausFrames, or a frame could begin in the middle of a
        // row.
        return pixels.Chunk(pixels.Length / SantaClausFrames).Select(frame => new Texture(sheet.Width, sheet.Height / SantaClausFrames, frame) { Premultiplied = true });
    }

    static Texture Flake()
    {
        // 16 pixels a unit from -1 make the canvas span -1 to 1. The division is between whole
        // numbers, so FlakeSize must stay even.
        var canvas = new Canvas(FlakeSize, FlakeSize, FlakeSize / 2, -1, -1);
        canvas.Each(-1, -1, 1, 1, (column, row, x, y) => canvas.Cover(column, row, new(0.94f, 0.97f, 1), Noise.Edge(0.95f, 0.25f, float.Hypot(x, y))));
        return canvas.ToTexture();
    }
}
