/// <summary>The recharge bonus: what was paid during the server's event adds up, and each of four steps that it reaches has a gift.</summary>
public class FullGiftActivity : Component
{
    public const int GIFT_COUNT = 4;
    /// <summary>
    /// The states kept in User.GiftBtnState. A step only moves up, from 0 to 1 when paid for and to
    /// 2 when its gift is taken.
    /// </summary>
    const int Below = 0, Reached = 1, Claimed = 2;

    public static FullGiftActivity Instance;

    /// <summary>For each step: the button that shows its gift, and the lit one that gives it.</summary>
    public OnclickEnhance[] m_btnGift = [], m_btnGiftLight = [];
    public Label[] m_lblAmount = [];
    public Label m_lblCurrentAmount, m_lblContent, m_lblStartTime, m_lblEndTime;
    public Sprite m_Slider;

    List<FullGiftReward> m_listGiftReward = [];

    /// <summary>Yuan, for each step.</summary>
    public int[] Money { get; } = new int[GIFT_COUNT];

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstFrame() => InitUI();

    void InitUI()
    {
        // Without an activity that has at least one entry, nothing is filled in and no button gets
        // its action.
        if (UserInfo.FullGift is not { listGiftReward: [_, ..] } activity)
            return;
        m_listGiftReward = activity.listGiftReward;
        // The sums must be in place before the states and the slider are worked out from them
        // below.
        for (int step = 0; step < GIFT_COUNT; step++)
            Money[step] = Step(step)?.money ?? 0;
        float paid = User.RechargeAmount;
        ChangeGiftBtnState(paid);

        m_lblCurrentAmount.Text = LocalizationFish.Get("Current_Money", $"{paid:G7}");
        (m_lblContent.Text, m_lblStartTime.Text, m_lblEndTime.Text) = (activity.content, Day(activity.startTime), Day(activity.endTime));
        m_Slider.FillAmount = ShareOfWay(paid);
        // A foreach variable is new in each round, so every button keeps its own step; the
        // variable of a for loop would be shared and stand at 4 when clicked.
        foreach (int step in Enumerable.Range(0, GIFT_COUNT))
        {
            m_lblAmount[step].Text = Money[step] + (LocalizationFish.IsChinese ? "" : " ") + LocalizationFish.Get("_ChinaYuan");
            m_btnGift[step].onClick = _ => ShowGiftInfo(Rewards(step), isGetReward: false);
            m_btnGiftLight[step].onClick = _ => _GiveGiftReward(step);
        }
        ShowButtons();
    }

    /// <summary>
    /// Keeps what stands before the first space, or the whole text when there is none.
    /// </summary>
    static string Day(string time) => time.Split(' ')[0];

    /// <summary>The gifts stand at equal distances, whatever lies between their sums.</summary>
    float ShareOfWay(float paid)
    {
        // The first step not yet paid for. With sums 10, 50, 100, 200 and 75 paid it is 2, so the
        // result is (1 + 25 / 50) / 3 = 0.5. Below the first sum the slider is empty, and with all
        // sums reached it is full.
        int next = Array.FindIndex(Money, sum => paid < sum);
        return next < 0 ? 1 : next == 0 ? 0 : (next - 1 + (paid - Money[next - 1]) / (Money[next] - Money[next - 1])) / (GIFT_COUNT - 1);
    }

    /// <summary>
    /// Matched by the entry's own index, from 0, not by its position in the list; null when no
    /// entry has it.
    /// </summary>
    FullGiftReward? Step(int step) => m_listGiftReward.Find(entry => entry?.index == step);

    List<RewardItem> Rewards(int step) => StoreGiftInfo.ParseReward(Step(step)?.listPropReward);

    void ChangeGiftBtnState(float paid)
    {
        int[] states = User.GiftBtnState;
        // Stops at the first sum not reached, so the sums must rise from step to step. Claimed
        // steps are left as they are.
        for (int step = 0; step < GIFT_COUNT && paid >= Money[step]; step++)
            if (states[step] == Below)
                states[step] = Reached;
        User.GiftBtnState = states;
    }

    void ShowButtons()
    {
        foreach (var (step, state) in User.GiftBtnState.Index())
        {
            // Just one of the two buttons shows for a step. After the claim the plain one returns
            // but is disabled.
            m_btnGiftLight[step].Node.Active = state == Reached;
            m_btnGift[step].Node.Active = state != Reached;
            m_btnGift[step].isEnabled = state == Below;
        }
    }

    void _GiveGiftReward(int step)
    {
        int[] states = User.GiftBtnState;
        // A second click finds the step already claimed and gives nothing.
        if (states[step] != Reached)
            return;
        states[step] = Claimed;
        var rewards = Rewards(step);
        // The gift and the claimed state are booked as one, so that an end of the game between
        // them cannot leave one without the other.
        Ledger.AsOne(() =>
        {
            S_Reward.Judge(rewards);
            User.GiftBtnState = states;
        });
        GoUtil.Evt("FullGift" + step, "1");
        ShowButtons();
        ShowGiftInfo(rewards, isGetReward: true);
        RoleValueCtrl.PlayFireWork(true);
    }

    /// <summary>The list reads the upgrade of a rod or reel from its count.</summary>
    static exchangeitem Listed(RewardItem reward) =>
        new() { id = reward.m_strItemId, total = UserInfo.IsRodOrReel(reward.m_strItemId) ? reward.m_iUpgrade + 1 : reward.m_iCount };

    static void ShowGiftInfo(List<RewardItem> listReward, bool isGetReward)
    {
        var list = SingleView<ViewTiny_CDKShow>.New;
        list.IsGetReward(isGetReward);
        // No action is passed along, because closing this list must not give anything: a claimed
        // gift has been booked before it opens, and a preview gives none.
        list.Show(listReward.ConvertAll(Listed));
    }
}
