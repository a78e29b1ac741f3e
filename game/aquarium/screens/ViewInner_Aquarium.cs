/// <summary>The strip of all tanks along the bottom of the aquarium.</summary>
public sealed partial class ViewInner_Aquarium : IViewInner
{
    const float GRID_WIDTH = 190, EnterLock = 0.3f, DoorSeconds = 1;

    public static ViewInner_Aquarium Instance;

    public Grid m_tmGrid;
    public Node obj;
    public ScrollView m_scrollView;
    public OnclickEnhance kzButton;
    /// <summary>Takes the tap that folds a cell's buttons away.</summary>
    public HitBox m_btnBlank;

    public readonly List<ViewInner_AquariumItem> Cells = [];

    /// <summary>The buttons of a cell are out.</summary>
    public bool m_bAquaBtnShowing
    {
        get;
        // The blank hit box is switched together with the flag, so it catches taps only while some
        // cell has its buttons out.
        set => m_btnBlank.Node.Active = field = value;
    }

    static ViewInner_InAqua TankPanel => ViewInner_InAqua.Instance;

    /// <summary>
    /// Find yields null when no cell has that id, and the "!" only quiets the compiler. UpdateItem
    /// uses the result at once, so the current tank must be in the player's list.
    /// </summary>
    public ViewInner_AquariumItem CellOf(string tankId) => Cells.Find(cell => TankId.Same(cell.m_strAquaID, tankId))!;

    public void Init()
    {
        // Lessons resume before the cells are built, because each cell asks AquaLessons in its
        // Init whether to point the hand at itself, and the arrow below depends on IsOn.
        AquaLessons.Resume();
        UpdateItem();
        m_texArrow.Node.Active = Data_AquaCur.m_bShowArrow && !AquaLessons.IsOn;
        _InitFullScreen();
    }

    public void InitAferMove()
    {
        UpdateItem();
        _InitFullScreen();
    }

    /// <summary>Builds every cell anew, and opens the tank's list.</summary>
    public void UpdateItem()
    {
        m_tmGrid.Node.DestroyChildrenNow();
        Cells.Clear();
        foreach (var tank in UserInfo.AquaData.m_ListData)
        {
            Cells.Add(obj.Copy(m_tmGrid.Node).Get<ViewInner_AquariumItem>());
            Cells[^1].Init(tank.m_strAquaID);
        }
        m_tmGrid.Arrange();
        // The grid is arranged first, so that the scroll view goes to the cell's final place.
        m_scrollView.Reveal(CellOf(Data_AquaCur.m_strCurAquaID).Node);
        // Opening the list also calls ScaningOtherItemsBtn. The new cells have nothing to fold,
        // but m_bAquaBtnShowing must drop to false, since buttons that were out went with the old
        // cells.
        TankPanel.OpenButtonClick();
    }

    /// <summary>That tank's cell takes no tap until the strip is built anew.</summary>
    public void EnableItemCheck(string strAquaId)
    {
        foreach (var cell in Cells)
            cell.IsChecked(cell.m_strAquaID == strAquaId);
    }

    /// <summary>Folds the buttons of every cell.</summary>
    public void ScaningOtherItemsBtn()
    {
        foreach (var cell in Cells)
            cell.Fold();
        m_bAquaBtnShowing = false;
    }

    /// <summary>The door shuts, the tank changes behind it, and it opens again.</summary>
    public void Enter(string tankId)
    {
        ViewMask.LockSecond(EnterLock);
        EnableItemCheck(tankId);
        StartRoutine(ChangeTank(tankId));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        m_btnBlank.Clicked += ScaningOtherItemsBtn;
        m_scrollView.DragStarted += ScaningOtherItemsBtn;
        m_scrollView.Stopped += Snap;
        kzButton.Node.Active = ViewTiny_KZGameList.IsOffered;
        kzButton.onClick = _ => UI_InGame.ShowKZGameList(ViewTiny_KZGameList.Sheet);
        BindWatching();
    }

    Steps ChangeTank(string tankId)
    {
        var door = SingleView<ViewTiny_CloseDoor>.Instance;
        // The hold spans every wait in this block and ends when the block is left, before the door
        // opens.
        using (ViewMask.Hold())
        {
            door.In();
            door.Close();
            TankPanel.CloseButtonClick();
            yield return Seconds(DoorSeconds);
            // The id changes only after the door has had its second to shut, and before
            // UpdateItem, which frames and reveals the cell of this id.
            Data_AquaCur.m_strCurAquaID = tankId;
            Manager_AquaUI.Instance.showInAqua();
            bool loaded = false;
            SceneCtrl_Aqua.AquaCoreCtrl.ChangeAquarium(tankId, () => loaded = true);
            yield return Until(() => loaded);
            UpdateItem();
        }
        door.Open();
    }

    /// <summary>
    /// Brings a strip that stops between two cells to the nearest multiple of GRID_WIDTH. At X =
    /// -500, -500 / 190 rounds to -3, so it springs to -570. Within 1 of a multiple it stays, and
    /// so it does at either end of the scroll range, where Value is 0 or 1.
    /// </summary>
    void Snap()
    {
        var place = m_scrollView.Node.Position;
        float whole = MathF.Round(place.X / GRID_WIDTH) * GRID_WIDTH;
        if (MathF.Abs(whole - place.X) > 1 && m_scrollView.Value is > 0 and < 1)
            m_scrollView.SpringTo(place with { X = whole });
    }
}
