/// <summary>The time left under the icon of the experience pack. When it is over, so is the offer.</summary>
public sealed class ExperienceCountdown : Component
{
    const int Minutes = 72 * 60;

    public Label TimeLable;

    long shownSecond = -1;

    protected override void OnLate()
    {
        if (shownSecond != (long)Clock.RealTime && Player.m_strExperiencePoppingDate != "")
            Tick();
    }

    void Tick()
    {
        shownSecond = (long)Clock.RealTime;
        CountBackWardsTimer.CountBackWards(Minutes, TimeLable, Player.m_strExperiencePoppingDate, out int left);
        if (left >= 0)
        {
            // The server's time is asked once a minute, so its seconds would stand still.
            TimeLable.Text = TimeLable.Text.LastIndexOf(' ') is > 0 and var seconds ? TimeLable.Text[..seconds] : TimeLable.Text;
            return;
        }
        ViewTiny_ExperienceGift.Withdraw();
        UserInfo.SaveNow("");
    }
}
