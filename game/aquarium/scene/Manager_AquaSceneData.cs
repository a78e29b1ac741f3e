/// <summary>The light of a tank.</summary>
public sealed record Data_AquaEffect(Colour m_environ);

/// <summary>The light of each tank, by the id of its first size.</summary>
public static class Manager_AquaSceneData
{
    public static readonly Dictionary<string, Data_AquaEffect> DicAquaEffect = new()
    {
        ["Aq_0001_01"] = new(Colour.Hex(0x646478)),
        ["Aq_0002_01"] = new(Colour.Hex(0x646478)),
        ["Aq_0003_01"] = new(Colour.Hex(0x647864)),
        ["Aq_0004_01"] = new(Colour.Hex(0x647864)),
        ["Aq_0005_01"] = new(Colour.Hex(0x50506E)),
        ["Aq_0006_01"] = new(Colour.Hex(0x505078)),
        ["Aq_0007_01"] = new(Colour.Hex(0x647864)),
    };

    /// <summary>That of the tank in every size; null for an id that names none.</summary>
    public static Data_AquaEffect? LightOf(string tankId) => DicAquaEffect.GetValueOrDefault(TankId.Tank(tankId) + "_01");
}
