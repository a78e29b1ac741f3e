/// <summary>The screen of the daily quests.</summary>
public class ViewTiny_DailyQuest : GoalScreen
{
    /// <summary>
    /// The fade lasts 0.5 s, but Close comes after 0.15 s, so the panel goes before it is fully
    /// transparent.
    /// </summary>
    const float ExitLock = 0.4f, FadeSeconds = 0.5f, GoneAfter = 0.15f;

    public DailyBoard m_board;

    public static ViewTiny_DailyQuest Instance => SingleView<ViewTiny_DailyQuest>.Instance;

    protected override CurrUIView Mark => CurrUIView.DailyQuest;

    /// <summary>The receipt of a chest is closed first.</summary>
    public override void Exit()
    {
        if (m_board._dailyReward.AwaitsAnswer)
        {
            m_board._dailyReward.Out();
            return;
        }
        // The lock of 0.4 s outlasts the pause of 0.15 s before Close, so a second press cannot
        // start another exit meanwhile.
        ViewMask.LockSecond(ExitLock);
        mPanel.FadeTo(0, FadeSeconds);
        Tween.Pause(this, GoneAfter).Then(Close);
    }

    public void UpdateGift() => m_board.UpdateGift();

    protected override Steps Fill()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        m_board.Open(mPanel.Depth);
        yield break;
    }
}
