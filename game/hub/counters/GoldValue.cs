/// <summary>The gold counter.</summary>
public class GoldValue : RoleValue
{
    public override void ChangeValue()
    {
        // Comes before the gold is read, so that its effect is already in the text.
        MsgManager.Instance.CorrectGold();
        Show(VemuUtil.GetMoneyI32(LocalMsg.Gold));
    }

    protected override void OnBtnEvt(Node go) => OpenShop(BuyType.Gold);
}
