namespace Platform;

/// <summary>
/// The name of a value that a shader reads. Making one from a text is a look-up, comparing two is not:
/// code that runs every frame keeps them, as in <c>static readonly Uniform Blend = "_Blend";</c>
/// </summary>
public readonly struct Uniform
{
    public static readonly Uniform MainTexture = "_MainTex", MainColour = "_Color";

    Uniform(string name) => Name = string.Intern(name);

    public string Name { get; }

    public static implicit operator Uniform(string name) => new(name);

    internal bool Is(Uniform other) => ReferenceEquals(Name, other.Name);
}
