namespace Workshop.Places;

/// <summary>The two kinds of water: a bundle each, with its map of waves.</summary>
public static class Waters
{
    static readonly int[] Seeds = [5, 11];

    public static IEnumerable<Job> Jobs() => Seeds.Select((seed, index) =>
    {
        string name = $"water_{index + 1:000}";
        return new Job(name, ["workshop/places/Waters.cs", "workshop/places/Tiles.cs", Sources.Textures], output =>
        {
            var waves = new Texture(Tiles.WaveSize, Tiles.WaveSize, Tiles.Waves(seed)) { Repeats = true, Mipmaps = true };
            waves.Write(output.InBundle("Others/" + name, name + "_01.tex"));
        });
    });
}
