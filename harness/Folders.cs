public static class Folders
{
    /// <summary>Copies all that lies in and below a folder. What is there already is not replaced.</summary>
    public static void Copy(string folder, string into)
    {
        foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(into, Path.GetRelativePath(folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
