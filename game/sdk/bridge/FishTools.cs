public static class FishTools
{
    /// <summary>The number by which the publisher knows this game.</summary>
    public const string gameID = "2764919";
}
