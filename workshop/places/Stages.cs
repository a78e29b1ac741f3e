/*
 * Turns lists of challenge, contest and place ids into jobs that each fill one bundle. Jobs
 * decides which ids and hours share a bundle, and Stage gives the job its name, its sources and
 * its work. That work runs Paint for one id after another; Paint hands each backdrop back through
 * a callback, so that Stage can number the cards and collect their mirrors. Paint itself writes a
 * sheet for each mood and, last, the look of the place as JSON.
 */
using System.Text.Json.Nodes;

namespace Workshop.Places;

/// <summary>
/// Paints the fishing places. A stage bundle holds cards, then one picture with their mirror images one below the other:
/// day, dusk and night of a place, or the five challenges of a scene or the three contests, which know no hours.
/// </summary>
public static class Stages
{
    internal static readonly string[] Painters =
    [
        "workshop/places/Stages.cs", .. House.Files("workshop/places/painting", "*.cs"), .. Sources.Places,
        "game/match/scenery/life/LifeSheet.cs", "game/match/scenery/life/LifeSprite.cs",
    ];

    public static IEnumerable<Job> Jobs()
    {
        // Chunk may leave a shorter last group. Indexes start at 0, so the first bundle is ch_01.
        foreach (var (index, ids) in ScenePlaceData.ChallengeIds.Chunk(ScenePlaceData.ChallengesInScene).Index())
            yield return Stage("ch", index + 1, ids, PlaceLook.Hours[..1]);
        yield return Stage("co", 1, ScenePlaceData.ContestIds, PlaceLook.Hours[..1]);
        foreach (var (index, id) in ScenePlaceData.PlaceIds.Index())
            yield return Stage("bg", index + 1, [id], PlaceLook.Hours);
    }

    internal static void WriteSheet(string id, PlaceLook place, Mood mood, Output output) =>
        SheetPainter.Paint(place, mood).ToTexture(mipmaps: true).Write(output.Resource(PlaceLook.SheetPath(id, mood.Hour) + ".tex"));

    static Job Stage(string kind, int number, string[] ids, string[] hours)
    {
        string bundle = $"Others/{kind}_{number:00}";
        return new Job(bundle, [.. Painters, .. ids.SelectMany(PlaceFile.Sources)], output =>
        {
            List<byte[]> mirrors = [];
            // The number follows the mirrors collected so far: a place with three hours gets cards
            // 01 to 03, and its mirrors go into 04.
            string NextPicture() => output.InBundle(bundle, $"stage_{number:00}_{mirrors.Count + 1:00}.tex");
            foreach (string id in ids)
            {
                Paint(id, hours, output, backdrop =>
                {
                    // Write comes before Add, because Add moves the number on.
                    backdrop.ToTexture().Write(NextPicture());
                    mirrors.Add(backdrop.Mirror());
                });
            }
            new Texture(Backdrop.MirrorWide, Card.MirrorRows * mirrors.Count, [.. mirrors.SelectMany(rows => rows)]) { Mipmaps = true }.Write(NextPicture());
        });
    }

    static void Paint(string id, string[] hours, Output output, Action<Backdrop> pack)
    {
        var file = PlaceFile.Read(id, hours);
        try
        {
            var place = new PlaceLook(file);
            Recipe[] parts = [.. PlaceLook.Recipes(file["clouds"]), .. PlaceLook.Recipes(file["shore"])];
            foreach (var mood in place.Moods)
            {
                // Refuses kinds of life that the game could not show.
                Life.Of(place, mood);
                var backdrop = new Backdrop(parts, mood, place.Seed);
                pack(backdrop);
                // Each mood replaces the skyline of the one before, so the look written below
                // keeps that of the last mood.
                file["skyline"] = new JsonArray([.. backdrop.Skyline.Select(height => JsonValue.Create(height))]);
                WriteSheet(id, place, mood, output);
            }
        }
        catch (InvalidDataException error)
        {
            throw new ContentError(PlaceFile.PathOf(id), 0, error.Message);
        }
        // The recipes were built from these two above; the written look goes without them.
        file.Remove("clouds");
        file.Remove("shore");
        File.WriteAllText(output.Resource(PlaceLook.LookPath(id) + ".json"), file.ToJsonString());
    }
}
