// What a publisher adds: its channel, its help line and its pages. A row that would be empty stays away.
public partial class ViewTiny_Setting
{
    const string PrivacyPage = "/proto/zib-privacy.html", AgreementPage = "/proto/zib.html";

    public Node m_goChannel, m_tmTel, m_goLinks;
    public Label m_lblChannelId, m_lblCSPhone;
    public OnclickEnhance m_btnMoreGames, m_btnPrivacy, m_btnUser;

    void ShowPublisher()
    {
        m_goChannel.Active = BuildManager.GetChannelId() != BuildManager.NoChannelId;
        m_lblChannelId.Text = $"{BuildManager.GetChannelId()}";

        // The help line speaks Chinese only.
        m_lblCSPhone.Text = User.m_strCSTelephone;
        m_tmTel.Active = m_lblCSPhone.Text != "" && LocalizationFish.IsChinese && !FishAdHelper.instance.needHideTelNumber;

        // A build for China Telecom alone leads to that carrier's other games. The row has room for that or for the logout.
        m_btnMoreGames.Node.Active = Phone.IsThere && SinglePay.Instance.IsTel && BetaMode.SDKMode == eSDKMode.C_One && !m_logoutBtn.Node.Active;
        m_btnMoreGames.onClick = _ => SDK.Android.AndroidPaymentTelecomPlugin?.moreGame();

        string host = Edition.Current.addresses.pages;
        m_btnPrivacy.Node.Active = m_btnUser.Node.Active = host != "";
        m_btnPrivacy.onClick = _ => OpenPage(host + PrivacyPage, "PrivacyPolicyOnClick");
        m_btnUser.onClick = _ => OpenPage(host + AgreementPage, "UserProtocolOnClick");
        m_goLinks.Active = m_btnPrivacy.Node.Active || m_btnMoreGames.Node.Active || m_logoutBtn.Node.Active;
    }

    static void OpenPage(string address, string note)
    {
        Journal.Write(note);
        Device.OpenPage(address.Contains("://") ? address : "https://" + address);
    }
}
