/// <summary>The fishing spot, as a player some days in and a new one find it.</summary>
static class SpotScenes
{
    [PictureScene("spot")]
    static void Spot(Studio studio)
    {
        using var game = Session.Boot("rich", MapInfo.Place1_1, studio.Language);
        game.Wait(1);
        studio.Shoot();
    }

    [PictureScene("spot-first-day")]
    static void FirstDay(Studio studio)
    {
        using var game = Session.Boot(language: studio.Language);
        game.Wait(1);
        studio.Shoot();
        game.Escape();
        game.Wait(1);
        studio.Shoot("quit");
        // Hook first waits until the action view is at rest and the mask is unlocked, so whatever
        // Escape opened has to go before the cast.
        game.ClosePopups();
        // Returns as soon as a fish is on the hook, so the picture shows the fight before anyone
        // reels.
        game.Hook();
        studio.Shoot("guarded");
    }

    [PictureScene("spot-night", EveryLanguage = false)]
    static void Night(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        // Empties the equipped bait while the session still runs; the seven minutes away begin
        // only with the restart below.
        UserInfo.Instance.GetProp(UserInfo.UserData.m_EquipOnEquip.m_nBaitUID)!.m_nCount = 0;
        game.Restart(away: TimeSpan.FromMinutes(7));
        game.Wait(30);
        studio.Shoot();
        game.Tap(ViewInner_InGameAction.Instance.m_btnRight);
        game.Wait(1);
        studio.Shoot("folded");
    }
}
