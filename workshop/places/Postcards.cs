namespace Workshop.Places;

/// <summary>The small pictures of the places for map, fish book and unlock screen. "./pictures postcards" draws them; the build only packs them.</summary>
public static class Postcards
{
    public const string Folder = "content/icons/places";

    public static IEnumerable<Job> Jobs() => House.Files(Folder, "*.jpg").Select(file =>
    {
        string name = "Icon/Place/" + Path.GetFileNameWithoutExtension(file);
        return new Job(name, [file, "workshop/places/Postcards.cs", .. Sources.Pictures], output =>
            PictureFile.ReadWithMipmaps(file).Write(output.Resource(name + ".tex")));
    });
}
