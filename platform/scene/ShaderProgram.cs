using System.Text.RegularExpressions;
using Raylib_cs;

namespace Platform;

/// <summary>A compiled shader and the values it reads. Each draw sends all of them, so that no material inherits another's.</summary>
sealed unsafe partial class ShaderProgram : GpuMemory
{
    readonly record struct Input(Uniform Name, int Place, ShaderUniformDataType Type, int Count, Func<Vector4>? Common, Vector4[]? CommonRow);

    static readonly Dictionary<string, ShaderUniformDataType> types = new()
    {
        ["float"] = ShaderUniformDataType.Float,
        ["vec2"] = ShaderUniformDataType.Vec2,
        ["vec3"] = ShaderUniformDataType.Vec3,
        ["vec4"] = ShaderUniformDataType.Vec4,
        ["sampler2D"] = ShaderUniformDataType.Sampler2D,
    };

    /// <summary>What a shader gets without asking, unless its material sets a value of that name.</summary>
    static readonly Dictionary<string, Func<Vector4>> common = new()
    {
        ["eye"] = () => new(Gpu.Eye, 1),
        ["coverage"] = () => new(Gpu.Coverage),
        ["time"] = () => new((float)Clock.Time),
        ["sunDirection"] = () => new(Lighting.SunDirection, 0),
        ["sunColour"] = () => new(Lighting.SunColour, 1),
        ["skyColour"] = () => Lighting.SkyColour.ToVector(),
        ["groundColour"] = () => Lighting.GroundColour.ToVector(),
    };

    /// <summary>
    /// The arrays are fetched once and read at each draw, so changes must be written into these
    /// same arrays; a replaced one would go unnoticed.
    /// </summary>
    static readonly Dictionary<string, Vector4[]> commonRows = new()
    {
        ["pointPlaces"] = Lighting.PointPlaces,
        ["pointColours"] = Lighting.PointColours,
    };

    readonly Raylib_cs.Shader shader;
    readonly int projectedPlace, worldPlace;
    readonly Input[] inputs;

    ShaderProgram(Shader owner, Raylib_cs.Shader shader) : base(owner)
    {
        this.shader = shader;
        projectedPlace = Raylib.GetShaderLocation(shader, "mvp");
        worldPlace = Raylib.GetShaderLocation(shader, "matModel");
        // A uniform that the compiler dropped has no place and is left out; one declared in both
        // sections has a single place and is kept once.
        inputs = [.. Declaration().Matches(owner.Source.Vertex + owner.Source.Fragment).SelectMany(InputsOf)
            .Where(input => input.Place >= 0).DistinctBy(input => input.Place)];
    }

    public static ShaderProgram? Compile(Shader owner)
    {
        // On failure raylib may answer with its default shader, so that number counts as a failure
        // too.
        var shader = Raylib.LoadShaderFromMemory(owner.Source.Vertex, owner.Source.Fragment);
        // Kept, for compiling again would cost a frame.
        return shader.Id == 0 || shader.Id == Rlgl.GetShaderIdDefault() ? null : new ShaderProgram(owner, shader) { Kept = true };
    }

    public void Use(Material material, in Matrix4x4 world, in Matrix4x4 projected)
    {
        Rlgl.EnableShader(shader.Id);
        // System.Numerics keeps a translation in the fourth row, raylib in the fourth column.
        Rlgl.SetUniformMatrix(projectedPlace, Matrix4x4.Transpose(projected));
        if (worldPlace >= 0)
            Rlgl.SetUniformMatrix(worldPlace, Matrix4x4.Transpose(world));
        int slot = 0;
        foreach (var input in inputs)
        {
            var value = material.Find(input.Name);
            if (input.Type == ShaderUniformDataType.Sampler2D)
                SendTexture(input, value.Texture, slot++);
            else if ((value.Row ?? input.CommonRow) is { } row)
                SendRow(input, row);
            else
            {
                // Find gives 0 for most missing names, so only Has can tell that from a 0 set on
                // purpose: a material that sets time to 0 gets 0, not the clock.
                var numbers = input.Common is null || material.Has(input.Name) ? value.Numbers : input.Common();
                Rlgl.SetUniform(input.Place, &numbers, (int)input.Type, 1);
            }
        }
        Rlgl.ActiveTextureSlot(0);
    }

    protected override void Unload() => Raylib.UnloadShader(shader);

    static void SendTexture(Input input, Texture? texture, int slot)
    {
        // The slot comes first: a texture that is uploaded just now unbinds the active one.
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture?.Handle.Id ?? Rlgl.GetTextureIdDefault());
        Rlgl.SetUniform(input.Place, &slot, (int)ShaderUniformDataType.Int, 1);
    }

    static void SendRow(Input input, Vector4[] row)
    {
        fixed (Vector4* numbers = row)
            Rlgl.SetUniform(input.Place, numbers, (int)ShaderUniformDataType.Vec4, Math.Min(row.Length, input.Count));
    }

    IEnumerable<Input> InputsOf(Match declaration) => declaration.Groups[2].Value.Split(',').Select(one =>
    {
        // "places[8], tint" gives the counts 8 and 1. A size that is not a plain number becomes
        // int.MaxValue, so that the row's own length decides.
        string[] words = one.Split(['[', ']'], StringSplitOptions.TrimEntries);
        string name = words[0];
        int count = words.Length == 1 ? 1 : int.TryParse(words[1], out int written) ? written : int.MaxValue;
        int place = Raylib.GetShaderLocation(shader, name);
        return new Input(name, place, types[declaration.Groups[1].Value], count, common.GetValueOrDefault(name), commonRows.GetValueOrDefault(name));
    });

    /// <summary>
    /// Indented declarations match too, because ShaderSource trims its lines. A type added here
    /// also needs an entry in types, or InputsOf throws.
    /// </summary>
    [GeneratedRegex(@"^uniform\s+(float|vec[234]|sampler2D)\s+([^;]+);", RegexOptions.Multiline)]
    private static partial Regex Declaration();
}
