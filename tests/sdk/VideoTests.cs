/*
 * Plays the whole game by taps and keys to test rewarded videos, banners, the older ads, gift
 * packs and the store's login. Most tests begin with Boot, which sets up partners for a store with
 * given server parameters and starts the game at a fishing spot; tests of the game without videos
 * call Session.Boot directly and leave partners null. Faults are scripted before the tap that
 * starts a video. Results are read from Player, from the popup on top and from Heard, which counts
 * calls since the partners were created.
 */
using static Endings;
using static FishAdHelper.VideoTarget;
using static NuSdkManager.SDK_CHANNEL_ANDROID;

/// <summary>Videos, the banner and the login in the running game, by pointer.</summary>
public sealed class VideoTests : IDisposable
{
    const string Bluegill = "Fish_01_01_06";

    /// <summary>
    /// Stays null in tests that start the game without partners; Heard may not be used there.
    /// </summary>
    Partners? partners;
    Session game = null!;

    static FishAdHelper Ads => FishAdHelper.instance;
    static float Music => VoiceCtrl_Etc.Instance.Node.Get<SoundSource>().Volume;

    public void Dispose()
    {
        game.Dispose();
        partners?.Dispose();
    }

    /// <summary>
    /// The store decides which ads and buttons exist, and values replace parameters of the
    /// publisher's reply, for example ("AdReverseTimes", 2).
    /// </summary>
    void Boot(NuSdkManager.SDK_CHANNEL_ANDROID store = HUAWEI, params (string, object)[] values)
    {
        partners = WithVideos.Partners(store, values);
        game = Session.Boot("rich", partners, place: MapInfo.Place1_1).Settle();
        // Their rewards would be mistaken for a video's.
        Session.EndQuests();
    }

    int Heard(string name) => partners!.HeardOf(name).Length;

    ViewTiny_AdSellFish SellAFish()
    {
        // The reward is fixed at 400 gold, so a doubled sale shows as exactly 400 more whatever
        // the fish weighs.
        game.Land(Bluegill, fish => (fish.m_iRewardGold, fish.m_iRewardExp) = (400, 1));
        game.Tap(Catch.m_btnSell);
        game.CloseUpTo<ViewTiny_AdSellFish>();
        return ViewTiny_AdSellFish.Instance;
    }

    [Theory]
    [InlineData("watch", 2)]
    [InlineData("decline", 1)]
    [InlineData("escape", 1)]
    public void The_gift_of_the_sign_in_is_doubled_by_a_video_and_plain_without(string answer, int times)
    {
        Boot();
        // With the day at 0 the next sign-in is day 1, which is both the sign of completion and
        // the key to the expected gift below.
        Player.m_iSignKeeypDay = 0;
        int gold = Player.m_nGold;
        game.TapAndSettle(InGameUICtrl.InGameAction.m_btnSign);
        game.Tap(game.Popup<ViewTiny_signIn>().m_btnSign);
        var offer = game.Popup<ViewTiny_AdSellFish>();
        if (answer == "escape")
            game.Escape();
        else
            game.Tap(answer == "watch" ? offer.m_btnVideo : offer.m_btnCancel);
        // All three ways must end in a sign-in; declining the video or leaving by Escape may not
        // lose the gift.
        game.Until(() => Player.m_iSignKeeypDay == 1);
        Assert.Equal(gold + times * DailySignData.Of(1, Player.m_nLevel).count, Player.m_nGold);
    }

    [Fact]
    public void A_full_bag_is_told_before_the_video_that_it_would_waste()
    {
        Boot();
        (Player.m_iSignKeeypDay, Player.m_nLevel) = (1, 1);
        Player.m_listProp.RemoveAll(item => item.m_strPropID == "Bait_0100_01");
        // The slots are counted after the bait has been removed. The other way round, its place
        // would be free and the bag not full.
        Player.m_nBagSlot = Player.m_listProp.Count;
        game.TapAndSettle(InGameUICtrl.InGameAction.m_btnSign);
        game.Tap(game.Popup<ViewTiny_signIn>().m_btnSign);
        game.Popup<ViewTiny_BagFull>();
    }

