/*
 * Splits a shader's text into its settings and the two GLSL sources that ShaderProgram compiles.
 * The constructor goes through the lines once: before the first section marker each is a setting,
 * a comment or blank, and after it each is copied to the current section. A setting that is left
 * out keeps its property's default.
 */
using System.Text;

namespace Platform;

/// <summary>
/// Off must stay first, for the property Blending has no initialiser and starts at 0. The names are
/// also the words that "#blend" accepts, in any case.
/// </summary>
public enum Blending { Off, Alpha, Additive, Premultiplied }

/// <summary>
/// Write must stay first for the same reason: it is the default.
/// </summary>
public enum DepthUse { Write, Test, Off }

/// <summary>A shader file: settings such as "#blend alpha", then the sections "#vertex" and "#fragment".</summary>
public sealed class ShaderSource
{
    const string Version = "#version 330\n";

    /// <exception cref="FormatException">A setting is unknown or a section is missing.</exception>
    public ShaderSource(string text)
    {
        StringBuilder vertex = new(), fragment = new();
        StringBuilder? section = null;
        foreach (string line in text.Split('\n', StringSplitOptions.TrimEntries))
        {
            if (line is "#vertex" or "#fragment")
                section = line == "#vertex" ? vertex : fragment;
            else if (section is not null)
                section.Append(line).Append('\n');
            else if (line != "" && !line.StartsWith("//"))
                ReadSetting(line);
        }
        if (vertex.Length == 0 || fragment.Length == 0)
            throw new FormatException("a shader needs the sections #vertex and #fragment");
        Vertex = Version + vertex;
        Fragment = Version + fragment;
    }

    public string Vertex { get; }
    public string Fragment { get; }
    public int Queue { get; private set; } = Drawable.Opaque;
    public Blending Blending { get; private set; }
    public DepthUse Depth { get; private set; }
    public bool Culls { get; private set; } = true;

    void ReadSetting(string line)
    {
        // "#queue 3000 // late" becomes the words #queue and 3000. A known setting whose word does
        // not parse ends in the exception below.
        switch (line.Split("//")[0].Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            case ["#queue", var word] when int.TryParse(word, out int queue):
                Queue = queue;
                break;
            case ["#blend", var word] when Enum.TryParse(word, ignoreCase: true, out Blending blending):
                Blending = blending;
                break;
            case ["#depth", var word] when Enum.TryParse(word, ignoreCase: true, out DepthUse depth):
                Depth = depth;
                break;
            case ["#cull", "off"]:
                Culls = false;
                break;
            default:
                throw new FormatException($"\"{line}\" is no setting of a shader");
        }
    }
}
