/*
 * Takes the pictures that need partners with video ads, from selling a fish to the demands of one
 * store. Each scene gives Play its partners and a callback. Play boots a session with them, waits
 * for it to settle and hands it to the callback, which taps its way to a screen and shoots.
 */
using static NuSdkManager.SDK_CHANNEL_ANDROID;

/// <summary>What only an edition with ads shows.</summary>
static class VideoScenes
{
    const string Bluegill = "Fish_01_01_06";

    [PictureScene("video-sale")]
    static void Sale(Studio studio) => Play(studio, WithVideos.Partners(), game =>
    {
        studio.Shoot("spot");
        game.Land(Bluegill);
        // Land returns only once the catch screen can be answered, so the button can be tapped at
        // once.
        game.Tap(Endings.Catch.m_btnSell);
        game.CloseUpTo<ViewTiny_AdSellFish>();
        game.Wait(5);
        studio.Shoot();
    });

    [PictureScene("video-retry")]
    static void Retry(Studio studio) => Play(studio, WithVideos.Partners(HUAWEI, ("AdReverseTimes", 1)), game =>
    {
        game.Lose(Bluegill);
        game.Wait(1);
        studio.Shoot();
        // Answers the first pop-up, because the next Lose begins with a new throw. The counter for
        // Reverse is then set to 0, so the second loss is shot in a different state from the
        // first.
        game.GiveUp();
        Preferences.Set(FishAdHelper.saveStr + FishAdHelper.VideoTarget.Reverse, 0);
        game.Lose(Bluegill);
        studio.Shoot("older");
    });

    [PictureScene("video-energy")]
    static void Energy(Studio studio) => Play(studio, WithVideos.Partners(OPPO), game =>
    {
        game.OpenShop<EnergyValue, ViewTiny_BuyCharge>();
        studio.Shoot();
    });

    [PictureScene("video-upgrade")]
    static void Upgrade(Studio studio) => Play(studio, WithVideos.Partners(), game =>
    {
        game.OpenBag();
        game.Tap(game.OpenRow("Rod_0011_01").m_btnUpgrade);
        game.Popup<ViewTiny_Upgrade>();
        studio.Shoot();
    });

    /// <summary>What one store demands: a way to close the account, and the odds of a chest.</summary>
    [PictureScene("store-demands")]
    static void Demands(Studio studio) => Play(studio, WithVideos.Partners(), game =>
    {
        game.Tap(ViewInner_CommonTop.Instance.m_btnAvatar);
        var settings = game.Popup<ViewTiny_Setting>();
        studio.Shoot("settings");
        game.Tap(settings.m_logoutBtn);
        game.Popup<ViewTiny_Common>();
        studio.Shoot("logout");
        game.Escape();
        game.ReturnToSpot();
        game.SetLevel(31);
        game.Tap(game.OpenChests().showAwardList);
        game.Popup<ViewTiny_ChestAwardList>();
        studio.Shoot("odds");
    });

    /// <summary>
    /// Takes over the partners and disposes of them even when the scene throws. The session is
    /// declared inside the block, so it ends before the partners it runs with.
    /// </summary>
    internal static void Play(Studio studio, Partners partners, Action<Session> scene)
    {
        using (partners)
        {
            using var game = Session.Boot("rich", partners, place: MapInfo.Place1_1, language: studio.Language);
            scene(game.Settle());
        }
    }
}
