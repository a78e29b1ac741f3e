// What quests and achievements hang on the player for one run.
public partial class UserInfo
{
    /// <summary>The server time at which this run got its daily quests; empty before.</summary>
    public string m_strDailyQuestTime = "";
    /// <summary>Newest first.</summary>
    public readonly List<CompleteAchieveInfo> m_listLastAchievement = [];

    public void NoteAchievement(string id)
    {
        if (!m_listLastAchievement.Exists(done => done.m_strAchvId == id))
            m_listLastAchievement.Insert(0, new(id, LocalizationFish.GetDateNow()));
    }
}
