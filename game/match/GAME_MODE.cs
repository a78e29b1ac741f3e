/// <summary>
/// Set through InGameInfo.SetGameMode: reply modes 0 and 2 give Normal, 1 gives Other.
/// </summary>
public enum GAME_MODE { Normal, Other }
