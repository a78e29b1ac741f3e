/*
 * Plays a new player's first four casts in one act, Learn. The first two are each interrupted by a
 * hint, which AwaitHint checks and the script obeys before FightOn lands the fish; the third ends
 * with a message, which ReadMessage closes; on the fourth the line is held until it snaps. Each
 * cast starts from the spot, so the one before it has to find its way back there.
 */
using static Angling;
using static Playthrough;

/// <summary>From nothing: three casts on which hints guard the line, and a fourth on which it snaps.</summary>
public static class FirstCasts
{
    const float LongestWait = 60;

    public static readonly Playthrough Script = new("first-casts", null, "en", new Act(Learn));

    static void Learn(Session game)
    {
        game.Wait(1);
        game.Shoot("spot");
        game.Hook();
        // The button stays down until the hint to let go appears; the next cast presses nothing,
        // and so gets the opposite hint.
        game.Press(Session.ReelButton);
        AwaitHint(game, LeftOrRight.Right, "let-go");
        game.Release();
        FightOn(game);
        game.TakeCatch();

        game.Hook();
        AwaitHint(game, LeftOrRight.Left, "hold");
        game.Press(Session.ReelButton);
        game.Wait(0.3f);
        game.Release();
        FightOn(game);
        game.TakeCatch();

        game.Hook();
        FightOn(game);
        game.AwaitCatch();
        game.Shoot("third");
        game.Tap(Session.WayOutOfCatch);
        // Also returns to the spot, which the fourth cast needs.
        ReadMessage(game);

        game.HoldTooLong();
        game.Shoot("snapped");
        game.GiveUp();
    }

    static void AwaitHint(Session game, LeftOrRight hint, string shot)
    {
        game.Until(() => ProtectPlayer3.IsShown, LongestWait);
        game.Wait(1);
        Expect(ProtectPlayer3.Instance.m_leftOrRight == hint);
        game.Shoot(shot);
    }

    static void FightOn(Session game)
    {
        // The hint has to go within a second of being obeyed. The button must be up by then,
        // because Fight starts from the belief that it is not held.
        game.Until(() => !ProtectPlayer3.IsShown, seconds: 1);
        game.Fight();
        // Fight also ends when the line breaks, so a landed fish has to be checked.
        Expect(Match == STATE_INGAME.Landing);
    }

    static void ReadMessage(Session game)
    {
        game.CloseUpTo<ViewTiny_TutComplete>();
        var message = game.Popup<ViewTiny_TutComplete>();
        game.Wait(1);
        game.Shoot("message");
        game.Tap(message.m_btnSure);
        game.Until(() => OpenPopups.Top is not ViewTiny_TutComplete, seconds: 2);
        game.ReturnToSpot();
    }
}
