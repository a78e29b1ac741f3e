public static class AOA
{
    /// <summary>Save files are scrambled. Switch it off to read them while working on the game.</summary>
    public static bool DataProtect { get; set; } = true;
}
