public static class TSinglePath
{
    /// <summary>Stands before every address of a packaged bundle.</summary>
    public const string PathURL = "";
}
