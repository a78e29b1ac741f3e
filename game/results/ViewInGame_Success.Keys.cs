// Enter takes the catch, and so does the space bar, once it has been let go after the fight.
public partial class ViewInGame_Success
{
    void ReadKeys()
    {
        if (!(Keys.Pressed(Key.Enter) || Keys.Pressed(Key.Space)) || OpenPopups.Top != null)
            return;
        if (!m_bDropOpen)
            MainButton.Press(MainButton.Below(Node));
        else if (!ViewMask.IsLock)
            CollectDrop();
    }
}
