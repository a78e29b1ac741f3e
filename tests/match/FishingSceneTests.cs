/// <summary>
/// Builds the fishing level without a match and checks its place, sky, cameras, water and effects
/// while the stage is stepped. Enter sets the static selection, builds the scene and steps until
/// loading has reported back; CheckAt then holds the clock at a chosen time long enough for the sky
/// to look at it once. Tests of names, play modes and the batch of living things go without a
/// scene. Selection, play mode and clock are static, so a test sets them before the step or read
/// that depends on them.
/// </summary>
public class FishingSceneTests : FreshStage
{
    /// <summary>
    /// Ten seconds lie between two checks of the clock; the 2 spare steps make sure that one falls
    /// into the loop of CheckAt.
    /// </summary>
    const int ClockCheck = 10 * Clock.StepsPerSecond + 2;

    static SceneObject Enter(int index, bool challenge = false)
    {
        TUI_WorldSphere.sm_bChallenge = challenge;
        // Challenge and ordinary play keep their own index; both get the same value, so the flag
        // alone decides which place is built.
        ViewTiny_ChallengeShow.m_sIPlace = ScenePlaceData.PlaceIndex = index;
        var scene = FishingLevel.BuildScene();
        bool shown = false;
        scene.ShowPlace(() => shown = true);
        Stage.Step(3);
        Assert.True(shown);
        return scene;
    }

    static SceneEnvCtrlV2 Sky => SceneEnvCtrlV2.Instance;

