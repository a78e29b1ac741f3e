using System.Collections.Concurrent;

namespace Platform;

/// <summary>A shader, a place in the render queue and the values that the shader reads.</summary>
public sealed class Material(string shaderName)
{
    [OutsideSnapshots] static readonly ConcurrentDictionary<string, Uniform> offsets = [];

    /// <summary>A number, vector or colour, a texture, or a row of vectors.</summary>
    internal record struct Value(Uniform Name, Vector4 Numbers, Texture? Texture = null, Vector4[]? Row = null);

    internal readonly List<Value> Values = [];
    Shader? shader;

    /// <summary>Another shader keeps the values and brings its own queue, unless one was set.</summary>
    public string ShaderName
    {
        get;
        set
        {
            field = value;
            shader = null;
        }
    } = shaderName;

    /// <summary>Higher ones are drawn later. Until it is set, the one that the shader asks for.</summary>
    public int Queue
    {
        get => OwnQueue ?? Shader.Queue;
        set => OwnQueue = value;
    }

    public Colour Colour
    {
        get => GetColour(Uniform.MainColour);
        set => Set(Uniform.MainColour, value);
    }

    public Texture? Texture
    {
        get => GetTexture(Uniform.MainTexture);
        set => Set(Uniform.MainTexture, value);
    }

    internal int? OwnQueue { get; set; }
    internal Shader Shader => shader ??= Shader.Named(ShaderName);

    public void Set(Uniform name, float number) => Set(name, new Vector4(number, 0, 0, 0));
    public void Set(Uniform name, Vector2 vector) => Set(name, new Vector4(vector, 0, 0));
    public void Set(Uniform name, Vector3 vector) => Set(name, new Vector4(vector, 0));
    public void Set(Uniform name, Vector4 vector) => Put(new Value(name, vector));
    public void Set(Uniform name, Colour colour) => Set(name, colour.ToVector());
    public void Set(Uniform name, Texture? texture) => Put(new Value(name, default, texture));

    /// <summary>The array itself is kept: what is written into it later is drawn too.</summary>
    public void Set(Uniform name, Vector4[] row) => Put(new Value(name, default, Row: row));

    /// <summary>Shifts a texture; the shader reads it as the texture's name + "_Offset".</summary>
    public void SetOffset(Uniform texture, Vector2 offset) => Set(OffsetOf(texture), offset);
    public Vector2 GetOffset(Uniform texture) => GetVector(OffsetOf(texture)).AsVector2();

    public float GetFloat(Uniform name) => Find(name).Numbers.X;
    public Vector4 GetVector(Uniform name) => Find(name).Numbers;
    public Texture? GetTexture(Uniform name) => Find(name).Texture;
    public Colour GetColour(Uniform name) => Colour.Of(GetVector(name));

    public Material Copy()
    {
        var copy = new Material(ShaderName) { OwnQueue = OwnQueue, shader = shader };
        foreach (var value in Values)
            copy.Values.Add(value with { Row = (Vector4[]?)value.Row?.Clone() });
        return copy;
    }

    internal bool Has(Uniform name) => IndexOf(name) >= 0;

    /// <summary>What was never set is 0, except the main colour, which is white.</summary>
    internal Value Find(Uniform name)
    {
        int index = IndexOf(name);
        return index >= 0 ? Values[index] : new Value(name, name.Is(Uniform.MainColour) ? Vector4.One : default);
    }

    void Put(Value value)
    {
        int index = IndexOf(value.Name);
        if (index >= 0)
            Values[index] = value;
        else
            Values.Add(value);
    }

    int IndexOf(Uniform name)
    {
        for (int i = 0; i < Values.Count; i++)
            if (Values[i].Name.Is(name))
                return i;
        return -1;
    }

    static Uniform OffsetOf(Uniform texture) => offsets.GetOrAdd(texture.Name, static name => name + "_Offset");
}
