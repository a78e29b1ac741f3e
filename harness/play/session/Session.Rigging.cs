// Casts that are not left to chance, for pictures and tests of one moment.
public sealed partial class Session
{
    public static FishCtrl Fish => InGameCoreCtrl.Instance.m_ElementCtrl_Fish;

    /// <summary>A whole cast, and this fish bites.</summary>
    public void Hook(string fishId, int grade = 3)
    {
        ThrowAfter(1);
        Bite(fishId, grade);
    }

    /// <summary>After the throw: waits until this fish is on the hook.</summary>
    public void Bite(string fishId, int grade = 3)
    {
        Until(() => Match == STATE_INGAME.Waiting);
        var reply = UserInfo.m_lastFishRes!;
        (reply.m_strFishID, reply.m_iFishGrade) = (fishId, grade);
        reply.m_fFishLength = reply.m_fFishLengthForHP = GameData.GetFish(fishId)!.m_fGrade1;
        reply.m_fFishWeight = LocalMsg.WeightOf(GameData.GetFish(fishId), reply.m_fFishLength);
        Until(() => Match == STATE_INGAME.Braking);
    }

    /// <summary>Ends the fish's first run, and makes it one that never tires, never takes all the line and jumps only when told to.</summary>
    public void Tame()
    {
        TargetFishInfo.m_fHP = TargetFishInfo.m_fCurHP = FishDefData.fMaxHP;
        TargetFishInfo.m_fJumpOdds = 0;
        TargetFishInfo.m_bAllowFishJump = false;
        Until(() => Fish.m_eFishState == FISH_STATE.RunAway);
        TargetFishInfo.m_fCurRunAwayDist = 0;
        Until(() => Match == STATE_INGAME.Fighting);
        EquipInfo.m_fLineTotalLen = FishDefData.fRunAwayMaxDist;
    }

    /// <summary>Skips the fight: the fish is at the boat at once, and is lifted.</summary>
    public void DrawIn()
    {
        Tame();
        TargetFishInfo.m_fVirDist = FishDefData.LandingDistance / 2;
        Until(() => Match == STATE_INGAME.Landing);
    }
}
