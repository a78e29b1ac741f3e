/// <summary>A slice of ./bench days, so that its players still find their way when a screen changes.</summary>
public class FirstDaysTests
{
    [Fact]
    public void In_two_evenings_a_newcomer_has_finished_two_chains_won_a_challenge_and_earned_from_his_tank()
    {
        var life = Month.Live(Angler.Expert, seed: 1, days: 2);
        Assert.InRange(life[Month.LevelFigure(4)], 10, 25);
        Assert.True(life["main quests done"] >= 19 && life["challenge prizes"] >= 1 && life["gold from tanks in thousands"] > 0, string.Join(", ", life));
        Assert.Equal((0, 0), (life[Month.ShortOfRepair], life[Month.NoWayOn]));
    }
}
