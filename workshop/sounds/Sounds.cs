namespace Workshop;

/// <summary>A folder of content/sounds is a bundle, a file a clip.</summary>
public static class Sounds
{
    public static IEnumerable<Job> Jobs() =>
        House.Files("content/sounds", "*.ogg").GroupBy(file => "Sound/" + Path.GetFileName(Path.GetDirectoryName(file))).Select(bundle =>
            new Job(bundle.Key, [.. bundle, "workshop/sounds/Sounds.cs"], output =>
            {
                foreach (string clip in bundle)
                    File.Copy(clip, output.InBundle(bundle.Key, Path.GetFileName(clip)), overwrite: true);
            }));
}
