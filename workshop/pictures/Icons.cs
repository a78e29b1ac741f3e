namespace Workshop;

/// <summary>Packs the icons that "./pictures icons" has drawn. Ids that share a look share its picture.</summary>
public static class Icons
{
    public const string Items = "content/icons/items", Fishes = "content/icons/fish";

    public static IEnumerable<Job> Jobs()
    {
        var items = House.Files(Items, "*.png").Select(file => (Name: Path.GetFileNameWithoutExtension(file), File: file));
        var tanks = new Csv("content/tables/AquariumData.csv").Rows.Select(row => (Name: row["t1 id"], File: House.At($"{Items}/{row["t5 base"]}.png")));
        var fishes = House.Files(Fishes, "*.png").Select(file => (Name: Path.GetFileNameWithoutExtension(file), File: file));
        var guests = FishBundles.Rows().Where(row => row.Id.StartsWith("Fish")).Select(row => (Name: row.Id, File: House.At($"{Fishes}/{row.Model}.png")));
        // Keys and litter too take the hook.
        var catches = FishBundles.Rows().Select(row => row.Id).Concat(fishes.Select(icon => icon.Name)).ToHashSet();
        // A new look has no icon yet, and must bake so that its icon can be drawn. A test misses the icon.
        return items.Concat(tanks).Concat(fishes).Concat(guests).Where(icon => File.Exists(icon.File)).DistinctBy(icon => icon.Name).Select(icon =>
        {
            string path = (icon.Name.StartsWith("Fish") ? "Icon/Fish/" : "Icon/Item/") + icon.Name;
            bool isCatch = catches.Contains(icon.Name);
            // The name tells what is written, so a thing that becomes a catch is packed anew.
            return new Job(isCatch ? path + " and its specimen" : path, [icon.File, "workshop/pictures/Icons.cs", .. Sources.Pictures], output =>
            {
                var picture = PictureFile.ReadWithMipmaps(icon.File);
                picture.Write(output.Resource(path + ".tex"));
                if (isCatch)
                    Trimmed(picture).Write(output.Resource($"Icon/Specimen/{icon.Name}.tex"));
            });
        });
    }

    /// <summary>Without its clear margins, so that an eel and a seahorse each fill the box that they are given.</summary>
    static Texture Trimmed(Texture picture)
    {
        byte[] pixels = picture.Pixels();
        int width = picture.Width;
        int[] seen = [.. Enumerable.Range(0, width * picture.Height).Where(i => pixels[4 * i + 3] > 0)];
        int left = seen.Min(i => i % width), right = seen.Max(i => i % width) + 1;
        int top = seen[0] / width, bottom = seen[^1] / width + 1;
        var rows = Enumerable.Range(top, bottom - top).SelectMany(y => pixels[(4 * (y * width + left))..(4 * (y * width + right))]);
        return new Texture(right - left, bottom - top, [.. rows]) { Mipmaps = true };
    }
}
