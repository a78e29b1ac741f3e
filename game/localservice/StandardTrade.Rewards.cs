// Claims of quests and of the fish book. Both decide a frame after the call.
public partial class StandardTrade
{
    /// <summary>
    /// Quests of any other type are reported and described as daily ones.
    /// </summary>
    const int MainQuest = 1;

    /// <summary>Claims a quest, or skips it for jewels. Nothing changes until the caller runs the answer's action.</summary>
    public void Judge_RenwuComplete(ReqData_SomeEvtReward req, ActionGeneric<ResData_SomeEvtRward> func) => StartRoutine(_RenwuComplete(req, func));

    /// <summary>Grants a reward of the fish book, for a fish or for a page, and saves.</summary>
    public void Judge_HandBookComplete(ReqData_HandBookReward req, ActionGeneric<ResData_HandBookReward>? ActComplete, BookRewardType eRewardType) =>
        StartRoutine(_HandBookComplete(req, ActComplete, eRewardType));

    static Steps _RenwuComplete(ReqData_SomeEvtReward req, ActionGeneric<ResData_SomeEvtRward> done)
    {
        yield return NextFrame;
        var res = new ResData_SomeEvtRward();
        // The price is later subtracted from the jewel reward, so a negative one would add jewels:
        // a reward of 10 with a price of -5 would pay 15. Clamping to 0 makes it a plain claim.
        int price = Math.Max(req.m_iCashPrice, 0);
        if (GameData.GetQuest(req.m_strEventID) is { } quest)
        {
            // The balance must cover the full price without help from the quest's own jewels: 20
            // held against a price of 30 fails even if the reward is 50. A price equal to the
            // balance passes, and a price of 0 skips the test.
            res.m_iReturnCode = price > 0 && Player.m_nJewel < price ? (int)TradeResultState.Code_TradeEnoughJewel : TradeAnswer.Success;
            if (!res.IsCodeFail)
            {
                // The rewards are built and granted when the caller runs this action; a refused
                // claim gets no action from here.
                res.ActEvtComplete = () => S_Reward.Judge(QuestRewards(quest, price));
                GoUtil.Money(quest.m_iRewardGold, quest.m_iRewardJewel - price, quest.m_iType == MainQuest ? "MainQuestComplete" : "DailyQuestComplete");
            }
        }
        // The screen marks the quest, runs the action and saves, in whatever order.
        using (UserInfo.OneTrade())
            done(res);
    }

    /// <summary>
    /// The skip price has no charge of its own but is netted into the jewel line. A reward of 5
    /// with a price of 30 gives a line of -25, so dropping that line would make the skip free.
    /// </summary>
    static List<RewardItem> QuestRewards(QuestData quest, int skipPrice)
    {
        string reason = quest.m_iType == MainQuest ? "主线任务" : "每日任务";
        RewardItem Amount(RewardType type, int count) => new() { m_eRewardType = type, m_iCount = count, m_strEvtDesc = reason };
        // Item counts are stored as text, and one that does not parse becomes 0.
        RewardItem Item(string id, string count) => S_Reward.Line(id, int.TryParse(count, out int number) ? number : 0, reason);
        return
        [
            Amount(RewardType.exp, quest.m_iRewardExp),
            Amount(RewardType.gold, quest.m_iRewardGold),
            Amount(RewardType.jewel, quest.m_iRewardJewel - skipPrice),
            Item(quest.m_strRewardItem, quest.m_strRewardItemCount),
            Item(quest.m_strRewardItem1, quest.m_strRewardItemCont1),
        ];
    }

    static Steps _HandBookComplete(ReqData_HandBookReward req, ActionGeneric<ResData_HandBookReward>? done, BookRewardType type)
    {
        yield return NextFrame;
        // Starts as a failure, so an id without a reward is answered with Fail_Data and nothing is
        // granted or noted.
        var res = new ResData_HandBookReward { m_nReturnCode = ResData_HandBookReward.ReturnCode_Fail_Data };
        if (GiftOf(type, req.m_strSubBookFishID) is { } gift)
        {
            // The trade closes at the end of this block, so the callback below runs after it,
            // unlike the quest callback, which runs inside its trade.
            using var trade = UserInfo.OneTrade();
            res = GrantBookReward(gift);
            NoteBookClaim(req);
            // Comes after NoteBookClaim, so that the book is set up again from records that
            // already hold the claim.
            HandBookInfo.Instance.InitHandBookDataInfo();
            UserInfo.SaveNow("BookReward");
        }
        else
            Journal.Write("data == null", Severity.Error);
        done?.Invoke(res);
    }

    /// <summary>
    /// Both kinds of claim pass their id in m_strSubBookFishID, and the type decides which table it
    /// is looked up in. An id without a row gives null.
    /// </summary>
    static stHandBookReward? GiftOf(BookRewardType type, string id) =>
        type == BookRewardType.RT1_SubGrade ? GameData.GetSubGradeBook(id)?.Reward : GameData.GetHandBook(id)?.Reward;

    static ResData_HandBookReward GrantBookReward(stHandBookReward gift)
    {
        // The reward line decides the currency: a gold line of 500 sets m_nAddGold to 500 and
        // m_nAddCash to 0, and an item line leaves both at 0. The UID is looked up before the
        // grant, so it is that of a stack already held; rods, reels and items not yet held give 0.
        var reward = S_Reward.Line(gift.m_strRewardID, gift.m_nRewardCount, "图鉴");
        var res = new ResData_HandBookReward
        {
            m_nReturnCode = TradeAnswer.Success,
            m_strRewardItemID = reward.m_strItemId,
            m_nRewardItemCount = reward.m_iCount,
            m_nAddGold = reward.m_eRewardType == RewardType.gold ? reward.m_iCount : 0,
            m_nAddCash = reward.m_eRewardType == RewardType.jewel ? reward.m_iCount : 0,
            m_nItemUID = UserInfo.IsRodOrReel(reward.m_strItemId) ? 0 : User.FindItem(reward.m_strItemId)?.m_nPropUID ?? 0,
        };
        S_Reward.Judge(reward);
        GoUtil.Money(res.m_nAddGold, res.m_nAddCash, "FishBookClickFish");
        return res;
    }

    /// <summary>
    /// Ids are compared without regard to case. A first claim adds an entry with the grade, and a
    /// later one overwrites it with the index: with grade 2 and index 5, the value goes from "2" to
    /// "5".
    /// </summary>
    static void NoteBookClaim(ReqData_HandBookReward req)
    {
        bool IsClaimed(string id) => id.Equals(req.m_strSubBookFishID, StringComparison.OrdinalIgnoreCase);
        // The |= keeps the mark on records of other fish claimed earlier.
        foreach (var record in Player.m_listRecord)
            record.m_bRewardDone |= IsClaimed(record.m_strFishID);
        if (Player.m_listHandBook.Find(entry => IsClaimed(entry.m_strID)) is { } earlier)
            earlier.m_strValue = req.m_iRewardIdx.ToString();
        else
            Player.m_listHandBook.Add(new GeneralKV { m_strID = req.m_strSubBookFishID, m_strValue = req.m_iRewardGrade.ToString() });
    }
}
