/// <summary>Main quests, daily quests and achievements.</summary>
static class QuestScenes
{
    [PictureScene("quest")]
    static void Quest(Studio studio)
    {
        using var game = Session.Boot("angler", language: studio.Language);
        Session.BeginQuest("Q01001", progress: 1);
        game.Wait(1);
        studio.Shoot("strip");
        // Tapping skip raises a question. It is shot and then left through ReturnToSpot without an
        // answer being tapped.
        game.Tap(game.OpenQuest().m_btnSkip);
        game.Popup<ViewTiny_Common>();
        studio.Shoot("skip");
        game.ReturnToSpot();
        Session.BeginQuest("Q01004");
        game.OpenQuest();
        studio.Shoot("new");
        game.Escape();
        game.Wait(1);
        studio.Shoot("guide");
        game.ReturnToSpot();
        Session.BeginQuest("Q01009");
        // This catch is meant to complete the quest just begun; the quest view is expected once
        // the catch has been left, so the way out is tapped first.
        game.Land("Fish_01_01_07");
        game.Tap(Session.WayOutOfCatch);
        game.Popup<ViewTiny_Quest>();
        game.Wait(1);
        studio.Shoot("done");
    }

    [PictureScene("daily")]
    static void Daily(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        var quests = RenwuSystemManager.Instance.GetQuestList_CurrDaily()!;
        // Quests from the fourth on are completed, the first and third get set progress and the
        // second is left alone, so the list shows a mix of states.
        quests[3..].ForEach(quest => quest.ParamToCompleteFlag());
        (quests[0].Progress, quests[2].Progress) = (3, 100);
        // The first tier is claimed before the board opens, so the board is drawn with it already
        // taken.
        DailyTiers.Claim(0);
        var board = game.OpenDailies();
        studio.Shoot("list");
        // The finger stays down until Release, and the picture is taken in between, while the
        // chest is held.
        game.Press(board.btns[2]);
        studio.Shoot("peek");
        game.Release();
        game.TapAndSettle(board.btns[1]);
        studio.Shoot("chest");
        game.ReturnToSpot();
        game.OpenQuest();
        // The refresh is announced by hand while the quest view is open, and the view gets a
        // second to respond.
        EventManager.Notify(RenwuSystemManager.RefreshEvent, RenwuSystemManager.DailyRefresh);
        game.Wait(1);
        studio.Shoot("in-quest");
    }

    [PictureScene("other-days")]
    static void OtherDays(Studio studio)
    {
        // The braces end this session before the next one boots.
        using (var lake = Session.Boot("rich", place: MapInfo.Journey[^1], language: studio.Language))
        {
            lake.ClosePopups();
            studio.Shoot("last-lake");
            lake.OpenDailies();
            studio.Shoot("last-lake-board");
        }
        using var game = Session.Boot("rich", language: studio.Language);
        // The day passes while the session runs, so the board is opened on the far side of
        // midnight.
        game.LetPass(TimeSpan.FromDays(1));
        var board = game.OpenDailies();
        studio.Shoot("past-midnight");
        // The date and the list are both emptied before UpdateGift, which makes the open board
        // redraw itself with no daily quests to show.
        User.m_strDailyQuestTime = "";
        RenwuSystemManager.Instance.GetQuestList_CurrDaily()!.Clear();
        board.UpdateGift();
        studio.Shoot("on-the-way");
    }

    [PictureScene("achievements")]
    static void Achievements(Studio studio)
    {
        using var game = Session.Boot("angler", language: studio.Language);
        // The counters are written directly instead of being earned by play; the refresh after the
        // wait lets the game notice them and raise its toast.
        var play = UserInfo.PlayData;
        (play.m_nAchvHookFishX1w, play.m_nAchvStunSkillX1k, play.m_nSellEquipGetGoldCnt, play.m_nAchvPutAquaX1k) = (164, 9, 17000, 30);
        game.Wait(2);
        AchievementInfo.RefreshAchvStun();
        game.Wait(0.5f);
        studio.Shoot("toast");
        var screen = game.OpenAchievements();
        game.Wait(1);
        game.TapAndSettle(screen.Cells[0].receiveButton);
        studio.Shoot("list");
        // The position is set directly, and one step lets the list follow before the picture.
        screen.scrollView.Value = 0.1f;
        game.Step();
        studio.Shoot("further");
    }
}