    [Fact]
    public void A_sale_is_doubled_once_and_only_by_a_video_that_was_watched_and_the_music_always_comes_back()
    {
        Boot();
        (string Fault, int Extra, int Toasts)[] cases = [("cancel", 0, 0), ("refuse", 0, 1), ("cut", 0, 2), ("silent", 0, 2), ("says 7", 0, 2), ("twice", 400, 2)];
        foreach (var (fault, extra, toasts) in cases)
        {
            var offer = SellAFish();
            // The plain price is already in the purse when the offer appears, so only the extra
            // gold is measured from here.
            int gold = Player.m_nGold;
            partners!.Obey($"video {fault}");
            game.Tap(offer.m_btnVideo);
            // A cut video never starts, so the music stays at full volume; otherwise it is turned
            // down to 0.01 while the video is awaited.
            Assert.Equal(fault == "cut" ? 1 : 0.01f, Music);
            game.ReturnToSpot();
            // The silent video needs the long limit: the game has to give it up by itself and
            // bring the music back.
            game.Until(() => Music == 1, seconds: 46);
            // The allowance falls from 5 to 4 only with the paid video. The fault stands on both
            // sides so that a failure names its case.
            Assert.Equal((fault, gold + extra, extra > 0 ? 4 : 5, toasts), (fault, Player.m_nGold, Ads.HasVideo(SellFish), Heard("ShowMsg")));
        }
        int doubled = Player.m_nGold;
        game.Restart(quit: false);
        // The gold and the used video must both have been saved, or a restart would give the video
        // back.
        Assert.Equal((doubled, 4), (Player.m_nGold, Ads.HasVideo(SellFish)));
    }

    [Fact]
    public void Whoever_declines_gets_the_plain_price_and_goes_on()
    {
        Boot();
        foreach (var decline in (Action<ViewTiny_AdSellFish>[])[offer => game.Tap(offer.m_btnCancel), _ => game.Escape()])
        {
            // Here the gold is read before the sale, so one plain price of 400 is expected on top.
            int gold = Player.m_nGold;
            decline(SellAFish());
            game.Until(() => Session.Match == STATE_INGAME.Ready);
            game.ReturnToSpot();
            Assert.Equal((gold + 400, 0), (Player.m_nGold, Heard("video")));
        }
    }

    [Fact]
    public void A_lost_fish_comes_back_for_a_video_but_not_after_it_was_let_go()
    {
        Boot(HUAWEI, ("AdReverseTimes", 2));
        int jewels = Player.m_nJewel;
        game.Lose(Bluegill);
        Assert.False(Loss.m_btnAgain.Node.Active);
        // The video ends after three seconds, when the player has already closed the loss screen.
        // The fish must then stay lost and the game Ready.
        partners!.Next("video", Fault.Late(3));
        game.Tap(Loss.btnVideo);
        game.Tap(Loss.btnClose);
        game.Wait(4);
        Assert.Equal(STATE_INGAME.Ready, Session.Match);

        // The store layer's video first; when that is used up, the older store's.
        foreach (var button in (OnclickEnhance[])[Loss.btnVideo, Loss.m_btnAgain])
        {
            game.ReturnToSpot();
            game.Lose(Bluegill);
            partners.Next("video", Fault.Twice);
            game.Tap(button);
            game.Until(() => Session.Match == STATE_INGAME.Fighting);
            // Forcing the line to break loses the fish again, so the next round starts from a
            // fresh loss.
            InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
            game.GiveUp();
        }
        // The late video has used one of the two allowed and btnVideo the other, so the third one
        // heard came through m_btnAgain. No jewels were spent on any of them.
        Assert.Equal((jewels, 3, 0), (Player.m_nJewel, Heard("video"), Ads.HasVideo(Reverse)));
    }

    [Fact]
    public void Enter_watches_the_video_that_brings_a_lost_fish_back()
    {
        Boot();
        game.Lose(Bluegill);
        // The key is pressed with no button chosen first, so the video must be what Enter stands
        // for on this screen.
        game.Strike(Key.Enter);
        game.Until(() => Session.Match == STATE_INGAME.Retry, seconds: 5);
        Assert.Equal(1, Heard("video"));
    }

