// One store demands a way to close one's account. It wipes the game, so the player gets time to think.
public partial class ViewTiny_Setting
{
    const int SecondsToThink = 30;

    public OnclickEnhance m_logoutBtn;

    /// <summary>
    /// Must run before ShowPublisher, which reads whether this button is active to decide about the
    /// other games and the row of links.
    /// </summary>
    void BindLogout()
    {
        m_logoutBtn.Node.Active = NuSdkManager.Instance.sdkChannelAndroid == NuSdkManager.SDK_CHANNEL_ANDROID.HUAWEI;
        m_logoutBtn.onClick = _ => AskToLogOut();
    }

    static void AskToLogOut()
    {
        Journal.Write("LogoutBtnOnClick");
        var box = ViewTiny_Common.InstantiateIt();
        box.ContentText("_Set_Logout_Ask");
        // Without the close button, the choice is between the two buttons below.
        box.m_btnClose.Node.Active = false;
        box.ShowAquaButtons("_Btn_Cancel", "_Set_Logout_Sure");
        box.m_btnAquaB.Takes = true;
        box.ActAquaJudge = _ => box.Hide();
        box.ActJudge1 = (_, _) =>
        {
            Journal.Write("LogoutComfirmBtn");
            box.Hide();
            PreStart.Instance.ResetAllGameData();
        };
        box.Show();
        // Started once the box is shown. The confirm button belongs to this box, and the count
        // runs beside it.
        UI_Root.Run(CountDown(box.m_btnAquaB));
    }

    static Steps CountDown(OnclickEnhance confirm)
    {
        confirm.isEnabled = false;
        // Counts from 29 down to 0 with a second at each number, which makes 30 seconds before the
        // button is enabled.
        for (int left = SecondsToThink - 1; left >= 0; left--)
        {
            confirm.SetText(LocalizationFish.Get("确定({0}s)", left), fromLocalization: false);
            yield return Seconds(1);
            // Cancel may close the box during the wait. The count then stops instead of writing to
            // a button that is gone.
            if (confirm == null)
                yield break;
        }
        confirm.SetText("_Set_Logout_Sure");
        confirm.isEnabled = true;
    }
}
