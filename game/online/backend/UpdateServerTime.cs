/// <summary>Asks for the server time at once and then every minute; without it no energy comes back and no day begins.</summary>
public class UpdateServerTime : Component
{
    const float SecondsBetween = 60;

    protected override void OnEnabled() => StartRoutine(Poll());

    static Steps Poll()
    {
        while (true)
        {
            Note("UpdateServerTime Begin");
            GoUtil.TryServerTime(Hear);
            yield return RealSeconds(SecondsBetween);
        }
    }

    static void Hear(string now)
    {
        Note($"UpdateServerTime --- currTime = {now}");
        if (UserInfo.LoadEnd)
            RenwuSystemManager.Instance.RefreshAt_QuestDailyParam();
    }

    static void Note(string text)
    {
        if (GoUtil.HasServerClock)
            Journal.Write(text);
    }
}