    [Fact]
    public void What_the_phone_says_during_a_fight_pays_at_once_and_covers_nothing()
    {
        Boot(QIHOO);
        int jewels = Player.m_nJewel;
        // The video itself never answers, so the reward can come only from the message that the
        // test sends as the phone.
        partners!.Next("video", Fault.Silent);
        game.Tap(ViewInner_InGameAction.Instance.mADBtn);
        game.Hook(Bluegill);
        Phone.Tell("PreStart", "ShowRwdAdLoaderCallback", "success");
        Phone.Tell(nameof(NuSdkManager), "An_LoginFailed", "");
        game.Wait(0.5f);
        // The jewels are booked during the fight, but neither the reward nor the failed login may
        // put a popup over it.
        Assert.Equal((null, jewels + 10), (OpenPopups.Top, Player.m_nJewel));
        InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
        game.Wait(1);
        game.CloseUpTo<ViewInGame_FailV2>();
        game.GiveUp();
        // The second login is the one asked for again after the failure, and the ten jewels have
        // not been paid a second time.
        Assert.Equal((jewels + 10, 2), (Player.m_nJewel, Heard("Android_Qihoo/login")));
    }

    [Fact]
    public void A_sign_in_that_falls_due_on_the_way_to_the_aquarium_waits_for_the_return()
    {
        game = Session.Boot("rich").Settle();
        FishDemoCtrl.skipSignIn = false;
        game.Tap(InGameUICtrl.InGameAction.m_btnAqua);
        // The sign-in falls due after the tap on the aquarium button and before the new scene is
        // up, which is the moment under test.
        Ads.SetGotoMain(isFirst: true);
        game.Until(() => UISceneManager.IsInAqua && !View_Loading.Run);
        game.Wait(1);
        // signIsOpen remembers that a sign-in is due while its view is not alive; the return from
        // the aquarium clears it.
        Assert.Equal((true, false), (FishAdHelper.signIsOpen, SingleView<ViewTiny_signIn>.IsLifeOn(false)));
        game.LeaveAquarium();
        Assert.False(FishAdHelper.signIsOpen);
    }

    [Fact]
    public void The_banner_comes_and_goes_with_its_screens()
    {
        Boot();
        // The screens are opened one after the other in one game, so each must take its banner
        // away before the next is tried. The experience in the third entry brings up a screen
        // without a tap.
        Action[] screens =
        [
            () => game.OpenShop<GoldValue, ViewTiny_BuyGod>(),
            () => game.TapAndSettle(InGameUICtrl.InGameAction.m_btnSign),
            () => MsgManager.Instance.AddExp(20_000),
            () =>
            {
                game.OpenBag();
                game.Tap(game.OpenRow("Rod_0011_01").m_btnUpgrade);
            },
        ];
        foreach (var (index, open) in screens.Index())
        {
            open();
            game.Until(() => NuSdkManager.Instance.isShowingBanner, seconds: 3);
            game.ReturnToSpot();
            Assert.Equal((index, false), (index, NuSdkManager.Instance.isShowingBanner));
        }
    }

    [Fact]
    public void The_energy_shop_sells_again_when_the_days_videos_are_watched()
    {
        // One video is allowed for the day, so the shop starts with the video button and changes
        // to the button for buying once it has been watched.
        Boot(HUAWEI, ("AdChargeTimes", 1));
        var shop = game.OpenShop<EnergyValue, ViewTiny_BuyCharge>();
        var (energy, jewels) = (Player.m_nEnergy, Player.m_nJewel);
        Assert.Equal((true, false, false, 1), (shop.videoBtn.Node.Active, shop.sure.Node.Active, shop.getBtn.Node.Active, Heard("ShowBannerAd")));
        game.Tap(shop.videoBtn);
        game.Wait(1.5f);
        Assert.Equal((energy + 20, jewels, false, true), (Player.m_nEnergy, Player.m_nJewel, shop.videoBtn.Node.Active, shop.sure.Node.Active));
        game.ReturnToSpot();
        Assert.False(NuSdkManager.Instance.isShowingBanner);

        // Asking for energy when no video is left has to open the shop; the count of videos stays
        // at 1.
        PreStart.Instance.VeMu_EnergyMark();
        game.Popup<ViewTiny_BuyCharge>();
        Assert.Equal(1, Heard("video"));
    }

    [Fact]
    public void Every_third_blow_is_free_and_sure_for_a_video()
    {
        Boot();
        var rod = User.FindItem("Rod_0011_01")!;
        int gold = Player.m_nGold;
        game.OpenBag();
        game.Tap(game.OpenRow(rod.m_strPropID).m_btnUpgrade);
        var smith = game.Popup<ViewTiny_Upgrade>();
        // The cancelled video leaves the rod at level 3 and the offer in place, so the second tap
        // still finds the video's mark. The watched one lifts the rod by a single level to 4
        // although it is reported twice, and the gold stays untouched.
        partners!.Next("video", Fault.Cancel, Fault.Twice);
        foreach (int level in (int[])[3, 4])
        {
            Assert.Equal("ksp", smith.m_btnNormal.m_sprCurrency.SpriteName);
            game.Tap(smith.m_btnNormal.m_btn);
            game.Wait(2.5f);
            Assert.Equal((level, gold), (rod.m_nUpgrade, Player.m_nGold));
        }
        // The free blow is used up, so the next one is priced in gold again.
        Assert.Equal(PriceTag.Gold, smith.m_btnNormal.m_sprCurrency.SpriteName);
    }

