using Workshop;

public class BakeryTests : FreshStage
{
    public override void Dispose()
    {
        Package.Open(House.Package);
        base.Dispose();
    }

    [Fact]
    public void The_package_fits_on_a_file_system_that_ignores_case()
    {
        string[] paths = Directory.GetFileSystemEntries(House.Package, "*", SearchOption.AllDirectories);
        Assert.Empty(paths.CountBy(path => path, StringComparer.OrdinalIgnoreCase).Where(spellings => spellings.Value > 1).ToList());
    }

    [Fact]
    public void Only_what_changed_is_made_again_and_what_nobody_makes_is_removed()
    {
        Job Copy(string name) => new(name, [$"{Folder}/{name}"], output => File.Copy($"{Folder}/{name}", output.Resource(name + ".txt"), true));
        int Bake(params Job[] jobs)
        {
            var bakery = new Bakery(Folder + "/package");
            Assert.Empty(bakery.Bake(jobs));
            return bakery.Made;
        }

        File.WriteAllText(Folder + "/a", "one");
        File.WriteAllText(Folder + "/b", "two");
        Assert.Equal(2, Bake(Copy("a"), Copy("b")));
        Assert.Equal(0, Bake(Copy("a"), Copy("b")));
        File.WriteAllText(Folder + "/a", "three");
        Assert.Equal(1, Bake(Copy("a")));
        Assert.Equal(("three", false), (Resources.Load<string>("a"), Resources.Has("b")));
    }

    [Fact]
    public void A_broken_table_fails_every_build_with_file_line_and_reason()
    {
        File.WriteAllText(Folder + "/fish.csv", "id,text\na,\"two\nlines, \"\"quoted\"\"\"\nb\n");
        var job = new Job("table", [Folder + "/fish.csv"], _ => new Csv(Folder + "/fish.csv"));
        for (int i = 0; i < 2; i++)
            Assert.EndsWith("fish.csv:4: 1 cells under 2 columns", Assert.Single(new Bakery(Folder + "/package").Bake([job])));
    }
}
