// An angler's hand: it only presses and releases the reel button.
public sealed partial class Session
{
    const float LongestFight = 180;

    public static readonly Vector2 ReelButton = new(0, -408);

    static STATE_INGAME Match => InGameStateCtrl.GETCurrent;

    /// <summary>The first press: the cast meter runs.</summary>
    public void Aim()
    {
        Until(() => ViewInner_InGameAction.Instance.IsAtRest && !ViewMask.IsLock);
        Step(2);
        Tap(ReelButton);
        Until(() => !ViewInner_InGameAction.Instance.IsAtRest && !ViewMask.IsLock, seconds: 1);
    }

    /// <summary>Both presses, and the wait until a fish is on the hook.</summary>
    /// <param name="aimSeconds">How long the meter runs.</param>
    public void Hook(float aimSeconds = 1.1f)
    {
        Aim();
        Wait(aimSeconds);
        Tap(ReelButton);
        Until(() => Match == STATE_INGAME.Braking, seconds: 15);
    }

    /// <summary>Reels up to one tension and lets go down to the other, until the fight is over or the condition holds.</summary>
    public void Fight(float low = 0.45f, float high = 0.8f, Func<bool>? until = null)
    {
        bool held = false;
        Until(() =>
        {
            if (Match is STATE_INGAME.Landing or STATE_INGAME.LineBreaking || until?.Invoke() == true)
                return true;
            bool wanted = EquipInfo.m_fCurTensRate <= (held ? high : low);
            if (wanted && !held && !ViewMask.IsLock)
            {
                Press(ReelButton);
                held = true;
            }
            else if (held && !wanted)
            {
                Release();
                held = false;
            }
            return false;
        }, LongestFight, "the fight ends");
        if (held)
            Release();
    }
}
