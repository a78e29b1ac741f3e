/// <summary>The one way in which a quest is paid: by a claim, or by a skip for jewels.</summary>
public static class QuestClaim
{
    /// <param name="occasion">For the log of saves.</param>
    /// <param name="paid">Runs a frame later, before the save, unless the claim was refused.</param>
    public static void Send(RenwuItem quest, int skipPrice, string occasion, ActionDefault paid) =>
        StandardTrade.Instance.Judge_RenwuComplete(new() { m_strEventID = quest.Id, m_iCashPrice = skipPrice }, answer =>
        {
            if (answer.IsCodeEqual(TradeResultState.Code_TradeEnoughJewel))
                ViewTiny_Common.FastType_NotEnoughCash(skipPrice - Player.m_nJewel);
            else if (answer.IsCodeFail)
                UserInfo.SaveNow(quest.m_eQuestType == RenwuType.Daily ? "QuestDailyRewardErr" : "QuestRewardErr");
            // The trade pays as often as it is asked.
            else if (!quest.IsComplete_AtFlag)
            {
                quest.ParamToCompleteFlag();
                answer.ActEvtComplete!();
                paid();
                UserInfo.SaveNow(occasion);
            }
        });
}
