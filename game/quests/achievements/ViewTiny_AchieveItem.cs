/*
 * Draws one achievement and lets the player claim it. Init measures progress as a share from 0 to
 * 1, derives the state from that share and fills labels, cup and reward from both. The list screen
 * calls CountUp once all its cells stand, and the bar then runs up to the share. Claim moves the
 * state on, records the claim, redraws the row and hands the points to the parent's total.
 */
using static AchieveItemState;

/// <summary>The row of one achievement.</summary>
public class ViewTiny_AchieveItem : Component
{
    const float LeastShown = 0.01f, Half = 0.5f;
    const float CountUpSeconds = 0.5f, PointsSeconds = 0.9f, CupSeconds = 0.25f, BounceSeconds = 0.08f;
    const float CupFrom = 1.4f, CupBounce = 1.1f;
    const string Secret = "???";
    /// <summary>By state. The grid sorts its cells by name.</summary>
    const string Letters = "EABCD";

    /// <summary>
    /// Indexed by cup type, with the dark cup at 0 for an achievement that has won none yet.
    /// </summary>
    static readonly string[] cups = ["cupDark", "cupGold", "cupSliver", "cupCopper"];
    static readonly string[] glows = ["writeLight", "greenLight", "blueLight", "purpleLight", "orangeLight"];

    public Label nameLabel, descLabel, promptCount, m_lblIntegral, m_lblNote;
    public Sprite m_sprRow, m_sprProgress, m_sprCup, _sprRewardBg_Light;
    public RewardAtReward m_reward;
    public Node m_goBar, complete;
    public OnclickEnhance receiveButton;

    ViewTiny_Achievement m_Parent;
    /// <summary>
    /// Either 0 or from LeastShown to 1. Exactly 1 means complete, and both m_iCupType and
    /// DecideState rely on that.
    /// </summary>
    float _fPercentNum_Now;

    public AchvData _data { get; private set; } = null!;
    public AchieveItemState m_eItemState { get; private set; }

    /// <summary>0 until it is complete.</summary>
    public int m_iCupType => _fPercentNum_Now == 1 ? _data.m_nCupType : 0;
    /// <summary>0 until it is claimed.</summary>
    public int m_iIntegral => m_eItemState == AS_RewardComplete ? _data.m_nIntegral : 0;

    bool Waits => m_eItemState is AS_AchieveComplete_First or AS_AchieveComplete;

    public void Init(ViewTiny_Achievement parent, AchvData row)
    {
        (m_Parent, _data) = (parent, row);
        receiveButton.onClick = _ => Claim();
        // The count is capped at the goal, so 12 of 10 gives 1 and not 1.2. The cast keeps the
        // division from dropping the fraction.
        float ratio = Math.Min(row.m_nGoalNum, AchievementInfo.CollectAchvCount(row.m_strCjId)) / (float)row.m_nGoalNum;
        // The least progress still shows: 1 of 1000 is 0.001 and is raised to 0.01, while no
        // progress stays 0.
        _fPercentNum_Now = ratio > 0 ? Math.Max(ratio, LeastShown) : 0;
        // Needs the share set above, and must come before the name, the texts and the cup, which
        // all read the state.
        m_eItemState = DecideState();
        // The state's number picks the letter, so Letters must follow the order of
        // AchieveItemState: value 0 gets E and sorts last, value 1 gets A and sorts first.
        Node.Name = $"{Letters[(int)m_eItemState]}_{row.m_strCjId}";

        nameLabel.Text = Told("_01", row.m_iTitleShow);
        descLabel.Text = Told("_04", row.m_iDescShow);
        m_lblIntegral.Text = $"+{row.m_nIntegral}";
        // A cup won just now starts dark although m_iCupType already names it. CountUp notices
        // that difference and drops the real one in.
        m_sprCup.SpriteName = cups[m_eItemState == AS_AchieveComplete_First ? 0 : m_iCupType];
        m_sprProgress.SpriteName = ratio < 1 ? "parts/bar-fill-blue" : "parts/bar-fill-green";
        ShowReward();
        ShowState();
    }

