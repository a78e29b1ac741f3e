/// <summary>The draw from one box. The service has drawn before the cards are shuffled: whichever is picked shows its award.</summary>
public class ViewTiny_BillRaffle : BillPopup
{
    public const float cardTurnTime = 0.5f;
    /// <summary>The cards are higher than wide, and so is their ring.</summary>
    const float radius = 212, Height = 1.18f;
    const int waitTime = 10;
    const float GrowSeconds = 0.2f, LookSeconds = 2, Breath = 0.3f, ShuffleSeconds = 1, AwardDelay = 0.2f;
    const int NoAward = -1;
    /// <summary>Its value is given as gold when the service has not answered in time.</summary>
    const int FallbackRow = 3;
    const string Reason = "抽奖";
    /// <summary>The preference that is there from a stand-in until the service answers a draw again: only one is paid.</summary>
    const string StandInKey = "RaffleStandIn";

    /// <summary>The box to draw from.</summary>
    public static int index;

    public Label time;
    public BillCard[] cards = [];
    public Node bg, allContents;
    /// <summary>0 on the circle, 1 in the middle.</summary>
    public Curve callInCurve = null!;

    List<BillData> curDatas = [];
    /// <summary>Gold or jewels that have not been given yet.</summary>
    List<exchangeitem> prize = [];
    /// <summary>Draws that have ended without an answer and without a stand-in.</summary>
    readonly HashSet<int> unpaid = [];
    int billIndex, draws;
    bool isWaiting;

    public int billType { get; private set; } = NoAward;
    public float billNums { get; private set; }

    protected override int Depth => 95;
    protected override float ExitLock => 0.4f;

    public override void In()
    {
        if (BillData.RowsOf(index) is not { } rows)
            return;
        base.In();
        (curDatas, billType) = (rows, NoAward);
        int draw = ++draws;
        FishBillManager.RequestOpenBox(index, (type, value) =>
        {
            Preferences.Delete(StandInKey);
            if (draw == draws)
                Win(type, value);
            else if (unpaid.Remove(draw))
                PayLate(type, value);
        });
        allContents.Scale = Vector3.Zero;
        allContents.ScaleTo(1, GrowSeconds).With(Ease.OutQuad);
        foreach (var (i, card) in cards.Index())
        {
            card.index = i;
            card.SetOriInfo(rows[i].awardType, rows[i].awardNum, this);
        }
        PlaceCards(0);
        time.Node.Active = false;
        StartRoutine(BeginRaffleCardsCR());
    }

    /// <summary>The draw is paid for, and ends by itself.</summary>
    public override void OnTinyEscape() { }

    /// <param name="angle">Clockwise from straight up.</param>
    public void SetCardPos(int index, float radius, float angle) => cards[index].Node.Position = new(MathF.Sin(angle) * radius, MathF.Cos(angle) * radius * Height, 0);

    /// <summary>The first pick counts.</summary>
    public void OnSelectCard(int index)
    {
        Array.ForEach(cards, card => card.isCanClick = false);
        StartRoutine(OpenOtherCardsCR(index));
        time.Node.Active = false;
    }

    /// <summary>Suits the background to a screen of another shape.</summary>
    public void _FitScreen()
    {
        var (lift, scale) = FitMode.eFitOption switch
        {
            FitOption.Aspect_High => (85, new(0.8f, 0.8f, 1)),
            FitOption.Aspect_Higher => (80, new(0.8f, 0.8f, 1)),
            FitOption.Aspect_Full => (0, new(1, 1.15f, 1)),
            _ => (0, bg.Scale),
        };
        bg.Position += Vector3.UnitY * lift;
        bg.Scale = scale;
    }

    /// <summary>Who closes the window over the cards keeps what was drawn for him.</summary>
    protected override void OnQuit() => Give();

