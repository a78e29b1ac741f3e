/// <summary>
/// On opening, the notice records the challenge opening through User and sets the player's
/// challenge reset date from VemuUtil's date text.
/// </summary>
public class ViewTiny_ChallengeOpen : OpeningNotice
{
    public static ViewTiny_ChallengeOpen Instance => SingleView<ViewTiny_ChallengeOpen>.New;

    protected override int OpenLevel => UserInfo.ChallengeOpenLevel;

    protected override void OnOpened()
    {
        User.ChallengeOpenSave(1, true);
        Player.m_strChallengeResetDate = VemuUtil.SafeDate8Seprate();
    }
}
