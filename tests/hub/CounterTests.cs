/// <summary>
/// Checks the counters for gold, jewels and experience, which RoleValueCtrl.Instance holds next to
/// three firework nodes. Each test boots its own Session, drives the static Player and
/// RoleValueCtrl, and lets the game step or wait before it reads the outcome, since the purse is
/// corrected during a step and not at the assignment.
/// </summary>
public class CounterTests
{
    [Fact]
    public void A_full_purse_stays_full_and_only_nonsense_gives_way()
    {
        using var game = Session.Boot();
        Player.m_nGold = 999_999_000;
        MsgManager.Instance.AddGold("", 5000);
        game.Step();
        // 999,999,000 + 5,000 would be 1,000,004,000, so the sum is cut to the limit.
        Assert.Equal(1_000_000_000, Player.m_nGold);

        // One above the limit counts as nonsense and is replaced by 50,000, not cut back.
        Player.m_nGold++;
        game.Step();
        Assert.Equal(50_000, Player.m_nGold);
    }

    [Fact]
    public void Effects_find_the_counter_that_is_shown()
    {
        using var game = Session.Boot();
        var keeper = RoleValueCtrl.Instance;
        game.Wait(1);
        var places = new[] { keeper.NowGoldPosition, keeper.NowJewelPosition, (Func<Vector3>)keeper.NowExpPosition };
        RoleValue[] counters = [keeper.currGold, keeper.currJewel, keeper.currExp];
        Assert.Equal(counters.Select(counter => counter.GetParticlePoint() with { Z = 0 }), places.Select(place => place()));
        Assert.Same(ViewInner_CommonTop.Instance.currEnergy, keeper.currEnergy);

        ViewInner_CommonTop.Instance.SetTopBarActive(false);

        Assert.All(places, place => Assert.Equal(Vector3.Zero, place()));
    }

    [Fact]
    public void Three_fireworks_burn_at_once_and_off_puts_out_the_first()
    {
        using var game = Session.Boot();
        var keeper = RoleValueCtrl.Instance;
        Node[] fireworks = [keeper.m_goFireWork, keeper.m_goFireWork1, keeper.m_goFireWork2];
        // The fourth call finds three burning and changes nothing.
        foreach (int burning in (int[])[1, 2, 3, 3])
        {
            RoleValueCtrl.PlayFireWork(true);
            Assert.Equal(burning, fireworks.Count(firework => firework.Active));
        }

        RoleValueCtrl.PlayFireWork(false);

        Assert.Equal([false, true, true], fireworks.Select(firework => firework.Active));
    }
}
