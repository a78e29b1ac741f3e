/// <summary>Saves when the window is minimised and on every way out.</summary>
public class AutoSave : Component
{
    protected override void OnPause(bool paused)
    {
        if (paused && UserInfo.IsSave)
            UserInfo.SaveNow("Pause");
    }

    protected override void OnQuit() => UserInfo.SaveNow("Quit");
}
