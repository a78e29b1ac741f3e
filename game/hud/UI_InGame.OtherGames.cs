// The list of the publisher's other games. The aquarium and the map ask as well, so nothing here needs the fishing level.
public sealed partial class UI_InGame
{
    public static bool GameListIsUp => SingleView<ViewTiny_KZGameList>.IsLifeOn(needRunning: true);

    static ViewTiny_KZGameList GameList => SingleView<ViewTiny_KZGameList>.Instance;

    /// <inheritdoc cref="ViewTiny_KZGameList.Init"/>
    public static void ShowKZGameList(int type, int over = 0)
    {
        if (ViewTiny_KZGameList.IsOffered)
            GameList.Init(type, over);
    }

    public static void HideKZGameList()
    {
        if (GameListIsUp)
            GameList.CloseUI();
    }

    public static void HideKZGameListOneTween()
    {
        if (GameListIsUp)
            GameList.CloseOneTween();
    }

    static Steps GoKZGameList() => PreStart.WaitNet(() => ShowKZGameList(ViewTiny_KZGameList.Sheet), LeaveSeconds);
}
