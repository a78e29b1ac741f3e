/// <summary>Fetches the list of the publisher's other games, once in a run, and their icons when they are first shown.</summary>
public sealed class NetWorkManage : Component
{
    /// <summary>As many as the panel has room for.</summary>
    const int MostGames = 24;
    const string ListPath = "/hwpn_advert_wechat/advertios";

    public static NetWorkManage Instance;

    public GameListObject gamelist = new();

    readonly Dictionary<string, Texture> icons = [];

    /// <summary>Null unless it has a game to show.</summary>
    public static GameListObject? GetGameList() => Instance != null && Instance.gamelist is { adverts.icon.Count: > 0 } list ? list : null;

    // The service wants the blanks round the id.
    public void RequestGameList() => Web.Get(
        Publisher.Signed(Edition.Current.addresses.crossPromotion, ListPath, Edition.Current.keys.serviceKey, Publisher.Content(("appId", $" {FishTools.gameID} "), ("platform", "0"))),
        On_kz_gamelist_callback);

    /// <param name="show">Not called when there is no picture to be had.</param>
    public void LoadImage(string url, Action<Texture> show)
    {
        if (icons.TryGetValue(url, out var known))
        {
            show(known);
            return;
        }
        Web.GetPicture(url, picture =>
        {
            if (picture == null)
                Journal.Write($"download image [url={Address.ForLog(url)}] error!", Severity.Warning);
            else
                show(icons.TryAdd(url, picture) ? picture : icons[url]);
        });
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstFrame()
    {
        if (Edition.Current is { addresses.crossPromotion: not "", keys.serviceKey: not "" })
            RequestGameList();
    }

    void On_kz_gamelist_callback(bool arrived, string reply)
    {
        if (!arrived)
            Journal.Write("Net error", Severity.Warning);
        else if (RecordJson.Read<GameListObject>(Publisher.FromBase64(reply)) is { } list)
            Take(list);
    }

    void Take(GameListObject list)
    {
        gamelist = list;
        list.adverts?.icon = [.. list.adverts.icon.Take(MostGames)];
        if (list.code != GameListObject.Valid)
            Preferences.Set("LastOrder", "");
        else if (list.adverts is not { open.Count: > 0, icon.Count: > 0 })
            Journal.Write(GetGameList() == null ? "Advert icon为空" : "Advert open为空");
    }
}
