/// <summary>The sign-in, and the list of rewards.</summary>
public static class DailyScenes
{
    [PictureScene("sign-in")]
    static void SignIn(Studio studio)
    {
        using var game = Session.Boot("angler", language: studio.Language);
        game.ClosePopups();
        Player.m_iSignKeeypDay = 3;
        game.TapAndSettle(InGameUICtrl.InGameAction.m_btnSign);
        studio.Shoot();
        game.TapAndSettle(game.Popup<ViewTiny_signIn>().m_btnSign);
        studio.Shoot("done");
    }

    [PictureScene("reward-list")]
    static void Rewards(Studio studio)
    {
        using var game = Session.Boot("angler", language: studio.Language);
        (string Id, int Count)[] lines = [("Ie_gold_01", 12000), ("Ie_jewel_01", 30), ("Rod_0010_01", 4), ("Key_0101_12", 1)];
        ViewTiny_CDKShow.Instance.Show([.. lines.Select(line => new exchangeitem { id = line.Id, total = line.Count })]);
        game.Popup<ViewTiny_CDKShow>();
        studio.Shoot();
    }
}
