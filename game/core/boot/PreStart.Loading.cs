// The load chain: one link after the other, each in a frame of its own, with all input locked.
public sealed partial class PreStart
{
    const float TitleSeconds = 1, SettleSeconds = 0.2f;
    /// <summary>What the chain fills of the bar; the fishing level fills the rest.</summary>
    const float ShareOfTheChain = 0.4f;

    bool failed;

    public static float GameLoadPercent { get; private set; }

    protected override void OnFirstFrame() => StartRoutine(LoadChain());

    Steps LoadChain()
    {
        ViewMask.Lock(true);
        yield return Seconds(TitleSeconds);
        m_UILoading.ShowProgress();
        ActionGeneric<ActionDefault>[] links =
        [
            _Load1_AddCommonScripts, _Load_Sound, _Load_Option, _Load_ReadBaseFont, _Load_DataData,
            _Load_AllBillingPoint, Load_BillingPoint_Ios, _Load_LoadCDK, _Load9_AllInfoLoad, _LocalizeMutilLang, _LoadEnd,
        ];
        foreach (var link in links)
        {
            bool done = false;
            Essential(() => link(() => done = true));
            yield return Until(() => done || failed);
            if (failed)
                yield break;
            m_UILoading.UpdateProgress_GameLoad(GameLoadPercent += ShareOfTheChain / links.Length);
        }
        if (UserInfo.HasLostRecord)
            yield return GameStartNotice.Instance.Tell(LocalizationFish.Get("_Save_Lost", UserInfo.SaveRootPath()));
        GameStartNotice.Instance.SetLoadEnd(ReadNotice);
        AdvertisingSDK.ShowSplashActivity_Once();
        // The wait for the notice is idle time. Without a window nobody feels a halt.
        if (!Window.IsOpen)
            yield break;
        StartRoutine(UI_ViewPool.ReadAhead());
        StartRoutine(TankScenery.Rehearse());
    }

    /// <summary>Without this the game cannot be played: a failure ends the chain, and the player is told.</summary>
    void Essential(Action work)
    {
        try { work(); }
        catch (Exception error)
        {
            Journal.Write(error);
            failed = true;
            ViewMask.Lock(false);
            m_UILoading.ShowFailure();
        }
    }

    ActionGeneric<string?> ReadEssential(ActionGeneric<string> read, ActionDefault done) => text => Essential(() =>
    {
        read(text ?? throw new FileNotFoundException("The package lacks the game's tables or texts."));
        done();
    });

    static ActionGeneric<string?> ReadIfThere(ActionGeneric<string> read, ActionDefault done) => text =>
    {
        if (text != null)
            Journal.Guard(() => read(text));
        done();
    };

    void _Load1_AddCommonScripts(ActionDefault done)
    {
        PluginsManager.Load();
        m_goEvt.Add<IconManager>();
        m_goEvt.Add<GameElementCtrl>();
        m_goEvt.Add<StandardTrade>();
        AddTill();
        m_goEvt.Add<QuestUICtrl>();
        m_goEvt.Add<QuestMarkCtrl>();
        Node.Add<KZSDK>();
        m_goEvt.Add<AdvertisingSDK>();
        OnlineServices.Load(m_goEvt);
        m_goEvt.Add<FitMode>();
        Resources.Make("UI/Common/IphoneX_Shade", UiRoot.Current.Node);
        done();
    }

    static void _Load_Sound(ActionDefault done) => VoiceCtrl_UI.Instance.LoadSound(done);

    static void _Load_Option(ActionDefault done)
    {
        UserInfo.LoadSettingData(() => AppleReqZib._instance.ReqShow(ReqZibType.CDK, null));
        done();
    }

    void _Load_ReadBaseFont(ActionDefault done) => OtherBundle.TryFontData(ReadEssential(LocalizationFish.LoadFont, done));
    void _Load_DataData(ActionDefault done) => OtherBundle.TryGameData(ReadEssential(GameData.LoadData, done));
    static void _Load_AllBillingPoint(ActionDefault done) => OtherBundle.Load_BillingPoint(ReadIfThere(GameData.AllBillingPointData, done));
    static void Load_BillingPoint_Ios(ActionDefault done) => OtherBundle.Load_BillingPoint_Ios(ReadIfThere(GameData.BillingPointData_Ios, () =>
    {
        // It multiplies the packs of the tables in place, so it may run once only.
        HttpActivityVok._instance.SetActivityData();
        done();
    }));
    static void _Load_LoadCDK(ActionDefault done) => OtherBundle.TryCDKGameData(ReadIfThere(GameData.LoadCDKData, done));

    /// <summary>The save, and all that is worked out from it.</summary>
    void _Load9_AllInfoLoad(ActionDefault done)
    {
        User.LoadX();
        CarrierSwitches._GetPayType();
        RenwuSystemManager.Instance.Load();
        AchievementInfo.ClssifyAchvData();
        OpenTill();
        _LoadChallenge();
        _LoadTutorial();
        _LoadLesson();
        _LoadAdCount();
        StartRoutine(WaitNet(done, SettleSeconds));
    }

    static void _LoadChallenge()
    {
        User.LoadChallengState();
        User.LoadFishState();
        User.LoadPassReset();
        User.LoadAllResetTime();
        User.LoadLevelOpenChallenge();
        User.ChallengeResetData();
        ChallengeDebt.Jewels.Pay();
        ChallengeDebt.Gold.Pay();
    }

    static void _LoadTutorial()
    {
        User.LoadTutorialKBK();
        User.LoadTutorialAqua();
    }

    /// <summary>A build for a single language keeps the shared pictures and fonts.</summary>
    public static void _LocalizeMutilLang(ActionDefault done)
    {
        if (Lang.eMode == LangMode.MultiLang)
            Lang.LocalizeMultiLang(done);
        else
            done();
    }

    void _LoadEnd(ActionDefault done)
    {
        AchievementInfo.RefreshAchvBuyAqua();
        // Only now: before, there is nothing whole that could be saved.
        m_goEvt.Add<AutoSave>();
        m_goEvt.Add<EtcLoad>();
        Stage.MayPause = true;
        GoNoticeHttp.Instance.TryScrollNotice();
        TellStoreOfStart();
        done();
    }

    /// <summary>The publisher's switches have arrived.</summary>
    public static void HttpActivityVokOver(int isNotice)
    {
        Journal.Write($"isNotice {isNotice}");
        if (isNotice == 1)
            HttpNoticeVok._instance.NoticeRequest();
    }

    static void ReadNotice()
    {
        UISceneManager.Instance.ChangeScene(SCENEType.UI_Main);
        ViewMask.Lock(false);
        Instance.m_goEvt.Add<QueryOrderCtrl>();
        if (FirstGuide)
            return;
        HttpBorad._GetBorad();
        User.RefreshData_Popup();
    }
}
