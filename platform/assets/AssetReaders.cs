namespace Platform;

/// <summary>What a file of the package becomes, by its extension: an Asset, a text or a template on the shelf.</summary>
static class AssetReaders
{
    public static object Read(string file) => Path.GetExtension(file) switch
    {
        ".txt" or ".json" => File.ReadAllText(file),
        ".tex" => Texture.Read(file),
        ".xml" => ViewReader.ReadTemplate(file),
        ".model" => ModelFile.Read(file),
        ".glsl" => new Shader(new ShaderSource(File.ReadAllText(file))),
        ".ogg" => SoundClip.Read(file),
        ".ttf" => new Font(file),
        ".atlas" => Atlas.Read(file),
        var other => throw new InvalidDataException($"nothing reads {other} files"),
    };
}
