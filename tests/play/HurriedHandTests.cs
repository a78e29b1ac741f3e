/// <summary>Whoever hurries on must not pay for what has just come up under the finger.</summary>
public sealed class HurriedHandTests : IDisposable
{
    /// <summary>
    /// The depth of the search, and also how often Enter is struck on each screen that it reaches.
    /// </summary>
    const int Taps = 3;
    /// <summary>
    /// Seconds that a tap is normally followed by, so that screens have come or gone before the
    /// next look.
    /// </summary>
    const float Settled = 2.5f;
    /// <summary>
    /// The point at which a tap sells the catch once its buttons answer.
    /// </summary>
    static readonly Vector2 sellAndReel = new(80, -465);

    readonly Session game = Session.Boot("rich");

    public void Dispose() => game.Dispose();

    /// <summary>Each button is tapped once, and then twice in the same moment of the same game.</summary>
    [Fact]
    public void Within_three_taps_of_the_spot_a_second_tap_takes_nothing_and_Enter_never_pays()
    {
        Session.FillMainTank();
        game.ReturnToSpot();
        game.Wait(Settled);
        // Every way is replayed from this one state, so what an earlier way bought or opened
        // cannot influence a later one.
        var spot = Remember();
        HashSet<string> seen = [], tried = [];
        List<string> faults = [];
        // Starts with the empty way, the spot itself. The queue makes the search go breadth first:
        // all ways of one tap come before those of two.
        Queue<Vector2[]> ways = new([[]]);
        while (ways.TryDequeue(out var way))
        {
            spot.Restore();
            foreach (var point in way)
                Tap(point);
            var here = Remember();
            string[] views = [.. Overseer.OpenViews().Select(view => view.GetType().Name)];
            seen.UnionWith(views);
            var before = Belongings.Now;
            for (int i = 0; i < Taps; i++)
            {
                game.Strike(Key.Enter);
                game.Wait(Settled);
            }
            // Only the purse is compared here, so Enter may change things as long as no counter
            // falls.
            if (Belongings.Now.HavePaidSince(before))
                faults.Add($"{string.Join(", ", views)}: Enter");
            here.Restore();
            // The counters lead to the same shops from everywhere.
            foreach (var box in Overseer.HitBoxes().FindAll(box => box.Node.Get<ClickDad>() != null && Overseer.CanTouch(box) && (way is [] || box.Node.GetAbove<RoleValue>() == null)))
            {
                var middle = Session.MiddleOf(box.Node);
                string name = $"{string.Join(", ", views)}: {Overseer.PathOf(box.Node)} at {Vector2.Round(middle)}";
                // A button that several ways lead to, under the same views and at the same place,
                // is tried the first time only. This keeps the search finite in time.
                if (!tried.Add(name))
                    continue;
                Tap(middle);
                // The state after a single tap is the measure for the double taps: what one tap
                // costs is allowed, anything beyond it is a fault.
                var once = Belongings.Now;
                // Ways of no tap or one tap grow by this button. A way of two is not extended,
                // since the tap just tried was already its third.
                if (way.Length + 1 < Taps && IsInMenus)
                    ways.Enqueue([.. way, middle]);
                // The second finger position differs in time and place. On a box 200 wide the pair
                // lands 50 left of the middle after 0.25 s, then 50 right of it after 0.6 s.
                foreach (var (gap, side) in (ReadOnlySpan<(float, float)>)[(0.25f, -0.25f), (0.6f, 0.25f)])
                {
                    here.Restore();
                    var point = middle + new Vector2(side * box.Size.X, 0);
                    Tap(point, gap);
                    // The rest of the wait makes up for the gap, 0.25 + 2.25 = 2.5 s, so that both
                    // results are read at about the same time after the first tap.
                    Tap(point, Settled - gap);
                    if (Belongings.Now.Lack(once))
                        faults.Add($"{name}, again after {gap} s");
                }
                here.Restore();
            }
        }
        Assert.True(faults is [], string.Join('\n', faults));
        // Guards the search itself: if it no longer reached these screens, an empty list of faults
        // would prove little.
        Assert.Superset(new HashSet<string> { nameof(ViewTiny_Baptize), nameof(ViewTiny_ChestAwardList), nameof(ViewTiny_promptGoldOnce), nameof(ViewTiny_ItemShow) }, seen);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    public void A_catch_is_not_sold_before_the_choice_has_been_seen(Key? key)
    {
        void Hurry()
        {
            if (key is { } struck)
                game.Strike(struck);
            else
                game.Tap(sellAndReel);
        }
        game.Lift("Fish_01_01_01");
        game.Wait(1);
        int gold = Player.m_nGold;
        // Twenty rounds with 0.3 s between them make six seconds of hurry. By then the buttons
        // stand, yet the gold is unchanged.
        for (int i = 0; i < 20; i++)
        {
            Hurry();
            game.Wait(0.3f);
        }
        Assert.Equal((gold, true), (Player.m_nGold, Endings.Catch.ButtonsStand));
        // A pause of one second is what makes the next strike or tap count as a choice.
        game.Wait(1);
        Hurry();
        Assert.True(Player.m_nGold > gold);
    }

    [Fact]
    public void Who_goes_by_the_colour_of_a_button_is_answered()
    {
        game.Lift("Fish_01_01_01");
        var (gold, sell) = (Player.m_nGold, Endings.Catch.m_btnSell);
        // The condition itself taps, so the finger keeps hitting the spot every 0.3 s until the
        // buttons stand.
        game.Until(() =>
        {
            Tap(sellAndReel, 0.3f);
            return Endings.Catch.ButtonsStand;
        });
        Tap(sellAndReel, 0);
        // One more hurried tap has just been made. Even so, the first tap after the button has
        // nearly full colour must sell.
        game.Until(() => sell.Sprite.Alpha > 0.9f);
        Tap(sellAndReel);
        Assert.True(Player.m_nGold > gold);
    }

    [Theory]
    [InlineData(BagViewItemType.Rod)]
    [InlineData(BagViewItemType.Reel)]
    public void Who_opens_the_smith_and_goes_on_to_his_button_is_answered_at_once(BagViewItemType kind)
    {
        var bag = game.OpenBag(kind);
        // The bag with no row opened. Going back to it gives each of the three rows the same purse
        // and the same start.
        var closed = Remember();
        for (int row = 0; row < 3; row++)
        {
            closed.Restore();
            var info = game.OpenRow(bag.CurrentList.Cells.ElementAt(row));
            game.Wait(1);
            // Only 0.6 s lie between the two taps, but the second goes to another button, so it
            // must be answered and paid for.
            Tap(Session.MiddleOf(info.m_btnUpgrade.Node), 0.6f);
            int gold = Player.m_nGold;
            Tap(Session.MiddleOf(SingleView<ViewTiny_Upgrade>.Instance.m_btnNormal.m_btn.Node));
            Assert.True(Player.m_nGold < gold, $"row {row}");
        }
    }

    [Fact]
    public void A_finger_that_rests_on_a_button_is_no_pause()
    {
        var pier = game.OpenChests();
        game.Tap(pier.showAwardList);
        var sure = game.Popup<ViewTiny_ChestAwardList>().btnSure;
        // The point lies a little beside the middle of the button, where the pier has its own buy
        // button once the popup is gone.
        var (point, before) = (Session.MiddleOf(sure.Node) + new Vector2(20, 0), Belongings.Now);
        game.Press(point);
        // The finger rests for 0.9 s, but only the 0.5 s after its release may count as a pause,
        // and that is too short for the tap that follows to pay.
        game.Wait(0.9f);
        game.Release();
        game.Wait(0.5f);
        // Makes sure that the buy button really lies under the finger now; otherwise the last
        // assertion would hold for nothing.
        Assert.Equal(pier.m_btnBuy1.m_btn.col, Touches.At(point));
        Tap(point);
        Assert.False(Belongings.Now.Lack(before));
    }

    [Fact]
    public void Taps_on_one_offer_do_not_take_the_next()
    {
        PaysOnce(game.OpenShop<EnergyValue, ViewTiny_BuyCharge>().sure);
        game.Escape();
        PaysOnce(game.OpenShop<JewelValue, ViewTiny_LimitShop>().m_btbnRefrsh);
        game.Escape();
        game.Tap(game.OpenRow(game.OpenBag().CurrentList.Cells.First(row => row.m_data.m_bBaptize)).m_btnPropBap);
        PaysOnce(game.Popup<ViewTiny_Baptize>().m_btnBiptize.m_btn);

        void PaysOnce(OnclickEnhance button)
        {
            game.Wait(Settled);
            var (before, jewels) = (Remember(), Player.m_nJewel);
            Tap(Session.MiddleOf(button.Node));
            // The price of one tap is found first. Then the same state is restored and six taps,
            // 0.6 s apart, must end with the same number of jewels.
            int left = Player.m_nJewel;
            before.Restore();
            for (int i = 0; i < 6; i++)
                Tap(Session.MiddleOf(button.Node), 0.6f);
            Assert.Equal(left, Player.m_nJewel);
            // Shows that the single tap did buy something, without which the equality above would
            // be empty.
            Assert.True(left < jewels);
        }
    }

    /// <summary>
    /// The &amp;&amp; binds tighter than the ||: either a popup is open while the match is Ready,
    /// or the player is in the aquarium. A lock or a loading screen rules out both.
    /// </summary>
    static bool IsInMenus => !ViewMask.IsLock && !View_Loading.Run && (OpenPopups.Top != null && Session.Match == STATE_INGAME.Ready || UISceneManager.IsInAqua);

    /// <summary>
    /// Can be restored any number of times, which the search relies on.
    /// </summary>
    static Snapshot Remember() => new(typeof(PreStart).Assembly);

    void Tap(Vector2 point, float seconds = Settled)
    {
        game.Tap(point);
        game.Wait(seconds);
    }

    /// <summary>What a player would miss.</summary>
    sealed record Belongings(int[] Purse, HashSet<object> Things)
    {
        /// <summary>
        /// Built anew at each reading, so a kept value stays as it was. The tuples compare by
        /// value; an item whose upgrade or attributes change, or a fish that changes its slot,
        /// counts as a different thing.
        /// </summary>
        public static Belongings Now => new(
            [Player.m_nGold, Player.m_nJewel, Player.m_iBoxKey_Copper, Player.m_iBoxKey_Silver, Player.m_iBoxKey_King],
            [
                .. Player.m_listProp.Select(item => (item.m_nPropUID, item.m_nUpgrade, item.m_strAttr)),
                .. UserInfo.AquaData.m_ListData.SelectMany(tank => tank.m_listAquaFish.Select((fish, slot) => (tank.m_strAquaID, slot, fish.m_strFishID))),
            ]);

        /// <summary>
        /// Things gained do no harm: the other's things need only be among these.
        /// </summary>
        public bool Lack(Belongings other) => HavePaidSince(other) || !other.Things.IsSubsetOf(Things);

        /// <summary>
        /// Counters are compared one by one and a gain does not make up for a loss: gold from 500
        /// to 400 counts as paid even if jewels rise from 5 to 9.
        /// </summary>
        public bool HavePaidSince(Belongings other) => Purse.Zip(other.Purse).Any(sum => sum.First < sum.Second);
    }
}
