/// <summary>A field for a gift code, with its button.</summary>
public abstract class GiftCodeEntry : Component
{
    protected const string EmptyInput = "_Friend_Message_34";

    public TextField m_Input;
    public OnclickEnhance m_sure;

    bool boxIsOpen;

    /// <summary>Gives the lines of a gift. The count of a rod or reel is its upgrade, from 1.</summary>
    public static void RewardItem(List<exchangeitem> lines) => FaHuoXiTong.Instance.GetRewardItem(lines);

    protected override void OnCreated()
    {
        m_sure.onClick = _ => Exchange(m_Input.Text);
        m_Input.Submitted += _ => MainButton.Press(m_sure);
    }

    protected abstract void Exchange(string code);

    /// <summary>One box at a time, and none once the entry has gone.</summary>
    protected void PopDiag(string text, bool clearsInput = false)
    {
        if (boxIsOpen || this == null)
            return;
        boxIsOpen = true;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        ViewTiny_Common.InstantiateSimple(text, () =>
        {
            if (clearsInput && this != null)
                m_Input.Text = "";
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
            boxIsOpen = false;
        });
    }
}
