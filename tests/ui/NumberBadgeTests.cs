/// <summary>
/// Checks the number marks that MarkMgr hangs on a node and keeps in line with the player's data.
/// Each test boots a Session before it signs a place, because MarkMgr.Instance, UI_Root and Player
/// are shared state. Sign registers the place, and the test then reads bAlive and goMark from that
/// same object.
/// </summary>
public class NumberBadgeTests
{
    static NumMarkAttr Sign(NumMarkType type)
    {
        var place = new NumMarkAttr { eType = type, goParent = new Node("button", UI_Root.IViewTiny) };
        MarkMgr.Instance.Sign_NumMark(place);
        return place;
    }

    [Fact]
    public void A_number_follows_its_count_and_leaves_the_dots_alone()
    {
        using var game = Session.Boot();
        var (marks, keys) = (MarkMgr.Instance, Sign(NumMarkType.TreasureChest));
        var dot = new MarkAttr_New { m_eType = NumMarkType.Sign, m_goParent = new Node("entry", UI_Root.IViewTiny) };
        marks.SignMarkNew(dot);
        marks.ShowMarkNew_Yes(NumMarkType.Sign);
        marks.SetAlive_NumMarkUp(NumMarkType.Sign);
        Assert.True(dot.m_bAlive);

        Player.m_iBoxKey_King = 150;
        // Down does not switch a mark on, even with 150 keys; Up does, and shows 150 as 99.
        marks.SetAlive_NumMarkDown(NumMarkType.TreasureChest);
        Assert.False(keys.bAlive);
        marks.SetAlive_NumMarkUp(NumMarkType.TreasureChest);
        Assert.Equal("99", keys.goMark.Get<MarkBadge>().count.Text);
        // Clearing removes the mark object but keeps bAlive, from which ReStart builds the mark
        // again.
        marks.ClearForClear();
        Assert.True(keys.bAlive && keys.goMark == null);
        marks.ReStart();
        Assert.True(keys.goMark != null);
        Player.m_iBoxKey_King = 0;
        marks.SetAlive_NumMarkDown(NumMarkType.TreasureChest);
        Assert.True(!keys.bAlive && keys.goMark == null);
    }

    [Fact]
    public void After_a_restart_rewards_pulse_and_the_tanks_are_watched()
    {
        using var game = Session.Boot("rich");
        var reward = Sign(NumMarkType.Achievement);
        reward.bAlive = true;
        game.Wait(0.6f);
        // Before ReStart the node keeps its scale of 1 although the mark is alive.
        Assert.Equal(1, reward.goParent.Scale.X);
        MarkMgr.Instance.ReStart();
        reward.bAlive = true;
        var tanks = Sign(NumMarkType.Aquarium);
        game.Wait(0.6f);
        Assert.InRange(reward.goParent.Scale.X, 1.03f, 1.05f);
        // The tanks are checked at intervals: nothing yet after 0.6 s, a number after 1.6 s.
        Assert.False(tanks.bAlive);
        game.Wait(1);
        Assert.Equal($"{MarkMgr.CalcuAquariumMax()}", tanks.goMark.Get<MarkBadge>().count.Text);
    }
}
