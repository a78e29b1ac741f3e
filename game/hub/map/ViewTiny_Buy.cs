/// <summary>The ticket to a place above the player's level. A new one for each use; its opener writes title and text.</summary>
public class ViewTiny_Buy : IView_Tiny
{
    public Label m_lblTitle, m_lblContent, m_lblBtnBuyPrice, m_lblOpenLevel;
    public OnclickEnhance m_btnBuy, m_btnClose;
    public Sprite m_sprBtnBuyIcon, m_sprScene;
    public ActionDefault? ActClose;
    public ActionGeneric<ViewTiny_Buy>? ActJudge;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnClose.onClick = _ => Close();
        m_btnBuy.onClick = _ => ActJudge?.Invoke(this);
    }

    /// <summary>The price is in gold if there is one, else in jewels. The place is the selected one.</summary>
    public void Init(int iGold, int iCash, int level)
    {
        m_sprBtnBuyIcon.SpriteName = iGold < 1 ? PriceTag.Jewels : PriceTag.Gold;
        PriceLabel.Write(m_lblBtnBuyPrice, iGold < 1 ? iCash : iGold, m_sprBtnBuyIcon.SpriteName);
        m_lblOpenLevel.Text = LocalizationFish.Get("_Map_FreeFrom", level);
        m_sprScene.SpriteName = MapInfo.PictureOf(MapInfo.CurPlace);
    }

    public void Show() => PopUp();

    public void Close()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        // It is still there while it fades, and must not sell a second ticket.
        ActJudge = null;
        ActClose?.Invoke();
        ViewEffectCtrl.Close_TinyA1(this);
    }

    public override void OnTinyEscape() => Close();
}
