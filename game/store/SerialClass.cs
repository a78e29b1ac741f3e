/// <summary>How a gold or jewel reward flies in.</summary>
public class SerialClass
{
    /// <summary>Seconds that the picture hangs before it flies.</summary>
    public float Remain_Time;
    public bool ParticleEff1_Active = true;
    public bool ParticleEff2_Active = true;
}
