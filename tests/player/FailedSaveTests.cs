/// <summary>
/// Blocks saving on disk and follows the toast that tells of it: at once, silent within the minute,
/// and held back while a loading screen is up.
/// </summary>
public class FailedSaveTests
{
    [Fact]
    public void A_failed_save_is_tried_and_told_again_each_minute_and_not_under_a_loading_screen()
    {
        using var game = Session.Boot("rich", language: "en");
        game.ExpectsErrors = true;
        // A directory stands where the save wants its temporary file, so writing that file fails.
        Directory.CreateDirectory(Path.Combine(UserInfo.SaveRootPath(), FileSet.Pending + ".tmp"));
        Assert.True(IsTold(game));
        game.Wait(30);
        Assert.False(IsTold(game));
        // Makes 58 seconds since the toast; the next three pass the minute under the loading
        // screen.
        game.Wait(28);
        View_Loading.Instance.In();
        game.Wait(3);
        Assert.True(CommonUIReminder.m_Obj == null);
        View_Loading.Instance.Node.Active = false;
        game.Step();
        Assert.Equal(LocalizationFish.Get("_Save_Failed"), Session.Toast);
    }

    /// <summary>
    /// Removes an earlier toast first, so that one found afterwards comes from this save.
    /// </summary>
    static bool IsTold(Session game)
    {
        CommonUIReminder.DestroyGameObj();
        Player.m_nGold++;
        UserInfo.SaveNow();
        game.Step();
        return CommonUIReminder.m_Obj != null;
    }
}
