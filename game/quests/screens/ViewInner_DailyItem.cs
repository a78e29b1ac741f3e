/*
 * Shows one daily quest and handles the click on its button. DailyBoard calls Init at each
 * refresh, and the row takes its look from whether the quest is running, claimable or claimed. A
 * click claims a finished quest through QuestClaim, or opens the gold shop for a running gold
 * quest. After a successful claim the refresh event makes the board fill its rows again.
 */
using static QuestAndAchievementCommon;

/// <summary>The row of one daily quest.</summary>
public class ViewInner_DailyItem : Component
{
    const float ClaimedAlpha = 0.6f;

    public Label _dailyName, _progress;
    public OnclickEnhance _reward;
    public Node _completeBg;
    public Sprite m_sprRow, m_iconPreSpr;
    /// <summary>All that pales once it is claimed.</summary>
    public Widget m_content;
    public Sprite[] m_icons = [];
    public Label[] _countLabel = [];

    public RenwuItem CurrData { get; private set; } = null!;

    /// <summary>
    /// Decides both the look of the button and what a click on it does, so the two agree.
    /// </summary>
    bool LeadsToGoldShop => CurrData.Data.m_strCategory is QuestType_Gold or QuestType_PlayGold;

    /// <summary>
    /// Set once; the handler looks up CurrData at the click, so the row can be given another quest.
    /// </summary>
    protected override void OnCreated() => _reward.onClick = _ => _RewardClick();

    /// <summary>Its name sorts it: those to claim, the running ones, the claimed ones.</summary>
    public void Init(RenwuItem daily, int index)
    {
        CurrData = daily;
        bool claimed = daily.IsComplete_AtFlag, waits = daily.IsClaimable;
        // The first digit is the group and the second the place in the list: a claimed quest at
        // index 2 becomes "2_2" and stands after a running one, "1_3".
        Node.Name = $"{(waits ? 0 : claimed ? 2 : 1)}_{index}";
        m_sprRow.SpriteName = waits ? "parts/row-selected" : "parts/row";
        m_content.Alpha = claimed ? ClaimedAlpha : 1;
        _completeBg.Active = claimed;

        daily.GetDescAndGoal(daily.IsComplete, out string desc, out string goal);
        _dailyName.Text = desc;
        // For a fish of another water the place stands beside the count; otherwise the word for
        // progress leads.
        _progress.Text = OtherWater(daily.Data) is { } water ? $"{goal} · {LocalizationFish.GetMapName(water)}" : $"{LocalizationFish.Get("进度:")} ({goal})";
        _RewardInfo(daily.Data);

        (m_iconPreSpr.SpriteName, string word) = daily.Data.m_strPerformCondition == QuestType_Challenge
            ? ("renwu_xjy", "Daily_ToChallenge") : LookOf(daily.Data.m_strCategory);
        _reward.Node.Active = !claimed;
        _reward.SetText(waits ? "Daily_Get" : word);
        // The other running quests lead nowhere: bare words, so that nobody clicks them.
        _reward.Sprite.SpriteName = waits ? "parts/btn-s-claim" : LeadsToGoldShop ? "parts/btn-s-secondary" : "";
        // Without a sprite the pressed name must be empty too, or it would be a bare "-pressed".
        _reward.m_strPress = waits || LeadsToGoldShop ? _reward.Sprite.SpriteName + "-pressed" : "";
    }

    /// <summary>Where the fish bites that the quest names, unless that is here: the day's quests are one water's, and the player may be at any.</summary>
    static MapData? OtherWater(QuestData row) =>
        GameData.IsFish(row.m_strPerformTarget) && row.m_strMap != MapInfo.CurPlace.m_strID ? GameData.GetPlace(row.m_strMap) : null;

    /// <summary>
    /// Reached only when the condition is not a challenge, which Init looks at first. An unlisted
    /// category gets the last pair.
    /// </summary>
    static (string Icon, string Word) LookOf(string category) => category switch
    {
        QuestType_Item => ("renwu_qhzb", "Daily_Strengthen"),
        QuestType_Gold or QuestType_PlayGold => ("renwu_dhjb", "Daily_ClickGold"),
        QuestType_Fish or QuestType_FishSize or QuestType_Challenge => ("renwu_xjy", "Daily_Challenge"),
        QuestType_MeterInside or QuestType_MeterOutside or QuestType_RareUp or QuestType_RareDown or QuestType_SecOver or QuestType_SecUnder =>
            ("renwu_xjy", "Daily_Fishing"),
        QuestType_Aquarium or QuestType_SellFish => ("renwu_szx", "_GoTo"),
        QuestType_Dragging or QuestType_Skills or QuestType_Combo or QuestType_Stun => ("renwu_synq", "Daily_AngerSkill"),
        QuestType_Consume => ("renwu_xhtl", "Daily_Energy"),
        _ => ("renwu_qhzb", "_GoTo"),
    };

    /// <summary>The experience, and the first of the others.</summary>
    void _RewardInfo(QuestData row)
    {
        var rewards = row.Rewards;
        // Rewards leaves out empty ones, so later ones move up. Spare slots are blanked, since the
        // row may have shown another quest before. _countLabel needs at least as many entries as
        // m_icons.
        for (int i = 0; i < m_icons.Length; i++)
            (m_icons[i].SpriteName, _countLabel[i].Text) = i < rewards.Count ? (RewardAtReward.PictureOf(rewards[i].Id), VemuUtil.Times(rewards[i].Count)) : ("", "");
    }

    void _RewardClick()
    {
        // Held for the callbacks: the row may show another quest by the time they run.
        var quest = CurrData;
        // Set before the claim is sent, because ParamToCompleteFlag runs it, after writing the
        // flag.
        quest.m_actQuestComplete = () => Preferences.Set("dailyQuestCount", RenwuSystemManager.Instance.DailyClaimed);
        // A claimable gold quest is claimed and does not open the shop. Other running quests do
        // nothing here.
        if (quest.IsClaimable)
            QuestClaim.Send(quest, 0, "QuestDailyFinish", () =>
            {
                Preferences.Set(quest.Id, 1);
                EventManager.Notify(RenwuSystemManager.RefreshEvent, RenwuSystemManager.DailyRefresh);
            });
        else if (LeadsToGoldShop)
            UIBuyManager.Instance.ShowChargeUI(BuyType.Gold);
    }
}
