/// <summary>Shows, moves and hides the effects of a match.</summary>
public sealed class ParticleEffManager : Component
{
    /// <summary>
    /// Each node must bear the name of a ParticleEffType value, as OnCreated parses it.
    /// </summary>
    public Node[] Effects = [];

    /// <summary>
    /// Indexed by the enum's value, which runs from 0 without gaps; a type that has no node in
    /// Effects stays null.
    /// </summary>
    readonly Node[] m_DicEffect = new Node[Enum.GetValues<ParticleEffType>().Length];
    /// <summary>
    /// The pending HideWhenDone of each type, or null once StopEffect has hidden it at once.
    /// </summary>
    readonly Routine?[] _endings = new Routine?[Enum.GetValues<ParticleEffType>().Length];

    protected override void OnCreated()
    {
        // Enum.Parse throws on a name that is no effect type, and of two nodes with the same name
        // the later one wins.
        foreach (var effect in Effects)
            m_DicEffect[(int)Enum.Parse<ParticleEffType>(effect.Name)] = effect;
    }

    public Node GetEffect(ParticleEffType type) => m_DicEffect[(int)type];

    public void TryShowEffect(ParticleEffType type, float x, float y, float z) => TryShowEffect(type, new Vector3(x, y, z));

    /// <summary>A splash begins anew, a wake that shows already only moves, and the others are left as they are.</summary>
    public void TryShowEffect(ParticleEffType type, Vector3 position)
    {
        var effect = GetEffect(type);
        // Switching the node off here and on again below is what restarts a splash that still
        // shows; it also cancels a pending ending.
        if (type is ParticleEffType.FallInWater or ParticleEffType.Jump)
            StopEffect(type);
        else if (effect.Active && type is not (ParticleEffType.MoveHor or ParticleEffType.SmallMoveHor))
            return;
        effect.WorldPosition = position;
        effect.Active = true;
    }

    public void MoveEffect(ParticleEffType type, float x, float y, float z) => MoveEffect(type, new Vector3(x, y, z));
    public void MoveEffect(ParticleEffType type, Vector3 position) => GetEffect(type).WorldPosition = position;

    /// <param name="waitDone">Hide it only when its last particle has died.</param>
    public void StopEffect(ParticleEffType type, bool waitDone = false)
    {
        // An ending left running from an earlier stop could hide the effect after it has been
        // shown anew.
        StopRoutine(_endings[(int)type]);
        _endings[(int)type] = null;
        if (waitDone)
            _endings[(int)type] = StartRoutine(HideWhenDone(GetEffect(type)));
        else
            GetEffect(type).Active = false;
    }

    public void StopAll()
    {
        for (int type = 0; type < m_DicEffect.Length; type++)
            StopEffect((ParticleEffType)type);
    }

    static Steps HideWhenDone(Node effect)
    {
        var particles = effect.GetBelow<ParticleEmitter>(inactiveToo: true);
        // Lets one frame pass before the first check, and ends early if the effect is hidden
        // meanwhile.
        do
            yield return NextFrame;
        while (effect.Active && particles.IsPlaying);
        effect.Active = false;
    }
}
