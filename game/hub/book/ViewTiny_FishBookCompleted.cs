/// <summary>Cheers a completed page of the fish book, when its turn has come.</summary>
public class ViewTiny_FishBookCompleted : IView_Tiny, QueueTiny
{
    const float InSeconds = 0.55f, GoneAfter = 0.5f;

    public OnclickEnhance m_btnClose, m_btnGoHandBook;
    /// <summary>From either button, but not from the Back key.</summary>
    public ActionDefault? m_delegateClose;

    public ActionDefault? Act_QueueOut { get; set; }

    protected override bool ComesInFront => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnClose.onClick = _ => OnClose();
        m_btnGoHandBook.onClick = _ => OnHandBook();
    }

    /// <summary>
    /// Only hides and queues the view; its entrance is left to Act_QueueIn.
    /// </summary>
    public void specialIn()
    {
        Node.Active = false;
        ViewQueue.Add(this);
    }

    public Steps Act_QueueIn()
    {
        yield return NextFrame;
        m_btnClose.isEnabled = m_btnGoHandBook.isEnabled = false;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.LevelUp);
        yield return ViewEffectCtrl.Show_TinyA1(this, duration: InSeconds);
        // The Back key does not depend on the buttons, which are off during the entrance. If it
        // has closed the view by now, fireworks started here would come after the SpecialOut that
        // stops them.
        if (this == null || !Running)
            yield break;
        RoleValueCtrl.PlayFireWork(true);
        m_btnClose.isEnabled = m_btnGoHandBook.isEnabled = true;
    }

    public void OnClose()
    {
        // Runs before SpecialOut, while the view still stands.
        m_delegateClose?.Invoke();
        SpecialOut();
    }

    public void OnHandBook() => OnClose();

    public void SpecialOut()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        RoleValueCtrl.PlayFireWork(false);
        Out();
        // Called at once, without waiting for the node, which lives 0.5 s longer so that the view
        // can leave the screen.
        Act_QueueOut?.Invoke();
        Node.Destroy(GoneAfter);
    }

    public override void OnTinyEscape() => SpecialOut();
}
