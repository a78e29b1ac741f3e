// SOON
public static class SpecialData
{
    /// <summary>
    /// Its y of -0.3 is below MathUtil's water plane, y = 0.
    /// </summary>
    public static readonly Vector3 vWatingLurePos = new(-0.2421961f, -0.3f, 9.139211f);
}
