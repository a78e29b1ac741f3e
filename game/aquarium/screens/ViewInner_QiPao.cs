/// <summary>A gust of bubbles, in which a fish comes to the glass or leaves it.</summary>
public sealed class ViewInner_QiPao : IViewInner
{
    public ParticleEmitter m_particle;

    public void ShowIt()
    {
        StopRoutines();
        if (!Running)
            In();
        m_particle.Play();
    }

    /// <summary>When the last bubble has gone.</summary>
    public void CloseIt() => StartRoutine(CloseWhenStill());

    Steps CloseWhenStill()
    {
        yield return Until(() => !m_particle.IsPlaying);
        Out();
    }
}
