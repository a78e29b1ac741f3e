/// <summary>An angler at the reel button through one fight: sees the gauges, wishes, and acts a moment later.</summary>
public sealed class Thumb(Session game, Angler angler)
{
    const float LowSwayFactor = 1.6f, QuickestReaction = 0.08f;
    /// <summary>Below this tension one reels in a helpless fish.</summary>
    const float HelplessLimit = 0.9f;
    const float SwipeLength = 60;
    /// <summary>Who dawdles reels in a fish this near only to keep the line from going slack.</summary>
    const float NearMetres = 25, SlackLimit = 0.3f;
    const double Never = double.PositiveInfinity;
    const float LongestFight = 400;

    readonly float high = angler.High + Chance.Range(-1f, 1f) * angler.Sway;
    readonly float low = angler.Low + Chance.Range(-1f, 1f) * angler.Sway * LowSwayFactor;

    readonly double dawdlesUntil = Now + angler.Dawdles;

    bool down, wantsDown = true, sawSidePrompt, sawUpPrompt;
    double actsAt = Now + Chance.Range(0.1f, 0.35f), sideAt = Never, upAt = Never;
    float lastTension = 0.5f;

    static double Now => Clock.RealTime;

    /// <summary>True when the fish is landed, false when it has got away. The thumb may still be down.</summary>
    /// <param name="watch">Runs after each step.</param>
    public bool FightItOut(Action? watch = null)
    {
        double began = Now;
        while (Session.Match is not (STATE_INGAME.Landing or STATE_INGAME.LineBreaking))
        {
            if (Now - began > LongestFight)
                throw new TimeoutException("The fight does not end.");
            Step();
            watch?.Invoke();
        }
        return Session.Match == STATE_INGAME.Landing;
    }

    /// <summary>One step of the game, with whatever the thumb does in it.</summary>
    void Step()
    {
        WatchPrompts();
        if (Session.Match == STATE_INGAME.LineBreakingNoti)
            ObeyHint();
        else if (down == wantsDown)
            Wish();
        lastTension = EquipInfo.m_fCurTensRate;

        if (down != wantsDown && Now >= actsAt)
            Turn();
        else if (down && Now >= upAt)
            Swipe(ref upAt, Vector2.UnitY);
        else if (down && Now >= sideAt)
            Swipe(ref sideAt, TargetFishInfo.m_bMoveRight ? Vector2.UnitX : -Vector2.UnitX);
        else
            game.Step();
    }

    public void Lift()
    {
        if (down)
            Turn();
    }

    void Wish()
    {
        float tension = EquipInfo.m_fCurTensRate;
        float rise = MathF.Max(tension - lastTension, 0) * Clock.StepsPerSecond;
        bool helpless = angler.SeesHelpless && (FightingUtil.IsFishHelpless || EquipInfo.m_bLoseTens);
        if (Now < dawdlesUntil && TargetFishInfo.m_fVirDist < NearMetres)
            Want(tension < SlackLimit);
        else
            Want(down ? helpless || tension + rise * angler.Lead <= high : tension < low || helpless && tension < HelplessLimit);
    }

    void ObeyHint() => Want(InGameStateCtrl.Instance.leftOrRigth == LeftOrRight.Left);

    void Want(bool pressed)
    {
        if (pressed == wantsDown)
            return;
        wantsDown = pressed;
        float bell = Chance.Value + Chance.Value + Chance.Value - 1.5f;
        actsAt = Now + MathF.Max(QuickestReaction, angler.React + 2 * angler.Spread * bell);
        if (Chance.Value < angler.Lapse)
            actsAt += angler.Late * Chance.Range(0.6f, 1.4f);
    }

    void WatchPrompts()
    {
        bool side = InGameInfo.m_bInDragTime && !InGameInfo.m_bUseDargOk;
        bool up = InGameUICtrl.GetCtrl_Tension.GetDizzyState() == POWER_STATE.WaitForUnlock;
        if (side != sawSidePrompt)
            sideAt = side ? Answer(angler.Side, 0.6f, 1.1f) : Never;
        if (up != sawUpPrompt)
            upAt = up ? Answer(angler.Up, 0.7f, 1.3f) : Never;
        (sawSidePrompt, sawUpPrompt) = (side, up);
    }

    double Answer(float chance, float soonest, float latest) => Chance.Value < chance ? Now + angler.Delay * Chance.Range(soonest, latest) : Never;

    void Turn()
    {
        down = !down;
        if (down)
            game.Press(Session.ReelButton);
        else
            game.Release();
    }

    void Swipe(ref double due, Vector2 direction)
    {
        due = Never;
        game.Move(direction * SwipeLength, steps: 1);
    }
}
