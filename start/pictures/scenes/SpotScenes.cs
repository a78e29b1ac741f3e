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
    }
}
