/// <summary>Brings a session to a moment of the fight, with a chosen fish. The player's part is done through the pointer.</summary>
public static class Fights
{
    const float AimSeconds = 0.8f, LetsGoAbove = 0.85f, ReelsBelow = 0.45f, LongestFight = 120;

    static readonly Vector2 ReelButton = new(0, -408);

    public static FishCtrl Fish => InGameCoreCtrl.Instance.m_ElementCtrl_Fish;

    public static void Aim(this Session game)
    {
        game.Until(() => !ViewMask.IsLock);
        game.Tap(ReelButton);
        game.Wait(AimSeconds);
    }

    public static void Throw(this Session game) => game.Tap(ReelButton);

    /// <summary>After the throw: waits until this fish has the hook.</summary>
    public static void Bite(this Session game, string fishId, int grade = 3)
    {
        game.Until(() => InGameStateCtrl.GETCurrent >= STATE_INGAME.Waiting);
        var reply = UserInfo.m_lastFishRes!;
        (reply.m_strFishID, reply.m_iFishGrade) = (fishId, grade);
        reply.m_fFishLength = reply.m_fFishLengthForHP = GameData.GetFish(fishId)!.m_fGrade1;
        game.Until(() => InGameStateCtrl.GETCurrent == STATE_INGAME.Braking);
    }

    public static void Hook(this Session game, string fishId, int grade = 3)
    {
        game.Aim();
        game.Throw();
        game.Bite(fishId, grade);
    }

    public static void HoldReel(this Session game, bool held)
    {
        if (held == Pointer.Held)
            game.Step();
        else if (held)
            game.Press(ReelButton);
        else
            game.Release();
    }

    /// <summary>Reels and lets go by the tension until the condition holds.</summary>
    public static void FightUntil(this Session game, Func<bool> condition)
    {
        double began = Clock.RealTime;
        while (!condition())
        {
            if (Clock.RealTime - began > LongestFight)
                throw new TimeoutException($"The match stands in {InGameStateCtrl.GETCurrent}, the fish in {Fish.m_eFishState}.");
            game.HoldReel(EquipInfo.m_fCurTensRate < (Pointer.Held ? LetsGoAbove : ReelsBelow));
        }
    }

    /// <summary>Skips the fight: the fish is at the boat at once.</summary>
    public static void DrawIn(this Session game)
    {
        TargetFishInfo.m_fCurRunAwayDist = 0;
        game.FightUntil(() => InGameStateCtrl.GETCurrent == STATE_INGAME.Fighting);
        TargetFishInfo.m_fVirDist = FishDefData.LandingDistance / 2;
        game.FightUntil(() => InGameStateCtrl.GETCurrent == STATE_INGAME.Landing);
        game.HoldReel(false);
    }
}
