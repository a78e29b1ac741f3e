/// <summary>The tank on screen, or the one that was shown last.</summary>
public static class Data_AquaCur
{
    /// <summary>Null before the first visit.</summary>
    public static Data_Aquarium? m_CurrData;
    /// <summary>Where the way out leads.</summary>
    public static SCENEType m_eLastType;
    /// <summary>The player comes to make room: a hand shows where.</summary>
    public static bool m_bShowArrow;

    public static string m_strCurAquaID
    {
        get;
        set => m_CurrData = GameData.GetAquarium(field = value);
    } = "";

    public static List<FishingAquaFish> Fishes => UserInfo.AquaData.GetAquaData(m_strCurAquaID) ?? [];

    /// <summary>Every way into the aquarium. It opens at the main tank.</summary>
    public static void Enter(SCENEType returnTo, bool showArrow = false)
    {
        (m_eLastType, m_bShowArrow) = (returnTo, showArrow);
        m_strCurAquaID = UserInfo.AquaData.m_strMainAquaID;
        UISceneManager.Instance.ChangeScene(SCENEType.View_AquariumTop);
    }
}
