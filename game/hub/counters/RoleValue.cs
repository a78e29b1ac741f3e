/// <summary>A counter. Any view may carry one: while it is shown, <see cref="RoleValueCtrl"/> writes the player's value into it.</summary>
public abstract class RoleValue : Component
{
    public OnclickEnhance m_btnToEvt;
    /// <summary>What swells when a coin arrives.</summary>
    public Node m_tmContent;
    public Label m_lblContent;
    public Node m_tmParticlePoint;

    Label shadow;

    protected override void OnCreated()
    {
        if (m_btnToEvt != null)
            m_btnToEvt.onClick = OnBtnEvt;
    }

    /// <summary>
    /// Signing on also calls ChangeValue, so a counter is up to date as soon as it is shown. The
    /// keeper has to exist by then.
    /// </summary>
    protected override void OnEnabled() => RoleValueCtrl.Instance.Avtive(this);

    protected override void OnDisabled()
    {
        // On quitting, the keeper may be gone before its counters.
        if (!Stage.Quitting)
            RoleValueCtrl.Instance.InActive(this);
    }

    /// <summary>Shows what the player has now.</summary>
    public abstract void ChangeValue();

    public virtual Vector3 GetParticlePoint() => (m_tmParticlePoint != null ? m_tmParticlePoint : Node).WorldPosition;

    protected static void OpenShop(BuyType type)
    {
        // During the lessons a tap on a counter opens no shop.
        if (!TUI_WorldSphere.sm_bTutorial)
            UIBuyManager.Instance.ShowChargeUI(type);
    }

    protected virtual void OnBtnEvt(Node go) { }

    protected void Show(string text)
    {
        // A refresh that changes nothing ends here, so the number pulses only when its text
        // differs.
        if (m_lblContent == null || m_lblContent.Text == text)
            return;
        // Has to be read before the new text goes in. The first value appears without a pulse.
        bool first = m_lblContent.Text == "";
        m_lblContent.Text = text;
        if (m_lblContent.ActiveAndEnabled && !first)
            Pulse();
    }

    static Label CreateInActiveShadow(Node source) => source.Copy(source.Parent).Get<Label>();

    void Pulse()
    {
        var number = m_lblContent.Node;
        // Made at the first pulse and then reused, as a sibling of the number.
        if (shadow == null)
            shadow = CreateInActiveShadow(number);
        shadow.Text = m_lblContent.Text;
        shadow.Alpha = 1;
        shadow.Node.Scale = Vector3.One;
        // Stops what is left of the last pulse when changes follow within 0.3 seconds. The fade
        // runs on the label and the growth on its node, so both need it.
        Tween.KillAll(shadow);
        Tween.KillAll(shadow.Node);
        shadow.FadeTo(0, 0.3f);
        shadow.Node.ScaleTo(1.2f, 0.3f);
        Tween.Sequence(number.ScaleTo(1.1f, 0.25f), number.ScaleTo(1, 0.2f));
    }
}
