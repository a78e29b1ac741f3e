namespace Platform;

/// <summary>What the game tells the reader of view files. Set it before the first view is loaded.</summary>
public static class Views
{
    /// <summary>The endings that give an attribute a value for one language: size.en="200 40".</summary>
    public static readonly string[] Languages = ["zh", "en", "id"];

    /// <summary>Views that are loaded after a change are read anew.</summary>
    public static string Language
    {
        get;
        set
        {
            if (field != value)
                Package.ForgetTemplates(".xml");
            field = value;
        }
    } = Languages[0];

    /// <summary>The words for a key of the text table, in views and inside sprites.</summary>
    public static Func<string, string> Translate { get; set; } = key => key;

    /// <summary>For looking at a view without its code: it has only the platform's components, and texts marked with ~ are shown.</summary>
    public static bool Preview { get; set; }
}
