/// <summary>From the start of the program to the water.</summary>
static class BootScenes
{
    [PictureScene("boot")]
    static void Boot(Studio studio)
    {
        // Begin, not Boot: the scene wants the loading itself and waits for IsPlayable on its own.
        using var game = Session.Begin(language: studio.Language);
        game.Wait(3);
        studio.Shoot();
        game.Until(() => Session.IsPlayable);
        UISceneManager.Instance.ChangeScene(SCENEType.UI_InGame);
        // The loading screen must be running before its bar can be set; 0.62 then gives the same
        // picture on every run.
        game.Until(() => View_Loading.Run);
        View_Loading.Instance.ValueTo(0.62f);
        studio.Shoot("next-place");
    }

    [PictureScene("boot-failure")]
    static void Failure(Studio studio)
    {
        using var game = Session.Begin(language: studio.Language);
        game.Step();
        // The failure is shown by a direct call, so nothing has to go wrong.
        View_GameStartLoading.Instance.ShowFailure();
        studio.Shoot();
    }

    [PictureScene("logout-refused")]
    static void LogoutRefused(Studio studio)
    {
        using var game = Session.Boot(language: studio.Language);
        // Must be gone before the reset is asked for, as its absence is what this scene is about.
        File.Delete(UserFolder.Path + "/.game-folder");
        PreStart.Instance.ResetAllGameData();
        game.Wait(1);
        studio.Shoot();
    }
}
