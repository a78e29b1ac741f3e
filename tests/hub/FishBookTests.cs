/// <summary>
/// Plays the fish book as a player would: it opens the book on a saved game, taps cells, arrows and
/// covers, and compares pages, rewards and saved state. The first list holds the cells of the
/// contents page, where _iCurPage is 0; the second holds the fish of the open page. Cells that wait
/// have an unclaimed reward, and UI_FishBook.PopBookNew counts these over the whole book. Rewards
/// pass from the tapped cell to Player, and two tests restart the game or destroy the book to see
/// that the payment doesn't depend on either.
/// </summary>
public class FishBookTests
{
    [Fact]
    public void A_reward_is_paid_once_however_fast_the_taps_and_is_still_paid_after_a_pulled_plug()
    {
        using var game = Session.Boot("trader");
        var book = game.OpenBook();
        Assert.Equal([0], book._listMainHandBook.Index().Where(cell => cell.Item.m_sprNew.Active).Select(cell => cell.Index));
        game.TapAndSettle(book._listMainHandBook[0]);
        // The fish is chosen for a cash reward, because the payment is then visible in
        // Player.m_nJewel.
        var cell = book._listSubBook.First(cell => cell.Waits && GameData.IsCash(GameData.GetHandBook(cell.FishId).m_strRewardID));
        string fish = cell.FishId;
        int jewels = Player.m_nJewel + GameData.GetHandBook(fish).m_iRewardCount;
        Assert.True(cell.m_widgetReward.Node.Active && cell.m_sprWriteFishIcon.Node.Active);
        Assert.All(book._listSubBook, each => Assert.True(each.m_sprWriteFishIcon.HasPicture));

        // Both clicks arrive before the game advances, so the second meets a cell whose claim is
        // still under way. The later tap must open the fish's details instead of paying, and the
        // sum may rise by one reward count only.
        cell.m_box.Click();
        cell.m_box.Click();
        game.Wait(1);
        game.TapAndSettle(cell);

        var detail = Assert.IsType<ViewTiny_HandBookFishInfo>(OpenPopups.Top);
        Assert.Equal(LocalizationFish.Get(fish), detail.m_lblTitle.Text);
        Assert.True(detail.m_tmFishModParent.Model.ActiveInTree);
        Assert.Equal(jewels, Player.m_nJewel);

        // Without a regular quit, the jewels and the claim survive only if they were stored at the
        // time of the claim.
        game.Restart(quit: false);
        Assert.Equal((jewels, 2), (Player.m_nJewel, UI_FishBook.PopBookNew()));
        book = game.OpenBook();
        game.TapAndSettle(book._listMainHandBook[0]);
        game.TapAndSettle(book._listSubBook.First(cell => cell.Waits));
        Assert.Equal(1, UI_FishBook.PopBookNew());
        Assert.False(book._listSubBook.Single(cell => cell.FishId == fish).m_widgetReward.Node.Active);
    }

    [Fact]
    public void Waiting_fish_are_presented_one_after_the_other_while_input_is_locked()
    {
        using var game = Session.Boot("trader");
        var book = game.OpenBook();
        game.Tap(book._listMainHandBook[0]);
        // The clock is read right after the tap because the moments below are measured from it,
        // not from the page becoming visible.
        double tapped = Clock.RealTime;
        game.Until(() => book.m_subPage.Node.Active);
        // Presentation follows the order of this array: the second picture is due by 1.8 seconds,
        // 0.25 after the first. The lock lasts 0.2 seconds longer per waiting fish, so three of
        // them free the input at 1.6 + 0.6 = 2.2 seconds.
        var waiting = Array.FindAll(book._listSubBook, cell => cell.Waits);
        (float At, Func<bool> Seen)[] moments =
        [
            (1.5f, () => waiting[0].m_stars.Node.Active),
            (1.55f, () => waiting[0].m_sprWriteFishIcon.Node.Active),
            (1.8f, () => waiting[0].m_widgetReward.Node.Active && waiting[1].m_sprWriteFishIcon.Node.Active),
            (1.6f + 0.2f * waiting.Length, () => !ViewMask.IsLock),
        ];

        // The entries must stay sorted by time. Until only moves forward, so a condition that came
        // true during an earlier entry would be measured too late.
        foreach (var (at, seen) in moments)
        {
            game.Until(seen);
            Assert.Equal(at, Clock.RealTime - tapped, 0.1);
        }
    }

