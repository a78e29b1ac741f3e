public class EnergyInPlayTests
{
    [Fact]
    public void Energy_comes_back_while_playing_and_while_away()
    {
        using var game = Session.Boot("rich");
        Assert.Equal(98, UserInfo.UserData.m_nEnergy);
        game.Wait(250);
        Assert.Equal(99, UserInfo.UserData.m_nEnergy);
        game.Restart(away: TimeSpan.FromMinutes(15));
        game.Wait(2);
        Assert.Equal(104, UserInfo.UserData.m_nEnergy);
    }
}
