// Which fish have a coin ready.
public sealed partial class AquaCoreCtrl
{
    /// <summary>A fish as it was when its tank was loaded.</summary>
    readonly record struct FishState(FishingAquaFish Record, int Hours, bool bCanReward);

    /// <summary>One draw for each whole hour since the longest wait began, among the fish that have waited so long. A fish may win twice.</summary>
    static void PickRewardFish()
    {
        if (Data_AquaCur.Fishes is [] || !UserInfo.AquaData.IsUserInclude(Data_AquaCur.m_strCurAquaID))
            return;
        var states = Data_AquaCur.Fishes.ConvertAll(StateOf);
        NoteVisit();
        var waiting = states.Where(state => !state.bCanReward).OrderByDescending(state => state.Hours).ToList();
        for (int hours = states.Max(state => state.Hours), candidates = 0; hours > 0; hours--)
        {
            while (candidates < waiting.Count && waiting[candidates].Hours >= hours)
                candidates++;
            if (candidates > 0)
                waiting[Chance.Range(0, candidates)].Record.m_bForward = true;
        }
    }

    static FishState StateOf(FishingAquaFish fish)
    {
        fish.m_strUpdateDate = PastDate.Mended(fish.m_strUpdateDate == "" ? fish.m_strStartDate : fish.m_strUpdateDate);
        return new(fish, (int)(VemuUtil.ServerDateTime - VemuUtil.StringToDate(fish.m_strUpdateDate)).TotalHours, fish.m_bForward);
    }

    static void NoteVisit()
    {
        foreach (string tank in UserInfo.AquaData.GetUserAqua())
            Preferences.Set(tank + "randomFish", tank == Data_AquaCur.m_strCurAquaID ? 1 : 0);
        Player.m_strComeAquaTime = VemuUtil.GetDate8Now();
    }
}
