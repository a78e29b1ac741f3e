/*
 * Bakes small packages in a temporary folder and checks what is made again, kept, removed or
 * reported. Most tests hand a few jobs to a new Bakery, then look at its count of jobs run, its
 * errors and the resources in the package. What carries over from one bake to the next is the
 * ledger and the files on disk.
 */
using Workshop;

public class BakeryTests : FreshStage
{
    /// <summary>
    /// A bake leaves its own package open, so the game's package is opened again before the test's
    /// surroundings go.
    /// </summary>
    public override void Dispose()
    {
        Package.Open(House.Package);
        base.Dispose();
    }

    [Fact]
    public void The_package_fits_on_a_file_system_that_ignores_case()
    {
        string[] paths = Directory.GetFileSystemEntries(House.Package, "*", SearchOption.AllDirectories);
        // Groups paths without regard to case; a count above one means two entries that would
        // collide.
        Assert.Empty(paths.CountBy(path => path, StringComparer.OrdinalIgnoreCase).Where(spellings => spellings.Value > 1).ToList());
    }

    [Fact]
    public void Only_what_changed_is_made_again_and_what_nobody_makes_is_removed()
    {
        // The source file is also the job's input, so changing its text changes the stamp.
        // Overwriting is needed because a second run finds the earlier output.
        Job Copy(string name) => new(name, [$"{Folder}/{name}"], output => File.Copy($"{Folder}/{name}", output.Resource(name + ".txt"), true));
        int Bake(params Job[] jobs)
        {
            // A new bakery each time, since one instance remembers the digests of files it has
            // read and would miss a change.
            var bakery = new Bakery(Folder + "/package");
            Assert.Empty(bakery.Bake(jobs));
            return bakery.Made;
        }

        File.WriteAllText(Folder + "/a", "one");
        File.WriteAllText(Folder + "/b", "two");
        Assert.Equal(2, Bake(Copy("a"), Copy("b")));
        Assert.Equal(0, Bake(Copy("a"), Copy("b")));
        File.WriteAllText(Folder + "/a", "three");
        // Job b is no longer listed, so the sweep deletes its file.
        Assert.Equal(1, Bake(Copy("a")));
        Assert.Equal(("three", false), (Resources.Load<string>("a"), Resources.Has("b")));
    }

    sealed class Weight : Component
    {
        public static float Usual;
        /// <summary>
        /// Read when the component is built, so changing the static value changes what a new Weight
        /// looks like.
        /// </summary>
        public float Kilos = Usual;
    }

    [Fact]
    public void A_model_is_made_again_when_a_class_in_it_changes()
    {
        // With no inputs, only the shape of the stored classes can make the stamp differ.
        var job = new Job("model", [], output =>
        {
            var root = ModelFile.NewRoot("thing");
            root.Add(new Weight());
            output.Model(output.Resource("thing.model"), root);
        });
        foreach (var (kilos, made) in new[] { (0, 1), (0, 0), (3, 1), (3, 0) })
        {
            Weight.Usual = kilos;
            var bakery = new Bakery(Folder + "/package");
            Assert.Empty(bakery.Bake([job]));
            Assert.Equal((made, kilos), (bakery.Made, Resources.Load<Weight>("thing").Kilos));
        }
    }

    [Fact]
    public void A_bake_that_is_killed_keeps_what_it_finished_and_makes_anew_what_it_had_begun()
    {
        string package = Folder + "/package", left = Folder + "/ledger-at-the-kill";
        Job Copy(string name, bool killed = false) => new(name, [$"{Folder}/{name}"], output =>
        {
            File.Copy($"{Folder}/{name}", output.Resource(name + ".txt"), true);
            if (killed)
                File.Copy(package + "/ledger", left);
        })
        { Last = killed };

        File.WriteAllText(Folder + "/a", "one");
        File.WriteAllText(Folder + "/b", "two");
        new Bakery(package).Bake([Copy("a")]);
        File.WriteAllText(Folder + "/a", "a change that is taken back");
        new Bakery(package).Bake([Copy("a", killed: true), Copy("b")]);
        File.Copy(left, package + "/ledger", overwrite: true);
        // The input matches the first bake again, and that bake's line is still in the ledger. The
        // later unfinished line must win, or the package would keep the text that was taken back.
        File.WriteAllText(Folder + "/a", "one");

        var bakery = new Bakery(package);
        Assert.Empty(bakery.Bake([Copy("a"), Copy("b")]));
        Assert.Equal(("one", 1), (Resources.Load<string>("a"), bakery.Made));
    }

    [Fact]
    public void A_fingerprint_notices_a_file_that_comes_changes_moves_or_goes()
    {
        string top = Folder + "/content", file = top + "/deep/a", moved = top + "/deep/b";
        Directory.CreateDirectory(top + "/deep");
        Action[] changes =
        [
            () => File.WriteAllText(file, "one"), () => File.SetLastWriteTimeUtc(file, new(2020, 1, 1)),
            () => File.Move(file, moved), () => File.Delete(moved),
        ];
        foreach (var change in changes)
        {
            ulong before = Fingerprint.Of(top);
            // Two readings without a change must agree, or the difference after the change would
            // prove nothing.
            Assert.Equal(before, Fingerprint.Of(top));
            change();
            Assert.NotEqual(before, Fingerprint.Of(top));
        }
    }

    [Fact]
    public void A_broken_table_fails_every_build_with_file_line_and_reason()
    {
        File.WriteAllText(Folder + "/fish.csv", "id,text\na,\"two\nlines, \"\"quoted\"\"\"\nb\n");
        var job = new Job("table", [Folder + "/fish.csv"], _ => new Csv(Folder + "/fish.csv"));
        // The second round shows that a failed job is not recorded as done: it runs and reports
        // again with the input unchanged.
        for (int i = 0; i < 2; i++)
            Assert.EndsWith("fish.csv:4: 1 cells under 2 columns", Assert.Single(new Bakery(Folder + "/package").Bake([job])));
        // Also one that is read to learn which jobs there are.
        var listed = new[] { Folder + "/fish.csv" }.SelectMany(file => new Csv(file).Rows).Select(_ => job);
        // The query is lazy, so the table is read, and fails, only when Bake goes through the
        // jobs.
        Assert.EndsWith("fish.csv:4: 1 cells under 2 columns", Assert.Single(new Bakery(Folder + "/package").Bake(listed)));
    }
}
