// The publisher's list of his other games. The names are the service's; it sends more members than are read.

public sealed class GameListObject
{
    public const int Valid = 101;

    public int code;
    public jsonObject_1? adverts;
}

public sealed class jsonObject_1
{
    /// <summary>The games that are shown.</summary>
    public List<jsonObject_2> icon = [];
    public List<jsonObject_2> open = [];
}

/// <summary>One game.</summary>
public sealed class jsonObject_2
{
    public string gamename = "", iconUrl = "", jumpUrl = "", packagename = "";
}
