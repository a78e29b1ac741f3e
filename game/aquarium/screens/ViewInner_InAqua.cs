/// <summary>The list of the fish in the tank on screen. It slides in from the right.</summary>
public sealed class ViewInner_InAqua : IViewInner
{
    public enum FishDetailState { FDS_Open, FDS_Close }

    /// <summary>How far to the right it stands: with only its handle in sight, and with nothing.</summary>
    const float Closed = 224, Hidden = 280;
    const float SlideSeconds = 0.3f, BubblesLinger = 0.1f;

    public static ViewInner_InAqua Instance;

    public Node m_tmSlide, obj;
    public Grid m_Grid;
    public ScrollView scrollView;
    public OnclickEnhance openButton, closeButton;
    /// <summary>The count in the heading; a tap offers more room.</summary>
    public OnclickEnhance m_btnIncrease;
    public Label m_lblName, m_lblCount;

    public readonly List<View_InAquaItem> Cells = [];

    Routine? handles;

    public FishDetailState m_eFishDetailState { get; private set; } = FishDetailState.FDS_Close;

    /// <summary>One fish is being looked at.</summary>
    public static bool ShowsFish => SingleView<ViewInner_InformaBar>.IsLifeOn(needRunning: false);

    static ViewInner_Aquarium Strip => ViewInner_Aquarium.Instance;

    /// <summary>A cell for each place of the tank on screen.</summary>
    public void InitItem()
    {
        string tank = Data_AquaCur.m_strCurAquaID;
        (m_lblName.Text, m_lblCount.Text) = (TankId.Name(tank), TankId.Fill(tank));
        m_btnIncrease.Node.Active = TankId.CanGrow(tank);
        m_Grid.Node.DestroyChildrenNow();
        Cells.Clear();
        // The main tank may have taken in the fish of one that is no more.
        for (int slot = 0; slot < Math.Max(UserInfo.AquaData.GetAquaMaxSize(tank), Data_AquaCur.Fishes.Count); slot++)
        {
            Cells.Add(obj.Copy(m_Grid.Node).Get<View_InAquaItem>());
            Cells[slot].Init(slot);
        }
        m_Grid.Arrange();
        scrollView.ResetPosition();
    }

    public void OpenButtonClick()
    {
        SetState(FishDetailState.FDS_Open);
        Strip.ScaningOtherItemsBtn();
        scrollView.ResetPosition();
        SlideTo(0, SlideSeconds);
        if (SingleView<ViewInner_Btn>.IsLifeOn(needRunning: false))
            return;
        SingleView<ViewInner_Btn>.Instance.SetParent(m_tmSlide);
        SingleView<ViewInner_Btn>.Instance.Show();
    }

    public void CloseButtonClick() => Close(Closed, SlideSeconds);

    public void FullScreenOut() => Close(Hidden, TimeAnimaCtrl.m_fTimePartsOut_Aqua);

    /// <summary>A slide that has just begun starts from there.</summary>
    public void InitFullScreen()
    {
        m_tmSlide.Position = new(Hidden, 0, 0);
        SlideTo(m_eFishDetailState == FishDetailState.FDS_Open ? 0 : Closed, SlideSeconds);
    }

    /// <param name="nCurSel">-1: none.</param>
    public void EnableItemCheck(int nCurSel)
    {
        foreach (var cell in Cells)
            cell.IsChecked(cell.m_nID == nCurSel);
    }

    /// <summary>The fish of that slot is shown large, above its facts. Nothing changes while another is still gliding in.</summary>
    public void Select(int slot)
    {
        var fish = Data_AquaCur.Fishes[slot];
        if (!AquaFishInfoCamera.Instance.ShowFishInfo(fish.m_strStartDate, fish.m_strFishID, slot))
            return;
        var bar = SingleView<ViewInner_InformaBar>.Instance;
        bar.SetInformation(Data_AquaCur.m_strCurAquaID, slot);
        bar.Show();
        EnableItemCheck(slot);
        Strip.m_texArrow.Node.Active = false;
    }

    /// <summary>For a pop-up about one fish that was closed without a deed.</summary>
    public void ReturnToFish(int slot)
    {
        OpenButtonClick();
        Select(slot);
        scrollView.Reveal(Cells[slot].Node);
    }

    public void Deselect()
    {
        Manager_AquaUI.Drop<ViewInner_InformaBar>();
        EnableItemCheck(-1);
        AquaFishInfoCamera.Instance.HideFishInfo();
    }

    public void IncreaseAquaSize()
    {
        if (!TankId.CanGrow(Data_AquaCur.m_strCurAquaID))
            return;
        Deselect();
        ViewTiny_BuyAqua.Offer(Data_AquaCur.m_strCurAquaID);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        m_btnIncrease.onClick = _ => IncreaseAquaSize();
        openButton.onClick = _ => OpenButtonClick();
        closeButton.onClick = _ =>
        {
            SingleView<ViewInner_QiPao>.Instance.ShowIt();
            CloseButtonClick();
        };
    }

    void SetState(FishDetailState state)
    {
        m_eFishDetailState = state;
        Strip.m_bFishInfoUIShowing = state == FishDetailState.FDS_Open;
    }

    void Close(float x, float seconds)
    {
        SetState(FishDetailState.FDS_Close);
        Manager_AquaUI.Drop<ViewInner_Btn>();
        Strip.m_texArrow.Node.Active = false;
        Deselect();
        SlideTo(x, seconds);
    }

    void SlideTo(float x, float seconds)
    {
        Tween.KillAll(m_tmSlide);
        m_tmSlide.MoveXTo(x, seconds);
        StopRoutine(handles);
        handles = StartRoutine(SwapHandles());
    }

    Steps SwapHandles()
    {
        yield return Seconds(SlideSeconds);
        closeButton.Node.Active = m_eFishDetailState == FishDetailState.FDS_Open;
        openButton.Node.Active = !closeButton.Node.Active;
        yield return Seconds(BubblesLinger);
        if (SingleView<ViewInner_QiPao>.IsLifeOn(needRunning: true))
            SingleView<ViewInner_QiPao>.Instance.CloseIt();
    }
}
