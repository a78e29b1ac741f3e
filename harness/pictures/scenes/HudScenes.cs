/// <summary>The reel button and the gauges in real casts, played through the pointer.</summary>
static class HudScenes
{
    static SubCtrl_Tension Gauge => InGameUICtrl.GetCtrl_Tension;

    [PictureScene("cast")]
    static void Cast(Studio studio)
    {
        using var game = Session.Boot("angler", language: studio.Language);
        game.Aim();
        game.Wait(1.1f);
        studio.Shoot();
        game.Tap(Session.ReelButton);
        game.Wait(1.2f);
        studio.Shoot("bonus");
    }

    [PictureScene("fight")]
    static void Fight(Studio studio)
    {
        using var game = BootToFight(studio);
        game.Wait(0.4f);
        Gauge.DizzyDamage(1000);
        game.Fight(until: () => Gauge.GetDizzyState() == POWER_STATE.WaitForUnlock);
        InGameUICtrl.InGameFighting.Msg_Combo(FIGHTING_MSG.Reel12Combo);
        game.Press(Session.ReelButton);
        game.Wait(0.33f);
        studio.Shoot();
        game.Release();
        game.Escape();
        game.Wait(0.3f);
        studio.Shoot("pause");
        game.Tap(SingleView<ViewTiny_GamePause>.Instance.m_btnStop);
        game.Wait(1);
        studio.Shoot("give-up");
    }

    [PictureScene("fight-hint")]
    static void Hint(Studio studio)
    {
        using var game = Session.Boot(language: studio.Language);
        game.Hook();
        game.Until(() => ProtectPlayer3.IsShown);
        game.Wait(0.4f);
        studio.Shoot("hold");
        game.Press(Session.ReelButton);
        game.Until(() => ProtectPlayer3.Instance.m_leftOrRight == LeftOrRight.Right);
        game.Wait(0.4f);
        studio.Shoot("let-go");
    }

    [PictureScene("fight-strips", EveryLanguage = false)]
    static void Strips(Studio studio)
    {
        using var game = BootToFight(studio);
        Gauge.DizzyDamage(1000);
        game.Fight(until: () => Gauge.GetDizzyState() == POWER_STATE.WaitForUnlock);
        game.Press(Session.ReelButton);
        game.Move(new(0, 80));
        var power = new Strip(studio, game);
        power.Film("power", 0, 0.06f, 0.11f, 0.21f, 0.48f, 1.31f);
        power.Save("power");
        game.Until(() => EquipInfo.m_fCurTensRate > 0.95f);
        studio.Shoot("tight");
        game.Until(() => Session.Match == STATE_INGAME.LineBreaking);
        var snap = new Strip(studio, game);
        snap.Film("snap", 0, 0.04f, 0.04f, 0.04f, 0.11f, 0.11f);
        snap.Save("snap");
    }

    /// <summary>The one sentence that must be read, while the distance swells above it.</summary>
    [PictureScene("fight-tired")]
    static void Tired(Studio studio)
    {
        using var game = BootToFight(studio);
        game.Press(Session.ReelButton);
        TargetFishInfo.m_fCurHP = 0;
        game.Until(() => FightingInfo.m_bDizzy);
        game.Release();
        game.Step();
        game.Press(Session.ReelButton);
        var strip = new Strip(studio, game);
        strip.Film("tired", 0.05f, 0.06f, 0.1f, 0.3f, 0.3f);
        strip.Save();
    }

    [PictureScene("fight-moments", EveryLanguage = false)]
    static void Moments(Studio studio)
    {
        using var game = BootToFight(studio);
        TargetFishInfo.m_bBoss = true;
        InGameUICtrl.GetCtrl_SomeEffect.Action_Popup_FishStrike();
        var strip = new Strip(studio, game);
        void Take(string caption, int frames)
        {
            game.Step(frames);
            strip.Shoot(caption);
        }
        Take("boss", 20);
        // No fish darts while the power skill is armed.
        FishCtrl.s_facCurr._fRageAddSpeed = 0;
        game.Tame();
        game.Fight(until: () => !InGameUICtrl.GetCtrl_SomeEffect.m_popupX_FishStrike.Active);
        TargetFishInfo.m_bAllowFishJump = FishCtrl.s_facCurr._bJumpCtrl = true;
        game.Fight(until: () =>
        {
            TargetFishInfo.m_fVirDist = 40;
            return InGameInfo.m_bInDragTime;
        });
        Take("prompt", 10);
        game.Strike(TargetFishInfo.m_bMoveRight ? Key.Right : Key.Left);
        Take("strike", 3);
        Take("strike", 10);
        EquipInfo.m_fLineTotalLen = TargetFishInfo.m_fVirDist * 1.2f;
        Take("short line", 16);
        InGameUICtrl.GetCtrl_CountDown.StartCounting();
        game.Fight(until: () => InGameUICtrl.GetCtrl_CountDown.m_SprCountDown.Node.Active);
        Take("count-down", 10);
        strip.Save();
    }

    static Session BootToFight(Studio studio)
    {
        var game = Session.Boot("angler", language: studio.Language);
        game.Hook();
        // A fish that lasts through every picture.
        TargetFishInfo.m_fHP = 30 * EquipInfo.m_fPower * 30;
        TargetFishInfo.m_fCurHP = TargetFishInfo.m_fHP * 0.66f;
        return game;
    }
}
