/// <summary>The lucky wheel and the recharge bonus.</summary>
static class BonusScenes
{
    [PictureScene("wheel")]
    static void Wheel(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        // The draw is earned before the wheel is shown, so there is one to spend on the tap below.
        LuckDrawData.EarnDraw();
        SingleView<ViewTiny_LuckyDraw>.Instance.Show();
        var wheel = game.Popup<ViewTiny_LuckyDraw>();
        // As where there are videos.
        wheel.m_GetBtn.Node.Active = true;
        game.Step();
        studio.Shoot();
        game.Tap(wheel.m_beganToDrawBtn);
        // Long enough for the wheel to slow down, short enough that it still turns.
        game.Wait(3.8f);
        studio.Shoot("stopping");
    }

    [PictureScene("recharge-bonus")]
    static void RechargeBonus(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        // 48 lies between the second and the third step of 6, 30, 68 and 128, and GiftBtnState has
        // one entry for each step.
        User.RechargeAmount = 48;
        User.GiftBtnState = [2, 0, 0, 0];
        game.ShowRechargeBonus(6, 30, 68, 128);
        studio.Shoot();
    }
}
