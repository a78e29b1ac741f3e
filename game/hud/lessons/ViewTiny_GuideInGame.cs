/// <summary>Once, a copy of the rod's cell shines through the dark and shows the way into the bag. Nothing else closes it.</summary>
public class ViewTiny_GuideInGame : IView_Tiny
{
    public static ViewTiny_GuideInGame Instance;

    public OnclickEnhance m_btnCell { get; private set; }
    public override ClickDad EnterButton => m_btnCell;

    /// <param name="tm">The copy takes its place in the tray, which is on the screen even when the tray is folded away.</param>
    public void SetGo(Node go, Node tm)
    {
        var copy = go.Copy(mPanel.Node);
        copy.Position = tm.Position;
        m_btnCell = OnclickEnhance.Get(copy);
        m_btnCell.onClick = _ =>
        {
            Close();
            InGameUICtrl.InGameAction._OnInGameAction(InGameActionEntry.EntryBag);
        };
    }

    public void Show()
    {
        In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
    }

    public void Close()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        Out();
    }

    public override void Out()
    {
        base.Out();
        Player.m_bFirstShowGuideInGame = true;
    }

    public override void OnTinyEscape() { }

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
    }
}
