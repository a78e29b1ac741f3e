public static class AppleTestMode
{
    /// <summary>For the store's reviewers: the sign-in button opens the special repair instead.</summary>
    public static bool bTestMode;
}
