/// <summary>The reindeer that the reel is at Christmas. Pressed, its eyes light up and its nose glows.</summary>
public sealed class ReelFace : Component
{
    public Picture m_sprReelIcon, m_sprEarLeft, m_sprEarRight, m_sprEyesLeft, m_sprEyesRight, m_sprNose, m_sprNoseRed, m_sprCap;
    /// <summary>Its knob would circle round the head.</summary>
    public Node m_spriteReelHandle;

    public void Wear(Texture head, ThemeModel model)
    {
        m_sprReelIcon.Texture = head;
        m_sprEarLeft.Texture = m_sprEarRight.Texture = model.EarleftTexture;
        (m_sprNose.Texture, m_sprNoseRed.Texture, m_sprCap.Texture) = (model.NoseTexture, model.NoseRedTexture, model.CapTexture);
        ShowPress(false, model);
        Show(true);
    }

    public void Show(bool worn) => (Node.Active, m_spriteReelHandle.Active) = (worn, !worn);

    public void ShowPress(bool pressed, ThemeModel model)
    {
        m_sprEyesLeft.Texture = m_sprEyesRight.Texture = pressed ? model.LightEyesleftTexuture : model.EyesleftTexture;
        m_sprEyesLeft.Node.Scale = new(pressed ? -1 : 1, 1, 1);
        m_sprEyesRight.Node.Scale = new(pressed ? 1 : -1, 1, 1);
        m_sprNoseRed.Node.Active = pressed;
    }
}
