/*
 * Puts text from servers straight into the game's data and photographs the views that show it.
 * News supplies the words for the start notice and the board, while the marquee is fed an event
 * with its own key. The data has to be in place before a view opens: the notice text before
 * ShowNotice, the board's entries before SpecialIn. Each scene owns its session, which ends when
 * the scene returns.
 */
using static CallBoardCSProtocal;

/// <summary>What servers have to say: the start notice, the board's pages and the marquee.</summary>
static class OnlineScenes
{
    /// <summary>
    /// Languages other than zh and en fall through to the last text.
    /// </summary>
    static string News(Studio studio) => studio.Language switch
    {
        "zh" => "这一周，铁匠和换金币的小贩都在打折。\n强化、改装、换金币，样样便宜！",
        "en" => "The smith and the gold seller have cut their prices.\nUpgrades, refits and gold cost less all week!",
        _ => "Pandai besi dan penjual emas menurunkan harga.\nTempa, rombak, dan emas lebih murah sepekan!",
    };

    [PictureScene("start-notice")]
    static void StartNotice(Studio studio)
    {
        using var game = Session.Begin("angler", language: studio.Language);
        game.Wait(1.5f);
        // The same news four times, parted by blank lines, gives the notice a long text to hold.
        HttpNoticeVok._instance.noticeContent = string.Join("\n\n", Enumerable.Repeat(News(studio), 4));
        GameStartNotice.Instance.ShowNotice();
        game.Wait(1);
        studio.Shoot();
    }

    [PictureScene("board")]
    static void Board(Studio studio)
    {
        using var game = Session.Boot("angler", Partners.ReadyMade("beta"), place: MapInfo.Place1_1, language: studio.Language);
        game.ClosePopups();
        CallBoardCSProtocal[] pages = [TextBtn_Two, ImageBtn_One, ImageAndTextBtn_One];
        CallBorad_QueueAndData.CallBoardDatas.AddRange(pages.Select(page => new CallBoardItemData { CurrentUIEnum = page, text_content = News(studio) }));
        Viewtiny_CallBoard.Instance.SpecialIn();
        // The three entries are queued together and the board is opened once. Each pass fetches
        // the board, shoots it under the page's name and closes it, so the loop relies on closing
        // one page to bring up the next.
        foreach (var page in pages)
        {
            var board = game.Popup<Viewtiny_CallBoard>();
            studio.Shoot($"{page}");
            game.TapAndSettle(board.m_btnClose);
        }
    }

    [PictureScene("marquee")]
    static void Marquee(Studio studio)
    {
        using var game = Session.Boot("angler", place: MapInfo.Place1_1, language: studio.Language);
        game.ClosePopups();
        GoNoticeHttp.SendAllEvent("_Play_Bulletin02", "Rod_0012_01", 4, 0, 5, isTest: false);
        game.Wait(5.6f);
        studio.Shoot();
        // No second event is sent, so this picture shows what the first one looks like with the
        // bag open.
        game.OpenBag(BagViewItemType.All);
        game.Wait(1);
        studio.Shoot("bag");
    }
}
