/*
 * Plays a running game under several store editions and checks when it asks the phone for videos,
 * interstitials and notices. Tests open a store, set the server's switches in User.ADShow, drive
 * the screens through game, and then count what the partners heard. Partners.Next prepares the
 * answer to the coming call, so it stands before the tap that causes that call.
 */
using static Endings;

/// <summary>What the running game asks of the older stores: UC's daily videos, interstitials, and the notices of vivo and Qihoo.</summary>
public sealed class LiveCallTests : InAnOlderStore
{
    const string Bluegill = "Fish_01_01_06", Video = "showVideoAd";

    static UserInfo.AD Switches => User.ADShow;

    /// <summary>
    /// Turns the video offer on and ends a match with a lost fish, which leaves the Loss screen
    /// open for the test. ReturnToSpot comes first, so it also works from wherever the previous
    /// round stopped.
    /// </summary>
    void Lose()
    {
        Switches.m_iShowVideoFailV2 = 1;
        game.ReturnToSpot();
        game.Lose(Bluegill);
    }

    /// <summary>
    /// Expects the video button to answer with a message box instead of a video, then leaves the
    /// loss by giving up.
    /// </summary>
    void Decline(string why)
    {
        game.Tap(Loss.m_btnVideoAd);
        var box = game.Popup<ViewTiny_Common>();
        Assert.Equal(LocalizationFish.Get(why), box.m_lblContent.Text);
        game.TapAndSettle(box.m_btnA);
        game.GiveUp();
    }

    [Fact]
    public void On_uc_one_lost_fish_a_day_comes_back_for_a_video_that_was_watched()
    {
        Open("uc");
        int jewels = Player.m_nJewel;
        // Neither a cancelled video nor one answered after the player gave up brings the fish back
        // or spends the day's try. The 3 seconds after GiveUp leave the late answer time to
        // arrive.
        foreach (var fault in (Fault[])[Fault.Cancel, Fault.Late(3)])
        {
            Lose();
            partners.Next(Video, fault);
            game.Tap(Loss.m_btnVideoAd);
            game.Wait(AnswerSeconds);
            game.GiveUp();
            game.Wait(3);
            Assert.Equal((STATE_INGAME.Ready, 0), (Session.Match, User.DayFreeFishing));
        }
        Device.OnLocalNetwork = () => false;
        Lose();
        Decline("网络连接不畅！");

        Device.OnLocalNetwork = () => true;
        Lose();
        // Neither a contest that has ended meanwhile nor tackle that cannot take another try spends the day's.
        (TUI_WorldSphere.m_GameEntryType, VemuUtil.bCanGoFish) = (GameEntryType.Primary, false);
        game.Tap(Loss.m_btnVideoAd);
        game.Until(() => Session.Match == STATE_INGAME.Ready);
        (TUI_WorldSphere.m_GameEntryType, VemuUtil.bCanGoFish) = (GameEntryType.None, true);
        Assert.Equal(0, User.DayFreeFishing);
        game.Wait(3);
        Lose();
        long rod = Player.m_EquipOnEquip.m_nRodUID;
        // A rod id that the player does not own makes the retry impossible although the video was
        // watched. The loss stays unanswered, and the real rod goes back afterwards so that the
        // next tap can succeed.
        Player.m_EquipOnEquip.m_nRodUID = long.MaxValue;
        game.Tap(Loss.m_btnVideoAd);
        game.Wait(AnswerSeconds);
        Assert.Equal((false, 0), (Loss.IsAnswered, User.DayFreeFishing));
        Player.m_EquipOnEquip.m_nRodUID = rod;

        int energy = Player.m_nEnergy;
        partners.Next(Video, Fault.Twice);
        game.Tap(Loss.m_btnVideoAd);
        game.Until(() => Session.Match == STATE_INGAME.Retry);
        game.Wait(0.5f);
        // The answer comes twice, but one energy is taken, no jewels, and one event is reported.
        Assert.Equal((jewels, energy - 1, 1), (Player.m_nJewel, Player.m_nEnergy, Events("UCVideoAdFishing")));

        game.Restart();
        Lose();
        Decline("请明日再来！");
        // Five videos were asked for: cancelled, late, contest ended, missing rod and the
        // successful one. The two declined taps, without a network and after the day's try was
        // spent, asked for none.
        Assert.Equal(5, Heard(Video));
    }

    [Fact]
    public void On_uc_the_copper_chest_opens_once_a_day_for_a_video()
    {
        Open("uc");
        Player.m_iBoxKey_Copper = 0;
        var pier = game.OpenChests();
        game.TapAndSettle(pier.m_goArrBoxBtn[(int)ChestType.Copper]);
        partners.Next(Video, Fault.Twice);
        pier.m_btnBuy10.m_btn.onClick!(null!);
        game.Until(() => OpenPopups.Top is ViewTiny_ItemShow or ViewTiny_ShopBuyRodOption);
        // The chest opens with no copper key in hand, the doubled answer counts once, and the day
        // of the month is stored as the mark of use.
        Assert.Equal((0, 1, Clock.Now.Day), (Player.m_iBoxKey_Copper, Events("UCVideoAdCopper"), Preferences.GetInt("DayFreeCopperChest")));

        // Today's video is already spent in both rounds, yet without a network the network message
        // wins, so that check comes before the daily one. The video count stays at 1.
        foreach (var (isNear, told) in ((bool, string)[])[(true, "请明日再来！"), (false, "网络连接不畅！")])
        {
            Device.OnLocalNetwork = () => isNear;
            pier.m_btnBuy10.m_btn.onClick!(null!);
            var box = game.Popup<ViewTiny_Common>();
            Assert.Equal((LocalizationFish.Get(told), 1), (box.m_lblContent.Text, Heard(Video)));
            game.TapAndSettle(box.m_btnA);
        }
    }

