/// <summary>Brings a session to the catch screen or the failure pop-up, with a chosen fish and without the fight.</summary>
public static class Endings
{
    const float AimSeconds = 0.8f;

    public static ViewInGame_Success Catch => UI_InGame.Instance.m_success;
    public static ViewInGame_FailV2 Loss => UI_InGame.Instance.m_fail;

    /// <summary>Until the reveal is over: the buttons are free, or a drop waits.</summary>
    /// <param name="change">Edits the reply for the fish, which has grade 3 and no drop.</param>
    public static void Land(this Session game, string fishId, Action<ResData_TryFish>? change = null, Action? onHook = null)
    {
        game.Lift(fishId, change, onHook);
        game.Until(() => (Catch.m_bDropOpen || !Catch.m_btnDropCollider.Node.Active) && !ViewMask.IsLock);
    }

    /// <summary>Until the catch screen opens.</summary>
    public static void Lift(this Session game, string fishId, Action<ResData_TryFish>? change = null, Action? onHook = null)
    {
        game.GetBite(fishId, change);
        onHook?.Invoke();
        InGameStateCtrl.SETCurrent = STATE_INGAME.Landing;
        game.Until(() => Catch.Node.Active);
    }

    /// <summary>The line snaps; until the pop-up can be answered.</summary>
    public static void Lose(this Session game, string fishId, Action<ResData_TryFish>? change = null)
    {
        game.GetBite(fishId, change);
        game.Until(() =>
        {
            EquipInfo.m_fCurTensCalc = EquipInfo.m_fTensCount * 2;
            EquipInfo.m_fOverTensTime = 1;
            return Session.Match == STATE_INGAME.LineBreaking;
        });
        game.Until(() => Loss.Running && !ViewMask.IsLock);
    }

    static void GetBite(this Session game, string fishId, Action<ResData_TryFish>? change)
    {
        game.ThrowAfter(AimSeconds);
        game.Until(() => Session.Match == STATE_INGAME.Waiting);
        var reply = UserInfo.m_lastFishRes!;
        (reply.m_strFishID, reply.m_iFishGrade, reply.m_strDropItemID) = (fishId, 3, "");
        reply.m_fFishLength = reply.m_fFishLengthForHP = GameData.GetFish(fishId).m_fGrade3;
        change?.Invoke(reply);
        game.Until(() => Session.Match == STATE_INGAME.Braking);
    }
}
