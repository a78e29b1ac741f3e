// Now and then, as often as the publisher says, the lucky wheel follows a catch.
public partial class ViewInGame_Success
{
    const float WheelDelay = 2;

    /// <summary>It follows the catch that is on show, and has not opened.</summary>
    public bool WheelIsDue { get => field && Node.Active; private set; }

    void ShowLuckDrawPanel()
    {
        WheelIsDue = LuckDrawData.IsDueAfterCatch() && !TUI_WorldSphere.sm_bTutorial;
        if (WheelIsDue)
            StartRoutine(OpenLuckDrawPanel());
    }

    /// <summary>It waits its turn behind the reveal and what the fish has brought.</summary>
    Steps OpenLuckDrawPanel()
    {
        yield return Seconds(WheelDelay);
        yield return Until(() => !ViewMask.IsLock && !m_bDropOpen && OpenPopups.Top == null);
        WheelIsDue = false;
        if (InGameUICtrl.InGameAction._bActiveOnSuccess)
            SingleView<ViewTiny_LuckyDraw>.Instance.Show();
    }
}
