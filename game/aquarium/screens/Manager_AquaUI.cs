/// <summary>Brings the aquarium's screens in with its level, and runs the way out.</summary>
public sealed class Manager_AquaUI : Component
{
    const float SettleSeconds = 0.35f;
    const int UsualCameraDepth = 11, PopupCameraDepth = 13;

    public static Manager_AquaUI Instance;

    /// <summary>False once the player is leaving.</summary>
    public bool bCanHit { get; private set; }
    public ViewInner_Aquarium m_Aqua { get; private set; }
    public ViewInner_InAqua m_InAqua { get; private set; }

    /// <summary>At once, so that whoever asks for it next gets a new one.</summary>
    public static void Drop<T>() where T : IView
    {
        if (SingleView<T>.IsLifeOn(needRunning: false))
            SingleView<T>.Instance.Node.DestroyNow();
    }

    public void showAqua()
    {
        ViewInner_CommonTop.Instance.ResetTopBar(false);
        ViewInner_CommonTop.Instance.SwitchTopBar_AtOnce(true, true);
        m_Aqua.In();
        m_Aqua.Init();
        bCanHit = true;
    }

    public void showInAqua()
    {
        m_InAqua.In();
        m_InAqua.InitItem();
    }

    public void OnSceneEscape() => ViewInner_CommonTop.TryExit();

    /// <summary>Back leads from one fish to its tank, from the tank alone to its bars, and from there out.</summary>
    public void Back()
    {
        if (m_Aqua.EndWatching())
            return;
        if (ViewInner_InAqua.ShowsFish)
        {
            m_InAqua.Deselect();
            return;
        }
        Exit();
        AquaLessons.Interrupt();
    }

    public void Exit()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        if (!bCanHit)
        {
            Journal.Write("_OnSceneEscape  bCanHit == false");
            return;
        }
        bCanHit = false;
        PreStart.GoCoroutine(Leave());
    }

    public static void ChangeUICameraDepth(bool bUp) => UiRoot.Current.Camera.Order = bUp ? PopupCameraDepth : UsualCameraDepth;

    protected override void OnCreated()
    {
        Instance = this;
        (m_Aqua, m_InAqua) = (SingleView<ViewInner_Aquarium>.Instance, SingleView<ViewInner_InAqua>.Instance);
        showAqua();
        showInAqua();
        if (ViewInner_CommonTop.Instance.m_eCurrUI != CurrUIView.Transition)
            ViewInner_CommonTop.SetCurrToLock();
        Tween.Pause(this, SettleSeconds).Then(() => ViewInner_CommonTop.SetCurrUI(CurrUIView.Aqua));
    }

    protected override void OnLate()
    {
        bool covered = OpenPopups.Top != null;
        ChangeUICameraDepth(covered);
        if (!covered && ViewInner_CommonTop.Instance.m_eCurrUI is not (CurrUIView.Aqua or CurrUIView.Transition))
            ReclaimTopBar();
    }

    protected override void OnDestroyed()
    {
        Instance = null!;
        if (Stage.Quitting)
            return;
        UiRoot.Current.Camera.Order = UiRoot.CameraOrder;
        ViewInner_CommonTop.SetCurrUI(CurrUIView.Main);
        Drop<ViewInner_QiPao>();
        Drop<ViewInner_InformaBar>();
        Drop<ViewInner_Aquarium>();
        Drop<ViewInner_InAqua>();
        Drop<ViewTiny_SaleAll>();
        Drop<ViewTiny_SaleFish>();
    }

    /// <summary>The pedlar may send the player to the bag, which hands the bar back as the spot would want it.</summary>
    static void ReclaimTopBar()
    {
        var top = ViewInner_CommonTop.Instance;
        top.ResetTopBar(false);
        top.ResetPanelDepth();
        top.SwitchTopBar_AtOnce(true, false);
        ViewInner_CommonTop.SetCurrUI(CurrUIView.Aqua);
    }

    Steps Leave()
    {
        using (ViewMask.Hold())
        {
            m_Aqua.PlayOutAquaAnima();
            yield return Seconds(TimeAnimaCtrl.m_fTimePartsOut_Aqua);
            UISceneManager.Instance.ChangeScene(Data_AquaCur.m_eLastType);
        }
    }
}