    [Fact]
    public void The_ad_button_pays_five_times_a_day_three_minutes_apart()
    {
        Boot(QIHOO);
        int jewels = Player.m_nJewel;
        partners!.Always("video", Fault.Twice);
        // Each pair holds the minutes added and the total paid so far. The third tap comes 2 + 1 =
        // 3 minutes after the first and pays; the seventh is late enough but would be the sixth of
        // the day; a day later it pays again.
        foreach (var (minutes, paid) in ((int, int)[])[(0, 1), (2, 1), (1, 2), (3, 3), (3, 4), (3, 5), (3, 5), (24 * 60, 6)])
        {
            Clock.Now = Clock.Now.AddMinutes(minutes);
            game.Tap(ViewInner_InGameAction.Instance.mADBtn);
            game.Wait(1.5f);
            game.ReturnToSpot();
            Assert.Equal((jewels + 10 * paid, paid), (Player.m_nJewel, Heard("video")));
        }
        Clock.Now = Clock.Now.AddMinutes(3);
        game.Tap(ViewInner_InGameAction.Instance.mADBtn);
        // The popup is left open when the game restarts, so the seventh reward must have been
        // booked before the player confirmed it.
        game.Popup<ViewTiny_CDKShow>();
        game.Restart(quit: false);
        Assert.Equal(jewels + 70, Player.m_nJewel);
    }

    /// <summary>
    /// The expected text lists the names the phone hears from the five calls in ShowAll, in order.
    /// For VIVO and MI the last call, the one with a reward, reaches nobody.
    /// </summary>
    [Theory]
    [InlineData(OPPO, false, "ShowInterstitialActivity ShowInterstitialActivity ShowBannerActivity RemoveBannerAd video")]
    [InlineData(VIVO, false, "ShowInterstialActivity ShowInterstialActivity ShowBannerAdActivity RemoveBannerAd")]
    [InlineData(QIHOO, true, "showInterstitialAdLoader ShowADInterval ShowADBanner RemoveADBanner video")]
    [InlineData(HUAWEI, true, "ShowADInterval ShowADInterval ShowADBanner RemoveADBanner video")]
    [InlineData(MI, false, "ShowADInterval ShowADInterval ShowADBanner RemoveADBanner")]
    public void The_older_ads_go_to_their_store(NuSdkManager.SDK_CHANNEL_ANDROID store, bool button, string expected)
    {
        Boot(store);
        AdvertisingSDK.ShowSplashActivity_Once();
        Assert.Equal((button, store == OPPO ? 1 : 0), (ViewInner_InGameAction.Instance.mADBtn.Node.Active, Heard("ShowSplashActivity")));
        Assert.Equal(expected, ShowAll());
        var remote = HttpActivityVok._instance;
        // With these switches at 2 the same five calls must reach the phone no more, whichever
        // store is set.
        remote.isoppogg = remote.isvivogg = remote.issharegg = remote.isoppogg_2 = remote.isvivogg_2 = remote.issharegg_2 = 2;
        Assert.Equal("", ShowAll());

        string ShowAll()
        {
            int before = partners!.Heard.Count;
            AdvertisingSDK.ShowInterstitialActivity();
            AdvertisingSDK.ShowInterstitialActivity_SecondSwitch();
            AdvertisingSDK.ShowBannerActivity_SecondSwitch();
            AdvertisingSDK.RemoveBannerAd_2();
            AdvertisingSDK.ShowAd_CanGetReward("key", _ => { }, 0, 0);
            return string.Join(' ', partners.Heard.Skip(before).Select(call => call.Name));
        }
    }

