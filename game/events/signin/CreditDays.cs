/// <summary>In his first week with a points account, a player's first two sign-ins give phone credit.</summary>
public static class CreditDays
{
    const string Key = "billRequestState";
    const float billDay1 = 0.5f, billDay2 = 5;

    /// <summary>Sign-ins with an account; the count ends after the first week.</summary>
    static int billRequestState => Preferences.GetInt(Key);

    /// <summary>That week begins at its first day, whatever was signed before.</summary>
    public static void Begin()
    {
        if (billRequestState == 0 && !SignBook.IsCheckSign)
            (Player.m_iSignKeeypDay, Player.m_strLastSignDate) = (0, "");
    }

    /// <param name="day">From 0.</param>
    public static float? YuanOf(int day) => billRequestState >= SignBook.Days ? null : day switch { 0 => billDay1, 1 => billDay2, _ => null };

    public static void Count()
    {
        Preferences.Set(Key, Math.Min(billRequestState, SignBook.Days) + 1);
        Preferences.Save();
    }
}
