/// <summary>The light of a tank, and the colour of its distance.</summary>
public sealed record Data_AquaEffect(Colour m_environ, Colour m_dimColor);

/// <summary>The light of each tank, by the id of its first size.</summary>
public static class Manager_AquaSceneData
{
    public static readonly Dictionary<string, Data_AquaEffect> DicAquaEffect = new()
    {
        ["Aq_0001_01"] = new(Colour.Hex(0x646478), Colour.Hex(0x2F5DBD)),
        ["Aq_0002_01"] = new(Colour.Hex(0x646478), Colour.Hex(0x2F5DBD)),
        ["Aq_0003_01"] = new(Colour.Hex(0x647864), Colour.Hex(0x1FB98A)),
        ["Aq_0004_01"] = new(Colour.Hex(0x647864), Colour.Hex(0x1FC88A)),
        ["Aq_0005_01"] = new(Colour.Hex(0x50506E), Colour.Hex(0x2F5DBD)),
        ["Aq_0006_01"] = new(Colour.Hex(0x505078), Colour.Hex(0x2F5DBD)),
        ["Aq_0007_01"] = new(Colour.Hex(0x647864), Colour.Hex(0x1FB98A)),
    };
}
