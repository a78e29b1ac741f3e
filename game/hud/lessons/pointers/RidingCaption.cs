/// <summary>Follows the handle of a bar. Its tip stays on the handle, its words stay on the screen.</summary>
public sealed class RidingCaption : Component
{
    public Node m_tip, m_words;
    /// <summary>How far the words may go from the bar's middle.</summary>
    public float m_fReach;

    SubCtrl_BendValue2 bar;

    public void Ride(SubCtrl_BendValue2 along)
    {
        bar = along;
        VeMu_MessageTeachPanelPosition();
    }

    protected override void OnLate()
    {
        if (bar != null)
            VeMu_MessageTeachPanelPosition();
    }

    void VeMu_MessageTeachPanelPosition()
    {
        float x = bar.Handle.Position.X;
        m_tip.Position = m_tip.Position with { X = x };
        m_words.Position = m_words.Position with { X = Math.Clamp(x, -m_fReach, m_fReach) };
    }
}
