/// <summary>The phone credit that has been collected. No service pays it out, so its button only says why not.</summary>
public class ViewTiny_BilExchange : BillPopup
{
    public OnclickEnhance btnClose, btnExchange;
    public Label billNums, billTips;
    public Sprite progress;

    static float Missing => FishBillManager.exchangeBillStill - FishBillManager.bill;

    public override void In()
    {
        base.In();
        billNums.Text = BillAwards.Plain(FishBillManager.bill);
        billTips.Text = Missing <= 0 ? "" : LocalizationFish.Get("累计{0}元可兑换还差{1}元", BillAwards.Plain(FishBillManager.exchangeBillStill), BillAwards.Plain(Missing));
        progress.FillAmount = Math.Min(FishBillManager.bill / FishBillManager.exchangeBillStill, 1);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnClose.onClick = _ => Exit();
        btnExchange.onClick = _ => Exchange();
    }

    static void Exchange() => FishBillManager.Toast(Missing <= 0 ? FishBillManager.NoNetwork : "话费不足");
}
