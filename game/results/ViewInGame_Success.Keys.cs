// Enter takes the catch, and so does the space bar, once it has been let go after the fight.
public partial class ViewInGame_Success
{
    void ReadKeys()
    {
        if (!(Keys.Pressed(Key.Enter) || Keys.Pressed(Key.Space)) || ViewMask.IsLock || OpenPopups.Top != null)
            return;
        if (m_bDropOpen)
            CollectDrop();
        else
            MainButton.Press(MainButton.Below(Node));
    }
}
