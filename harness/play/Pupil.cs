/*
 * Plays the lessons in place of a person, in one of several ways. Until is the way in: it repeats
 * Step until a condition holds or the time is up. Step picks one action from the state of the
 * match and the way of playing, and Hold turns the wish for a finger up or down into input. Each
 * path through Step ends in a call on the session, which keeps the game moving.
 */
using static VeMu_TutorialEvent;

/// <summary>Somebody in the lessons. Whatever his way, he obeys the hint that stops the fight, and answers what has only one button.</summary>
public sealed class Pupil(Session game, Pupil.Way way)
{
    const float Longest = 400, Pondering = 60, SwipeLength = 60;
    /// <summary>
    /// Decisions in the fight, answers to the catch and strikes of Escape come once in this many
    /// steps.
    /// </summary>
    const int ReactionSteps = 15;

    /// <summary>In steps: from one tap to the next, and how long the finger is down.</summary>
    static readonly Dictionary<Way, (int Beat, int Down)> drums = new() { [Way.OnlyTaps] = (18, 9), [Way.TapsSlowly] = (60, 30), [Way.TapsLightly] = (20, 4) };

    public enum Way { AsTold, OnlyKeys, OnlyHolds, OnlyTaps, TapsSlowly, TapsLightly, WaitsAMinute, StrikesEscape }

    /// <summary>
    /// What was last sent to the game. Only Hold may change it, or presses and releases no longer
    /// match.
    /// </summary>
    bool down;
    int steps;
    VeMu_TutorialEvent? seen;

    /// <summary>The lessons are over, and the friend with their reward is in front.</summary>
    public static bool IsAtReward => OpenPopups.Top is ViewTiny_TutComplete && !ViewMask.IsLock;

    bool UsesKeys => way == Way.OnlyKeys;

    /// <summary>Plays until the condition holds, and answers how many seconds that took.</summary>
    public float Until(Func<bool> condition)
    {
        double began = Clock.RealTime;
        while (!condition())
        {
            // Counted in seconds of Clock.RealTime. The pupil who waits a minute at each new
            // lesson step gets 1600 instead of 400.
            if (Clock.RealTime - began > (way == Way.WaitsAMinute ? 4 * Longest : Longest))
                throw new TimeoutException($"A pupil who {way} is stuck at {Lesson.Step}, {Session.Match}, {TargetFishInfo.m_fVirDist} m.");
            Step();
        }
        // Leaves no finger or key down for whoever uses the session next.
        Hold(false);
        return (float)(Clock.RealTime - began);
    }

    /// <summary>
    /// The order of the cases counts. The warning before the line breaks comes ahead of the drums,
    /// so even a pupil who only taps obeys it: down for Left, up otherwise. A drum of (18, 9) holds
    /// while steps % 18 is below 9.
    /// </summary>
    void Step()
    {
        steps++;
        if (way == Way.WaitsAMinute && seen != Lesson.Step)
        {
            Hold(false);
            game.Wait(Pondering);
            seen = Lesson.Step;
        }
        // Falls on steps 1, 16, 31, while Fight decides on multiples of 15, so Escape never takes
        // the place of a decision there.
        if (way == Way.StrikesEscape && steps % ReactionSteps == 1 && !(Session.Match == STATE_INGAME.Ready && InGameUICtrl.InGameAction.IsAtRest))
            game.Strike(Key.Escape);
        else if (Session.Match == STATE_INGAME.Landing)
            AnswerCatch();
        else if (Session.Match == STATE_INGAME.LineBreakingNoti)
            Hold(InGameStateCtrl.Instance.leftOrRigth == LeftOrRight.Left);
        else if (drums.TryGetValue(way, out var drum))
            Hold(TUI_WorldSphere.sm_bTutorial && steps % drum.Beat < drum.Down);
        else if (Session.Match is STATE_INGAME.Braking or STATE_INGAME.Fighting)
            Fight();
        else
            Hold(!down && WantsToCast());
    }

    /// <summary>
    /// Step asks this only while the finger is up and lifts it on the next step, so a cast is made
    /// of short taps: one at rest, and one when the running power gauge stands at index 10.
    /// </summary>
    static bool WantsToCast() => Lesson.Running != null && Session.Match == STATE_INGAME.Ready && !ViewMask.IsLock
        && (InGameUICtrl.InGameAction.IsAtRest || (InGameUICtrl.GetCtrl_CastPower.m_bRunning && InGameUICtrl.GetCtrl_CastPower._iIdx == 10));

    /// <summary>
    /// Outside the lessons named below, the tension has two limits: a held reel is let go above
    /// 0.85, and a free one is pressed again at 0.6 or less. At 0.7 the pupil goes on with what he
    /// was doing, which prevents flutter around a single limit.
    /// </summary>
    void Fight()
    {
        if (way == Way.OnlyHolds)
            Hold(true);
        else if (steps % ReactionSteps != 0)
            game.Step();
        else if (InGameUICtrl.GetCtrl_Tension.GetDizzyState() == POWER_STATE.WaitForUnlock && (down || UsesKeys))
            Heave();
        else
            Hold(Lesson.Step switch
            {
                VeMu_TutorialADHSNPCEvent => false,
                VeMu_TutorialTaskOneEvent or VeMu_TutorialTaskTwoEvent or VeMu_TutorialADHSTaskOneEvent or VeMu_TutorialADHSTaskTwoEvent
                    => Lesson.Running.Pointers.Invites,
                _ => EquipInfo.m_fCurTensRate <= (down ? 0.85f : 0.6f),
            });
    }

    /// <summary>
    /// The swipe moves a finger that is already down, which is why Fight comes here only with the
    /// finger down or with keys.
    /// </summary>
    void Heave()
    {
        if (UsesKeys)
            game.Strike(Key.Up);
        else
            game.Move(new(0, SwipeLength), steps: 1);
    }

    void AnswerCatch()
    {
        Hold(false);
        var screen = Endings.Catch;
        // Once answered it slides out of the window, and a click there would take the focus away.
        bool stands = screen.m_btnNextForTut.Node.ActiveInTree && MathF.Abs(Session.MiddleOf(screen.m_btnNextForTut.Node).X) < 1;
        if (!stands || screen.m_btnDropCollider.Node.Active || steps % ReactionSteps != 0)
            return;
        if (UsesKeys)
            game.Strike(Key.Enter);
        else
            game.Tap(Session.MiddleOf(screen.m_btnNextForTut.Node));
    }

    /// <summary>
    /// Sends input only when the wish changes; otherwise the game just takes a step, so a held
    /// finger is not pressed again.
    /// </summary>
    void Hold(bool wanted)
    {
        bool changes = wanted != down;
        down = wanted;
        if (changes && UsesKeys)
            game.Hold(Key.Space, wanted);
        else if (changes && wanted)
            game.Press(Session.ReelButton);
        else if (changes)
            game.Release();
        else
            game.Step();
    }
}
