using System.Text;

/// <summary>The bundles of "Others/": the texts read at the start and the pictures of a fishing place. Every request is answered, in a later frame.</summary>
public static class OtherBundle
{
    const int LayersOfAPlace = 4;
    /// <summary>A card for each challenge of the scene, and their mirror images.</summary>
    const int LayersOfAChallengeScene = ScenePlaceData.ChallengesInScene + 1;

    static readonly List<Bundle> _list = [];

    // A text that cannot be loaded arrives as null.
    public static void TryGameData(ActionGeneric<string?> act) => LoadText("data", act);
    public static void TryFontData(ActionGeneric<string?> act) => LoadText("font", act);
    public static void Load_BillingPoint(ActionGeneric<string?> act) => LoadText("BillingPoint", act);
    public static void Load_BillingPoint_Ios(ActionGeneric<string?> act) => LoadText("BillingPoint_ios", act);
    public static void TryCDKGameData(ActionGeneric<string?> act) => LoadText("CDK", act);

    // A list of pictures ends before the first one that is missing.
    public static void TryStageBg(int stageIdx, ActionGeneric<Texture[]> act)
    {
        if (TUI_WorldSphere.InContest)
        {
            LoadTextures("co_01", "stage_01", 1, ScenePlaceData.ContestIds.Length + 1, act);
            return;
        }
        bool challenge = TUI_WorldSphere.sm_bChallenge;
        int stage = !challenge ? stageIdx : ViewTiny_ChallengeShow.m_sIPlace < ScenePlaceData.ChallengesInScene ? 1 : 2;
        LoadTextures($"{(challenge ? "ch" : "bg")}_{stage:00}", $"stage_{stage:00}", 1, challenge ? LayersOfAChallengeScene : LayersOfAPlace, act);
    }

    public static void TryWater(int waterIdx, ActionGeneric<Texture[]> act) =>
        LoadTextures($"water_{waterIdx:000}", $"water_{waterIdx:000}", 1, LayersOfAPlace, act);
    public static void TryChristmasActivitiesBg(string FinalCapital, int ResourceCount, ActionGeneric<Texture[]> act) =>
        LoadTextures("CA_" + FinalCapital, FinalCapital, 0, ResourceCount, act);

    /// <summary>The bundle is released when the fishing place is left.</summary>
    public static void AddToCache(Bundle bundle) => _list.Add(bundle);

    public static void ClearOnLeaveScene()
    {
        _list.ForEach(bundle => bundle.Release());
        _list.Clear();
    }

    /// <summary>The template of a model; null when there is none.</summary>
    public static void TryModel_FightingScene(string strBundleName, ActionGeneric<Node?> act) => _Load(strBundleName, bundle => act(bundle?.Main<Node>()));

    /// <summary>The text in bytes that were scrambled with the edition's key; null without a key.</summary>
    public static string? Descramble(byte[] bytes) => Edition.Current.keys.bundleKey is { Length: > 0 } key
        ? Encoding.UTF8.GetString([.. bytes.Select((one, index) => (byte)(one ^ key[index % key.Length]))])
        : null;

    // Fish come through CreateFish, which also releases them.
    public static void _Load(string fileName, Action<Bundle?> actLoad)
    {
        if (!fileName.Contains("fish", StringComparison.OrdinalIgnoreCase))
        {
            Bundle.Load(PathTools.CombinePath("Others", fileName), actLoad);
            return;
        }
        Journal.Write("开始加载鱼了。。。。。", Severity.Error);
        Errands.NextStep(() => actLoad(null));
    }

    static void LoadText(string name, ActionGeneric<string?> act) => _Load(name, bundle => act(bundle?.Main<string>()));

    static void LoadTextures(string name, string prefix, int first, int count, ActionGeneric<Texture[]> act) => _Load(name, bundle =>
    {
        if (bundle == null)
        {
            act([]);
            return;
        }
        AddToCache(bundle);
        var names = Enumerable.Range(first, count).Select(number => $"{prefix}_{number:00}");
        act([.. names.TakeWhile(bundle.Has).Select(bundle.Get<Texture>).TakeWhile(texture => texture != null)]);
    });
}