    /// <summary>The bar runs up, and a cup that has just been won drops in at its end.</summary>
    public void CountUp()
    {
        ShowShare(0);
        // The time grows with the share, so that bars run at one speed: a share of 0.5 takes 0.25
        // seconds.
        Tween.Float(this, () => 0, ShowShare, _fPercentNum_Now, CountUpSeconds * _fPercentNum_Now).With(Ease.Linear).Then(() =>
        {
            ShowShare(_fPercentNum_Now);
            if (m_sprCup.SpriteName != cups[m_iCupType])
                DropCup();
        });
    }

    AchieveItemState DecideState()
    {
        if (_fPercentNum_Now < 1)
            return _fPercentNum_Now >= Half ? AS_NoneCompletePercent50 : AS_NoneComplete;
        bool first = UserInfo.AchvData.TakeFirstShowing(_data);
        // Claimed outranks first, so a claimed row gets no cup drop.
        return AchievementInfo.IsClaimed(_data) ? AS_RewardComplete : first ? AS_AchieveComplete_First : AS_AchieveComplete;
    }

    string Told(string ending, int secret) => secret != 0 && m_eItemState == AS_NoneCompletePercent50 ? Secret : LocalizationFish.Get(_data.m_strCjId + ending);

    void ShowReward()
    {
        int grade = PropCommon.GetPropStar_ByPrefix(_data.m_strRewardId);
        m_reward.Node.Active = _data.m_nRewardNum > 0;
        if (m_reward.Node.Active)
            m_reward.Reward(_data.m_nRewardNum, _data.m_strRewardId, grade);
        // Grades count from 1 and the array from 0, so grade must lie between 1 and 5.
        _sprRewardBg_Light.SpriteName = glows[grade - 1];
    }

    void ShowState()
    {
        complete.Active = m_eItemState == AS_RewardComplete;
        m_goBar.Active = !complete.Active;
        receiveButton.Node.Active = _sprRewardBg_Light.Node.Active = Waits;
        m_sprRow.SpriteName = Waits ? "parts/row-selected" : "parts/row";
        m_lblNote.Text = m_eItemState switch
        {
            AS_NoneCompletePercent50 => LocalizationFish.Get("_Achv_Near"),
            AS_NoneComplete => LocalizationFish.Get("_Achv_Far"),
            _ => "",
        };
    }

    void ShowShare(float share)
    {
        m_sprProgress.FillAmount = share;
        // The cast cuts off the fraction: 0.999 reads 99%, and 100% appears only at a full share.
        promptCount.Text = $"{(int)(share * 100)}%";
    }

    void DropCup()
    {
        var cup = m_sprCup.Node;
        (m_sprCup.SpriteName, m_sprCup.Alpha, cup.Scale) = (cups[m_iCupType], 0, new(CupFrom));
        m_sprCup.FadeTo(1, CupSeconds);
        // Lands from 1.4 to 1 in 0.25 seconds while the fade runs, then bounces to 1.1 and back in
        // 0.08 each.
        Tween.Sequence(cup.ScaleTo(1, CupSeconds), cup.ScaleTo(CupBounce, BounceSeconds), cup.ScaleTo(1, BounceSeconds));
    }

    /// <summary>The cell keeps its place until the next visit.</summary>
    void Claim()
    {
        if (!Waits)
            return;
        // Comes first because m_iIntegral is 0 in any other state, and the total and the label
        // below would then gain nothing. It also makes a second click stop at the check above.
        m_eItemState = AS_RewardComplete;
        UserInfo.AchvData.Claim(_data);
        ShowState();
        m_Parent.ShowTotalIntegral(m_iIntegral);
        Tween.Float(this, () => 0, points => m_lblIntegral.Text = $"+{points:0}", m_iIntegral, PointsSeconds);
    }
}
