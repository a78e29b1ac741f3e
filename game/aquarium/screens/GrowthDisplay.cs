/// <summary>What a fish is worth and how far it has grown, kept up to date.</summary>
public abstract class GrowthDisplay : IViewInner
{
    public Label priceLabel, maxPriceLabel, timeLabel;
    /// <summary>The currencies of the two prices, and the fill of the bar.</summary>
    public Sprite iconSp, maxSprite, sliderSprite;

    int? secondsShown;

    public int m_nId { get; private set; }

    protected abstract string GrownKey { get; }

    /// <summary>Days, hours, minutes and seconds, without the leading ones that are 0.</summary>
    public static string RemainingTime(TimeSpan left)
    {
        string[] parts = LocalizationFish.Get("*FishRemainTime", left.Days, left.Hours, left.Minutes, left.Seconds).Split(' ');
        int zeros = left.Days > 0 ? 0 : left.Hours > 0 ? 1 : left.Minutes > 0 ? 2 : 3;
        return string.Join(' ', parts[Math.Min(zeros, parts.Length - 1)..]);
    }

    /// <param name="strFishId">The tank.</param>
    public void SetMaxGrowthData(string strFishId, int nID)
    {
        (Data_AquaCur.m_strCurAquaID, m_nId, secondsShown) = (strFishId, nID, null);
        OnFrame();
    }

    protected abstract void ShowPercent(int percent);

    protected override void OnFrame()
    {
        var (tanks, tank) = (UserInfo.AquaData, Data_AquaCur.m_strCurAquaID);
        if (!tanks.GetFishMoney(tank, m_nId, out bool inJewels, out int worth, out int percent))
            return;
        tanks.GetTotalMoney(tank, m_nId, out bool grownInJewels, out int grownWorth);
        priceLabel.SetNumber(worth);
        maxPriceLabel.SetNumber(grownWorth);
        (iconSp.SpriteName, maxSprite.SpriteName) = (TankPrice.Currency(inJewels), TankPrice.Currency(grownInJewels));
        sliderSprite.FillAmount = percent / 100f;
        ShowPercent(percent);
        tanks.GetCurTimeLeft(tank, m_nId, out int minutes, out int seconds);
        // The seconds go on between two answers of the server's clock.
        ShowTime(percent == UserAquaData.FullyGrown ? 0 : Math.Max(minutes * 60 + seconds - AquaCoreCtrl.Instance.SecondsSinceClockMoved, 1));
    }

    void ShowTime(int seconds)
    {
        if (secondsShown == seconds)
            return;
        secondsShown = seconds;
        timeLabel.Text = seconds == 0 ? LocalizationFish.Get(GrownKey) : RemainingTime(TimeSpan.FromSeconds(seconds));
    }
}
