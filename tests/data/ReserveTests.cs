public class ReserveTests
{
    [Fact]
    public void Look_ups_and_formulas()
    {
        using var game = Session.Boot("rich");
        var (rival, fish) = (GameData.GetNpcDmgData(1)!, Player.m_listRecord[0]);
        bool confirmed = false;
        GameData.ListLevelBeforeKelp.Add(new(new(new JSONObject("""{"t1":4,"t2":300,"t3":100}"""))));
        GameData.m_dicRLimitShop["A2"] = GameData.m_dicLimitShop;
        GameData.LoadCDKData("""[{"itemidint":7,"itemidstr":"Rod_0002_01"}]""");
        LocalizationFish.SetLocale(Language.Lan_English, _ => Assert.Fail("not the language in use"));
        LocalizationFish.SetLocale(LocalizationFish.ELan, yes => confirmed = yes);
        Call.Gives("1 2 -3", string.Join(' ', GameData.MakeArrayInt("[1,2.9:-3.9]")));
        Call.Gives("1", string.Join(' ', GameData.MakeArrayInt("1,a,2")));
        Call.Gives(new Vector3(1, 0, 3), GameData.MakeVector3("1,x,3,4,"));
        Call.Gives(new Vector3(1, 2, 0), GameData.MakeVector3("1,2,3"));
        Call.Gives(true, GameData.IsMarlinFish(new(new(new JSONObject("""{"t7":"1,2"}""")))));
        Call.Gives(false, GameData.IsMarlinFish(GameData.ListFish[0]));
        Call.Gives(20, GameData.GetFishGold(10, 5, 30, 89));
        Call.Gives(10, GameData.GetFishGold(10, 5, 0, 89));
        Call.Gives(24, GameData.GetFishGoldPerSec(10, 5, 30, 89 * 60));
        Call.Gives((GameData.GetMinExp(3) + GameData.GetMaxExp(3)) / 2, GameData.GetExpBasePercent(3, 0.5f));
        Call.Gives(GameData.GetMaxExp(3), GameData.GetExpForKelp(3, 150));
        Call.Gives(GameData.GetExpBasePercent(4, 0.25f), GameData.GetExpForKelp(4, 150));
        Call.Gives(0.25f, Player.m_fExpPercent);
        Call.Gives(GameData.m_dicLimitShop, GameData.GetLimitRShopData("A", 2));
        Call.Gives(null, GameData.GetLimitRShopData("A", 1));
        Call.Gives("Reset_02", GameData.GetQuestDaily_ResetData(39)?.m_strID);
        Call.Gives(null, GameData.GetQuestDaily_ResetData(0));
        Call.Gives(2, GameData.GetNpcDmgPARM(2)?.m_iLevel);
        Call.Gives(null, GameData.GetNpcDmgData(99));
        Call.Gives(null, GameData.GetActivity_ZhongQiu(-1));
        Call.Gives(true, rival.m_ListDmg.Contains(rival.m_iDMG()) && rival.m_ListTime.Contains(rival.m_iTime()));
        Call.Gives("Rod_0016_01", GameData.GetPresent_ByMapId(MapInfo.Place1_1)?.m_RewardId);
        Call.Gives(0, GameData.GetCoupon_CanDrop(CouponType.Coupon_Chest).Count);
        Call.Gives(GameData.ListDiscountCouponData[1], GameData.GetCoupon_CanDrop(CouponType.Coupon_Refit).Single());
        Call.Gives(GameData.dicGameEntry.First().Value, GameData.GetGameEntryData(GameData.dicGameEntry.First().Key));
        Call.Gives(fish.m_fFishWeight, User.GetMyBestFish(fish.Key));
        Call.Gives("1234.50", LocalizationFish.GetFishWeight(1234.5f, postFix: false));
        Call.Gives("resources-1.2.zip", AssetBundleConfig.GetServiceFileName("1.2"));
        Call.Gives(true, GameData.GetBoxData().ContainsValue(GameData.GetBoxData_King(9)));
        Call.Gives("Rod_0002_01", GameData.CDK_DIC["7"]);
        Call.Gives(GameData.m_listPlace.Count, GameData.GetCount());
        Call.Gives(fish.Key, GameData.GetHandBook(fish.Key).m_strSubBookFishID);
        Call.Gives(GameData.dicQuest.Count, GameData.GetQuestList().Count);
        Call.Gives(GameData.DicPayOnline_Ori.Count, GameData.GetPayDataOnlineOri.Count);
        Call.Gives(0.25f, new LimitTheShop(new(new JSONObject("""{"t13":25}"""))).GetWeigth);
        Call.Gives(true, confirmed);
        Call.Gives(null, OtherBundle.Descramble([1]));

        Edition.Current = new() { keys = new() { bundleKey = "ab" } };
        Assert.Equal("`cc", OtherBundle.Descramble([1, 1, 2]));
        OutLog.InitLogger();
        LocalizationFish.NoteLoadTime(1.5);
        Assert.Contains("[Very.Slow] LoadFontFromJson: elapse=1.5", File.ReadAllText(OutLog.Files()[0].FullName));
    }

    [Fact]
    public void Questions_about_tackle_and_place()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        const PropType Rod = PropType.PT_Rod;
        const string Starter = "Rod_0001_01";
        var worn = Player.m_EquipOnEquip;
        var (rod, drink) = (User.GetProp(worn.UidOf(Rod))!, new GeneralProp { m_strPropID = "Drink_0005_01", m_nCount = 3, m_nPropUID = 7 });
        Player.m_listProp.Insert(0, drink);
        (rod.m_strAttr, User.GetProp(worn.m_nReelUID)!.m_strAttr) = ("D_O1/B_O1/R_O1/", "R_O1/");
        (worn.m_nDrugUID_Place1, worn.m_nDrugUID_Place2, worn.m_nDrugUID_Place3) = (0, drink.m_nPropUID, 0);
        User.ConvertEquipItemType(PropType.PT_Line, out bool isRod, out _, out _, out bool isLine, out _);
        Call.Gives((3, 2), (PropCommon.CurPropAttr_bBigRare(Rod), PropCommon.CurPropAttr_bBigRare(PropType.PT_Reel)));
        Call.Gives(0f, PropCommon.MyPropAttr_Big(PropType.PT_Reel));
        Call.Gives(PropCommon.AnalysisExtraAttr("B_O1/")[0].m_extraAttrVal, PropCommon.MyPropAttr_Big(Rod));
        Call.Gives(true, User.HaveMoreUserLure());
        Call.Gives("1 2 3 4 1", string.Join(' ', new[] { "none", "Key_9_01", "Key_9_02", "Key_9_03", "Key_9" }.Select(PropCommon.GetPropStar_ByPrefix)));
        Call.Gives(PropCommon.GetPropOther(drink.m_strPropID).m_nNO, PropCommon.ComparePropValue(false, drink.m_strPropID, Rod));
        Call.Gives(true, PropCommon.IsByondCurProp(Rod, rod.m_strPropID, Starter));
        Call.Gives(false, PropCommon.IsByondCurProp(Rod, rod.m_strPropID, "none"));
        Call.Gives(PropCommon.ComparePropValue(true, rod.m_strPropID, Rod), PropCommon.ComparePropValue(false, rod.m_strPropID, PropType.PT_Line));
        Call.Gives(true, PropCommon.AttrInt_RodReel(Rod, Starter, 1) > PropCommon.AttrInt_RodReel(Rod, Starter, 0));
        Call.Gives((false, true), (isRod, isLine));
        Call.Gives((PropCommon.NoDrink, drink.m_strPropID, PropCommon.NoDrink), (User.GetEquipSodaID_1(), User.GetEquipSodaID_2(), User.GetEquipSodaID_3()));
        Call.Gives((0, 3, 0), (User.GetEquipSodaCount_1(), User.GetEquipSodaCount_2(), User.GetEquipSodaCount_3()));
        Call.Gives((3, 0), (User.GetEquipDrugCount(drink.m_strPropID), User.GetEquipDrugCount(Starter)));
        Call.Gives((0.45f, 0f), (GameData.GetFishMaxLength("Fish_01_01_01"), GameData.GetFishMaxLength("none")));
        Call.Gives("45.00 cm", LocalizationFish.GetLengthOfFish(0.45f));
        Call.Gives(("Fish_01_01_01", ""), (FishManager.Instance.GetStrModel("Fish_01_01_01"), FishManager.Instance.GetStrModel("none")));
        Call.Gives(null, GameData.GetBuySlot(GameData.GetLastBuySlot().m_iAfterBagSize));
        Call.Gives("184467440737亿", VemuUtil.GetJewel(ulong.MaxValue));
        Call.Gives((MapInfo.Place1_1, LocalizationFish.GetMapName(MapInfo.CurPlace)), (ScenePlaceData.GetMapHouseName(), ScenePlaceData.GetCurMapName()));
        Call.Gives(false, UserInfo.CheckDataNetwork());
        Call.Gives((640, 1138), ((int)PreStart.fScreenWidth, (int)MathF.Ceiling(PreStart.fScrrenHeight)));

        PreStart.GoCoroutine(PreStart.Instance.iEPreInitAd());
        game.Until(() => PreStart.Instance._bPreInitAd);
    }

    [Fact]
    public void Models_and_icons_load_by_their_own_ways()
    {
        using var game = Session.Boot();
        var viewer = Resources.Make("UI/Debug/AssetBundleForFish", UiRoot.Current.Node).Get<AssetBundleForFish>();
        game.Until(() => viewer.stand.Count > 0);
        foreach (var button in viewer.buttons)
        {
            button.CallClick();
            Assert.Equal(button.Node.Name, viewer.stand.GetBelow<ClipPlayer>().Current);
        }

        var (icons, holder) = (Stage.First<IconManager>(), new Node("icon"));
        icons.SetIt(holder, "Ie_gold_01");
        icons.ClearCache();
        Assert.Same(icons.TryIconFromResources("Ie_gold_01"), holder.Get<Picture>().Texture);

        game.ExpectsErrors = true;
        bool refused = false;
        OtherBundle.TryModel_FightingScene("newFISH", model => refused = model == null);
        game.Step();
        Assert.Equal((true, 1), (refused, game.Errors.Count));
    }

    [Theory]
    [InlineData(typeof(ResData_TradeOut), """{"m1":100,"m2":7}""")]
    [InlineData(typeof(ResData_FightingReward), """{"m1":100,"m8":1,"m10":"a","m12":2,"m13":3,"m14":4,"m15":5000000000,"m16":6,"m26":true,"m27":false,"m28":7,"m29":"b"}""")]
    [InlineData(typeof(ResData_HandBookReward), """{"m1":100,"m2":5000000000,"m3":"a","m4":1,"m5":"b","m6":2,"m7":3,"m8":4,"m9":true,"m10":"c","m11":5}""")]
    [InlineData(typeof(FishingResGacha), """
        {"m1":100,"m2":1,"m3":2,"m4":3,"m5":5000000000,"m6":"a","m7":4,"m8":5,"m9":"b","m10":6,"m11":7,"m12":8,"m13":9,"m14":"c","m15":10,
        "m16":[{"t1":"d","t2":1,"t3":"","t4":2,"t5":3,"t6":4}]}
        """)]
    public void Answers_survive_json(Type type, string text)
    {
        var (answer, written) = ((StandardDataBase)Activator.CreateInstance(type)!, JSONObject.obj);
        answer.DataSetFromJson(new(text));
        answer.DataToJson(written);
        Assert.Equal((new JSONObject(text).ToString(), false), (written.ToString(), answer.IsCodeFail));
    }

    [Fact]
    public void The_title_tells_what_is_loaded()
    {
        using var game = Session.Boot();
        var title = Resources.Make("UI/Common/View_GameStartLoading", UiRoot.Current.Node).Get<View_GameStartLoading>();
        title.Begin_ResourcesLoad(bFromLocal: true);
        title.UpdateProgress_ResourcesLoad(0.5f);
        Assert.Equal((LocalizationFish.Get("_UnzipingRes"), "50%"), (title.m_lblDesc.Text, title.m_lblProgress.Text));

        UI_ViewPool.Instance.InsertToInner("bar", ViewInner_CommonTop.Instance);
        Assert.Same(ViewInner_CommonTop.Instance, UI_ViewPool.Instance.GiveInnerUI("bar"));
    }

    [Theory]
    [InlineData(SCENE_PROC.InGame, 39)]
    [InlineData(SCENE_PROC.Aquarium, 2)]
    public void The_options_volumes_reach_the_sources_of_a_level(SCENE_PROC level, int sources)
    {
        using var game = Session.Boot();
        var (owner, sounds) = (new Node("sounds"), new VoiceCtrl_Etc());
        UserInfo.SetData.m_bBgMusic = UserInfo.SetData.m_bEffect = false;
        sounds.Init(level, owner);
        sounds.AdjustVolumeBGM(level);
        sounds.AdjustVolumeSFX(level);
        Assert.Equal(sources, owner.AllBelow<SoundSource>().Sum(source => source.Volume));
    }
}
