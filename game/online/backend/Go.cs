/// <summary>The records that the back end reads. Their names and their order are its own.</summary>
public static partial class Go
{
    public class Player
    {
        public string Avatar = "";
        /// <summary>Records in the fish book.</summary>
        public int BookC;
        public int Level;
        public string Name = "";
        public int UID;
    }

    /// <summary>Asks for a user id, or carries diagnostics.</summary>
    public sealed class RegInfo
    {
        public int ApkVer, ChannelID;
        public string ClientTime = VemuUtil.GetDate8Now();
        public string? ExWhy;
        public string IMEI = "";
        public int Level, PayID;
        public string RealIMEI = "";
        public int UID;
    }

    /// <summary>One step of an offer: 10 shown, 20 buy pressed, 31 paid, 32 given up: the order query has ended without a yes.</summary>
    public sealed class GiftStatis
    {
        public int ChannelID;
        public string ClientTime = VemuUtil.GetDate8Now(), IMEI = "";
        public int Level, PayID;
        public string Place = "";
        public int Process;
        public string ProductID = "", RealIMEI = "";
        public string? SeverTime;
        public int UID;
    }

    public static class DataCollect
    {
        public sealed class PlayerBaseInfo
        {
            public int ApkVer, ChannelID, Level, PayID;
            public long UID;
        }

        public sealed record Login(string ClientTime, PlayerBaseInfo PlayerBase);
        public sealed record Logout(string ClientTime, float OnlineMinutes, PlayerBaseInfo PlayerBase);
        public sealed record DataOfEvt(string ClientTime, string Key, PlayerBaseInfo PlayerBase, string Value);
        public sealed record DataOfLevelUp(string ClientTime, int Level, PlayerBaseInfo PlayerBase);
        public sealed record DataOfEquipChange(string[]? Attrs, string ClientTime, string EquipID, int NowDamage, PlayerBaseInfo PlayerBase, int UpLevel);
        public sealed record DataOfRefit(string[] Attrs, string ClientTime, string EquipID, PlayerBaseInfo PlayerBase, int UpLevel);
        public sealed record MoneyChange(int AddCash, int AddGold, string ClientTime, int NowCash, int NowGold, string UseWhy);
        public sealed record PayLog(string ClientTime, string ProductId, int RMB);

        public sealed class FightingResult
        {
            public int CastingCnt, CatchCnt, DmgNeed, DmgSelf;
            public string Drop = "";
            public float Duration;
            public string FishID = "", GotchTime = VemuUtil.GetDate8Now();
            public bool IsWin;
            public int Level, LoseWhy;
            public float Weight;
        }

        /// <summary>All records of one kind that the back end has not confirmed.</summary>
        public abstract class Batch<T>
        {
            public List<T> List = [];
            public PlayerBaseInfo? PlayerBase;
        }

        public sealed class FightingResultList : Batch<FightingResult>;
        public sealed class MoneyChangeList : Batch<MoneyChange>;
        public sealed class PayLogList : Batch<PayLog>;
    }
}
