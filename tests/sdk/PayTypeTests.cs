/*
 * Boots the game with a scripted SIM number and, in one case, a reply with switches, then reads
 * the carrier and the resulting ways to pay. Both must be scripted before Session.Boot, because
 * the boot turns them into the values checked here.
 */
using Partner;
using static PayType_SanWang;

/// <summary>What the boot makes of the SIM card and of the carriers' switches.</summary>
public class PayTypeTests
{
    /// <summary>
    /// In the third row the broken pieces "x" and "lingqu_jidi:?" must not spoil the good ones
    /// around them. An empty number gives nil.
    /// </summary>
    [Theory]
    [InlineData("123", null, cm, false, false)]
    [InlineData("456", null, union, true, false)]
    [InlineData("789", "sdk_telcom:2,x,lingqu_jidi:?,lingqu_telcom:1", telcom, false, true)]
    [InlineData("", null, nil, true, false)]
    public void The_card_chooses_the_carrier_and_its_switches_the_way_to_pay(string sim, string? switches, PayType_SanWang carrier, bool online, bool claims)
    {
        using var partners = Partners.Start("carrier");
        partners.Party<Invokers>().Sim = sim;
        if (switches != null)
            partners.Next("Type", Fault.Says($$"""{"method":"com.qv.fishing.android.allv3.invoke.MethodInvokerCMBilling.Type","message":"{{switches}}"}"""));
        using var game = Session.Boot("rich", partners);
        var types = SingleAndroidPluginSdk.Instance;
        // The store is oppo in each row, so the card decides the carrier and leaves the store
        // alone.
        Assert.Equal((PayType_Online.oppo, carrier), (types.EPayTypeOnline, types.EPayTypeSanWang));
        Assert.Equal((online, claims), (User.SwitchSmsAndOnline(), User.ChangeButtonState()));
    }
}
