namespace Workshop.Fish;

/// <summary>The layout of a texture: the upper half is the flank, the lower half has 16 cells for eye, fins and limbs.</summary>
static class SkinLayout
{
    public const int Cells = 16, EyeCell = 0;

    // A little inside each area, or its neighbour's colour shines through at small sizes.
    public static Vector2 OnBody(float u, float v) => new(Inset(u, 0.001f), 0.5f * Inset(v, 0.004f));

    public static Vector2 OnCell(int cell, float u, float v) =>
        new((cell % 4 + Inset(u, 0.02f)) / 4, 0.5f + (cell / 4 + Inset(v, 0.04f)) / 8);

    static float Inset(float at, float edge) => edge + Math.Clamp(at, 0, 1) * (1 - 2 * edge);
}
