namespace Platform;

/// <summary>Things that load together in the background: a folder of the package with a main object and further named ones.</summary>
public sealed class Bundle
{
    public const string MainName = "main";

    readonly string folder;
    readonly Asset[] assets;

    Bundle(string name)
    {
        folder = "bundles/" + name;
        Names = Package.NamesIn(folder);
        assets = [.. Names.SelectMany(one => Package.AssetsOf($"{folder}/{one}"))];
    }

    public string[] Names { get; }

    public bool Has(string name) => Names.Contains(name);
    public T Main<T>() where T : class => Get<T>(MainName);
    public T Get<T>(string name) where T : class => Package.Load<T>($"{folder}/{name}");

    /// <summary>Answers once, in a later step: with the bundle, or with null after a logged reason. Without a window always in the next step.</summary>
    public static void Load(string name, Action<Bundle?> answer)
    {
        var bundle = new Bundle(name);
        if (bundle.Names.Length == 0)
        {
            Journal.Write($"The package has no bundle {name}", Severity.Warning);
            Errands.NextStep(() => answer(null));
            return;
        }
        var work = Window.IsOpen ? Task.Run(() => Parallel.ForEach(bundle.assets, asset => asset.Prepare())) : Task.CompletedTask;
        Errands.After(work, () =>
        {
            if (work.Exception is { } error)
                Journal.Write($"Bundle {name} cannot be read: {error.GetBaseException().Message}", Severity.Error);
            answer(work.IsFaulted ? null : bundle);
        });
    }

    /// <summary>Gives back the memory of everything in it.</summary>
    public void Release()
    {
        foreach (var asset in assets)
            asset.Release();
    }
}
