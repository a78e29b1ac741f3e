/// <summary>A number, vector, colour or rotation as its components. Anything else has none.</summary>
public sealed class NuTweenNumber(object? type)
{
    public float[] changeElement { get; private init; } = ElementsOf(type);
    public int elementCount => changeElement.Length;

    /// <param name="type">A value of the kind that the number was made from.</param>
    public static NuTweenNumber Change(NuTweenNumber element, object? type)
    {
        ElementsOf(type).CopyTo(element.changeElement, 0);
        return element;
    }

    public static NuTweenNumber? operator +(NuTweenNumber? a, NuTweenNumber? b) => Sum(a, b, 1);
    public static NuTweenNumber? operator -(NuTweenNumber? a, NuTweenNumber? b) => Sum(a, b, -1);

    static NuTweenNumber? Sum(NuTweenNumber? a, NuTweenNumber? b, int sign) =>
        a == null || b == null ? null : new(null) { changeElement = [.. a.changeElement.Zip(b.changeElement, (x, y) => x + sign * y)] };

    static float[] ElementsOf(object? value) => value switch
    {
        float number => [number],
        Vector2 v => [v.X, v.Y],
        Vector3 v => [v.X, v.Y, v.Z],
        Vector4 v => [v.X, v.Y, v.Z, v.W],
        Colour colour => ElementsOf(colour.ToVector()),
        Quaternion rotation => ElementsOf(rotation.AsVector4()),
        _ => [],
    };
}
