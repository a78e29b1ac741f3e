/// <summary>What must hold at every moment of any game, however it is played.</summary>
public sealed partial class Overseer
{
    /// <summary>The fish book presents up to twelve new fish under one lock.</summary>
    const float LongestLock = 6;
    /// <summary>What a partner's silence may add to that.</summary>
    const float LongestSilence = 15;
    /// <summary>To try every covered button after every move would take most of the time.</summary>
    const int BoxesBetweenTries = 7, LooksBetweenReadings = 5;

    readonly Session game;
    /// <summary>What the player has had at the end of a step: a restart may find nothing else.</summary>
    readonly HashSet<Wealth> held = [];
    /// <summary>
    /// As of the end of the last step or restart; Step sets it against the present to learn what
    /// that one step has changed.
    /// </summary>
    Wealth wealth = Wealth.Now;
    /// <summary>
    /// The last two run on from look to look, so that other boxes get their turn: with 10 boxes on
    /// the screen, the first look tries the 7th, the next one the 4th, which is the 14th in all.
    /// </summary>
    int steps, lockedSteps, boxesPassed, looks;
    bool onlyKeys;

    /// <summary>
    /// The testers' panels must be hidden before the visible ones are noted, or they would count as
    /// belonging to the spot. In a tutorial nothing is noted yet; LookAtSpot does so at its first
    /// call.
    /// </summary>
    public Overseer(Session game)
    {
        this.game = game;
        held.Add(wealth);
        HideTestersPanels();
        panelsAtSpot = TUI_WorldSphere.sm_bTutorial ? null : VisiblePanels();
    }

    /// <summary>
    /// Time of the game, not of the wall clock, and only of steps taken through Step.
    /// </summary>
    public double Seconds => steps / (double)Clock.StepsPerSecond;
    public HashSet<string> Seen { get; } = [];

    public static string Situation => $"{Session.Match}{(ViewMask.IsLock ? ", locked" : "")}{string.Concat(OpenViews().Select(view => $", {view.GetType().Name} {view.mPanel.Depth}"))}";

    /// <summary>
    /// Climbs until it meets a view or a child of the root, so the node must lie somewhere below
    /// the root.
    /// </summary>
    public static string PathOf(Node node) => node.Parent == Stage.Root || node.Get<IView_Tiny>() != null ? node.Name : $"{PathOf(node.Parent!)}/{node.Name}";

    /// <summary>All that lie on the screen, covered or not.</summary>
    public static List<HitBox> HitBoxes() =>
        UiRoot.Current.Node.AllBelow<HitBox>().FindAll(box => box.Enabled && Area.Around(default, UiRoot.Size).Contains(Session.MiddleOf(box.Node)));

    /// <summary>
    /// Asks what a touch at the middle of the box would hit: a box that is covered there fails,
    /// even if its edges are free.
    /// </summary>
    public static bool CanTouch(HitBox box) => box.Node.ActiveInTree && Touches.At(Session.MiddleOf(box.Node)) == box;

    /// <summary>
    /// Plays one step and compares wealth before and after. A payment and what it buys must
    /// therefore fall into the same step, or the payment counts as made for nothing.
    /// </summary>
    public void Step()
    {
        // Energy and name can be bought but are not part of Wealth, so they are kept aside to be
        // compared below.
        var others = (Player.m_nEnergy, UserInfo.SetData.m_strName);
        // Asked before the step, since the step itself may close the popup.
        bool atPedlar = OpenPopups.Top is ViewTiny_LimitShop;
        game.Step();
        steps++;
        lockedSteps = ViewMask.IsLock ? lockedSteps + 1 : 0;
        // A single unlocked step sets the count back to zero. The limit is 6 seconds on end
        // without partners and 6 + 15 = 21 with them.
        if (lockedSteps > (LongestLock + (game.Partners == null ? 0 : LongestSilence)) * Clock.StepsPerSecond)
            Assert.Fail("Input stays locked.");
        if (knocks is [var address, ..])
            Assert.Fail("The game talks to " + address);
        // Partners that misbehave give cause for warnings, so these count only in a game without
        // them.
        if (game.Partners == null && game.Warnings is [var warning, ..])
            Assert.Fail("The game warns: " + warning);
        if (OpenPopups.Top is var top && top != null)
            Seen.Add(top.GetType().Name);
        Seen.Add(Session.Match.ToString());
        var before = wealth;
        wealth = Wealth.Now;
        if (wealth == before)
            return;
        held.Add(wealth);
        Assert.True(wealth is { Gold: >= 0, Jewels: >= 0, Keys: >= 0 }, $"A balance is negative: {wealth}");
        Assert.False(onlyKeys && wealth.Jewels < before.Jewels, "A key has spent jewels.");
        // One balance that falls is enough, even if another rises: changing jewels for gold is a
        // payment, and the risen gold is then what was served.
        bool paid = wealth.Gold < before.Gold || wealth.Jewels < before.Jewels || wealth.Keys < before.Keys;
        // The pedlar also takes jewels for showing other goods.
        bool served = wealth.Goods != before.Goods || wealth.Gold > before.Gold || others != (Player.m_nEnergy, UserInfo.SetData.m_strName)
            || atPedlar || OpenPopups.Top is ViewTiny_Baptize or ViewTiny_Chip or ViewTiny_ChipUse or ViewTiny_ChampionshapeBuyChance;
        Assert.True(!paid || served, $"Paid for nothing: {before} became {wealth}");
    }

