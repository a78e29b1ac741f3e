/// <summary>Asks for the server time at once and then every minute; without it no energy comes back and no day begins.</summary>
public class UpdateServerTime : Component
{
    const float SecondsBetween = 60;

    protected override void OnEnabled() => StartRoutine(Poll());

    static Steps Poll()
    {
        var (due, dueDate) = (0d, default(DateTime));
        // Also by the date, for a minimised window or a sleeping machine makes no steps.
        Func<bool> isDue = () => Clock.RealTime >= due || Clock.Now >= dueDate;
        while (true)
        {
            Note("UpdateServerTime Begin");
            GoUtil.TryServerTime(Hear);
            (due, dueDate) = (Clock.RealTime + SecondsBetween, Clock.Now.AddSeconds(SecondsBetween));
            yield return Until(isDue);
        }
    }

    static void Hear(string now)
    {
        Note($"UpdateServerTime --- currTime = {now}");
        if (!UserInfo.LoadEnd)
            return;
        // Whoever comes back casts at once, and has the energy for it.
        User.RefreshEnergy();
        RenwuSystemManager.Instance.RefreshAt_QuestDailyParam();
    }

    static void Note(string text)
    {
        if (GoUtil.HasServerClock)
            Journal.Write(text);
    }
}
