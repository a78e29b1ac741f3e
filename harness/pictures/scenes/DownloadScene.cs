using Workshop;

/// <summary>The download's package is packed smaller than the developers', and nobody may see that: two places and a catch from both.</summary>
static class DownloadScene
{
    public const string Name = "download";

    /// <summary>Differences of colour, of 255, that no eye finds in a picture that moves.</summary>
    const int Unseen = 24;
    /// <summary>The share of pixels that may differ by more. Packing leaves 0.01 %, and a bright rim round all that floats made 0.3 %.</summary>
    const double Spared = 0.0005;

    [PictureScene(Name, EveryLanguage = false, OnDemand = true)]
    static void Compare(Studio studio)
    {
        var own = Draw(House.Package);
        var shipped = Draw(Path.Combine(Shipping.FolderOf(Shipping.Linux), "package"));
        studio.Sheet("", own.Concat(shipped), own.Count);
        foreach (var ((caption, picture), (_, other)) in own.Zip(shipped))
        {
            double share = Difference(picture.Pixels(), other.Pixels());
            Playthrough.Expect(share <= Spared, $"the download to look like the developers' game, not different in {share:0.00%} of {caption}");
        }
    }

    static List<(string Caption, Texture Picture)> Draw(string package)
    {
        Package.Open(package);
        List<(string, Texture)> pictures = [];
        foreach (var (place, fish) in ((string, string?)[])[(MapInfo.Place1_1, null), (MapInfo.Place2_1, "Fish_02_01_14")])
        {
            using var game = Session.Boot("rich", place: place);
            game.Wait(1);
            pictures.Add((place, Window.Capture()));
            if (fish is null)
                continue;
            game.Land(fish);
            game.Wait(1);
            pictures.Add((fish, Window.Capture()));
        }
        return pictures;
    }

    /// <summary>The share of pixels of which any colour differs visibly.</summary>
    static double Difference(byte[] one, byte[] other) =>
        one.Zip(other, (a, b) => Math.Abs(a - b) > Unseen).Chunk(4).Count(pixel => pixel.Contains(true)) * 4.0 / one.Length;
}