    [Fact]
    public void The_pile_of_photographs_follows_the_pages_and_ends_with_the_last_place()
    {
        using var game = Session.Boot("master");
        var book = game.OpenBook();
        // Cell 7 opens page 8, as the list counts from zero and pages from one. The pile shows the
        // open page and up to two after it, so page 9 leaves just 9 and 10.
        game.TapAndSettle(book._listMainHandBook[7]);
        Assert.Equal([8, 9, 10], Pile());
        game.TapAndSettle(book.m_btnRightArrow);
        Assert.Equal([9, 10], Pile());
        game.TapAndSettle(book.m_btnLeftArrow);
        game.TapAndSettle(book.m_btnLeftArrow);
        Assert.Equal([7, 8, 9], Pile());
        game.TapAndSettle(book.m_btnBackCateLog);
        Assert.Empty(Pile());

        // Photographs that are still fading have an alpha other than 1 and are left out. An icon
        // that belongs to no page would give -1 + 1 = 0 and so spoil the comparison instead of
        // vanishing from it.
        IEnumerable<int> Pile() => book.m_bookIcon.m_arrBookIconSpr.Where(photo => photo.Node.Active && photo.Alpha == 1)
            .Select(photo => GameData.ListHandBook.FindIndex(page => page.m_strIconID == photo.Node.Get<Sprite>("icon").SpriteName) + 1);
    }

    [Fact]
    public void Arrows_and_swipes_turn_one_page_at_a_time_between_the_covers()
    {
        using var game = Session.Boot("master");
        var book = game.OpenBook();
        game.TapAndSettle(book.m_btnRightArrow);
        Assert.Equal(2, Swipe(-240));
        // A move of 30 is too short to turn the page, while 240 is enough.
        Assert.Equal(2, Swipe(-30));
        // The page must still be 2 after this key, since the next swipe back lands on 1.
        game.Escape();
        Assert.Equal(1, Swipe(240));
        Assert.Equal(0, Swipe(240));
        game.TapAndSettle(book._listMainHandBook[9]);
        // Page 10 is the last, so a swipe forward stays there and the right arrow is hidden.
        Assert.Equal(10, Swipe(-240));
        Assert.Equal(("Fish_04_01_01", false), (book._listSubBook[0].FishId, book.m_btnRightArrow.Node.Active));

        game.Escape();
        game.Wait(1);
        // The variable still holds its object; the comparison comes out true through the type's
        // own equality once the book is gone.
        Assert.True(book == null);
        game.Hook();

        // A negative way drags to the left and turns forward. The wait lets the turn finish before
        // the page is read; 0 means the contents page.
        int Swipe(float way)
        {
            game.Press(book._listSubBook[4]);
            game.Move(new(way, 0));
            game.Release();
            game.Wait(1.2f);
            return book._iCurPage;
        }
    }