    [Fact]
    public void The_older_offer_pays_at_once_but_not_twice_within_its_interval()
    {
        Boot();
        int jewels = Player.m_nJewel;
        // Both rounds use the same key without moving the clock, so the second falls within the
        // interval: it neither pays nor shows an ad.
        for (int i = 0; i < 2; i++)
        {
            AdvertisingSDK.ShowInterstitialActivity_CanGetReward("older");
            game.ReturnToSpot();
        }
        Assert.Equal((jewels + 10, 1), (Player.m_nJewel, Heard("ShowADInterval")));
        AdvertisingSDK.ShowIosAd_CanGetReward("ios");
        Assert.Null(OpenPopups.Top);
        AdvertisingSDK.ShowIosAd_CanGetReward("ios");
        Assert.Equal(LocalizationFish.Get("每次领取的时间间隔为{0}秒，尚未达到条件", 180), game.Notice());
        game.ReturnToSpot();
        // Passed while the clock stood a year ahead.
        Clock.Now -= TimeSpan.FromDays(365);
        // The first question must replace the mark from the future by the present time. If the
        // mark stayed, 180 seconds later the answer would still be no, and the wait would last a
        // year.
        Assert.Equal([false, false], Enumerable.Range(0, 2).Select(_ => AdvertisingSDK.JudgeTimeConditions(180, "ios")));
        Clock.Now += TimeSpan.FromSeconds(180);
        Assert.True(AdvertisingSDK.JudgeTimeConditions(180, "ios"));
        Clock.Now += TimeSpan.FromDays(365);
        AdvertisingSDK.GetReward_2(0);
        game.Popup<ViewTiny_CDKShow>();
        game.ReturnToSpot();
        Assert.Equal(jewels + 20, Player.m_nJewel);

        var (gold, energy, exp) = (Player.m_nGold, Player.m_nEnergy, Player.m_iExp);
        // The unknown id in the middle is passed over and must not keep the entries after it from
        // being paid.
        AdvertisingSDK.RewardItem([new() { id = "Ie_gold_01", total = 3 }, new() { id = "?", total = 9 }, new() { id = "Ie_vit_01", total = 4 }, new() { id = "Ie_exp_01", total = 5 }]);
        Assert.Equal((gold + 3, energy + 4, exp + 5), (Player.m_nGold, Player.m_nEnergy, Player.m_iExp));
        KZSDK.InitAd();
        KZSDK.ShowADWin();
        Assert.Equal((1, 1), (Heard("InitAd"), Heard("ShowADWin")));
        // TimeLimit_2 lets each third call through, whereas TimeLimit bars the calls whose number
        // is listed, here the second.
        Assert.Equal([false, false, true, false, false, true], Enumerable.Range(0, 6).Select(_ => AdvertisingSDK.IsCanShowAd_TimeLimit_2("third")));
        Assert.Equal([true, false, true], Enumerable.Range(0, 3).Select(_ => AdvertisingSDK.IsCanShowAd_TimeLimit("listed", [2])));
        var (map, day) = (User.m_iMapIdx, Player.m_iSignKeeypDay);
        // The two lists work in opposite ways: a listed chapter is barred, but a listed day is the
        // one allowed.
        Assert.Equal([false, true], ((int[])[map, map + 1]).Select(listed => AdvertisingSDK.IsCanShowAd_ChapterLimit([listed])));
        Assert.Equal([true, false], ((int[])[day, day + 1]).Select(listed => AdvertisingSDK.IsCanShowAd_DaysLimit([listed])));
        Assert.Equal((true, true, false), (AdvertisingSDK.IsCanShowAd_GuideLimit(), AdvertisingSDK.judgeIsShowADBtn_2(), AdvertisingSDK.judgeIsShowLuckDrawBtn()));
    }

    [Fact]
    public void A_login_that_is_demanded_is_asked_for_until_it_works()
    {
        partners = WithVideos.Partners();
        // The login is asked for during the boot, so its failures have to be scripted before the
        // session starts.
        partners.Next("Android_Huawei/login", Fault.Refuse, Fault.Cancel);
        game = Session.Boot("rich", partners);
        for (int tries = 1; tries <= 2; tries++)
        {
            game.CloseUpTo<ViewTiny_Common>();
            Assert.Equal((tries, 0), (Heard("Android_Huawei/login"), Heard("openRealName")));
            // Closing the demand does not get round it: Escape leads to the next try. The real
            // name is asked for only after the third try has worked.
            game.Escape();
            game.Wait(0.5f);
        }
        game.Settle();
        Assert.Equal((3, 1), (Heard("Android_Huawei/login"), Heard("openRealName")));
    }

