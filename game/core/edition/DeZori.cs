/// <summary>Features that a build has or lacks.</summary>
public static class DeZori
{
    /// <summary>Results of fights are reported.</summary>
    public static bool V2 => true;
    /// <summary>Rankings and friends.</summary>
    public static bool Daddy => Edition.Current.ranking;
}
