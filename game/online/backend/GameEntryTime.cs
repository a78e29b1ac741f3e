/// <summary>The running server clock of shops and coupons. Without a server it is the device's, and always known.</summary>
public sealed class GameEntryTime : SingletonClass<GameEntryTime>
{
    readonly RunningTime stored = new();

    public static bool IsGetNowTime => !GoUtil.HasServerClock || Instance.m_strNowTime != "";

    /// <summary>The last server time that a shop, an offer or the daily quests have stored.</summary>
    public string m_strNowTime { get => stored.Text; set => stored.Text = value; }

    /// <summary>For a date that must be right even before anybody has stored the time.</summary>
    public DateTime BestGuess => IsGetNowTime ? VemuUtil.StringToDate(GetTimeNow()) : VemuUtil.ServerDateTime;

    /// <summary>Empty as long as the time is not known.</summary>
    public string GetTimeNow() => GoUtil.HasServerClock ? stored.Now : VemuUtil.SafeDateFull(Clock.Now);

    /// <summary>A minimised game makes no steps, so a stored time falls behind until the server is heard again.</summary>
    public void CatchUp(string now)
    {
        if (m_strNowTime != "")
            m_strNowTime = now;
    }

    /// <summary>Moves a contest's "now" on, second by second.</summary>
    public sealed class Ticker : Component
    {
        float timer;

        protected override void OnFrame()
        {
            if (User.m_strGameTime == "" || (timer -= Clock.RealDelta) >= 0)
                return;
            User.m_strGameTime = VemuUtil.DateToStr(VemuUtil.StringToDate(User.m_strGameTime).AddSeconds(1));
            // The rest of the frame is carried over, or a contest's clock would lose a minute an hour.
            timer += 1;
        }
    }
}