    Steps BeginRaffleCardsCR()
    {
        yield return Seconds(LookSeconds);
        Array.ForEach(cards, card => card.TurnToClose(cardTurnTime));
        yield return Seconds(cardTurnTime + Breath);
        yield return StartRoutine(Shuffle(from: 0, to: 1));
        yield return Seconds(Breath);
        yield return StartRoutine(Shuffle(from: 1, to: 0));
        if (billType != NoAward || StandIn())
            yield return StartRoutine(Pick());
        else
            FishBillManager.Toast(FishBillManager.NoNetwork);
        yield return allContents.ScaleTo(0, GrowSeconds).With(Ease.InQuad);
        Exit();
        ShowTopBar();
        PreStart.GoCoroutine(ShowAwards());
    }

    Steps Shuffle(float from, float to)
    {
        for (float passed = 0; passed < ShuffleSeconds;)
        {
            passed += Clock.Delta;
            PlaceCards(float.Lerp(from, to, Math.Min(passed / ShuffleSeconds, 1)));
            yield return NextFrame;
        }
    }

    /// <summary>On their way to the middle they make half a turn.</summary>
    void PlaceCards(float gathered)
    {
        for (int i = 0; i < cards.Length; i++)
            SetCardPos(i, (1 - callInCurve.At(gathered)) * radius, i * MathF.Tau / cards.Length - gathered * MathF.PI);
    }

    Steps Pick()
    {
        OpenPick();
        for (int left = waitTime; isWaiting && left > 0; time.SetNumber(--left))
            yield return Seconds(1);
        // None takes it once the player has picked.
        Chance.OneOf(cards)!.CardOnClick();
        yield return Seconds(cardTurnTime + LookSeconds);
    }

    void OpenPick()
    {
        Array.ForEach(cards, card => card.isCanClick = true);
        isWaiting = time.Node.Active = true;
        time.SetNumber(waitTime);
        if (curDatas.FindLastIndex(row => row.awardNum == billNums) is >= 0 and var won)
            billIndex = won;
    }

    /// <summary>Gold in place of an award of which the service has not told.</summary>
    /// <returns>False when the last one without an answer has had that already.</returns>
    bool StandIn()
    {
        FishBillManager.LoseBalances();
        if (Preferences.Has(StandInKey))
        {
            unpaid.Add(draws);
            return false;
        }
        Ledger.AsOne(() =>
        {
            Preferences.Set(StandInKey, 1);
            Win(BillData.Gold, curDatas[FallbackRow].awardNum);
        });
        return true;
    }

    Steps OpenOtherCardsCR(int picked)
    {
        yield return Seconds(2 * cardTurnTime);
        var pool = curDatas.Take(cards.Length).Where((_, row) => row != billIndex).ToList();
        foreach (var card in cards)
        {
            if (card.index == picked)
                continue;
            var row = Chance.OneOf(pool)!;
            pool.Remove(row);
            card.TurnToOpen(cardTurnTime, isSelect: false, row.awardType, row.awardNum);
        }
        isWaiting = false;
    }

    Steps ShowAwards()
    {
        yield return Seconds(AwardDelay);
        Give();
        if (billType == BillData.Credit)
            ViewTiny_BillGet.Announce(billNums);
    }

    /// <summary>A late answer of the service takes the place of the gold that stood in for it. Phone credit is with the service already.</summary>
    void Win(int type, float value)
    {
        (billType, billNums) = (type, value);
        var replaced = prize;
        prize = type == BillData.Credit ? [] : [new() { id = type == BillData.Jewels ? Recipes.JewelId : Recipes.GoldId, total = (int)value }];
        Winnings.Settle(replaced, by: () => Winnings.Keep(prize));
    }

    static void PayLate(int type, float value)
    {
        if (type == BillData.Credit)
            ViewTiny_BillGet.Announce(value);
        else
            GiftCodes.GiveMoney(Reason, jewels: type == BillData.Jewels, (int)value);
    }

    void Give()
    {
        // An answer that comes later still is to a draw that is over.
        draws++;
        if (prize is [var money])
            Winnings.Settle(prize, by: () => GiftCodes.GiveMoney(Reason, jewels: billType == BillData.Jewels, money.total));
        prize = [];
    }
}
