/*
 * Sends logins, logouts, events and level-ups straight through GoUtil.Report, while fights, money
 * changes and payments pass through an Unsent list each. The lists are loaded a step after the
 * first frame and written back on quitting, so unconfirmed records can go out in a later run.
 * Loading sends nothing by itself: old records leave with the next Add made under a user id.
 */
using static Go.DataCollect;

/// <summary>The game's own telemetry. Fights, money and payments are kept until the back end confirms them, also from one launch to the next.</summary>
public sealed class DataCollect : SingletonComponent<DataCollect>
{
    readonly Unsent<FightingResultList, FightingResult> listFr = new("fr", "钓鱼", GoUtil.MostUnsent);
    readonly Unsent<MoneyChangeList, MoneyChange> listMoney = new("money", "货币", GoUtil.MostUnsent);
    /// <summary>
    /// With int.MaxValue no payment is trimmed away, whereas fights and money changes keep only the
    /// newest 100.
    /// </summary>
    readonly Unsent<PayLogList, PayLog> ListPayLog = new("pay", "计费", int.MaxValue);

    public static bool IsWanted => DeZori.V2 && (GoUtil.HasAddress(GoProtocol.dc) || GoUtil.HasAddress(GoProtocol.giftInfo));

    static string Now => VemuUtil.GetDate8Now();
    static PlayerBaseInfo Sender => GoUtil.Get_PlayerBaseInfo();

    protected override void OnFirstFrame() => Errands.NextStep(() =>
    {
        GoUtil.Report("login", new Login(Now, Sender));
        listFr.Load();
        listMoney.Load();
        ListPayLog.Load();
    });

    protected override void OnQuit()
    {
        listFr.Save();
        listMoney.Save();
        ListPayLog.Save();
        // A minute that has begun counts in full: 61 seconds are reported as 2.
        GoUtil.Report("logout", new Logout(Now, (float)Math.Ceiling(Clock.RealTime / 60), Sender));
    }

    public void Evt(string key, string value) => GoUtil.Report("evt", new DataOfEvt(Now, key, Sender, value));
    public void LevelUp() => GoUtil.Report("levelup", new DataOfLevelUp(Now, Sender.Level, Sender));
    public void OnFightingResult(FightingResult record) => listFr.Add(record);
    public void OnPaySuccess(int price, string productId) => ListPayLog.Add(new(Now, productId, price));

    public void OnMoneyChange(int addGold, int addCash, string useWhy)
    {
        GoUtil.Note($"use:{useWhy} addgold:{addGold} addcash:{addCash}");
        // The record takes cash before gold, the reverse of this method's parameters; both are
        // int, so a mix-up would compile.
        listMoney.Add(new(addCash, addGold, Now, Player.m_nJewel, Player.m_nGold, useWhy));
    }

    /// <summary>Before registration it is dropped.</summary>
    public void sendGiftStatis(string productId, string place, int process)
    {
        var record = new Go.GiftStatis
        {
            UID = GoUtil.UID,
            PayID = GoUtil.PAYID,
            Level = Sender.Level,
            ChannelID = BuildManager.GetChannelId(),
            IMEI = Device.InstallId,
            RealIMEI = UserInfo.REALIMEI,
            ProductID = productId,
            Place = place,
            Process = process,
        };
        Errands.NextStep(() =>
        {
            if (GoUtil.REGOK)
                GoUtil.TrySend(new() { code = "giftUp", p = GoProtocol.giftInfo, o = record });
        });
    }

    /// <summary>The records of one kind: each new one takes along all that are not confirmed.</summary>
    /// <param name="subject">For the log.</param>
    sealed class Unsent<TBatch, T>(string code, string subject, int most) where TBatch : Batch<T>, new() where T : class
    {
        readonly TBatch batch = new();
        bool loaded, sending;

        string FileName => $"l_{code}.json";
        string FilePath => UserInfo.SaveRootPath() + FileName;

        public void Add(T record) => Errands.NextStep(() =>
        {
            batch.PlayerBase = Sender;
            batch.List.Add(record);
            // Drops the oldest from the front: 101 records with a limit of 100 lose one, and below
            // the limit Max turns the negative count into 0.
            batch.List.RemoveRange(0, Math.Max(batch.List.Count - most, 0));
            if (GoUtil.REGOK)
                Send();
            else
                GoUtil.Note($"注册未完成,{subject}数据缓存中");
        });

        public void Load()
        {
            loaded = GoUtil.HasAddress(GoProtocol.dc);
            if (!loaded || SafeFile.Read(FilePath) is not { } text)
                return;
            // A file that yields no list is deleted. Older records go in front of those added
            // since the start, so that trimming still hits the oldest first; OfType leaves out
            // nulls.
            if (RecordJson.Read<TBatch>(text)?.List is not { } records)
                new FileSet(UserInfo.SaveRootPath()).Delete(FileName);
            else if (records.Count <= most)
                batch.List.InsertRange(0, records.OfType<T>());
        }

        public void Save()
        {
            try
            {
                // Before Load has run, writing would replace the last run's file with a batch that
                // lacks its records.
                if (loaded)
                    SafeFile.Write(FilePath, RecordJson.Write(batch));
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                GoUtil.Note($"{FileName} is not kept: {error.Message}");
            }
        }

        /// <summary>One request at a time, or the back end would count twice what is under way.</summary>
        void Send()
        {
            if (sending)
                return;
            sending = true;
            // By reference, because two money changes with the same values are equal as records,
            // and confirming one would also remove the other.
            var sent = batch.List.ToHashSet(ReferenceEqualityComparer.Instance);
            GoUtil.Report(code, batch, (ok, _) =>
            {
                GoUtil.Note($"send {code}->{ok}");
                sending = false;
                // Must be found out before the removal. If C joined while A and B were under way,
                // a yes leaves C and sends it, and a no sends all three. With nothing new, a
                // failure waits for the next Add instead of looping.
                bool more = batch.List.Exists(record => !sent.Contains(record));
                if (ok)
                    batch.List.RemoveAll(sent.Contains);
                if (more)
                    Send();
            });
        }
    }
}
