/// <summary>The small form of pictures, and the check of a downloaded package.</summary>
public class DownloadTests : FreshStage
{
    [Theory]
    [InlineData(255, false, 4)]
    [InlineData(120, false, 8)]
    [InlineData(120, true, 0)]
    public void A_small_picture_reads_back_nearly_and_a_premultiplied_one_exactly(byte alpha, bool premultiplied, int tolerance)
    {
        const int size = 200;
        const byte brightest = 200;
        byte[] pixels = [.. Enumerable.Range(0, size * size).SelectMany(i => new[] { (byte)(i % size * brightest / size), (byte)(i / size * brightest / size), brightest, alpha })];
        string file = Path.Combine(Folder, "picture.tex");
        Texture.WritesSmall = true;
        try { new Texture(size, size, pixels) { Premultiplied = premultiplied }.Write(file); }
        finally { Texture.WritesSmall = false; }
        Assert.InRange(Texture.Read(file).Pixels().Zip(pixels, (read, written) => Math.Abs(read - written)).Max(), 0, tolerance);
    }

    [Fact]
    public void A_changed_or_missing_file_is_named()
    {
        string file = Path.Combine(Directory.CreateDirectory(Folder + "/resources").FullName, "a b.txt");
        File.WriteAllText(file, "eleven byte");
        Assert.Equal("contents", PackageList.Damaged(Folder));
        PackageList.Write(Folder);
        Assert.Null(PackageList.Damaged(Folder));
        File.WriteAllText(file, "eleven bytE");
        Assert.Equal("resources/a b.txt", PackageList.Damaged(Folder));
        File.Delete(file);
        Assert.Equal("resources/a b.txt", PackageList.Damaged(Folder));
    }
}
