/*
 * Checks which clips start and when, by listening to SoundSource while a session plays. Listen
 * collects the names of started clips in a list that keeps growing, so a test calls it just before
 * the part it wants to observe. Level sounds come from a VoiceCtrl_Etc that a test creates itself.
 */
using Workshop;

public class SoundTests
{
    static List<string> Listen()
    {
        List<string> heard = [];
        // Clips that started before this subscription are not in the list.
        SoundSource.Started += clip => heard.Add(clip.Name);
        return heard;
    }

    static VoiceCtrl_Etc NewLevelSound()
    {
        var node = new Node("SoundForInGame");
        var sound = node.Add<VoiceCtrl_Etc>();
        sound.Init(SCENE_PROC.InGame, node);
        return sound;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_effect_has_its_own_clip_and_obeys_the_switch(bool on)
    {
        using var game = Session.Boot();
        UserInfo.SetData.m_bEffect = on;
        var sound = NewLevelSound();
        game.Step(5);
        var heard = Listen();

        Array.ForEach(Enum.GetValues<UI_SOUND>(), VoiceCtrl_UI.Instance.PlayUISound);
        Array.ForEach(Enum.GetValues<INGAME_EFFECT_SOUND>(), sound.PlayEffectSound);
        // Distinct counts a clip shared by two effects once, so 38 + 36 is reached only if no two
        // share one. With the switch off nothing may start.
        Assert.Equal(on ? 38 + 36 : 0, heard.Distinct().Count());
    }

    [Fact]
    public void Switching_the_music_on_starts_the_tune_and_a_fight_interrupts_it()
    {
        using var game = Session.Boot();
        var tune = VoiceCtrl_UI.Instance.Node.Get<SoundSource>();
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar);
        var settings = SingleView<ViewTiny_Setting>.Instance;
        // The first tap turns the music off, the second on again.
        game.TapAndSettle(settings.m_btnMusic);
        Assert.False(tune.IsPlaying);
        game.TapAndSettle(settings.m_btnMusic);
        Assert.True(tune.IsPlaying);

        game.TapAndSettle(settings.m_btnClose);
        var heard = Listen();
        game.Hook();
        game.Until(() => heard.Contains("BackGround_Fish"));
        Assert.False(tune.IsPlaying);
        game.DrawIn();
        // Landing the fish brings the tune back without another tap.
        Assert.True(tune.IsPlaying);
    }

    [Fact]
    public void The_ratchet_rests_in_a_pause_and_goes_on_with_the_reel()
    {
        using var game = Session.Boot();
        game.Hook("Fish_01_01_01");
        game.Tame();
        var heard = Listen();
        // Counts afresh at each call, as the list goes on growing.
        int Starts() => heard.Count(name => name == "c_conduct_reel_1");

        // The key is not released before the end, so the second start can come only from going on
        // after the pause.
        game.Hold(Key.Space, down: true);
        game.Wait(1);
        Assert.Equal(1, Starts());
        game.Escape();
        game.Popup<ViewTiny_GamePause>();
        game.Escape();
        // The clock has to run at full pace again before the next second is waited for.
        game.Until(() => Clock.Scale == 1);
        game.Wait(1);
        Assert.Equal(2, Starts());
    }

    [Fact]
    public void Every_clip_is_as_long_as_its_list_says()
    {
        // The length is read from the sound file itself and may differ from the list by 0.05
        // seconds.
        foreach (var row in new Csv("content/sounds/sounds.csv").Rows)
            Assert.Equal(row.Number("seconds"), SoundClip.Read(House.At($"content/sounds/{row["bundle"]}/{row["clip"]}.ogg")).Seconds, tolerance: 0.05);
    }

    [Theory]
    [InlineData(1, "BGXiMaRaft")]
    [InlineData(7, "BGFuhuoSea")]
    [InlineData(9, "BGSea")]
    public void The_air_of_a_place_starts_even_when_it_was_asked_for_before_it_had_loaded(int place, string clip)
    {
        using var game = Session.Boot();
        ScenePlaceData.PlaceIndex = place;
        var heard = Listen();
        // No step lies between creating the sound and asking for the air, so the request comes
        // before the clip is loaded and must be remembered.
        NewLevelSound().PlayEnvirSound(Sound_Type.Ingame_Enviro);
        game.Step(5);
        Assert.Equal([clip], heard.Where(name => name.StartsWith("BG")));
    }
}
