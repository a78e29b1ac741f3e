/// <summary>Who greets the player at the water, one after the other: the lessons' reward, the welcome, the sign-in. The quests come last.</summary>
public static class Arrival
{
    public static bool IsUndisturbed => !TUI_WorldSphere.sm_bTutorial && InGameUICtrl.InGameAction.IsUndisturbed;

    public static Steps Greet()
    {
        if (TUI_WorldSphere.sm_bTutorial)
            yield break;
        // By the records and not by the way he came, so that a game ended in between still pays.
        bool rewardIsOwed = UserInfo.VeMu_AngerTutOwarida && !UserInfo.VeMu_TutCompleteOwarida;
        if (rewardIsOwed || PreStart.FirstGuide)
        {
            yield return Until(() => IsUndisturbed);
            bool welcomed = false;
            var friend = SingleView<ViewTiny_TutComplete>.Instance;
            friend.m_TutComplete = () => welcomed = true;
            if (rewardIsOwed)
                friend.ShowTutComplete();
            else
                friend.ShowWelcome();
            yield return Until(() => welcomed);
        }
        FishAdHelper.instance.SetGotoMain(isFirst: true);
        while (FishAdHelper.signIsOpen)
            yield return NextFrame;
        ExpValue.AnnounceMadeUp();
        View_Loading.QuestTryShow = true;
    }
}
