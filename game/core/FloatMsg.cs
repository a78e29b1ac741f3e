/// <summary>A line of text that stays as long as its clip lasts. <see cref="VemuUtil.Msg"/> hands it out.</summary>
public sealed class FloatMsg : Component
{
    const float InputLock = 0.2f;

    public ClipPlayer m_animIn;
    public Label m_lblMsg;

    public void Init(string text, Colour colour, int fontSize, ActionDefault? actEnd)
    {
        ViewMask.LockSecond(InputLock);
        (m_lblMsg.Text, m_lblMsg.Colour, m_lblMsg.FontSize) = (text, colour, fontSize);
        Node.Active = true;
        StartRoutine(PreStart.WaitNet(Hide + actEnd, m_animIn.Length()));
    }

    void Hide() => Node.Active = false;
}
