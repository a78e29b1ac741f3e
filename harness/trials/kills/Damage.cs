/// <summary>What a bad disk does to a save.</summary>
public static class Damage
{
    /// <summary>Cuts, flips, zeroes or deletes. Plain JSON has no digest, so a flipped digit in it cannot be seen.</summary>
    public static void OneFile(string folder, Random random)
    {
        string[] files = [.. Directory.GetFiles(folder).Where(file => !file.EndsWith(".damaged") && !file.EndsWith(".tmp")).Order()];
        string file = files[random.Next(files.Length)];
        byte[] bytes = File.ReadAllBytes(file);
        int at = random.Next(bytes.Length);
        int harm = bytes is [] or [(byte)'{', ..] ? 0 : random.Next(file.EndsWith(FileSet.Pending) ? 3 : 4);
        if (harm == 0)
            bytes = bytes[..at];
        else if (harm == 1)
            bytes[at] ^= (byte)random.Next(1, 256);
        else
            Array.Clear(bytes, at, bytes.Length - at);
        File.WriteAllBytes(file, bytes);
        if (harm == 3)
            File.Delete(file);
    }
}
