public class EnergyInPlayTests
{
    [Fact]
    public void Energy_comes_back_while_playing_and_while_away()
    {
        using var game = Session.Boot("rich");
        Assert.Equal(98, Player.m_nEnergy);
        game.Wait(250);
        Assert.Equal(99, Player.m_nEnergy);
        game.Restart(away: TimeSpan.FromMinutes(15));
        game.Wait(2);
        Assert.Equal(104, Player.m_nEnergy);

        // A minimised window makes no steps, but the date goes on.
        Clock.Now += TimeSpan.FromMinutes(10);
        game.Step(3);
        Assert.Equal(107, Player.m_nEnergy);
    }
}
