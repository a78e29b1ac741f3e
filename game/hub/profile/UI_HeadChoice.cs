/// <summary>The choice of the player's portrait.</summary>
public class UI_HeadChoice : IView_Tiny
{
    /// <summary>The cells. Each is named by its portrait's id and has a child "select".</summary>
    public HitBox[] goItem = [];
    public OnclickEnhance m_btnClose, m_btnSure;
    /// <summary>From either button, but not from the Back key.</summary>
    public ActionGeneric<UI_HeadChoice>? ActChoice;

    /// <summary>
    /// The choice under way. Only Confirm writes it to the settings, so leaving by the close button
    /// or the Back key drops it.
    /// </summary>
    string _strSelectFishName = "";

    public static UI_HeadChoice Instance => (UI_HeadChoice)UI_ViewPool.Instance.GiveTinyUI("HeadChoice");

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        // Tells the listener, but stores nothing.
        m_btnClose.onClick = _ =>
        {
            ActChoice?.Invoke(this);
            Out();
        };
        m_btnSure.onClick = _ => Confirm();
        foreach (var cell in goItem)
            cell.Clicked += () =>
            {
                Select(cell.Node.Name);
                VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.HeadIcon);
            };
    }

    public void show()
    {
        AdjustChildPanelDepth();
        // Starts from the stored portrait, so confirming without a pick saves the same one again.
        Select(UserInfo.SetData.m_strAvatar);
        PopUp();
    }

    public override void Out()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        base.Out();
    }

    /// <summary>
    /// Compares every cell with the id, which clears the former mark along with setting the new
    /// one. An id without a cell leaves none marked.
    /// </summary>
    void Select(string id)
    {
        _strSelectFishName = id;
        foreach (var cell in goItem)
            cell.Node.Find("select").Active = cell.Node.Name == id;
    }

    /// <summary>
    /// The listener runs before the setting changes, so it still reads the old portrait there.
    /// </summary>
    void Confirm()
    {
        ActChoice?.Invoke(this);
        UserInfo.SetData.m_strAvatar = _strSelectFishName;
        UserInfo.SaveNow("Avatar");
        Out();
    }
}
