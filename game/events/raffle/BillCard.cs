/// <summary>One of the raffle's five cards.</summary>
public sealed class BillCard : Component
{
    const string Face = "card_1", Back = "card_2";

    public Node selectLight, goldIcon, diamonIcon, billIcon;
    public Label lblTitle, lblCount;
    public Sprite bg;
    /// <summary>What is drawn on its face, and on its back.</summary>
    public Node contents, emblem;
    public OnclickEnhance onclick;
    /// <summary>
    /// While false, CardOnClick ignores presses. SetOriInfo clears it, so a freshly dealt card
    /// can't be chosen yet.
    /// </summary>
    public bool isCanClick;
    public int index;

    ViewTiny_BillRaffle manager;

    /// <summary>Face up, before the draw.</summary>
    public void SetOriInfo(int type, float count, ViewTiny_BillRaffle manager)
    {
        this.manager = manager;
        isCanClick = false;
        ShowFace(type, BillAwards.Amount(type, count), isSelect: false);
        onclick.onClick = _ => CardOnClick();
    }

    public void CardOnClick()
    {
        if (!isCanClick)
            return;
        // Must precede the turn: billType and billNums are read from the manager only after this
        // call returns.
        manager.OnSelectCard(index);
        TurnToOpen(1.5f * ViewTiny_BillRaffle.cardTurnTime, isSelect: true, manager.billType, manager.billNums);
    }

    /// <summary>
    /// The count is written in full here, 250000 as "x250,000", whereas SetOriInfo shortens it
    /// through Amount.
    /// </summary>
    public void TurnToOpen(float time, bool isSelect, int billType, float billNum) =>
        StartRoutine(Turn(time, () => ShowFace(billType, "x" + BillAwards.Plain(billNum), isSelect)));

    public void TurnToClose(float time) => StartRoutine(Turn(time, () => ShowSide(face: false)));

    /// <summary>
    /// Narrows the card to nothing in the first half of the time and swaps the side while it is
    /// edge-on, so the change isn't seen. With a time of 0.6 the swap comes after 0.3 seconds. The
    /// routine ends as the widening starts, not when it is done.
    /// </summary>
    Steps Turn(float time, Action showOtherSide)
    {
        Node.ScaleTo(new Vector3(0, 1, 1), time / 2).With(Ease.InOutQuad);
        yield return Seconds(time / 2);
        Node.ScaleTo(1, time / 2).With(Ease.InOutQuad);
        showOtherSide();
    }

    void ShowFace(int type, string amount, bool isSelect)
    {
        (billIcon.Active, diamonIcon.Active) = (type == BillData.Credit, type == BillData.Jewels);
        // Gold is the fallback for a type that is neither credit nor jewels.
        goldIcon.Active = !billIcon.Active && !diamonIcon.Active;
        lblTitle.Text = LocalizationFish.Get(billIcon.Active ? "话费" : diamonIcon.Active ? "钻石" : "金币");
        lblCount.Text = amount;
        selectLight.Active = isSelect;
        ShowSide(face: true);
    }

    void ShowSide(bool face) => (bg.SpriteName, contents.Active, emblem.Active) = (face ? Face : Back, face, !face);
}
