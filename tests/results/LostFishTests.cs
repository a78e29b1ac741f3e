/*
 * Loses a fish and checks the screen that follows: its title, its advice, the price of a retry and
 * the ways out. Most tests start from Lost, which boots a rich player and loses the Koi, then
 * press a button on Loss and wait for Session.Match to change. Braking means that the fish is
 * hooked again, Ready that the player is back at casting, and LineBreaking that the loss still
 * stands. Jewels, energy and tackle are read from the shared Player state before and after, to
 * show what a choice has cost.
 */
using static Endings;

public class LostFishTests
{
    const string Koi = "Fish_01_01_11";

    /// <summary>
    /// Looks the fish up at the current place, so it works only once a session is running where the
    /// Koi lives.
    /// </summary>
    static int Price => MapInfo.CurPlace.m_fishes.Find(row => row.m_strFishID == Koi)!.m_iRetryCashPrice;

    /// <summary>
    /// Hands over an open session; the caller must dispose of it, which the tests do with a using
    /// declaration.
    /// </summary>
    static Session Lost()
    {
        var game = Session.Boot("rich", place: MapInfo.Place1_1);
        game.Lose(Koi);
        return game;
    }

    [Fact]
    public void A_retry_costs_its_price_and_a_cast_and_hooks_the_same_fish()
    {
        using var game = Lost();
        Assert.Equal(LocalizationFish.Get("_Lost_Tight"), Loss.m_lblTitle.Text);
        // Exactly enough for one retry, so the balance must end at 0.
        Player.m_nJewel = Price;
        var line = User.GetProp(Player.m_EquipOnEquip.m_nLineUID)!;
        var (energy, lines) = (Player.m_nEnergy, line.m_nCount);

        game.Tap(Loss.m_btnAgain);
        // Escape comes right after the tap. It must not cancel a retry that is already under way,
        // or the jewels would be gone without a fish.
        Loss.OnTinyEscape();
        game.Until(() => Session.Match == STATE_INGAME.Braking, seconds: 6);

        Assert.Equal((0, energy - 1, lines - 1, Koi), (Player.m_nJewel, Player.m_nEnergy, line.m_nCount, TargetFishInfo.CurFishData.m_strID));
        Assert.False(Loss.Node.Active);
    }

    [Fact]
    public void The_price_is_red_until_the_jewels_are_there()
    {
        using var game = Lost();
        Assert.Equal($"{Price}", Loss.m_lblRetryCost.Text);
        Player.m_nJewel = 0;
        // The label follows the balance without any call from the test, but needs a moment to be
        // redrawn.
        game.Wait(0.1f);
        Assert.Equal($"[FFB8AC]{Price}[-]", Loss.m_lblRetryCost.Text);
        Player.m_nJewel = Price;
        game.Wait(0.1f);
        Assert.Equal($"{Price}", Loss.m_lblRetryCost.Text);
    }

    [Theory]
    [InlineData("rich", "_Lost_Length_Advice")]
    [InlineData("trader", "_Lost_Weak_Advice")]
    public void A_line_that_ran_out_blames_only_weak_tackle_and_no_button_lies_on_the_reel(string player, string advice)
    {
        using var game = Session.Boot(player, place: MapInfo.Place2_1);
        game.Hook("Fish_02_01_01");
        game.Tame();
        // Twice the length of the line forces the run-out. The tension is set to half its limit,
        // so that it is not what loses the fish.
        TargetFishInfo.m_fVirDist = 2 * EquipInfo.m_fLineTotalLen;
        EquipInfo.m_fCurTensCalc = EquipInfo.m_fTensCount / 2;
        game.Until(() => Loss.Running && !ViewMask.IsLock);
        Assert.Equal(LocalizationFish.Get(advice), Loss.m_lblAdvice.Text);

        var reel = InGameUICtrl.GetCtrl_Main._reelCollider;
        float reelTop = Session.ReelButton.Y + reel.Size.Y / 2;
        // Compares the lower edge of each button, its middle minus half its height, with the upper
        // edge of the reel. Hidden buttons are checked too, since they may appear later.
        Assert.All(Loss.Node.AllBelow<ClickDad>(inactiveToo: true), button => Assert.True(Session.MiddleOf(button.Node).Y - button.col.Size.Y / 2 >= reelTop));
    }

    [Fact]
    public void Against_a_hopeless_fish_advice_and_warm_button_say_upgrade_until_that_has_helped()
    {
        using var game = Session.Boot(null, place: MapInfo.Place2_1);
        game.SetLevel(32);
        Player.m_nGold = 1_000_000;
        game.Lose("Fish_02_01_14");
        // The primary sprite marks the suggested button: first the equipment and not the retry.
        Assert.Equal((LocalizationFish.Get("_Lost_Weak_Advice"), "parts/btn-x-primary", "parts/btn-x-secondary"),
            (Loss.m_lblAdvice.Text, Loss.btn_equip.Sprite.SpriteName, Loss.m_btnAgain.Sprite.SpriteName));

        var rod = new GeneralProp { m_strPropID = "Rod_0023_01", m_nCount = 50 };
        User.AddItem_Enhance(rod);
        User.EquipItem(rod.m_nPropUID);
        // The screen stays open while the rod changes, so it is told to judge the tackle again.
        // The advice then turns to tension, and the primary sprite moves to the retry.
        Loss.JudgeRefreshEquipInfo();
        Assert.Equal((LocalizationFish.Get("_Lost_Tight_Advice"), "parts/card", "parts/btn-x-primary"),
            (Loss.m_lblAdvice.Text, Loss.btn_equip.Sprite.SpriteName, Loss.m_btnAgain.Sprite.SpriteName));
    }

