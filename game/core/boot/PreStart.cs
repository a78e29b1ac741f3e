/// <summary>Starts the game, then stays: it hosts the routines that must outlive their screen, and gives the usual prompts.</summary>
public sealed partial class PreStart : Component
{
    /// <summary>Status and navigation bar hidden, the layout stable beneath them, and both gone again after a swipe.</summary>
    const int ImmersiveFlags = 5894;

    public View_GameStartLoading m_UILoading;

    public static PreStart Instance { get; private set; }
    /// <summary>The first-run tutorial was opened at this start.</summary>
    public static bool FirstGuide { get; set; }

    /// <summary>The screen in UI units.</summary>
    public static int ScreenWidth => (int)Screen.UiWidth;
    public static int ScreenHeight => (int)MathF.Ceiling(Screen.UiHeight);
    public static float fScreenWidth => Screen.UiWidth;
    public static float fScrrenHeight => Screen.UiHeight;

    /// <summary>Holds the services that live for the whole run.</summary>
    public Node m_goEvt { get; private set; }

    /// <summary>A time has been heard that is not the default date.</summary>
    public bool _bPreInitAd { get; private set; }

    protected override void OnCreated()
    {
        Instance = this;
        m_goEvt = new Node("evt", Node);
        Device.Said += text => StartRoutine(Say(text));
    }

    /// <summary>What the system has to say waits until no loading screen takes the eye.</summary>
    static Steps Say(string text)
    {
        yield return Until(() => View_GameStartLoading.Instance == null && !View_Loading.Run);
        CommonUIReminder.ShowCommonMark(text);
    }

    // Android brings its bars back whenever something else has had the screen.
    protected override void OnFocus(bool gained)
    {
        if (!gained || BuildManager.OnPlatform() != PlayPlatform.Android || BuildManager.GetSDKType() == "vorezez")
            return;
        try { Phone.Call("decorView", "setSystemUiVisibility", ImmersiveFlags); }
        catch (Exception error) { Journal.Write("全屏显示 TurnImmersiveModeOn =" + error.Message, Severity.Warning); }
    }

    public static void ReSizeFullScreen(Widget tex) => tex.Size = new(ScreenWidth, ScreenHeight);

    public static Routine GoCoroutine(Steps steps) => Instance.StartRoutine(steps);
    public static void EndCoroutine(Routine? routine) => Instance.StopRoutine(routine);

    public static Steps WaitNet(ActionDefault act, float seconds)
    {
        yield return Seconds(seconds);
        act();
    }

    public Steps iEPreInitAd()
    {
        if (!_bPreInitAd)
            GoUtil.TryServerTime(now => _bPreInitAd |= VemuUtil.StringToDate(now) >= VemuUtil.DefaultDate.AddDays(1));
        yield return NextFrame;
    }

    public void VeMu_EnergyMark()
    {
        if (TUI_WorldSphere.sm_bChristmasActivities)
            EasySmallMark("_Cap_NotEnough");
        else
            CommonUIReminder.ShowCommonMark("_Energy_NotEnough", act: CommonUIReminder.IfStillHere(OfferEnergy));
    }

    /// <summary>Who has no room for another fish cannot go back to the water, but can sell some.</summary>
    public void VeMu_GoldMark() => CommonUIReminder.ShowCommonMark(
        UserInfo.AquaData.IsFullAqua() ? "_Gold_SellFish" : "_Gold_NotEnough", act: CommonUIReminder.IfStillHere(OpenGoldShop));

    /// <param name="count">How many jewels are missing.</param>
    public void VeMu_JewelMark(int count)
    {
        if (DebugSwitch.PayLog)
            Journal.Write("不足数量：" + count);
        if (HttpPaymentCtrl.HasStore)
            SingleView<ViewTiny_NotEnoughJewel>.Instance.Show(count);
        else
            EasySmallMark("_Jewel_NotEnough", count);
    }

    static void OfferEnergy() => ViewTiny_BuyCharge.VideoAndCharge(complate: null, cancel: OpenEnergyShop);

    static void OpenEnergyShop() => InGameUICtrl.GetCtrl_Main.ShowNotEnoughEnergy();

    static void OpenGoldShop() => UIBuyManager.Instance.ShowChargeUI(BuyType.Gold);

    public void EasySmallMark(string key, params object[] args) => CommonUIReminder.ShowCommonMark(key, "", null, args);

    /// <summary>Wipes everything that the player has, then quits. In a folder that may hold other things the player has to do it.</summary>
    public void ResetAllGameData()
    {
        if (!UserFolder.Reset())
        {
            ViewTiny_Common.InstantiateSimple("_Set_Logout_Kept", para: UserFolder.Path).m_lblContent.Tags = false;
            return;
        }
        ViewMask.Lock(true);
        UserInfo.SetData.ResetAllSetData();
        // Quitting saves, so the player in memory must be a new one by then.
        _Load9_AllInfoLoad(Device.Quit);
    }
}
