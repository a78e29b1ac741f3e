/// <summary>
/// Where things lie on the sprite sheet of a place and hour: three rows of its own things, then two of common sprites.
/// A cell is left, top, right, bottom from 0 to 1. Colours are premultiplied, so light and solid things share one batch.
/// </summary>
public static class LifeSheet
{
    public const int Size = 1024, Small = 128, Large = 256, MostThings = 12;
    /// <summary>Height of the middle of a thing that turns, such as a mill wheel, at size 1.</summary>
    public const float Axle = 0.46f;

    public static (int X, int Y) Corner(LifeSprite sprite) => ((int)sprite % 8 * Small, Size - 2 * Small + (int)sprite / 8 * Small);
    public static (int X, int Y) Corner(int thing) => (thing % 4 * Large, thing / 4 * Large);

    public static Vector4 Cell(LifeSprite sprite) => Cell(Corner(sprite), Small);
    public static Vector4 Cell(int thing) => Cell(Corner(thing), Large);

    /// <summary>How much space a thing of size 1 takes in its cell.</summary>
    public static float Room(Recipe thing) => thing.Number("room", 1.2f);
    public static int Variants(Recipe thing) => (int)thing.Number("variants", 1);

    static Vector4 Cell((int X, int Y) corner, int side) => new Vector4(corner.X + 1, corner.Y + 1, corner.X + side - 1, corner.Y + side - 1) / Size;
}
