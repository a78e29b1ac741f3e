/// <summary>What an id such as Aq_0003_02 tells: the tank, and then its size.</summary>
public static class TankId
{
    /// <summary>The last size of every tank holds so many.</summary>
    public const int MostFish = 20;
    const int TankLetters = 7;

    /// <summary>The same for all its sizes.</summary>
    public static string Tank(string id) => VemuUtil.SafeSubstring(id, 0, TankLetters);

    public static bool Same(string one, string other) => Tank(one) == Tank(other);

    /// <summary>The digit that its pictures bear; 0 when there is none.</summary>
    public static int Number(string id) => id.Length >= TankLetters && char.IsAsciiDigit(id[TankLetters - 1]) ? id[TankLetters - 1] - '0' : 0;

    public static string Icon(string id) => $"AquaIcon{Number(id)}";

    public static string Name(string id) => LocalizationFish.Get(Tank(id) + "_01");

    public static bool CanGrow(string id) => UserInfo.AquaData.GetAquaMaxSize(id) < MostFish;

    public static bool HasGrown(string id) => GameData.GetAquarium(id) is { } size && size.m_strAquaBaseID != id;

    /// <summary>"3/12".</summary>
    public static string Fill(string id) => $"{UserInfo.AquaData.FishCount(id)}/{UserInfo.AquaData.GetAquaMaxSize(id)}";

    /// <summary>For lists that sort by name: owned tanks come first.</summary>
    public static string CellName(string id) => (UserInfo.AquaData.IsUserInclude(id) ? "00_" : "01_") + id;
}