    [Fact]
    public void From_a_place_the_book_opens_at_its_page_and_back_leads_over_panel_and_map_to_the_spot()
    {
        using var game = Session.Boot("rich");
        game.OpenMap();
        // Places count from zero and book pages from one, so place 2 belongs to page 3.
        var panel = game.OpenPlace(2);
        game.TapAndSettle(panel.m_goBookHand);
        Assert.Equal(3, Assert.IsType<UI_FishBook>(OpenPopups.Top)._iCurPage);

        // The layers close from the top down: first the book, then the place's panel, then the
        // map.
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnBack);
        game.TapAndSettle(panel.m_btnClose);
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnBack);

        Assert.True(OpenPopups.Top == null && InGameUICtrl.InGameAction.IsAtRest);
        Assert.Equal(MapInfo.Place2_3, MapInfo.CurPlace.m_strID);
    }

    [Fact]
    public void A_book_that_closes_while_it_presents_rewards_frees_the_input()
    {
        using var game = Session.Boot("trader");
        var book = game.OpenBook();
        game.Tap(book._listMainHandBook[0]);
        // At 1.3 seconds the first stars are not yet due, so the book is closed in the middle of
        // the locked presentation.
        game.Wait(1.3f);
        Assert.True(ViewMask.IsLock);

        book.Exit();
        game.Wait(1);

        Assert.False(ViewMask.IsLock);
    }

    [Fact]
    public void A_catch_counts_for_its_own_grade_and_all_below()
    {
        using var game = Session.Boot();
        const string fish = "Fish_02_01_03";
        var book = HandBookInfo.Instance;
        // The length equals the third threshold exactly, which must count as reaching that grade.
        var record = new FishingRecord { m_strFishID = fish, m_fFishLength = GameData.GetFish(fish).m_fGrade3 };
        Player.m_listRecord.AddRange([record, new() { m_strFishID = "Boot" }]);

        book.UpdateHandBook(fish, record.m_fFishLength);

        // Reaching the third grade adds one to the first three counters and leaves the three
        // higher ones at zero.
        Assert.Equal([1, 1, 1, 0, 0, 0], book.m_dicPlacesGradeInfo["02_01"]);
        Assert.Equal((1, FishGrade.FishGrade_B, false), (book.GetCompleteNum(), book.m_dicHBParamInfo[fish].m_eFishGrade, book.m_dicHBParamInfo[fish].m_bRewardComplete));
        Assert.Equal(1, UI_FishBook.PopBookNew());
    }

    [Fact]
    public void A_reward_is_paid_also_when_the_book_closes_on_the_tap()
    {
        using var game = Session.Boot("trader");
        var book = game.OpenBook();
        game.TapAndSettle(book._listMainHandBook[0]);
        int waiting = UI_FishBook.PopBookNew();

        book._listSubBook.First(cell => cell.Waits).m_box.Click();
        // The book is destroyed before a single frame passes after the click, so a payment that
        // needed the living book to finish would be lost.
        book.Node.DestroyNow();
        game.Wait(1);

        Assert.Equal(waiting - 1, UI_FishBook.PopBookNew());
    }

    [Fact]
    public void A_refused_reward_goes_on_waiting()
    {
        using var game = Session.Boot("trader");
        const string unlisted = "Fish_71_01_01";
        var book = game.OpenBook();
        game.TapAndSettle(book._listMainHandBook[0]);
        Player.m_listRecord.Add(new() { m_strFishID = unlisted });
        var cell = book._listSubBook[0];
        // The cell gets a handmade row for a fish that was just put into the records, so it waits
        // for a reward that will be refused.
        cell.Init(new(new Json.Value($$"""{"t1":"{{unlisted}}","t2":"Ie_gold_01","t3":5}""")));
        game.ExpectsErrors = true;

        game.TapAndSettle(cell);

        Assert.True(cell.Waits && OpenPopups.Top == book);
    }

    [Fact]
    public void A_model_that_comes_late_or_not_at_all_leaves_nothing_behind()
    {
        using var game = Session.Boot();
        game.Wait(1);
        int models = Stage.Root.AllBelow<FishBody>(inactiveToo: true).Count;
        foreach (string id in (string[])["Fish_03_01_05", "nonsense"])
        {
            var place = new Node("place", UI_Root.IViewTiny).Add<FishOnShow>();
            place.Show(id, 100, known: true);
            // The holder goes in the same frame as the request, before a model can arrive.
            // Inactive bodies are counted too, so a hidden leftover would also show in the final
            // number.
            place.Node.DestroyNow();
        }

        game.Wait(2);

        Assert.Equal(models, Stage.Root.AllBelow<FishBody>(inactiveToo: true).Count);
    }
}
