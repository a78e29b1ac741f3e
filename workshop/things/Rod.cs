namespace Workshop.Things;

/// <summary>
/// A rod stands straight along y, its butt at 0, guides towards +x. The handle keeps its size, the blank fills the rest:
/// so one look serves the short thick rod of an icon and the long one in the hand.
/// Look files place things on a rod of 10 whose blank starts at 3.5.
/// </summary>
static class Rod
{
    const float GripEnd = 2.7f, BlankStart = 3.5f, Drawn = 10;

    public const float IconLength = 6.6f;
    public static readonly float[] IconGuides = [3.63f, 4.83f, 5.86f, 6.54f];

    /// <summary>Only very short rods, those of icons, have a shorter handle.</summary>
    static float HandleScale(float length) => MathF.Min(1, length / 8);

    /// <summary>The middle of a guide's ring, on a rod whose handle has its full size.</summary>
    public static Vector2 GuideCentre(int index, float height, float length) =>
        new(Radius(BlankStart + (height - BlankStart) * (Drawn - BlankStart) / (length - BlankStart)) + GuideSize(index) * 0.9f, height);

    static float GuideSize(int index) => 0.42f - 0.07f * index;

    /// <param name="longerGrip">So many grips more hang below the first: in the hand, they take the place of the butt.</param>
    public static IEnumerable<Part> Parts(ThingLook look, float length, float[] guideHeights, int longerGrip = 0)
    {
        float handle = HandleScale(length), start = BlankStart * handle, longer = (length - start) / (Drawn - BlankStart);
        float Height(float y) => y <= 0 ? y : y <= BlankStart ? y * handle : start + (y - BlankStart) * longer;
        Part OnHandle(Part part) => part with { Scale = [1, handle, 1] };
        Part OnBlank(Part part) => part with { Scale = [1, longer, 1], At = [0, start - BlankStart * longer, 0] };

        var grip = look.Grip ?? new Part { Colour = "E2AA66 C98E4C", Pattern = "specks", Count = [5, 0.25f], Finish = "cloth" };
        grip = grip with { Shape = "turn", Round = 0.12f, Profile = [[0.44f, 0], [0.52f, 0.25f], [0.44f, 1.3f], [0.5f, 2.3f], [0.4f, GripEnd]] };
        yield return OnHandle(grip);
        for (int i = 1; i <= longerGrip; i++)
            yield return OnHandle(grip with { At = [0, i * (0.1f - GripEnd), 0], Piece = RodOnShow.LongerGrip });
        var seat = look.Seat ?? new Part { Colour = "DCE6EA", Finish = "metal" };
        yield return OnHandle(seat with
        {
            Shape = "turn",
            Profile = [[0.42f, GripEnd - 0.05f], [0.47f, GripEnd + 0.1f], [0.4f, GripEnd + 0.25f], [0.4f, BlankStart - 0.2f], [0.46f, BlankStart - 0.1f],
                [0.36f, BlankStart + 0.05f]],
        });

        // Drawn out as a whole, the blank keeps the rhythm of its pattern. Its ribs are the joints of bamboo.
        var blank = look.Blank ?? new Part();
        yield return OnBlank(blank with { Shape = "turn", Ribs = 0, Round = 0.05f, Profile = Taper((int)blank.Ribs, blank.Size[0]) });

        var guides = look.Guides ?? new Part { Shape = "ring", Colour = "E8F0F4", Finish = "metal" };
        foreach (var (index, at) in guideHeights.Index())
        {
            float size = GuideSize(index), radius = Radius(BlankStart + (at - start) / longer);
            if (look.Wraps is { } wraps)
                yield return wraps with { Shape = "turn", Profile = [[radius + 0.045f, at - 0.26f], [radius + 0.045f, at + 0.26f]] };
            // Turned half way towards the viewer: seen from the side as well as from behind.
            yield return new Part
            {
                Shape = "group",
                At = [radius + size * 0.9f, at, 0],
                Turn = [-28, 0, 0],
                Scale = [size],
                Parts = guides.Shape == "ring" ? [guides with { Size = [0.8f], Radius = [0.2f] }] : [guides],
            };
        }

        foreach (var one in look.Parts)
        {
            var part = longerGrip > 0 && one.At[1] < 0 ? one with { Piece = RodOnShow.Butt } : one;
            yield return part.Stretch ? OnBlank(part)
                : part.At[1] == 0 && part.Scale.Length == 1 ? part with { Scale = [part.Scale[0], part.Scale[0] * handle, part.Scale[0]] }
                : part with { At = [part.At[0], Height(part.At[1]), part.At.Length > 2 ? part.At[2] : 0] };
        }
    }

    static float Radius(float y) => 0.38f - 0.24f * (y - BlankStart) / (Drawn - BlankStart);

    static float[][] Taper(int joints, float thick)
    {
        const int Pieces = 20; // enough to bend smoothly
        const float Low = BlankStart - 0.1f;
        var profile = Enumerable.Range(0, Pieces + 1).Select(i => Low + (Drawn - Low) * i / Pieces).Select(y => new[] { Radius(y) * thick, y }).ToList();
        for (int i = 1; i <= joints; i++)
        {
            float y = BlankStart + (Drawn - BlankStart) * i / (joints + 1), r = Radius(y) * thick;
            profile.RemoveAll(p => MathF.Abs(p[1] - y) < 0.2f);
            profile.AddRange([[r - 0.02f, y - 0.16f], [r + 0.07f, y], [r - 0.02f, y + 0.16f]]);
        }
        return [.. profile.OrderBy(p => p[1])];
    }
}
