/// <summary>
/// Tries to reset a challenge place while the time server refuses to answer: the place stays in
/// Reset and the panel asks for another network, until a later try through ResetChallenge opens its
/// first fish again.
/// </summary>
public class ChallengeClockTests : AmongPartners
{
    [Fact]
    public void A_reset_waits_for_the_servers_day_and_its_button_comes_back()
    {
        User.StateSaveChanllenge(0, FiveFishState.Reset);
        game.OpenChallenges();
        var panel = game.OpenStage(0);
        game.Wait(4);
        partners.Next("gettime", Fault.Refuse);
        game.Tap(panel.m_btnPlaces);
        game.Wait(5.5f);
        Assert.Equal((LocalizationFish.Get("Please_ChangeNetWork"), FiveFishState.Reset),
            (SingleView<ViewTiny_ChargeShow>.Instance.m_lblNetTitle.Text, ChallengeStage.Selected.State));

        game.ResetChallenge(panel);
        Assert.Equal(FiveFishState.FishOne, ChallengeStage.Selected.State);
    }
}