    [Fact]
    public void Every_third_arrival_offers_a_pack_when_nothing_else_is_open()
    {
        Boot();
        (FishAdHelper.giftEnterTimes, Player.isDoneUpgrateQuest) = (3, true);
        string offers = "";
        for (int arrival = 1; arrival <= 5; arrival++)
        {
            var notice = ViewTiny_Common.InstantiateSimple("_Tips");
            if (arrival == 2)
                Ads.PauseShowGift();
            // Two reports in a row are one arrival. The open notice holds the offer back until
            // Escape closes it.
            Ads.SetGotoMain(false);
            Ads.SetGotoMain(false);
            game.Wait(2);
            Assert.Equal(notice, OpenPopups.Top);
            game.Escape();
            game.Wait(2);
            offers += OpenPopups.Top is ViewTiny_ViruZizoGift ? arrival : "";
            game.ReturnToSpot();
        }
        // Arrival 2 was paused and does not count, so the third one after the first offer is
        // arrival 5 and not 4.
        Assert.Equal("15", offers);
    }

    [Fact]
    public void The_pack_that_suits_the_player_goes_by_his_level_and_what_he_has_bought()
    {
        Boot();
        (int Level, bool HasBought, string Pack)[] cases =
            [(15, false, "ViewTiny_TyrantGift"), (15, true, "ViewTiny_ViruZizoGift"), (16, false, "ViewTiny_ViruZizoGift"), (31, false, "none")];
        Assert.Equal(cases.Select(one => one.Pack), cases.Select(one =>
        {
            (Player.m_nLevel, Player.m_GiftBuy_FristGift) = (one.Level, one.HasBought);
            Ads.OpenGift();
            game.Wait(1);
            string shown = OpenPopups.Top == null ? "none" : OpenPopups.Top.GetType().Name;
            // Each pack is closed before the next case, or the one left open would be taken for
            // the new one.
            game.ReturnToSpot();
            return shown;
        }));
    }

    [Fact]
    public void An_offer_can_also_come_and_go_while_time_stands_still()
    {
        game = Session.Boot("rich");
        bool gone = false;
        var offer = ViewTiny_AdSellFish.InstantiateIt();
        offer.m_actDefultHide = () => gone = true;
        // Game time stands still from here, so the fading must go by steps: after twenty the offer
        // is fully visible, and after twenty more it is gone and its callback has run.
        Clock.Scale = 0;
        offer.PauseShow();
        game.Step(20);
        Assert.Equal((offer, 1f), (OpenPopups.Top, offer.mPanel.Alpha));
        offer.Hide(isPause: true);
        game.Step(20);
        Assert.True(gone && OpenPopups.Top == null);
        Clock.Scale = 1;
    }

    [Fact]
    public void Closing_the_account_takes_half_a_minute_of_thought()
    {
        Boot();
        game.Tap(ViewInner_CommonTop.Instance.m_btnAvatar);
        game.Tap(game.Popup<ViewTiny_Setting>().m_logoutBtn);
        var confirm = game.Popup<ViewTiny_Common>().m_btnAquaB;
        // Until returns the seconds that passed, which gives a lower limit too: the button may not
        // wake before 28 seconds.
        Assert.InRange(game.Until(() => confirm.isEnabled, seconds: 31), 28, 30);
        game.Tap(confirm);
        game.Until(() => Device.WantsToQuit);
        // Level 1 shows that the rich player's progress has been wiped.
        Assert.Equal(1, Player.m_nLevel);
    }

    [Fact]
    public void A_debug_build_may_fix_the_strength_of_every_fish()
    {
        game = Session.Boot("rich", new Edition { name = "trial", debug = true });
        // The override is set before the fish is hooked, so that the hooked fish gets this
        // strength.
        FishDemoCtrl.Instance.overrideFishHP = 77_777;
        game.Hook(Bluegill);
        Assert.Equal(77_777, TargetFishInfo.m_fHP);
    }

    [Fact]
    public void The_plain_game_offers_no_video()
    {
        game = Session.Boot("rich");
        Assert.All(Enum.GetValues<FishAdHelper.VideoTarget>(), target => Assert.Equal(0, Ads.HasVideo(target)));
        Assert.False(ViewInner_InGameAction.Instance.mADBtn.Node.Active);
        var shop = game.OpenShop<EnergyValue, ViewTiny_BuyCharge>();
        // Without videos the energy shop starts with the button for buying, the state it otherwise
        // reaches only after the day's videos.
        Assert.Equal((true, false, false), (shop.sure.Node.Active, shop.videoBtn.Node.Active, shop.getBtn.Node.Active));
    }
}
