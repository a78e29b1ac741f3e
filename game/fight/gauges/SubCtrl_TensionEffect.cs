/// <summary>The mark of the power zone, which lights up when the float enters it.</summary>
public sealed class SubCtrl_TensionEffect : Component
{
    public ClipPlayer m_animFlash;

    public void BeginPowerZone()
    {
        if (!m_animFlash.Playing)
            m_animFlash.Play();
    }
}
