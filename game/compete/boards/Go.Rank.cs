public static partial class Go
{
    /// <summary>One entry of a leaderboard, and the records of that service.</summary>
    public sealed class Rank
    {
        public string? Date;
        public Player PlayerInfo = new();
        /// <summary>From 1.</summary>
        public int RankIdx;
        /// <summary>Kilograms.</summary>
        public float Weight;

        /// <param name="Best">Heavier than the player's best of that fish so far.</param>
        public sealed record ReqRank(bool Best, string FishID, Rank RankInfo, int UID);

        public sealed record ReqBookRank(string FishID, int UID);

        public class ResBookRank
        {
            /// <summary>The friends.</summary>
            public List<Rank> F = [];
            public Rank Self = new();
            public List<Rank> WTop = [];
        }

        public sealed class ResRankData : ResBookRank
        {
            /// <summary>1: the player has climbed on the world's board.</summary>
            public int S;
            /// <summary>He stands among the top, so nothing follows it.</summary>
            public bool UpTop;
            /// <summary>Those around him.</summary>
            public List<Rank> WNear = [];
        }
    }
}
