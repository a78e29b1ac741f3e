public static class StunDamage
{
    /// <summary>What each <see cref="FIGHTING_MSG"/> adds to the power gauge, which is full at 100.</summary>
    public static readonly float[] fValue = [10, 10, 15, 20, 25, 30, 30, 50, 80, 100, 0, 0, 100, 100, 0];
}
