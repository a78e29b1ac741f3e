public static class AOA
{
    /// <summary>Save files are scrambled. An edition can switch it off, to read them while working on the game.</summary>
    public static bool DataProtect => Edition.Current.dataProtect;
}
