// The way from the spot to the aquarium.
public sealed partial class ViewInner_InGameAction
{
    public OnclickEnhance m_btnAqua;

    void BindAquarium()
    {
        m_btnAqua.onClick = _ => OnAquaClick();
        SignBadge(NumMarkType.Aquarium, m_btnAqua);
    }

    void OnAquaClick()
    {
        // While _bInAtiveOnPlay is set, a click changes neither the panel nor the marks.
        if (_bInAtiveOnPlay)
            return;
        // Set before CloseFunc, so that the flag already stands while the panel closes.
        InGameCoreCtrl.Instance.m_AquaOut_AnimClose = true;
        CloseFunc();
        MarkMgr.Instance.ShowMarkNew_No(NumMarkType.Aquarium);
        MarkMgr.Instance.m_bShowAquaNew = false;
        Data_AquaCur.Enter(SCENEType.UI_InGame);
    }
}
