/// <summary>How one fish fights at a contest place.</summary>
public sealed class ChampionshipFishData(Json.Value row) : MapFishData(row);
