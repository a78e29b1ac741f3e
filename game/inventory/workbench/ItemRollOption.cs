/// <summary>One option of the refit: it can be locked, or roll like a slot machine's reel.</summary>
public class ItemRollOption : Component
{
    const float PassSeconds = 0.11f, SettleSeconds = 0.3f;

    public Sprite m_sprRow;
    public Panel m_panel;
    /// <summary>The strip that rolls: the real option, below it those that pass, and last the old one.</summary>
    public Node m_tmRollOption;
    public Label m_lblRealOption;
    public Label[] m_listRollRodOption = [];
    public OnclickEnhance m_btnLock, m_btnUnlock;
    public Node m_goLock, m_goCrab;

    public bool Locked { get; private set; }

    public void Fill(string text, Colour colour)
    {
        m_lblRealOption.Text = text;
        foreach (var label in m_listRollRodOption.Append(m_lblRealOption))
            label.Colour = colour;
    }

    public void _SetBapBtnState(bool locked)
    {
        Locked = locked;
        m_sprRow.SpriteName = locked ? "parts/row-selected" : "parts/row";
        m_btnLock.Node.Active = !locked;
        m_btnUnlock.Node.Active = locked;
    }

    /// <param name="byCrab">Every second lock is a crab.</param>
    public void ShowHolder(bool byCrab)
    {
        m_goLock.Active = Locked && !byCrab;
        m_goCrab.Active = Locked && byCrab;
    }

    /// <param name="others">What may pass before the new option.</param>
    /// <param name="clicks">Lines that roll together leave the sound to one of them.</param>
    public Routine PlayRollAnima(string text, List<string> others, bool clicks)
    {
        foreach (var label in m_listRollRodOption[..^1])
        {
            int pick = Chance.Range(0, others.Count);
            label.Text = others[pick];
            others.RemoveAt(pick);
        }
        m_listRollRodOption[^1].Text = m_lblRealOption.Text;
        m_lblRealOption.Text = text;
        return StartRoutine(_RandomAttr(clicks));
    }

    Steps _RandomAttr(bool clicks)
    {
        m_tmRollOption.Position = -m_listRollRodOption[^1].Node.Position;
        for (int i = m_listRollRodOption.Length - 2; i >= 0; i--)
        {
            yield return m_tmRollOption.MoveTo(-m_listRollRodOption[i].Node.Position, PassSeconds).With(Ease.Linear);
            if (clicks)
                VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.RandomAttr);
        }
        yield return m_tmRollOption.MoveTo(Vector3.Zero, SettleSeconds).With(Ease.OutBack);
    }
}
