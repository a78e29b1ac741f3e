// Gift codes and the raffle, with partners.
public sealed partial class Session
{
    public ViewTiny_CDK_2 OpenGiftCodes()
    {
        Tap(ViewInner_CommonTop.Instance.m_btnAvatar);
        return Popup<ViewTiny_Setting>().m_cdk;
    }

    /// <summary>The older sheet, which no screen holds, over the spot.</summary>
    public ViewTiny_CDK ShowSocketCodes() => ShowSheet<ViewTiny_CDK>("UI/Codes/ViewTiny_CDK");

    public void Redeem(GiftCodeEntry entry, string code)
    {
        entry.m_Input.Text = code;
        entry.m_sure.ClearRepeatGuard();
        Tap(entry.m_sure);
        Wait(PopupTime);
    }

    /// <summary>Sets the balances at the points service, and waits until the game knows them.</summary>
    public void FillPointsAccount(int gold, int points = Partner.PointsService.PointsForADraw, decimal credit = 0)
    {
        Until(() => FishBillManager.isGetUserBillInfo);
        var account = Partners!.Party<Partner.PointsService>().Account;
        (account.Gold, account.Points, account.Credit) = (gold, points, credit);
        FishBillManager.RequestUpdateGold(0, 0, isFromCdk: false);
        Until(() => (FishBillManager.gold, FishBillManager.jfpoint, FishBillManager.bill) == (gold, points, (float)credit));
        FishBillManager.billStateChange?.Invoke(true);
    }

    public T OpenBill<T>() where T : BillPopup
    {
        SingleView<T>.Instance.Open();
        return Popup<T>();
    }

    /// <summary>From the list of boxes, up to the cards that lie face up.</summary>
    public ViewTiny_BillRaffle StartRaffle(ViewTiny_BillList list)
    {
        Tap(list.billRaffleBtn);
        if (list.mostSuitableIndex < BillData.Boxes)
            Tap(Popup<ViewTiny_Common>().m_btnAquaA);
        return Popup<ViewTiny_BillRaffle>();
    }

    /// <summary>Until all cards have turned.</summary>
    public void PickCard(BillCard card)
    {
        Until(() => card.isCanClick);
        Tap(card.onclick);
        Wait(1.6f);
    }

    T ShowSheet<T>(string view) where T : Component
    {
        var slot = new Node("slot", UI_Root.IViewTiny).Add<Panel>();
        slot.Depth = IView_Tiny.BaseDepth;
        var sheet = Resources.Make(view, slot.Node).Get<T>();
        Step(2);
        return sheet;
    }
}
