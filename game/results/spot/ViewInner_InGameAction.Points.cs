// The raffle's account: its tab, the card that folds out below it, and the flights with which a catch pays into it.
public sealed partial class ViewInner_InGameAction
{
    const string GuideBillTouch = "isGuideBillTouch";
    const float BillOut = 340, UnfoldedSeconds = 10;
    const float CoinGap = 0.1f, StarDelay = 0.2f, PointsSwell = 0.15f;

    public Node m_barRightTop, billContents, billState2, billBlueHand, billStar, billBomb, billCoin;
    /// <summary>What tells that a draw is due, on the card and on the tab.</summary>
    public List<Node> billState1 = [];
    public OnclickEnhance m_btnBill, m_btnShowBillPopup, btnBillExchange;
    /// <summary>Folded at its start.</summary>
    public NuTweenPosition billMoveTp;
    public NuTweenPositionCurve billStarFlight;
    public Label billGoldPool, billFishProgress, billAmount;

    bool isGuideBillTouch;
    Routine? drawBackCR;

    public static bool InLessons => TUI_WorldSphere.sm_bTutorial || TUI_WorldSphere.sm_bTutorialGuide || TUI_WorldSphere.sm_BaseTutorial;

    /// <param name="update">The balances are written too. Without it they wait for the coins and the star of a catch.</param>
    public void OnBillStateChange(bool update)
    {
        int state = FishBillManager.billState;
        m_barRightTop.Active = state != FishBillManager.Off && !InLessons;
        if (!m_barRightTop.Active)
            return;
        bool ready = state == FishBillManager.Ready;
        billState1.ForEach(sign => sign.Active = ready);
        billState2.Active = !ready;
        billBlueHand.Active = ready && !isGuideBillTouch;
        if (!update)
            return;
        billGoldPool.Text = $"{FishBillManager.gold:n0}";
        ShowPoints(Math.Clamp(FishBillManager.jfpoint, 0, FishBillManager.billPointLimit));
        billAmount.Text = FishBillManager.Yuan(FishBillManager.bill);
    }

    /// <summary>It also turns a bar that has only begun to leave.</summary>
    public void ShowBill() => Slide(m_barRightTop, Vector3.Zero, m_fActionEntriesDuration);

    public void HideBill()
    {
        Slide(m_barRightTop, new(BillOut, 0, 0), m_fActionEntriesDuration);
        if (billMoveTp.isFrom && !billMoveTp.isPlaying)
            return;
        billMoveTp.PlayReverse();
    }

    public void UnfoldBill()
    {
        if (!billMoveTp.isTo)
            billMoveTp.PlayForward();
    }

    public void ShowRaffle()
    {
        if (!Reaches())
            return;
        if (billBlueHand.Active)
        {
            isGuideBillTouch = ViewTiny_BillList.isShowBlueHand = true;
            Preferences.Set(GuideBillTouch, 1);
            billBlueHand.Active = false;
        }
        SingleView<ViewTiny_BillList>.Instance.Open();
    }

    /// <summary>Coins fly from a point of the world into the pool, whose number grows as they arrive.</summary>
    public void ShowBillGold(Vector3 from, float duration, int coins, int gold)
    {
        double pool = double.TryParse(billGoldPool.Text, out double shown) ? shown : FishBillManager.gold;
        for (int i = 0; i < coins; i++)
        {
            var coin = billCoin.Copy(billCoin.Parent);
            (coin.WorldPosition, coin.Angles, coin.Active) = (from, new(0, 0, Chance.Range(-180, 180)), true);
            coin.ScaleTo(0.5f, duration);
            var flight = coin.Get<NuTweenPositionCurve>();
            Vector3 Bend(float share) => new(Chance.Range(-500, 500), coin.Position.Y * (1 - share), 0);
            (flight.from, flight.tangent1, flight.tangent2, flight.duration) = (coin.Position, Bend(0.33f), Bend(0.66f), duration);
            flight.onFinished = () =>
            {
                coin.Destroy();
                billGoldPool.Node.Get<ScaleBig>().PlayOnce();
                billGoldPool.Text = $"{pool += (double)gold / coins:n0}";
            };
            flight.Play(i * CoinGap);
        }
    }

    /// <summary>A bonus fish flies to the tab.</summary>
    public Steps ShowBillStar(float duration)
    {
        billBomb.Active = true;
        yield return Seconds(StarDelay);
        billStarFlight.duration = duration;
        billStarFlight.ResetToBegin();
        billStarFlight.Play();
        (billStar.Active, billStar.Scale) = (true, Vector3.One);
        billStar.ScaleTo(0.5f, duration);
        yield return Seconds(duration);
        billStar.Active = billBomb.Active = false;
        yield return billFishProgress.Node.ScaleTo(1.5f, PointsSwell);
        yield return billFishProgress.Node.ScaleTo(1, PointsSwell);
        billFishProgress.Node.Get<ScaleBig>().PlayOnce();
        ShowPoints(FishBillManager.jfpoint);
    }

    void BindBill()
    {
        isGuideBillTouch = Preferences.GetInt(GuideBillTouch) == 1;
        billMoveTp.AddEvent(1, OnBillTweenShow);
        m_btnBill.onClick = _ => ToggleBill();
        m_btnShowBillPopup.onClick = _ => ShowBillPopup();
        btnBillExchange.onClick = _ => BillExchange();
        FishBillManager.billStateChange = OnBillStateChange;
    }

    void ToggleBill()
    {
        if (billMoveTp.isFrom)
            billMoveTp.PlayForward();
        else if (billMoveTp.isTo)
            billMoveTp.PlayReverse();
    }

    void OnBillTweenShow()
    {
        PreStart.EndCoroutine(drawBackCR);
        drawBackCR = PreStart.GoCoroutine(DrawBack());
    }

    Steps DrawBack()
    {
        yield return Seconds(UnfoldedSeconds);
        if (billMoveTp.isTo)
            billMoveTp.PlayReverse();
    }

    // The card takes a moment to slide away, and a cast that has begun is not covered.
    void ShowBillPopup()
    {
        if (billMoveTp.isTo && !IsCasting)
            ShowRaffle();
    }

    /// <summary>It opens without a network too, to show how far the credit has come.</summary>
    static void BillExchange()
    {
        if (IsCasting)
            return;
        Reaches();
        SingleView<ViewTiny_BilExchange>.Instance.Open();
    }

    /// <summary>Says so when there is no network.</summary>
    static bool Reaches()
    {
        bool online = Device.HasNetwork();
        if (!online)
            FishBillManager.Toast(FishBillManager.NoNetwork);
        return online;
    }

    void ShowPoints(int points) => billFishProgress.Text = $"{points}/{FishBillManager.billPointLimit}";
}
