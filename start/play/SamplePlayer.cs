// SOON
public static class SamplePlayer
{
    /// <summary>
    /// While this is empty, Play refuses whatever name follows --player.
    /// </summary>
    public static string[] Names => [];

    public static void Install(string name) { }
}
