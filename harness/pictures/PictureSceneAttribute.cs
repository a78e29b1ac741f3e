/// <summary>
/// Makes a static method (Studio studio) a scene of ./pictures. It has a process of its own, with the package and a window open,
/// sets up what it wants to show and takes its shots. If it takes none, one is taken when it returns.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PictureSceneAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>Off for catalogues, which look the same in every language.</summary>
    public bool EveryLanguage { get; set; } = true;

    /// <summary>Only drawn when asked for by name: for scenes that write into content/.</summary>
    public bool OnDemand { get; set; }
}
