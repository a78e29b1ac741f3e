/// <summary>
/// Catches three fish to bring up the lucky wheel over the third catch, then watches videos there
/// for spins.
/// </summary>
public class WheelVideoTests
{
    [Fact]
    public void The_third_catch_brings_the_wheel_and_five_videos_a_day_earn_a_spin_each()
    {
        using var partners = Partners.Start("online");
        partners.Eventful = true;
        using var game = Session.Boot("rich", partners);
        for (int i = 0; i < 3; i++)
        {
            game.ReturnToSpot();
            game.Hook("Fish_01_01_01");
            game.DrawIn();
            if (i < 2)
                game.TakeCatch();
        }
        UserInfo.m_lastFishRes!.m_strDropItemID = "";
        game.CloseUpTo<ViewTiny_LuckyDraw>();
        // Six videos against a limit of five: the sixth must add no spin.
        for (int i = 0; i < 6; i++)
        {
            game.Tap(game.Popup<ViewTiny_LuckyDraw>().m_GetBtn);
            game.Wait(3);
        }
        Assert.Equal(5, LuckDrawData.NumberOfLuckyDraw);
        // The third catch was left open under the wheel.
        game.TakeCatch();
    }
}