    /// <summary>For keys alone: they may spend gold, but no jewel, and they begin no purchase.</summary>
    public void ExpectNoSpending(Action strokes)
    {
        // Only the reference is compared, so a purchase shows by having put another delegate here.
        // The strokes must go through Step, for it is there that the flag forbids spending jewels.
        var purchase = HttpPaymentCtrl.Instance.ActGoPay;
        onlyKeys = true;
        strokes();
        onlyKeys = false;
        Assert.True(ReferenceEquals(purchase, HttpPaymentCtrl.Instance.ActGoPay), "A key has begun a purchase.");
    }

    /// <summary>What takes too long for every step.</summary>
    public void LookClosely()
    {
        CheckEquipment();
        // Comes before the question whether the session is playable, so the aquarium is looked at
        // either way.
        if (UISceneManager.IsInAqua && !ViewMask.IsLock)
            CheckAquarium();
        if (!Session.IsPlayable)
            return;
        CheckCounters();
        if (OpenPopups.Top is ViewTiny_Bag bag && ViewTiny_Bag.VIEWTYPE == BagViewType.Bag)
            CheckRows(bag);
        CheckPopups();
        if (++looks % LooksBetweenReadings == 0)
            Proofread();
    }

    /// <summary>
    /// After quitting, the start must find exactly the wealth that quitting left. Without it, any
    /// wealth held at the end of an earlier step will do, as the latest steps may be lost. A new
    /// delivery or a higher level excuses a difference in both cases.
    /// </summary>
    public void Restart(bool quit, TimeSpan away)
    {
        if (quit)
        {
            // Quitting sells what hangs on the catch screen.
            Stage.Quit();
            wealth = Wealth.Now;
        }
        // Read before the restart, as both are compared with what the start brings.
        var (delivered, level) = (Deliveries, Player.m_nLevel);
        game.Restart(quit, away);
        // The listening lasts only until a start, so it begins anew with an empty list.
        knocks = ListenAtDoors();
        HideTestersPanels();
        // A start makes up what was paid for, and the gifts of levels that were earned.
        Assert.True(Deliveries > delivered || Player.m_nLevel > level || (quit ? Wealth.Now == wealth : held.Contains(Wealth.Now)), $"The game ended with {wealth} and starts with {Wealth.Now}");
        held.Add(wealth = Wealth.Now);
        // What piled up before is gone, so growth is counted from nothing again; the first count
        // of each kind then already makes one growth.
        census.Clear();
    }

    public static IEnumerable<IView_Tiny> OpenViews() =>
        UiRoot.Current.Node.AllBelow<IView_Tiny>().Where(view => view.RunningByPosition && view.RunningByAlpha && view.TakesEscape && view.mPanel != null);

    /// <summary>They lie over everything, and are there to break the rules.</summary>
    static void HideTestersPanels() => UiRoot.Current.Node.AllBelow<DebugPanel>().ForEach(panel => panel.Node.Active = false);

    static bool IsFullScreen(IView_Tiny view) => view is ModeScreen or GoalScreen or ViewTiny_Bag or ViewTiny_Chest or ViewTiny_Map or UI_FishBook;

    /// <summary>Not texts that run off the screen, for something always slides in or out; nor names, which are as wide as the player likes.</summary>
    static void Proofread()
    {
        if (Proofreader.Faults().FirstOrDefault(fault => !fault.StartsWith("runs off") && !fault.Contains(nameof(ViewTiny_ModifyInfo))) is { } fault)
            Assert.Fail(fault);
        foreach (var sprite in UiRoot.Current.Node.AllBelow<Sprite>())
            if (sprite.SpriteName is not (null or "" or "Nil") && !sprite.HasPicture)
                Assert.Fail($"There is no picture {sprite.SpriteName} for {PathOf(sprite.Node)}.");
    }

