using Workshop.Fish;

namespace Workshop;

/// <summary>Two bundles for every model that the fish table names: a fine one, and a coarse one for the tanks.</summary>
public static class FishBundles
{
    public const string Looks = "content/looks/fish";

    /// <summary>Every row of the fish table, with the file of its look: that of its model, else that of its id.</summary>
    public static IEnumerable<(string Id, string Model, string Look)> Rows() => new Csv("content/tables/FishData.csv").Rows.Select(row =>
    {
        string id = row["t2 id"], model = row["t14 model"];
        string look = new[] { model, id }.Select(name => House.At($"{Looks}/{name}.json")).FirstOrDefault(File.Exists)
            ?? throw row.Error($"neither {model} nor {id} has a look in {Looks}");
        return (id, model, look);
    });

    public static IEnumerable<Job> Jobs()
    {
        string[] makers = [.. House.Files("workshop/fish", "*.cs"), Sources.Noise, .. Sources.Models];
        foreach (var (_, model, look) in Rows().DistinctBy(row => row.Model))
        {
            string bundle = CreateFish.BundleOf(model);
            // The screens push models aside that bear the bare name of certain fish; with "_m" none does.
            string[] thing = FishLook.Load(look).Thing is { Length: > 0 } name ? [FishModel.ThingFile(name), .. House.Files("workshop/things", "*.cs")] : [];
            yield return new(bundle, [.. FishLook.Sources(look), .. thing, .. makers], output =>
            {
                var (fine, coarse) = FishModel.Build(model + "_m", look);
                output.Model(output.InBundle(bundle, Bundle.MainName + ".model"), fine);
                output.Model(output.InBundle(CreateFish.TankBundleOf(model), Bundle.MainName + ".model"), coarse);
            });
        }
    }
}
