/// <summary>The lucky wheel. A video earns a spin; the prize is drawn first, and the dial stops on it.</summary>
public class ViewTiny_LuckyDraw : StorePopup
{
    const int Depth = 40;
    /// <summary>
    /// Three full turns come before the prize. With eight prizes a sector is 45 degrees wide, so a
    /// scatter of up to 20 to either side stays within the 22.5 that lead to its edge.
    /// </summary>
    const float SpinSeconds = 4, FullTurns = 1080, Scatter = 20;
    const int CountDownLimit = 300;

    public OnclickEnhance m_beganToDrawBtn, m_GetBtn, m_CloseBtn;
    /// <summary>The grey middle, while it turns.</summary>
    public Node m_ToDrawIngObj, m_dial;
    public Label m_Countdown_Label, m_ResidueDegree_Label;
    /// <summary>One of each for every prize.</summary>
    public Sprite[] m_prizes = [];
    public Label[] m_counts = [];

    /// <summary>
    /// Index into LuckDrawData.Prizes. It keeps its value after a spin, and SendARafflePrize pays
    /// by it again.
    /// </summary>
    int m_rewardIndex;
    List<exchangeitem> prize = [];

    public bool IsTurning => m_ToDrawIngObj.Active;

    public void Show()
    {
        m_Countdown_Label.Node.Active = false;
        m_GetBtn.Node.Active = AdvertisingSDK.CanShowVideo;
        m_dial.Angles = default;
        ShowTurning(false);
        Appear(Depth);
    }

    /// <summary>Not while it turns: the prize is on its way.</summary>
    public void Close()
    {
        if (!IsTurning)
            Leave();
    }

    public override void OnTinyEscape() => Close();

    /// <summary>Gives the prize drawn last for one more spin, and does not turn the dial.</summary>
    public void SendARafflePrize()
    {
        PayForPrize();
        OnTweenFinished();
    }

    /// <summary>Closes the wheel after five minutes.</summary>
    public Steps ShowCountDown()
    {
        // Counts from 05:00 down to 00:01 in steps of a second; 299 left reads 04:59.
        m_Countdown_Label.Node.Active = true;
        for (int left = CountDownLimit; left > 0; left--)
        {
            m_Countdown_Label.Text = LocalizationFish.Get("倒计时:  {0}", $"{left / 60:00}:{left % 60:00}");
            yield return Seconds(1);
        }
        // Close does nothing while the dial turns, so without this wait a countdown that ends in
        // mid-spin would leave the wheel open.
        yield return Until(() => !IsTurning);
        Close();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_beganToDrawBtn.onClick = _ => BeganToDrawBtnOnClick();
        m_GetBtn.onClick = _ => GetBtnOnClick();
        m_CloseBtn.onClick = _ => Close();
        // The sprites and labels must stand in the order of Prizes and be at least as many, for
        // one index serves all three.
        foreach (var (i, (id, count, _)) in LuckDrawData.Prizes.Index())
        {
            var item = PackGoods.ItemOf(id, count);
            m_prizes[i].SpriteName = "item/" + item.m_strTuBiao;
            m_counts[i].Text = VemuUtil.Times(count);
            m_prizes[i].Node.Get<OnclickOriginal>().onClick = _ => Preview(item);
        }
    }

    void Preview(StoreBaseItem item)
    {
        if (!IsTurning)
            PackGoods.Preview(item);
    }

    void GetBtnOnClick() => AdvertisingSDK.ShowAd_CanGetReward(LuckDrawData.Videos, WatchTheVideoAdCallback, LuckDrawData.CanWatchTimeADay, 0);

    void WatchTheVideoAdCallback(int temp)
    {
        // The spin is booked before the check, so it counts even when the popup has gone during
        // the video; only the label needs the popup.
        LuckDrawData.EarnDraw();
        if (this != null)
            ShowResidueDegree();
    }

    void BeganToDrawBtnOnClick()
    {
        if (!isShow || ViewTiny_BagFull.Stops(MakeRoom))
            return;
        if (LuckDrawData.NumberOfLuckyDraw < 1)
            ViewTiny_Common.InstantiateSimple("抽奖次数不足！");
        else
            StartRoutine(Spin());
    }

    Steps Spin()
    {
        // This comes first, since it hides the start button and makes Close and Preview do nothing
        // until OnTweenFinished.
        ShowTurning(true);
        m_rewardIndex = LuckDrawData.GetRewardIndex();
        // Prize and payment are settled before the dial moves; the turning only shows a result
        // already fixed.
        PayForPrize();
        // Drops the whole turns of the last spin: from 1170 the dial goes on at 90, which looks
        // the same.
        float from = m_dial.Angles.Z % 360;
        // Index 2 of 8 gives 1080 + 90 = 1170, give or take the scatter.
        float to = FullTurns + 360f * m_rewardIndex / m_prizes.Length + Chance.Range(-Scatter, Scatter);
        for (float passed = 0; passed < SpinSeconds; passed += Clock.Delta)
        {
            float still = 1 - passed / SpinSeconds;
            // The cube makes the dial start fast and end slowly: at half time still is 0.5, its
            // cube 0.125, and seven eighths of the way are done.
            m_dial.Angles = new(0, 0, float.Lerp(to, from, still * still * still));
            yield return NextFrame;
        }
        OnTweenFinished();
    }

    void PayForPrize()
    {
        var (id, count, _) = LuckDrawData.Prizes[m_rewardIndex];
        prize = [new() { id = id, total = count }];
        Winnings.Keep(prize, spend: LuckDrawData.DrawLess);
    }

    void OnTweenFinished()
    {
        Winnings.Show(prize);
        ShowTurning(false);
    }

    void MakeRoom()
    {
        Close();
        PackOffers.OpenBag(BagViewItemType.Rod);
    }

    void ShowTurning(bool turning)
    {
        m_ToDrawIngObj.Active = turning;
        m_beganToDrawBtn.Node.Active = !turning;
        m_GetBtn.isEnabled = !turning;
        // Spin calls this before it pays, so the label still counts the running spin until the
        // dial stops.
        ShowResidueDegree();
    }

    void ShowResidueDegree() => m_ResidueDegree_Label.Text = LocalizationFish.Get("剩余次数:  {0}", LuckDrawData.NumberOfLuckyDraw);
}
