/// <summary>Names that every file may use as they stand.</summary>
public static class Shortcuts
{
    /// <summary>The saved record.</summary>
    public static SaveData_UserInfo Player => UserInfo.UserData;
    /// <summary>All that the player has, with the ways to change it.</summary>
    public static UserInfo User => UserInfo.Instance;
}
