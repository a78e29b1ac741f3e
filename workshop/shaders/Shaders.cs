/*
 * Writes each .glsl file out as a resource after two steps: WithIncludes puts the included parts
 * in place of their lines, going into parts of parts, and Checked parses the result, so a shader
 * that does not parse stops here with a ContentError.
 */
using System.Text.RegularExpressions;

namespace Workshop;

/// <summary>A file of content/shaders becomes the resource "Shaders/name", with what it includes written out.</summary>
public static partial class Shaders
{
    const string Folder = "content/shaders";

    public static IEnumerable<Job> Jobs() => House.Files(Folder, "*.glsl").Select(file =>
    {
        string name = "Shaders/" + House.Short(file, Folder);
        return new Job(name, [file, .. House.Files(Folder, "*.inc"), "workshop/shaders/Shaders.cs"], output =>
            File.WriteAllText(output.Resource(name), Checked(file)));
    });

    static string Checked(string file)
    {
        string text = WithIncludes(file);
        // Parsed only to find faults. The line is given as 0, since lines of the joined text need
        // not match those of the file.
        try { _ = new ShaderSource(text); }
        catch (FormatException error) { throw new ContentError(file, 0, error.Message); }
        return text;
    }

    static string WithIncludes(string file) => string.Join('\n', File.ReadLines(file).Select((line, index) =>
    {
        if (Include().Match(line) is not { Success: true } include)
            return line;
        string part = House.At($"{Folder}/{include.Groups[1]}.inc");
        return File.Exists(part) ? WithIncludes(part) : throw new ContentError(file, index + 1, $"there is no {House.Short(part)}");
    }));

    /// <summary>
    /// Only blanks may stand before the word, so an include commented out with // stays as it is.
    /// </summary>
    [GeneratedRegex("^\\s*#include \"(.+)\"")]
    private static partial Regex Include();
}
