/// <summary>The testers' switches and read-outs at the spot.</summary>
public class BetaToolTests
{
    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;

    /// <summary>
    /// Popups are closed first because the tests go on to tap buttons at the spot itself.
    /// </summary>
    static Session BootBeta()
    {
        var game = Session.Boot("angler", new Edition { name = "beta", beta = true });
        game.ClosePopups();
        return game;
    }

    [Fact]
    public void A_player_has_none_of_them()
    {
        using var game = Session.Boot("angler");
        // The fields themselves must be null, which is stricter than being hidden: a normal
        // edition has no such objects to switch on.
        Assert.True(Spot.m_goTestItem == null && Spot.m_btnTest == null && Spot.m_lFishId == null);
    }

    [Fact]
    public void The_read_outs_follow_a_fight()
    {
        using var game = BootBeta();
        game.Hook("Fish_01_01_06");
        Assert.Equal(("#Fish_01_01_06", "时间君加载中"), (Spot.m_lFishId.Text, Spot.m_lFishTime.Text));
        // Longer than any fish's first run, so that the fight is not left to chance.
        EquipInfo.m_fLineTotalLen = FishDefData.fRunAwayMaxDist;
        game.Fight();
        Assert.All(Spot.m_lblParent.AllBelow<Label>(), label => Assert.NotEqual("", label.Text));
        // The read-out is the total time rounded up to whole seconds, so 41.2 would show as 42.
        Assert.Equal($"{MathF.Ceiling(TargetFishInfo.m_fHookTotalTime)}", Spot.m_lFishTime.Text);
        Assert.InRange(TargetFishInfo.m_fCurrTime_Fighting, 1, TargetFishInfo.m_fHookTotalTime);
    }

    [Fact]
    public void Quick_fishing_lands_the_fish_without_a_fight()
    {
        using var game = BootBeta();
        game.TapAndSettle(Spot.m_btnTest);
        Assert.Equal("快捷钓鱼\n(开启中)", Spot.m_btnTest.Text.Text);
        int gold = Player.m_nGold;
        game.Aim();
        game.Wait(1.1f);
        game.Tap(Session.ReelButton);
        // The wait ends at the first state beyond Loading, whichever it is. If that were a fight
        // instead of the landing, the next line would fail.
        game.Until(() => Session.Match > STATE_INGAME.Loading);
        Assert.Equal(STATE_INGAME.Landing, Session.Match);
        game.TakeCatch();
        Assert.True(Player.m_nGold > gold);
    }

    [Fact]
    public void The_sky_changes_on_request_and_the_sounds_can_be_heard_in_turn()
    {
        using var game = BootBeta();
        var sky = SceneEnvCtrlV2.Instance.m_eCurrDayState;
        game.Tap(Spot.m_btnChangeS);
        Assert.Equal("...", Spot.m_btnChangeS.Text.Text);
        // Label and sky are asked for in one condition, because the button shows dots while the
        // change is under way and must get its words back once the sky differs.
        game.Until(() => Spot.m_btnChangeS.Text.Text == "天气切换" && SceneEnvCtrlV2.Instance.m_eCurrDayState != sky);

        game.TapAndSettle(Spot.m_btnTestSound);
        game.Tap(Spot.m_btnNextSound);
        Assert.Equal(nameof(INGAME_EFFECT_SOUND.DecEnergy), Spot.m_btnNextSound.Text.Text);
    }
}
