using static Angling;
using static Playthrough;

/// <summary>From nothing: three casts on which hints guard the line, and a fourth on which it snaps.</summary>
public static class FirstCasts
{
    const int GuardedCasts = 3;
    const float LongestWait = 60;

    public static readonly Playthrough Script = new("first-casts", null, "en", new Act(Learn));

    static void Learn(Session game)
    {
        game.Wait(1);
        game.Shoot("spot");
        // A small fish may be in the boat before the hint comes: the third cast is to spare.
        Queue<LeftOrRight> hints = new([LeftOrRight.Right, LeftOrRight.Left]);
        for (int cast = 1; cast <= GuardedCasts; cast++)
        {
            // Only a catch brings the message, and there is no casting again for it.
            if (cast == GuardedCasts)
                game.Hook(EasyFish, grade: 1);
            else
                game.Hook();
            if (hints.TryPeek(out var hint) && ProvokeAndObey(game, hint))
                hints.Dequeue();
            // Boldly: the guard keeps the line from snapping, but not the fish from taking all of it.
            game.Fight(low: 0.85f, high: 0.95f);
            bool landed = Session.Match == STATE_INGAME.Landing;
            if (cast == GuardedCasts)
                ReadMessage(game, landed);
            else if (landed)
                game.TakeCatch();
            else
                game.GiveUp();
        }
        Expect(hints.Count == 0);

        game.HoldTooLong();
        game.Shoot("snapped");
        game.GiveUp();
    }

    /// <summary>Holds on, or keeps away, until the hint objects; then does what it says, and the fight goes on.</summary>
    static bool ProvokeAndObey(Session game, LeftOrRight hint)
    {
        bool tooTight = hint == LeftOrRight.Right;
        if (tooTight)
            game.Press(Session.ReelButton);
        game.Until(() => ProtectPlayer3.IsShown || Session.Match is STATE_INGAME.Landing or STATE_INGAME.LineBreaking, LongestWait);
        if (!ProtectPlayer3.IsShown)
        {
            game.Release();
            return false;
        }
        game.Wait(1);
        Expect(ProtectPlayer3.Instance.m_leftOrRight == hint);
        game.Shoot(tooTight ? "let-go" : "hold");
        if (!tooTight)
            game.Press(Session.ReelButton);
        game.Wait(0.3f);
        game.Release();
        game.Until(() => !ProtectPlayer3.IsShown, seconds: 1);
        Expect(Session.Match == STATE_INGAME.Fighting);
        return true;
    }

    static void ReadMessage(Session game, bool landed)
    {
        Expect(landed, $"the third catch, not {TargetFishInfo.m_lastLineBreakWhy}");
        game.AwaitCatch();
        game.Shoot("third");
        game.Tap(Session.WayOutOfCatch);
        game.CloseUpTo<ViewTiny_TutComplete>();
        var message = game.Popup<ViewTiny_TutComplete>();
        game.Wait(1);
        game.Shoot("message");
        game.Tap(message.m_btnSure);
        game.Until(() => OpenPopups.Top is not ViewTiny_TutComplete, seconds: 2);
        game.ReturnToSpot();
    }
}
