namespace Workshop.Fish;

public sealed class Mouth
{
    public float Length { get; set; } = 0.06f;
    public float At { get; set; } = 0.56f;
    /// <summary>Above 0 the corners rise.</summary>
    public float Smile { get; set; } = 0.35f;
    public float Open { get; set; }
    public int Teeth { get; set; }
    public float Lips { get; set; }
    public string Lip { get; set; } = "belly";
    /// <summary>Animals seen from above or in front carry the smile on the back, at this t.</summary>
    public float? OnBack { get; set; }
}
