namespace Workshop.Places;

/// <summary>The small pictures of the places for map, fish book and unlock screen. "./pictures postcards" draws them; the build only packs them.</summary>
public static class Postcards
{
    public const string Folder = "content/icons/places";

    public static IEnumerable<Job> Jobs() => House.Files(Folder, "*.jpg").Select(file =>
    {
        string name = "Icon/Place/" + Path.GetFileNameWithoutExtension(file);
        return new Job(name, [file], output =>
        {
            var picture = PictureFile.Read(file);
            new Texture(picture.Width, picture.Height, picture.Pixels()) { Mipmaps = true }.Write(output.Resource(name + ".tex"));
        });
    });
}
