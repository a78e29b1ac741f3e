/// <summary>What a session's game is connected to: partners that answer, or an edition with nobody behind its doors.</summary>
public sealed record Doors(Edition Edition, Partners? Partners = null)
{
    public static implicit operator Doors(Edition edition) => new(edition);
    public static implicit operator Doors(Partners partners) => new(partners.Edition, partners);
}
