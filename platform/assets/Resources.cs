namespace Platform;

/// <summary>What is loaded at once, by a path without extension.</summary>
public static class Resources
{
    const string Folder = "resources/";

    public static bool Has(string path) => Package.Has(Folder + path);

    /// <summary>A template (as Node or as a component of its root), an asset or a text. Null and a warning when it is missing.</summary>
    public static T Load<T>(string path) where T : class => Package.Load<T>(Folder + path);

    /// <summary>An opaque picture that is too large for one frame: it is unpacked in the background, no wider than this, and arrives in a later step.</summary>
    public static void LoadPainting(string path, int widest, Action<Texture?> answer)
    {
        var whole = Load<Texture>(path);
        var work = Window.IsOpen && whole is not null ? Task.Run<Texture?>(() => whole.Unpacked(widest)) : Task.FromResult(whole);
        Errands.After(work, () => answer(work.IsFaulted ? whole : work.Result));
    }

    /// <summary>Unpacks a picture in the background, so that its first drawing is quick. Answers in a later step.</summary>
    public static void Prepare(Texture picture, Action ready) => Errands.After(Window.IsOpen ? Task.Run(picture.Prepare) : Task.CompletedTask, ready);

    /// <summary>The names directly in a folder, in plain character order.</summary>
    public static string[] NamesIn(string folder) => Package.NamesIn(Folder + folder.TrimEnd('/'));

    /// <summary>A living copy of a template; null when the template is missing.</summary>
    public static Node Make(string path, Node? parent = null)
    {
        var template = Load<Node>(path);
        return template == null ? null! : template.Copy(parent);
    }
}
