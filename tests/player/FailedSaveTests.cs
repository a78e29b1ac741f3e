public class FailedSaveTests
{
    [Fact]
    public void A_save_that_fails_is_told_in_a_toast()
    {
        using var game = Session.Boot("rich", language: "en");
        game.ExpectsErrors = true;
        Directory.CreateDirectory(Path.Combine(UserInfo.SaveRootPath(), FileSet.Pending + ".tmp"));
        Player.m_nGold++;
        UserInfo.SaveNow();
        Assert.Equal(LocalizationFish.Get("_Save_Failed"), Session.Toast);
    }
}
