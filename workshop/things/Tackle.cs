namespace Workshop.Things;

/// <summary>The templates of everything that one holds or opens, by the beginning of its look's name.</summary>
public static class Tackle
{
    public const string Looks = "content/looks/things";

    static readonly (string Begins, string Folder, Func<string, ThingLook, Node> Build)[] Kinds =
    [
        ("Rod_", "Item/Rod/Model/", RodModel.Build),
        ("Sr_", "Item/Reel/Model/", ThingModel.BuildReel),
        ("Bait_", "Item/Lure/Model/", ThingModel.BuildLure),
        ("Float", "Item/Lure/Model/", ThingModel.BuildLure),
        ("Bead", "Item/Lure/Model/", ThingModel.BuildLure),
        ("Hook", "Item/Lure/Model/", ThingModel.BuildLure),
        ("Chest_", "Item/Chest/Model/", ThingModel.BuildChest),
    ];

    public static IEnumerable<Job> Jobs()
    {
        string[] makers = [.. House.Files("workshop/things", "*.cs"), Sources.Noise, .. Sources.Models, "game/fight/tackle/SpecialData.cs"];
        foreach (var (begins, folder, build) in Kinds)
            foreach (string file in House.Files(Looks, begins + "*.json"))
            {
                string name = Path.GetFileNameWithoutExtension(file);
                yield return new(folder + name, [file, .. makers], output =>
                    output.Model(output.Resource($"{folder}{name}.model"), LookFile.Use(file, () => build(name, ThingLook.Load(file)))));
            }
    }
}