    /// <summary>Lets one check of the clock find that time.</summary>
    static void CheckAt(int minute, int second)
    {
        for (int step = 0; step < ClockCheck; step++)
        {
            // Set anew before each step, so that the check meets exactly this time in whichever
            // step it comes. The hour stays 9, as the phases go by the minutes.
            Clock.Now = new DateTime(2026, 1, 1, 9, minute, second);
            Stage.Step();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_place_loads_with_its_own_card_and_boat(bool challenge)
    {
        HashSet<Texture> cards = [];
        for (int index = 0; index < ScenePlaceData.PlaceCount; index++)
        {
            var scene = Enter(index, challenge);
            Assert.True(cards.Add(Sky.m_card.Material.Texture!));
            Assert.True(scene.m_tmBoatParent.GetBelow<MeshRenderer>() != null);
            Assert.True(Resources.Has("Icon/Place/" + ScenePlaceData.ShownId));
            scene.Node.DestroyNow();
        }
        Assert.Equal("wait", SceneType.SceneName);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_place_that_does_not_exist_still_ends_loading()
    {
        var scene = Enter(12);
        Assert.Equal("Bo_0000(Clone)", scene.m_tmBoatParent[0].Name);
        Assert.Contains(Errors, error => error.Contains("0 of its 4 pictures"));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(4, false)]
    public void Boats_rock_and_piers_do_not(int index, bool rocks)
    {
        var scene = Enter(index);
        Stage.Step(60);
        Assert.Equal(rocks, scene.m_tmBoatParent.Angles != Vector3.Zero);
    }

    /// <summary>
    /// A check moves the phase by one at most. From baitian, 15:00 past the hour reaches bangwan
    /// and stays, while 16:00 passes through bangwan in the first check and reaches wanshang in the
    /// second.
    /// </summary>
    [Theory]
    [InlineData(14, 59, SceneEnvCtrlV2.DayState.baitian, SceneEnvCtrlV2.DayState.baitian)]
    [InlineData(15, 0, SceneEnvCtrlV2.DayState.bangwan, SceneEnvCtrlV2.DayState.bangwan)]
    [InlineData(16, 0, SceneEnvCtrlV2.DayState.bangwan, SceneEnvCtrlV2.DayState.wanshang)]
    public void The_phase_follows_the_clock_one_step_a_check(int minute, int second, SceneEnvCtrlV2.DayState first, SceneEnvCtrlV2.DayState then)
    {
        Enter(0);
        CheckAt(minute, second);
        Assert.Equal(first, Sky.m_eCurrDayState);
        CheckAt(minute, second);
        Assert.Equal(then, Sky.m_eCurrDayState);
    }

    [Fact]
    public void Changes_that_come_during_a_pause_fade_one_after_the_other()
    {
        Enter(0);
        Clock.Scale = 0;
        CheckAt(6, 0);
        CheckAt(6, 0);
        // The phase has gone two steps on while the picture still shows day: checks go on in a
        // pause, fades do not. The two changes are then played in turn, dusk within 5 s and night
        // after the next round.
        Assert.Equal((SceneEnvCtrlV2.DayState.wanshang, "day"), (Sky.m_eCurrDayState, Sky.Mood.Hour));
        Clock.Scale = 1;
        Stage.Step(5 * Clock.StepsPerSecond);
        Assert.Equal("dusk", Sky.Mood.Hour);
        CheckAt(6, 0);
        Assert.Equal(("night", 1), (Sky.Mood.Hour, Sky.Mood.Lamps));
    }

    [Fact]
    public void A_challenge_changes_its_phase_but_not_its_picture()
    {
        Enter(7, challenge: true);
        var mood = Sky.Mood;
        CheckAt(5, 0);
        CheckAt(6, 0);
        // Wanshang after two checks means that 5:00 had already led to bangwan, as one check moves
        // one phase. The mood is still the one from before.
        Assert.Equal((SceneEnvCtrlV2.DayState.wanshang, mood), (Sky.m_eCurrDayState, Sky.Mood));
    }

    [Fact]
    public void All_life_fits_one_batch()
    {
        var batch = new LifeBatch();
        foreach (string id in ScenePlaceData.PlaceIds.Concat(ScenePlaceData.ChallengeIds))
        {
            var place = PlaceLook.Load(id);
            foreach (var mood in place.Moods)
            {
                batch.Begin(9);
                foreach (var life in Life.Of(place, mood))
                    life.Draw(batch, batch.Time);
                Assert.InRange(batch.Count, 1, LifeBatch.Capacity - 1);
            }
        }
    }

    [Theory]
    [InlineData(ParticleEffType.Circlewise, false)]
    [InlineData(ParticleEffType.Rewind, false)]
    [InlineData(ParticleEffType.MoveHor, true)]
    [InlineData(ParticleEffType.Jump, true)]
    public void Showing_an_effect_again_moves_only_some(ParticleEffType type, bool moves)
    {
        var effects = Enter(0).m_tmEffectCtrl.Get<ParticleEffManager>();
        effects.TryShowEffect(type, 1, -0.3f, 9);
        effects.TryShowEffect(type, 2, -0.3f, 9);
        Stage.Step();
        // The first call puts x at 1 and the second asks for 2: an effect that moves ends at 2,
        // the others stay where they began.
        Assert.Equal(moves ? 2 : 1, effects.GetEffect(type).WorldPosition.X);
        // The height of -0.3 that was asked for is not taken: the emitter sits just above 0.
        Assert.InRange(effects.GetEffect(type).GetBelow<ParticleEmitter>().Node.WorldPosition.Y, 0.001f, 0.05f);
    }

    [Fact]
    public void A_splash_is_hidden_when_it_has_died_away()
    {
        var effects = Enter(0).m_tmEffectCtrl.Get<ParticleEffManager>();
        effects.TryShowEffect(ParticleEffType.FallInWater, 0, 0.2f, 9);
        effects.StopEffect(ParticleEffType.FallInWater, waitDone: true);
        Stage.Step(Clock.StepsPerSecond);
        // With waitDone the effect lives on after the stop: it is still active after 1 s and gone
        // after 3 s in all.
        Assert.True(effects.GetEffect(ParticleEffType.FallInWater).Active);
        Stage.Step(2 * Clock.StepsPerSecond);
        Assert.False(effects.GetEffect(ParticleEffType.FallInWater).Active);
    }

    [Fact]
    public void The_arrival_ends_in_the_rest_pose_on_both_cameras()
    {
        var scene = Enter(0);
        var player = scene.m_tmCameraMain.Get<CameraCtrl_Main>().MainCamera_ZoomIn;
        player.Play();
        Stage.Step(10);
        Assert.True(scene.m_tmCameraSub.Angles.X < 20);
        Stage.Step((int)(player.Length() * Clock.StepsPerSecond));
        foreach (var node in new[] { scene.m_tmCameraMain, scene.m_tmCameraSub })
        {
            Assert.Equal((SceneEnvConfig.vMainCamInitPos, 60), (node.Position, node.Get<Camera>().FieldOfView));
            Assert.Equal(30, node.Angles.X, 0.001f);
        }
    }

    [Fact]
    public void A_shake_dies_away_and_leaves_the_camera_where_it_was()
    {
        var camera = Enter(0).m_tmCameraMain.Get<CameraCtrl_Main>();
        camera.SetbVibAmp(0.2f);
        camera.SetbCamWobble(true);
        camera.SetMainCameraWobble();
        // The first call moves x by 0.2 * (sin 63° + 0.5), about 0.278. After 4 s worth of calls
        // the position must equal the start exactly, so a remainder, however small, fails.
        Assert.Equal(0.2f * (MathF.Sin(63 * Maths.Radians) + 0.5f), camera.Node.Position.X, 0.001f);
        for (int step = 0; step < 4 * Clock.StepsPerSecond; step++)
            camera.SetMainCameraWobble();
        Assert.Equal(SceneEnvConfig.vMainCamInitPos, camera.Node.Position);
    }

    [Fact]
    public void After_the_wait_the_camera_levels_and_widens()
    {
        var camera = Enter(0).m_tmCameraMain.Get<CameraCtrl_Main>();
        (camera.Node.Angles, camera.m_MainCamera.FieldOfView) = (new(40, 0, 0), 50);
        camera.SetMainCamState(MAIN_CAM_STATE.PostWaiting);
        Stage.Step(8 * Clock.StepsPerSecond);
        Assert.Equal(30, camera.Node.Angles.X, 0.02f);
        // The view closes in on 60 exponentially at 0.1 per second: of the 10 degrees missing at
        // 50, about 4.5 are left after 8 s, which gives 55.5. The pitch has to be quicker, from 10
        // degrees off to 0.02 in the same time.
        Assert.Equal(60 - 10 * MathF.Exp(-0.8f), camera.m_MainCamera.FieldOfView, 0.05f);
    }

    [Fact]
    public void Waves_and_effects_can_be_held_and_moved()
    {
        var scene = Enter(0);
        var water = scene.m_tmWaterSurface.Get<WaterAWater>();
        float Time() => water.Node.Get<MeshRenderer>().Material.GetVector("sea").X;
        float before = Time();
        water.Pause();
        Stage.Step(30);
        Assert.Equal(before, Time());
        water.Resume();
        Stage.Step(30);
        Assert.Equal(before + 0.5f, Time(), 0.001f);

        var effects = scene.m_tmEffectCtrl.Get<ParticleEffManager>();
        effects.MoveEffect(ParticleEffType.Rewind, 1, 2, 3);
        Assert.Equal((new Vector3(1, 2, 3), false), (effects.GetEffect(ParticleEffType.Rewind).WorldPosition, effects.GetEffect(ParticleEffType.Rewind).Active));
    }

    [Fact]
    public void A_glow_turns_and_pulses()
    {
        var glow = new Node("glow").Add<Shade>();
        glow.Node.Add(new LightRotate { isBright = true });
        Stage.Step(60);
        Assert.Equal(4.8f, glow.Node.Angles.Z, 0.01f);
        Assert.Equal(MathF.Sin(4) * 0.4f + 0.7f, glow.Alpha, 0.01f);
    }

    [Theory]
    [InlineData(0, -8, 0, 0, 60)]
    [InlineData(0, -2, -22, 27.5f, 60)]
    [InlineData(3.6f, -2, 12, 27.5f, 60)]
    [InlineData(3.6f, 55, -12, 0, 60)]
    public void No_pose_finds_an_edge_of_water_or_card(float x, float pitch, float yaw, float roll, float view)
    {
        var scene = Enter(0);
        var camera = scene.m_tmCameraMain.Get<Camera>();
        (camera.Node.Position, camera.Node.Angles, camera.FieldOfView) = (new(x, 4, 0), new(pitch, yaw, roll), view);
        foreach (var corner in new Vector2[] { new(0, 0), new(0, 1), new(1, 0), new(1, 1) })
        {
            // Runs to a point at view depth 1, so the factor found in Meets is itself a depth and
            // can be compared with Near and Far.
            var way = camera.ViewportToWorld(new Vector3(corner, 1)) - camera.Node.Position;
            Assert.True(Meets(scene.m_tmWaterSurface.Get<MeshRenderer>(), camera, way) || Meets(Sky.m_card, camera, way), $"corner {corner}");
        }
    }

    /// <param name="way">From the camera to a point at depth 1.</param>
    static bool Meets(MeshRenderer sheet, Camera camera, Vector3 way)
    {
        var mesh = sheet.Mesh!;
        var eye = sheet.Node.ToLocal(camera.Node.Position);
        // Takes the sheet to be flat, with its first three vertices not in one line.
        var plane = Plane.CreateFromVertices(mesh.Positions[0], mesh.Positions[1], mesh.Positions[2]);
        // Solves for the depth at which the ray crosses the plane: an eye 4 above a level sheet
        // with a way that falls by 0.5 meets it at 8. Only the eye is taken into local space, so
        // the sheet's node may be shifted but not turned or scaled. A ray along the plane gives
        // infinity or NaN, which the comparisons below refuse.
        float depth = -Plane.DotCoordinate(plane, eye) / Plane.DotNormal(plane, way);
        var point = eye + way * depth;
        return depth > camera.Near && depth < camera.Far && Vector3.Distance(point, Vector3.Clamp(point, mesh.Low, mesh.High)) < 0.01f;
    }

    [Fact]
    public void Names_follow_from_the_selection()
    {
        ScenePlaceData.PlaceIndex = 4;
        Assert.Equal(("Map_0002_02", "Map_0002"), (ScenePlaceData.GetMapName(), ScenePlaceData.GetMapFileName()));
        Assert.Equal(("Map_0071_01", "Map_0172_03"), (ScenePlaceData.GetChallengeMapName(0, 0), ScenePlaceData.GetChallengeMapName(11, 2)));
        Assert.Equal("Bo_0001", ScenePlaceData.GetMapBoatName(out _));
        TUI_WorldSphere.sm_bChallenge = true;
        Assert.Equal("Bo_0004", ScenePlaceData.GetMapBoatName(out _));
    }

    [Fact]
    public void An_unknown_play_mode_changes_nothing()
    {
        // The unknown 5 comes once after a mode that is not normal and once after one that is, so
        // a fallback to either would be caught.
        foreach (var (mode, isNormal) in ((int, bool)[])[(1, false), (5, false), (2, true), (5, true), (1, false), (0, true)])
        {
            InGameInfo.SetGameMode(mode);
            Assert.Equal((isNormal, isNormal), (InGameInfo.IsNormalMode(), InGameInfo.getGameMode() == GAME_MODE.Normal));
        }
    }

    [Fact]
    public void Before_any_bite_the_place_row_is_empty_and_not_kept()
    {
        Assert.Equal(0, TargetFishInfo.CurrMapFishData.m_RDGM);
        // Each read makes a new row, so anything written to one is lost.
        Assert.NotSame(TargetFishInfo.CurrMapFishData, TargetFishInfo.CurrMapFishData);
    }
}
