/// <summary>The phone credit that has just come, and how much there is by now.</summary>
public class ViewTiny_BillGet : BillPopup
{
    /// <summary>Yuan.</summary>
    public static float getNum;

    public OnclickEnhance btnGet;
    public Label billNums, billTips;

    /// <summary>
    /// The amount is stored only when the wait ends, just before the opening that reads it. Stored
    /// at the call, it could be overwritten by a second announcement that is still waiting.
    /// </summary>
    public static void Announce(float yuan) => FaHuoXiTong.Instance.WhenAtEase(() =>
    {
        getNum = yuan;
        SingleView<ViewTiny_BillGet>.Instance.Open();
    });

    public override void In()
    {
        base.In();
        float total = FishBillManager.bill;
        billNums.Text = LocalizationFish.Get("{0}元话费卡", BillAwards.Plain(getNum));
        // Left empty from 50 yuan on; at 49.5 the total is still shown.
        billTips.Text = total >= FishBillManager.exchangeBillStill ? "" : LocalizationFish.Get("已累计{0}元", BillAwards.Plain(total));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        btnGet.onClick = _ => Exit();
    }
}