    [Fact]
    public void A_fish_that_is_given_up_does_not_blame_the_line_of_the_try_before()
    {
        using var game = Lost();
        game.Tap(Loss.m_btnAgain);
        game.Until(() => Session.Match == STATE_INGAME.Braking);
        // Sets the state directly, with no line torn by tension. The title of the first loss,
        // which was _Lost_Tight, must not be carried over.
        InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
        game.Until(() => Loss.Running);
        Assert.Equal(LocalizationFish.Get("_Lost_GivenUp"), Loss.m_lblTitle.Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Advice_opens_the_shop_and_comes_back_to_the_fish_and_the_retry(bool line)
    {
        using var game = Lost();
        game.Tap(line ? Loss.btn_line : Loss.btn_equip);
        game.Wait(2);
        Assert.IsType<ViewTiny_Bag>(OpenPopups.Top);

        game.Escape();
        game.Wait(2);
        // The bag covered the screen, so the fish must be visible again, and further down the top
        // bar must be back at its outer position.
        Assert.True(Loss.m_tmParentFish.Model.ActiveInTree);
        game.Tap(Loss.m_btnAgain);
        game.Until(() => Session.Match == STATE_INGAME.Braking, seconds: 6);
        var top = ViewInner_CommonTop.Instance;
        Assert.Equal(top.m_tmTopBarOut.Position, top.m_tmTopBar.Position);
    }

    [Theory]
    [InlineData("quit")]
    [InlineData("close")]
    [InlineData("escape")]
    [InlineData("again, when the contest is over")]
    public void Leaving_takes_one_tap_and_costs_nothing(string way)
    {
        using var game = Lost();
        int jewels = Player.m_nJewel;
        // All four ways must end at Ready within half a second. In a contest that is over, the
        // retry button is a way out as well and takes no jewels.
        if (way == "escape")
            game.Escape();
        else if (way is "quit" or "close")
            game.Tap(way == "quit" ? Loss.m_btnQuit : Loss.btnClose);
        else
        {
            (TUI_WorldSphere.m_GameEntryType, VemuUtil.bCanGoFish) = (GameEntryType.Primary, false);
            game.Tap(Loss.m_btnAgain);
        }
        game.Until(() => Session.Match == STATE_INGAME.Ready && !ViewMask.IsLock, seconds: 0.5f);
        Assert.Equal((jewels, false), (Player.m_nJewel, Loss.Node.Active));
    }

    [Fact]
    public void A_retry_without_the_jewels_takes_nothing_and_Escape_still_leads_out()
    {
        using var game = Lost();
        // One jewel short is the closest case that must be refused.
        Player.m_nJewel = Price - 1;
        var before = (Player.m_nJewel, Player.m_nEnergy);
        game.Tap(Loss.m_btnAgain);
        game.Wait(3);
        // After three seconds the state is still LineBreaking, so the refused retry has not
        // started late either.
        Assert.Equal((before, STATE_INGAME.LineBreaking), ((Player.m_nJewel, Player.m_nEnergy), Session.Match));

        game.Escape();
        game.Until(() => Session.Match == STATE_INGAME.Ready, seconds: 1);
    }

    /// <summary>Where no tackle is better, no advice leads to the bag.</summary>
    [Theory]
    [InlineData(PropType.PT_Lure)]
    [InlineData(PropType.PT_Rod)]
    public void A_retry_without_sound_tackle_takes_nothing_and_leads_to_the_remedy_and_back(PropType usedUp)
    {
        using var game = Lost();
        var slots = Player.m_EquipOnEquip;
        var before = (Player.m_nJewel, Player.m_nEnergy);
        User.SetItemCount(slots.UidOf(usedUp), 0);
        game.Tap(Loss.m_btnAgain);
        // Either view will do, as the one that opens depends on what is used up. The mask must be
        // unlocked in both cases, because the or belongs to the type pattern.
        game.Until(() => OpenPopups.Top is ViewTiny_Bag or ViewTiny_ShopBuy && !ViewMask.IsLock);
        Assert.Equal((before, STATE_INGAME.LineBreaking), ((Player.m_nJewel, Player.m_nEnergy), Session.Match));

        // A repair is paid in gold in the popup itself. Otherwise a starter item is equipped and
        // the bag closed; both paths must lead back to the loss screen.
        if (OpenPopups.Top is ViewTiny_ShopBuy repair)
            game.Tap(repair.m_btnBuyGold);
        else
        {
            User.EquipItem(UserInfo.StarterUID(usedUp));
            game.Escape();
        }
        game.Until(() => OpenPopups.Top == Loss && !ViewMask.IsLock);
        game.Tap(Loss.m_btnAgain);
        game.Until(() => Session.Match == STATE_INGAME.Braking, seconds: 6);
    }

    [Fact]
    public void A_finger_that_still_taps_the_reel_does_not_let_the_fish_go_unseen()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        game.Hook(Koi);
        InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
        float shown = 0;
        while (shown < 0.6f)
        {
            game.Tap(Session.ReelButton);
            game.Wait(0.1f);
            // Only time with the screen running is counted, so the taps go on for about 0.6
            // seconds after it has appeared, and none of them may dismiss it.
            shown += Loss.Running ? 0.1f : 0;
            Assert.Equal(STATE_INGAME.LineBreaking, Session.Match);
        }
        game.GiveUp();
    }
}
