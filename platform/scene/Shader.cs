namespace Platform;

/// <summary>A resource "Shaders/name". It is compiled when it first draws.</summary>
public sealed class Shader(ShaderSource source) : Asset
{
    /// <summary>Stands in for one that is missing or does not compile, in a colour that nobody overlooks.</summary>
    static readonly Shader broken = new(new ShaderSource("""
        #vertex
        in vec3 vertexPosition;
        uniform mat4 mvp;
        void main() { gl_Position = mvp * vec4(vertexPosition, 1.0); }
        #fragment
        out vec4 result;
        void main() { result = vec4(1.0, 0.0, 1.0, 1.0); }
        """));

    ShaderProgram? program;

    public ShaderSource Source => source;
    public int Queue => source.Queue;

    internal ShaderProgram Program
    {
        get
        {
            if (program is { Held: true })
                return program;
            program = ShaderProgram.Compile(this);
            if (program is null)
                Journal.Write($"The shader {Name} does not compile", Severity.Error);
            return program ??= broken.Program;
        }
    }

    internal static Shader Named(string name) => Resources.Load<Shader>("Shaders/" + name) ?? broken;
}
