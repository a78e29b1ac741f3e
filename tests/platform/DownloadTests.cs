using System.Text;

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
        string package = Folder + "/package", note = Folder + "/note", file = package + "/resources/a b.txt";
        Directory.CreateDirectory(package + "/resources");
        File.WriteAllText(file, "eleven byte");
        Assert.Equal("contents", PackageList.Damaged(package, note));
        PackageList.Write(package);
        Assert.Null(PackageList.Damaged(package, note));
        File.WriteAllText(file, "eleven bytE");
        Assert.Equal("resources/a b.txt", PackageList.Damaged(package, note));
        File.Delete(file);
        Assert.Equal("resources/a b.txt", PackageList.Damaged(package, note));
    }

    [Fact]
    public void A_package_that_was_sound_is_read_again_only_when_it_looks_different()
    {
        string package = Folder + "/package", note = Folder + "/note", file = package + "/resources/a.txt";
        Directory.CreateDirectory(package + "/resources");
        File.WriteAllText(file, "eleven byte");
        PackageList.Write(package);
        PackageList.Trust(package, note);
        var written = File.GetLastWriteTimeUtc(file);
        File.WriteAllText(file, "eleven bytE");
        File.SetLastWriteTimeUtc(file, written);
        Assert.Null(PackageList.Damaged(package, note));
        File.SetLastWriteTimeUtc(file, written.AddSeconds(1));
        Assert.Equal("resources/a.txt", PackageList.Damaged(package, note));
    }

    /// <summary>Without them a tap on a touchpad is lost there, and nothing else would tell.</summary>
    [Theory]
    [InlineData("osx-arm64")]
    [InlineData("osx-x64")]
    public void The_window_library_of_the_Mac_still_has_the_methods_that_are_overheard(string system)
    {
        var library = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "runtimes", system, "native", "libraylib.dylib")).AsSpan();
        foreach (string method in (string[])["mouseDown", "mouseUp", "mouseMoved"])
            Assert.True(library.IndexOf(Encoding.UTF8.GetBytes($"-[GLFWContentView {method}:]")) > 0, method);
    }
}
