/// <summary>Challenges cannot be chosen yet; the place stays the first.</summary>
public static class ViewTiny_ChallengeShow
{
    /// <summary>The challenge place being shown or played, from 0.</summary>
    public static int m_sIPlace;
}
