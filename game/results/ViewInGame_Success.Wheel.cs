// Now and then, as often as the publisher says, the lucky wheel follows a catch.
public partial class ViewInGame_Success
{
    const float WheelDelay = 2;

    void ShowLuckDrawPanel()
    {
        if (LuckDrawData.IsDueAfterCatch() && !TUI_WorldSphere.sm_bTutorial)
            StartRoutine(OpenLuckDrawPanel());
    }

    /// <summary>It waits its turn behind the reveal and what the fish has brought.</summary>
    Steps OpenLuckDrawPanel()
    {
        yield return Seconds(WheelDelay);
        yield return Until(() => !ViewMask.IsLock && !m_bDropOpen && OpenPopups.Top == null);
        if (InGameUICtrl.InGameAction._bActiveOnSuccess)
            SingleView<ViewTiny_LuckyDraw>.Instance.Show();
    }
}
