/// <summary>The buttons that only one store or carrier has.</summary>
static class OlderStoreScenes
{
    [PictureScene("older-retry")]
    static void FreeRetry(Studio studio) => VideoScenes.Play(studio, Partners.Start("uc", edition => edition with { otherGames = true }), game =>
    {
        // The flag is set before the fish is lost, so it already holds 1 while the loss plays out;
        // one second later the picture is taken.
        User.ADShow.m_iShowVideoFailV2 = 1;
        game.Lose("Fish_01_01_06");
        game.Wait(1);
        studio.Shoot();
    });

    [PictureScene("older-telecom")]
    static void MoreGames(Studio studio) => VideoScenes.Play(studio, Partners.Start(new Edition { name = "telecom", sdkType = "telcom" }), game =>
    {
        // The settings are reached through the avatar button, so the tap has to come before the
        // popup is asked for.
        game.Tap(ViewInner_CommonTop.Instance.m_btnAvatar);
        game.Popup<ViewTiny_Setting>();
        studio.Shoot();
    });
}