    [Theory]
    [InlineData("uc", "async UcPayment.showInterstitialAd []", "UCIntertitialAdPause")]
    [InlineData("mz", "async MZPayment.showInterstitialAd []", "MZIntertitialAdPause")]
    [InlineData("youku", "", "")]
    public void Two_stores_show_an_interstitial_for_a_pause_while_its_switch_is_on(string store, string call, string told)
    {
        Open(store);
        game.Hook();
        Switches.m_iShowInterstitialPause = 1;
        // Losing the focus calls nothing even with the switch on; the pause button has to be
        // tapped.
        Assert.Equal("", CallsOf(() => Stage.Focus(false)));
        game.Escape();
        game.Wait(1);
        Switches.m_iShowInterstitialPause = 0;
        Assert.Equal("", CallsOf(() => game.Tap(ViewInner_InGameAction.Instance.m_btnPause)));
        game.Escape();
        game.Wait(1);
        Switches.m_iShowInterstitialPause = 1;
        Assert.Equal(call, CallsOf(() => game.Tap(ViewInner_InGameAction.Instance.m_btnPause)));
        game.Wait(AnswerSeconds);
        // Youku has no event name in its row, so there is nothing to count for it.
        Assert.True(told == "" || Events(told) == 1);

        Switches.m_iShowVideoFailV2 = 1;
        game.Tap(game.Popup<ViewTiny_GamePause>().m_btnStop);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaB);
        game.Until(() => Loss.Running);
        // Stopping from the pause also ends in the Loss screen, where uc alone of these stores
        // offers the video.
        Assert.Equal(store == "uc", Loss.m_btnVideoAd.Node.Active);
    }

    [Theory]
    [InlineData("uc", 1), InlineData("youku", 0)]
    public void A_cancelled_payment_is_reported_and_on_uc_followed_by_an_interstitial(string store, int interstitials)
    {
        Open(store);
        // Both plugins share a base type, so one Pay_ call serves uc and, where its plugin is
        // null, Youku.
        UcFamilyPlugin plugin = SDK.Android.AndroidPaymentUcPlugin ?? (UcFamilyPlugin)SDK.Android.Plugin<AndroidPaymentYoukuPlugin>()!;
        foreach (var (fault, on) in ((Fault, int)[])[(Fault.Refuse, 1), (Fault.Cancel, 0), (Fault.Cancel, 1)])
        {
            Switches.m_iShowInterstitialPay = on;
            partners.Next("sdk_Pay", fault);
            // The callback writes down how many interstitials were asked for by then. It is "0"
            // even in the last round, which shows that the payment's result is passed on before
            // the interstitial is requested.
            Assert.Equal("0", AnswerTo(() => plugin.Pay_(Order, (_, _) => told.Add($"{Heard("showInterstitialAd")}"))));
        }
        // Of the three rounds, just the cancel with the switch on leads to an interstitial, and on
        // uc alone. The event is counted once in both stores.
        Assert.Equal((interstitials, 1), (Heard("showInterstitialAd"), Events("UCIntertitialAdCannelPay")));
    }

    [Theory]
    [InlineData("telcom", eSDKMode.C_One, 1), InlineData("telcom", eSDKMode.A_MergeOne, 0), InlineData("union", eSDKMode.C_One, 0)]
    public void Only_a_build_for_telecom_alone_leads_to_its_other_games(string carrier, eSDKMode mode, int pages)
    {
        Open(carrier, edition => edition with { mode = mode });
        partners.Party<Partner.Invokers>().Sim = "789";
        // The restart lets the game start again with the SIM that was just set.
        game.Restart();
        game.Settle().Tap(ViewInner_CommonTop.Instance.m_btnAvatar);
        var button = game.Popup<ViewTiny_Setting>().m_btnMoreGames;
        // A hidden button is left alone, and the count below then has to be 0.
        if (button.Node.ActiveInTree)
            game.Tap(button);
        Assert.Equal(pages, Heard("moreGame"));
    }

    [Theory]
    [InlineData(false, 1), InlineData(true, 0)]
    public void Vivo_hears_of_the_start_of_a_released_game(bool beta, int notices)
    {
        Open("vivo", edition => edition with { beta = beta });
        Assert.Equal(notices, Heard("GameStart"));
    }

    [Theory]
    [InlineData("qihoo", false, "levelUp enterServer createRole"), InlineData("qihoo", true, ""), InlineData("mi", false, "")]
    public void A_released_qihoo_build_notes_the_steps_of_the_role(string store, bool beta, string expected)
    {
        Open(store, edition => edition with { beta = beta });
        // Splitting "QihooSDK type=levelUp" at spaces and "=" gives "QihooSDK", "type", "levelUp",
        // so index 2 is the step. Listening begins after Open, so steps noted during the boot are
        // left out.
        Journal.Written += (_, text, _) => told.AddRange(text.StartsWith("QihooSDK type=") ? [text.Split(' ', '=')[2]] : []);
        // Adds exactly the experience that is missing to the next level, so one level-up follows.
        MsgManager.Instance.AddExp(GameData.GetMinExp(Player.m_nLevel + 1) - Player.m_iExp);
        game.Popup<ViewTiny_LevelUp>();
        // A load with an empty name follows the level-up. Over both steps a released qihoo build
        // must note levelUp, enterServer and createRole in that order.
        UserInfo.SetData.m_strName = "";
        User.LoadX();
        Assert.Equal(expected, string.Join(' ', told));
    }
}
