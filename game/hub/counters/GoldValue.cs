/// <summary>The gold counter.</summary>
public class GoldValue : RoleValue
{
    const int MostGold = 1_000_000_000;
    const int GoldAfterNonsense = 50_000;

    public override void Refresh()
    {
        var player = UserInfo.UserData;
        if (player.m_nGold is < 0 or > MostGold)
            player.m_nGold = GoldAfterNonsense;
        Show(VemuUtil.GetMoneyI32(player.m_nGold));
    }

    protected override void OnBtnEvt(Node go) => OpenShop(BuyType.Gold);
}
