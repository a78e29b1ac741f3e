public static partial class Go
{
    /// <summary>The records of the friends' service.</summary>
    public static class Social
    {
        public enum FriendEnergyState { Nil, Sended, GetOk, GetEnd }

        public enum FriendRecommendApplyState { Nil = 11, AlreadySend, IsFriend, WaitAccept }

        /// <param name="Target">The other players, by id; each value is 1.</param>
        public sealed record ReqGoCommon(Player PlayerInfo, Dictionary<string, int>? Target, int UID);

        public sealed class ResGoCommon
        {
            /// <summary>The server's day: a friend's energy is collected once in each.</summary>
            public int EDay;
            /// <summary>1, or what went wrong.</summary>
            public int JudgeState;
            public ResFriendList? MyFriends;
            public int UID;
        }

        public sealed class ResFriendList
        {
            public List<ResFriend>? Friends;
        }

        public sealed class ResFriend
        {
            public const int Applicant = 2, Friend = 5;

            public int GetEnergy;
            public Player? PlayerInfo;
            public int SendEnergy;
            /// <summary>Applicant, friend, or a <see cref="FriendRecommendApplyState"/>.</summary>
            public int State;
        }

        public sealed class FriendItemData : Player
        {
            public FriendEnergyState energyGetState, energySendState;
            /// <summary>His row wears a dot. No reply says so.</summary>
            public bool isNewFriend;
        }

        public sealed class RecommendsItemData : Player
        {
            public FriendRecommendApplyState applyState = FriendRecommendApplyState.Nil;
        }
    }
}
