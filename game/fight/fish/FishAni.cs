/// <summary>The clips that every fish model has.</summary>
public static class FishAni
{
    public const string Hang = "hang";

    /// <summary>By <see cref="FISH_ANI_TYPE"/>.</summary>
    public static readonly string[] strAni = ["yd01", "ty01", "cs01", "dd01"];

    public static string Of(FISH_ANI_TYPE type) => strAni[(int)type];
}