    static void CheckCounters()
    {
        foreach (var counter in UiRoot.Current.Node.AllBelow<RoleValue>())
        {
            // The Christmas case must stand before the plain energy case, which would otherwise
            // catch it. Counters of other kinds give null and are passed over.
            string? expected = counter switch
            {
                GoldValue => VemuUtil.GetMoneyI32(Player.m_nGold),
                JewelValue => VemuUtil.GetJewelI32(Player.m_nJewel),
                EnergyValue when TUI_WorldSphere.sm_bChristmasActivities => $"{Player.m_nChristmasEnergy}/{UserInfo.DefaultChristmasEnergy}",
                EnergyValue => $"{Player.m_nEnergy}/{SaveData_UserInfo.EnergyCapAt(Player.m_nLevel)}",
                _ => null,
            };
            if (expected != null && expected != counter.m_lblContent.Text)
                Assert.Fail($"{PathOf(counter.Node)} shows {counter.m_lblContent.Text} for {expected}.");
        }
    }

    static void CheckRows(ViewTiny_Bag bag)
    {
        var shown = bag.CurrentList.Cells.Where(cell => cell.IsItem).Select(cell => cell.m_data);
        var owned = bag.GetItemDataFromBag(ViewTiny_Bag.ITEMTYPE).Where(item => item.m_shopPlace == BagSlotType.Item);
        // Sorted on both sides, so the order of rows is free, but a row that is missing or shown
        // twice is found.
        Assert.Equal(owned.Select(Facts).Order(), shown.Select(Facts).Order());
        Assert.Equal($"{(BagExtension.FreeSlots > 0 ? "" : StoreInfo.strDiffMinus)}{Player.m_listProp.Count}/{Player.m_nBagSlot}", bag.m_lblSpace.Text);

        static string Facts(StoreBaseItem item) =>
            $"{item.m_nPropUID} {item.m_strPropID} +{item.m_nUpg} {item.m_nNaiJiu} x{item.m_nHaveAmount} {item.m_strPropAttr}";
    }

    static void CheckEquipment()
    {
        var slots = Player.m_EquipOnEquip;
        // A line, bait or drink of 0 is an empty slot and left out; rod and reel are looked up
        // whatever they hold.
        long[] uids = [slots.m_nRodUID, slots.m_nReelUID, .. new[] { slots.m_nLineUID, slots.m_nBaitUID }.Concat(slots.DrinkUIDs).Where(uid => uid != 0)];
        Assert.True(uids.All(User.IsExistsProp), "Something is equipped that is not in the bag.");
        Assert.True(Player.m_listProp.All(item => item.m_nCount >= 0), "A count is negative.");
    }

    void CheckPopups()
    {
        var top = OpenPopups.Top;
        if (top == null)
            return;
        // Either the match is in one of the states from Casting to Fighting or in Retry, or the
        // cast's return button is showing.
        bool casting = Session.Match is >= STATE_INGAME.Casting and <= STATE_INGAME.Fighting or STATE_INGAME.Retry
            || ViewInner_InGameAction.Instance.m_btnReturn.Node.Active;
        // While time stands still the cast does not go on, so any popup may cover it.
        Assert.False(casting && Clock.Scale > 0 && top is not (ViewTiny_GamePause or ViewTiny_Common), $"{top.GetType().Name} covers a cast that goes on.");
        // The list is private and read by its name, so renaming that field breaks this check. The
        // last view in it that is active and not faded out counts as the newest; a full screen may
        // open below the top one.
        var newest = Read<List<IView_Tiny>>(typeof(OpenPopups), "open").FindLast(view => view != null && view.RunningByActive && view.RunningByAlpha)!;
        Assert.True(newest == top || IsFullScreen(newest), $"{newest.GetType().Name} has opened below {top.GetType().Name}.");
        var screens = OpenViews().Where(IsFullScreen).ToList();
        // The one pair allowed is the map with the fish book or the mode screen, and the map must
        // come first in the tree.
        Assert.True(screens.Count < 2 || screens is [ViewTiny_Map, UI_FishBook or ModeScreen], "Two full screens are open.");
        foreach (var box in HitBoxes().Where(_ => ++boxesPassed % BoxesBetweenTries == 0))
        {
            var owner = box.Node.GetAbove<IView_Tiny>();
            // A full screen leaves the common top bar in use, so its buttons may be touched though
            // they belong to another view.
            bool lent = box.Node.GetAbove<ViewInner_CommonTop>() != null && IsFullScreen(top);
            if (owner != top && !lent && owner is not ViewTiny_KZGameList { TakesEscape: false } && CanTouch(box))
                Assert.Fail($"{top.GetType().Name} is in front, but {PathOf(box.Node)} takes touches.");
        }
    }
}
