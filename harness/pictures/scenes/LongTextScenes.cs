/// <summary>Every name and description in the tightest label that shows it, for the proofreader.</summary>
static class LongTextScenes
{
    [PictureScene("every-fish")]
    static void EveryFish(Studio studio)
    {
        using var game = Session.Boot("master", place: MapInfo.Place1_1, language: studio.Language);
        var book = game.OpenBook();
        studio.Sheet("", MapInfo.Journey.Select(place =>
        {
            game.TapAndSettle(book.m_btnRightArrow);
            game.Wait(1);
            return (place, studio.Capture());
        }), columns: 5, scale: 0.6f);
        game.Escape();
        game.Wait(2);
        game.Land("Fish_01_01_01");
        foreach (string id in Workshop.FishBundles.Rows().Select(row => row.Id).Where(id => id.StartsWith("Fish_0", StringComparison.Ordinal)))
        {
            Endings.Catch.m_lblFishName.Text = LocalizationFish.Get(id);
            Endings.Catch.m_lblFishIntroduction.Text = LocalizationFish.Get(id + "_BookDesc");
            studio.Proofread(id);
        }
    }

    [PictureScene("every-new-place")]
    static void EveryNewPlace(Studio studio)
    {
        using var game = Session.Boot("master", language: studio.Language);
        game.Wait(1);
        studio.Sheet("", MapInfo.Journey.Skip(1).Select(place =>
        {
            ViewTiny_StageUp.Instance.Init(null, GameData.GetPlace(place));
            game.Wait(1);
            return (place, studio.Capture());
        }), columns: 5, scale: 0.5f);
    }
}
