/// <summary>The three bands of levels by which packs, chests and gifts are chosen.</summary>
public static class LevelBand
{
    public const int Middle = 16, Top = 31;

    /// <summary>The level with which the band begins.</summary>
    public static int FirstOf(int level) => Pick(level, 1, Middle, Top);

    public static T Pick<T>(int level, T beginner, T middle, T top) => level < Middle ? beginner : level < Top ? middle : top;

    /// <summary>What goes with the player's level.</summary>
    public static T Pick<T>(T beginner, T middle, T top) => Pick(UserInfo.UserData.m_nLevel, beginner, middle, top);
}
