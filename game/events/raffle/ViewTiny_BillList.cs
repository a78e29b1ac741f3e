/// <summary>The four boxes of the raffle. A draw is always from the best one that the raffle gold exceeds.</summary>
public class ViewTiny_BillList : BillPopup
{
    const string NextBoxQuestion = "距离更高奖励的[FFFB80FF]{0}[-]抽奖还差[FD5252FF]{1}[-]抽奖金币，当前抽奖将消耗所有抽奖金币，是否继续？";
    const float HelpSeconds = 0.3f;
    const int NoBox = -1;

    static readonly string[] boxNames = ["普通抽奖", "高级抽奖", "史诗抽奖", "王者抽奖"];

    public static ViewTiny_BillList Instance;
    /// <summary>A hand points at the button at the next opening.</summary>
    public static bool isShowBlueHand;

    /// <summary>From the best box down.</summary>
    public BillAwardsArray[] billBoxes = [];
    public OnclickEnhance billRaffleBtn, btnClose, btnHelp, btnHelpClose;
    public Sprite btnText;
    public Label lblGold, lblPoints;
    public NuTweenAlpha helpBgTa;
    public Node helpContents, blueHand;
    public BillLampManager lampManager;
    /// <summary>
    /// A box number from 1 to BillData.Boxes, or NoBox. Only In works it out, so it keeps its value
    /// while the window stays open, even if the gold changes.
    /// </summary>
    public int mostSuitableIndex = NoBox;

    bool helpIsOpen;

    static bool HasPoints => FishBillManager.jfpoint >= FishBillManager.billPointLimit;

    /// <summary>
    /// Takes a box number from 1, so 2 gives the second name. A number out of range, NoBox
    /// included, gives the first.
    /// </summary>
    public static string GetBoxName(int index) => LocalizationFish.Get(boxNames.ElementAtOrDefault(index - 1) ?? boxNames[0]);

    public override void Open()
    {
        base.Open();
        // The static request holds for one opening, so it is cleared as soon as it has been read.
        blueHand.Active = isShowBlueHand;
        isShowBlueHand = false;
    }

    public override void In()
    {
        base.In();
        int gold = FishBillManager.gold, limit = FishBillManager.billPointLimit;
        // The highest box whose cost lies strictly below the gold: at a cost of 500, 500 gold is
        // not enough and 501 is. For a box without rows the comparison is with null, which is
        // false, so it is passed over.
        mostSuitableIndex = Enumerable.Range(1, BillData.Boxes).LastOrDefault(box => gold > BillData.RowsOf(box)?[0].cost, NoBox);
        lampManager.isShow = mostSuitableIndex != NoBox && HasPoints;
        SetBtnText(mostSuitableIndex);
        lblGold.SetNumber(gold);
        // Points beyond the limit are not shown: 5 with a limit of 3 reads 3/3.
        lblPoints.Text = $"{Math.Min(FishBillManager.jfpoint, limit)}/{limit}";
        // At every entry, for the boxes may have come since the last.
        foreach (var (i, row) in billBoxes.Index())
            row.Init(BillData.Boxes - i);
        // Closing the window does not shut the help, so it is shut here at once, without its
        // tween.
        helpIsOpen = false;
        helpContents.Scale = Vector3.Zero;
        helpBgTa.Stop();
        helpBgTa.ResetToBegin();
    }

    public override void OnTinyEscape()
    {
        if (helpIsOpen)
            ShowHelp(false);
        else
            Exit();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        billRaffleBtn.onClick = _ => OnRaffleButton();
        btnClose.onClick = _ => Exit();
        btnHelp.onClick = _ => ShowHelp(true);
        btnHelpClose.onClick = _ => ShowHelp(false);
    }

    void SetBtnText(int index) => btnText.SpriteName = $"txt_cj{Math.Max(index, 1)}";

    void ShowHelp(bool open)
    {
        helpIsOpen = open;
        // A quick second tap would otherwise leave two tweens pulling the scale in opposite
        // directions.
        Tween.KillAll(helpContents);
        helpContents.ScaleTo(open ? 1 : 0, HelpSeconds).With(open ? Ease.OutQuad : Ease.InQuad);
        if (open)
            helpBgTa.PlayForward();
        else
            helpBgTa.PlayReverse();
    }

    void OnRaffleButton()
    {
        blueHand.Active = false;
        if (!Device.HasNetwork())
            FishBillManager.Toast(FishBillManager.NoNetwork);
        else if (!HasPoints)
            FishBillManager.Toast("奖金鱼不足");
        else if (mostSuitableIndex == NoBox)
            FishBillManager.Toast("抽奖金币不足");
        else
            ShowTipsOrNot();
    }

    /// <summary>A draw takes all the raffle gold, so below the best box the player is asked first.</summary>
    void ShowTipsOrNot()
    {
        if (mostSuitableIndex == BillData.Boxes)
            ShowRaffle();
        else if (BillData.RowsOf(mostSuitableIndex + 1) is [var next, ..])
            AskAbout(next);
    }

    void AskAbout(BillData next)
    {
        var box = ViewTiny_Common.InstantiateIt();
        // With 420 gold and a cost of 500 it names 80. The gold may have grown since In chose the
        // box, so the difference is kept from going below 0.
        box.ContentText(NextBoxQuestion, true, GetBoxName(next.boxIndex), Math.Max(0, next.cost - FishBillManager.gold));
        box.m_btnClose.Node.Active = false;
        box.ShowAquaButtons("_Btn_Sure", "_Btn_Cancel");
        box.m_btnAquaA.Costs = true;
        box.ActJudge1 = (_, _) => box.Hide();
        box.ActAquaJudge = _ =>
        {
            box.Hide();
            ShowRaffle();
        };
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        box.Show();
    }

    void ShowRaffle()
    {
        // A draw is requested as soon as the raffle's In runs, so a second confirmation while this
        // window closes must not reach it.
        if (closing)
            return;
        // Set before In, which reads it to request the draw.
        ViewTiny_BillRaffle.index = mostSuitableIndex;
        SingleView<ViewTiny_BillRaffle>.Instance.In();
        Exit();
    }
}
