/// <summary>Measures of the painted card that stands where the water ends. The scenery shaders hold the same numbers.</summary>
public static class Card
{
    /// <summary>Size of the picture in the world. Beyond its sides and its top it is mirrored.</summary>
    public const float Wide = 16, High = 8;
    public const float Distance = 12;
    /// <summary>Height in pixels of the mirror image of one card.</summary>
    public const int MirrorRows = 256;

    /// <summary>
    /// The card leans away by as much as the angler looks down, so that towers stay upright and the moon stays round:
    /// a point at height y of the picture stands y * LeanUp high and y * LeanAway further off.
    /// </summary>
    public const float LeanUp = 0.8660254f, LeanAway = 0.5f, LeanDegrees = 30;
    /// <summary>Water and card reach so far that no pose of the camera finds their edge.</summary>
    public const float Reach = 70;

    public static Vector3 Lean(Vector3 point) => new(point.X, point.Y * LeanUp, point.Z + point.Y * LeanAway);

    public static Mesh NewMesh()
    {
        // The card dips a little below the water, or a hair of nothing could show between them.
        Vector2[] corners = [new(-Reach, Reach), new(Reach, Reach), new(Reach, -0.2f), new(-Reach, -0.2f)];
        return new Mesh(
            [.. corners.Select(corner => Lean(new Vector3(corner, Distance)))],
            [0, 3, 2, 0, 2, 1],
            uvs: [.. corners.Select(corner => new Vector2(corner.X / Wide + 0.5f, 1 - corner.Y / High))]);
    }
}
