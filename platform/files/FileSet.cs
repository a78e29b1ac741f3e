using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Platform;

/// <summary>
/// Text files in one folder that change together or not at all, and of which any one may be damaged without loss.
/// A write first puts all texts into one sealed file; from the moment that has its name, the write counts.
/// Then the files follow one by one, and the sealed file stays as the copy that stands in for a damaged one.
/// </summary>
public sealed class FileSet(string folder)
{
    /// <summary>The sealed file while the others may still be behind it, and its name afterwards.</summary>
    public const string Pending = "all.pending", Copy = "all.copy";
    /// <summary>Follows the name under which a damaged file is kept.</summary>
    const string Damaged = ".damaged";
    const int SealLength = 2 * SHA256.HashSizeInBytes;

    public bool Exists(string name) => File.Exists(PathOf(name));

    public void Delete(string name) => Attempt(name, () => File.Delete(PathOf(name)));

    /// <summary>Throws when nothing was written; the files then are as they were.</summary>
    public void Write(Dictionary<string, string> texts)
    {
        Directory.CreateDirectory(folder);
        string body = JsonSerializer.Serialize(texts);
        SafeFile.Write(PathOf(Pending), Seal(body) + body);
        Attempt(Pending, () => Finish(texts));
    }

    /// <summary>Before reading: finishes a write that was cut short, or takes it back when its sealed file is damaged too.</summary>
    public void Recover() => Attempt(Pending, () =>
    {
        if (!Exists(Pending))
            return;
        // What merely cannot be read throws here, and stays.
        if (Unseal(Pending) is { } texts)
        {
            Finish(texts);
            return;
        }
        Spread(Unseal(Copy) ?? []);
        File.Delete(PathOf(Pending));
    });

    /// <summary>Before anything is written: all that a later reading may need. A copy that cannot be read is put aside if nothing needs it.</summary>
    /// <param name="isWhole">Whether a file may hold this text, or with null be missing. It may also throw to refuse.</param>
    /// <inheritdoc cref="Read" path="/exception"/>
    public void AssureReadable(string[] names, Func<string, string?, bool> isWhole)
    {
        TextOf(Pending);
        foreach (string name in names)
            TextUnlessCopied(name);
        try { TextOf(Copy); }
        catch (UnreadableException) when (Exists(Pending) ? Unseal(Pending) != null : names.All(name => isWhole(name, TextOf(name))))
        {
            if (!Attempt(Copy, () => PutAside(Copy)))
                throw;
        }
    }

    /// <summary>What the reader makes of the file, or of its copy; it throws to refuse a text. None when neither serves.</summary>
    /// <exception cref="UnreadableException">Only a refused text is damage. A file that cannot be read may be whole: without a copy it must not be written over.</exception>
    public T? Read<T>(string name, Func<string, T> reader) where T : class
    {
        // While a write is unfinished (the disk is still full), the files are a mix of two states.
        if (Exists(Pending) && LastWrite() is { } whole)
            return ReadFrom(whole, name, reader);

        T? result = null;
        if (TextUnlessCopied(name) is { } text && !Attempt(name, () => result = reader(text)))
            Attempt(name, () => File.Copy(PathOf(name), PathOf(name + Damaged), overwrite: true));
        return result ?? ReadFrom(Unseal(Copy) ?? [], name, reader);
    }

    T? ReadFrom<T>(Dictionary<string, string> texts, string name, Func<string, T> reader) where T : class
    {
        T? result = null;
        if (texts.TryGetValue(name, out string? text))
            Attempt(name, () => result = reader(text));
        return result;
    }

    void Finish(Dictionary<string, string> texts)
    {
        Spread(texts);
        File.Move(PathOf(Pending), PathOf(Copy), overwrite: true);
    }

    void Spread(Dictionary<string, string> texts)
    {
        foreach (var (name, text) in texts)
            if (!Holds(name, text))
                SafeFile.Write(PathOf(name), text);
    }

    bool Holds(string name, string text)
    {
        try { return TextOf(name) == text; }
        catch (UnreadableException)
        {
            PutAside(name);
            return false;
        }
    }

    void PutAside(string name) => File.Move(PathOf(name), PathOf(name + Damaged), overwrite: true);

    Dictionary<string, string>? LastWrite() => Unseal(Pending) ?? Unseal(Copy);

    Dictionary<string, string>? Unseal(string name)
    {
        Dictionary<string, string>? texts = null;
        if (TextOf(name) is { } text)
            Attempt(name, () =>
            {
                if (text.Length < SealLength || text[..SealLength] != Seal(text[SealLength..]))
                    throw new InvalidDataException("damaged");
                texts = JsonSerializer.Deserialize<Dictionary<string, string>>(text[SealLength..]);
            });
        return texts;
    }

    /// <summary>None also when the file cannot be read, but the last write's copy holds it.</summary>
    string? TextUnlessCopied(string name)
    {
        try { return TextOf(name); }
        // Where the copy cannot be read either, that counts as a no.
        catch (UnreadableException) when (LastWrite()?.ContainsKey(name) == true)
        {
            return null;
        }
    }

    /// <summary>None when there is no such file.</summary>
    string? TextOf(string name)
    {
        try
        {
            // Where the folder is closed, File.Exists would say no; this throws.
            bool isMissing = new FileInfo(PathOf(name)).Attributes == (FileAttributes)(-1);
            return isMissing ? null : File.ReadAllText(PathOf(name));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new UnreadableException(PathOf(name), error);
        }
    }

    static string Seal(string body) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(body)));

    // A name is only ever a name, also when it comes out of a sealed file.
    string PathOf(string name) => Path.Combine(folder, Path.GetFileName(name));

    bool Attempt(string name, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception error)
        {
            Journal.Write($"{PathOf(name)}: {error.Message}", Severity.Warning);
            return false;
        }
    }
}
