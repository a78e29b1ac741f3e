// A cast from the first press to the catch that is sold or kept, by pointer.
public sealed partial class Session
{
    const float LongestFight = 180;

    public static readonly Vector2 ReelButton = new(0, -408);

    /// <summary>The button that sells a fish, or takes what is none.</summary>
    public static Component WayOutOfCatch =>
        new[] { Endings.Catch.m_btnSell, Endings.Catch.m_btnChampionshapesNext, Endings.Catch.m_btnRelease, Endings.Catch.m_btnNextForTut }
            .FirstOrDefault(button => button.Node.ActiveInTree, Endings.Catch.m_btnTake);

    public static STATE_INGAME Match => InGameStateCtrl.GETCurrent;

    /// <summary>The first press: the cast meter runs.</summary>
    public void Aim()
    {
        Until(() => ViewInner_InGameAction.Instance.IsAtRest && !ViewMask.IsLock);
        Step(2);
        AnswerQuests();
        Tap(ReelButton);
        Until(() => !ViewInner_InGameAction.Instance.IsAtRest && !ViewMask.IsLock, seconds: 1);
    }

    /// <summary>Both presses.</summary>
    /// <param name="seconds">How long the meter runs between them.</param>
    public void ThrowAfter(float seconds)
    {
        Aim();
        Wait(seconds);
        Tap(ReelButton);
    }

    /// <summary>Both presses, the second when so many lamps are lit.</summary>
    public void ThrowWith(int lamps)
    {
        Aim();
        Until(() => InGameUICtrl.GetCtrl_CastPower.m_bRunning && InGameUICtrl.GetCtrl_CastPower._iIdx == lamps && !ViewMask.IsLock);
        Tap(ReelButton);
    }

    /// <summary>A whole cast, until a fish is on the hook.</summary>
    /// <param name="aimSeconds">How long the meter runs.</param>
    public void Hook(float aimSeconds = 1.1f)
    {
        ThrowAfter(aimSeconds);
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

    /// <summary>From the landing back to the spot: collects a drop, closes what pops up, and sells the catch.</summary>
    public void TakeCatch() => TakeCatch(keep: false);

    /// <param name="keep">It goes into a tank instead.</param>
    public void TakeCatch(bool keep)
    {
        AwaitCatch();
        Tap(keep ? Endings.Catch.m_btnPutInAqua : WayOutOfCatch);
        ReturnToSpot();
    }

    /// <summary>From the landing to a catch screen whose buttons are free.</summary>
    public void AwaitCatch()
    {
        var screen = Endings.Catch;
        Until(() => screen.Node.Active);
        Until(() => screen.m_bDropOpen || !screen.m_btnDropCollider.Node.Active);
        ClosePopups();
        if (screen.m_bDropOpen)
            Tap(screen.m_hitDrop);
        do
            ClosePopups();
        while (screen.WheelIsDue && !screen.m_bDropOpen);
    }

    /// <summary>From a lost line back to the spot.</summary>
    public void GiveUp()
    {
        var popup = Endings.Loss;
        Until(() => popup.Running);
        // A rare fish that is lost brings a pack.
        if (HttpPaymentCtrl.HasStore)
            CloseUpTo<ViewInGame_FailV2>();
        Tap(popup.m_btnQuit.Node.Active ? popup.m_btnQuit : popup.btnClose);
        ReturnToSpot();
    }
}
