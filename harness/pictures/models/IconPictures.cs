using Workshop;
using Workshop.Fish;
using Workshop.Things;

/// <summary>Draws the icon of every look into content/icons, where it is committed: a build has no window to draw in.</summary>
static class IconPictures
{
    const int ItemSize = 160, FishSize = 256, ItemPhoto = 4 * ItemSize, FishPhoto = 3 * FishSize;

    [PictureScene("icons", EveryLanguage = false, OnDemand = true)]
    static void Draw(Studio _)
    {
        using (var table = new Turntable(ItemPhoto, ItemPhoto))
            foreach (string file in House.Files(Tackle.Looks, "*.json"))
                Save(Item(table, file), Icons.Items, file);
        using (var table = new Turntable(FishPhoto, FishPhoto))
            foreach (string file in House.Files(FishBundles.Looks, "Fish_*.json"))
                Save(Fish(table, file), Icons.Fishes, file);
    }

    /// <summary>At rest, its best side to the viewer, its nose a little towards him.</summary>
    public static void Portray(Turntable table, Node template, float share, float noseUp = 0)
    {
        var fish = table.Show(template);
        fish.Rotation = Turn.Of(0, 0, noseUp) * Turn.Of(0, 110, 0);
        fish.Get<FishBody>().ShowsBestSide = true;
        fish.Get<ClipPlayer>().Play("idle");
        table.Frame(share);
    }

    static Texture Item(Turntable table, string file)
    {
        var thing = table.Show(ThingIcon.Build(file));
        var photo = table.Shoot();
        foreach (var renderer in thing.AllBelow<MeshRenderer>())
            renderer.Material.Set("glowOnly", 1f);
        return Darkroom.Develop(photo, table.Shoot(), ItemSize);
    }

    static Texture Fish(Turntable table, string file)
    {
        var template = FishModel.Build("Fish", file).Fine;
        // A slender fish fills more of a square when it swims upwards.
        var mesh = template.GetBelow<FishRenderer>(inactiveToo: true).Mesh!;
        var size = mesh.High - mesh.Low;
        Portray(table, template, 0.93f, noseUp: 30 * Maths.Share(0.55f, 0.25f, Math.Max(size.X, size.Y) / size.Z));
        return Darkroom.Develop(table.Shoot(), null, FishSize);
    }

    static void Save(Texture icon, string folder, string look) =>
        PictureFile.Write(icon, House.At($"{folder}/{Path.GetFileNameWithoutExtension(look)}.png"), small: true);
}
