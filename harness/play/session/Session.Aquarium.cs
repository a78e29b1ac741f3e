// The aquarium by pointer. VisitAquarium and LeaveAquarium frame the other errands.
public sealed partial class Session
{
    public static ViewInner_Aquarium Strip => ViewInner_Aquarium.Instance;
    public static ViewInner_InAqua TankList => ViewInner_InAqua.Instance;
    public static ICollection<AquaFishObject> Swimmers => AquaCoreCtrl.Instance.m_dicLoadOverFish.Values;

    /// <summary>Without a cast: fills an owned tank with these fish, as if they had been kept so long ago.</summary>
    public static void Stock(string tankId, IEnumerable<string> fishIds, TimeSpan age = default)
    {
        foreach (var (i, row) in fishIds.Select(GameData.GetFish).Index())
        {
            var fish = FishingAquaFish.Landed(row, weight: 40 * MathF.Pow(row.m_fGrade1, 3), grade: 1 + i % 6, gold: 100 * row.m_iRareRate);
            fish.m_strStartDate = fish.m_strFishMoveDate = VemuUtil.DateToStr(VemuUtil.ServerDateTime - age);
            UserInfo.AquaData.AddFish(tankId, fish);
        }
    }

    /// <summary>Without paying: the player owns the tank of that number in its last size, empty. Answers its id.</summary>
    public static string GiveLargestTank(int number)
    {
        var tanks = UserInfo.AquaData;
        string id = tanks.m_ListData[number - 1].m_strAquaID;
        if (!tanks.IsUserInclude(id))
            tanks.BuyAqua(id);
        while (TankId.CanGrow(id))
            id = tanks.IncreaseAquaSize(id);
        tanks.GetAquaData(id)!.Clear();
        return id;
    }

    /// <summary>The main tank at its fullest: twenty grown fish of as many kinds, spread over all places.</summary>
    /// <param name="choice">0 to 6 give other kinds each.</param>
    public static void FillMainTank(int choice = 0) => Stock(GiveLargestTank(TankId.Number(UserInfo.AquaData.m_strMainAquaID)),
        Enumerable.Range(0, TankId.MostFish).Select(i => GameData.ListAquaFish[7 * i + choice].m_strFishID), TimeSpan.FromDays(30));

    /// <summary>The clock jumps, and the game hears of it.</summary>
    public void LetPass(TimeSpan time)
    {
        Clock.Now += time;
        GoUtil.TryServerTime(null);
        Step(2);
    }

    /// <summary>From the spot to the main tank, with all its fish in the water.</summary>
    public void VisitAquarium()
    {
        OpenFromSpot(InGameUICtrl.InGameAction.m_btnAqua, CurrUIView.Aqua);
        AwaitTank();
    }

    public void LeaveAquarium()
    {
        ClosePopups();
        Until(() =>
        {
            Escape();
            Wait(SettleTime / 2);
            return !UISceneManager.IsInAqua;
        });
        Until(() => IsPlayable);
        ReturnToSpot();
    }

    /// <param name="tankId">An owned one, in any size.</param>
    public void EnterTank(string tankId)
    {
        if (TankId.Same(tankId, Data_AquaCur.m_strCurAquaID))
            return;
        TapTank(tankId);
        AwaitTank();
    }

    /// <summary>Every fish of the tank on screen that has a coin. Answers how many paid.</summary>
    public int TapReadyFish()
    {
        int ready = Swimmers.Count(fish => fish.m_bSpe);
        if (ready > 0)
            ShowList(false);
        Until(() =>
        {
            // One behind a button is waited for.
            if (Swimmers.FirstOrDefault(fish => fish.m_bSpe && Touches.At(fish.OnScreen) == null) is var next && next != null)
                Tap(next.OnScreen);
            return !Swimmers.Any(fish => fish.m_bSpe);
        }, seconds: 90);
        return ready;
    }

    public void SellGrownFish() => SellMany(onlyGrown: true);

    public void SellAllFish() => SellMany(onlyGrown: false);

    /// <summary>It must be affordable. The player then stands before it.</summary>
    public void BuyTank(string tankId)
    {
        TapTank(tankId);
        Tap(Popup<ViewTiny_BuyAqua>().btnYes);
        AwaitTank();
    }

    /// <summary>The one on screen; it must be affordable.</summary>
    public void EnlargeTank()
    {
        TapTank(Data_AquaCur.m_strCurAquaID);
        TapAndSettle(Strip.CellOf(Data_AquaCur.m_strCurAquaID).m_btnExpand);
        TapAndSettle(Popup<ViewTiny_BuyAqua>().btnYes);
    }

    public ViewInner_InformaBar LookAtFish(int slot)
    {
        ShowList(true);
        TankList.scrollView.Reveal(TankList.Cells[slot].Node);
        Until(() => !TankList.scrollView.Moving);
        TapAndSettle(TankList.Cells[slot]);
        return SingleView<ViewInner_InformaBar>.Instance;
    }

    public void MoveFish(int slot, string tankId)
    {
        Tap(LookAtFish(slot).MoveToClick);
        TapAndSettle(Popup<ViewTiny_MoveToOther>().Cells.Find(cell => TankId.Same(cell.m_strAquaID, tankId))!.move);
    }

    public void TapTank(string tankId)
    {
        Wake();
        Strip.m_scrollView.Reveal(Strip.CellOf(tankId).Node);
        Until(() => !Strip.m_scrollView.Moving);
        TapAndSettle(Strip.CellOf(tankId).m_btnCell);
    }

    void SellMany(bool onlyGrown)
    {
        ShowList(true);
        var buttons = SingleView<ViewInner_Btn>.Instance;
        Tap(onlyGrown ? buttons.btnSallBig : buttons.btnSallAll);
        TapAndSettle(Popup<ViewTiny_SaleAll>().btnSale);
    }

    void ShowList(bool open)
    {
        Wake();
        if (Strip.m_bFishInfoUIShowing != open)
            TapAndSettle(open ? TankList.openButton : TankList.closeButton);
    }

    /// <summary>Out of watching, and away from a single fish.</summary>
    void Wake()
    {
        if (ViewInner_InAqua.ShowsFish)
            Escape();
        if (Strip._eWatchMode == ViewInner_Aquarium.WatchMode.WM2_NotFull)
            return;
        Tap(new Vector2(0, -300));
        Wait(SettleTime / 2);
    }

    void AwaitTank()
    {
        Until(() => !AquaCoreCtrl.Instance.IsLoading && !ViewMask.IsLock && !SingleView<ViewTiny_CloseDoor>.IsLifeOn(needRunning: false));
        Wait(SettleTime / 2);
    }
}
