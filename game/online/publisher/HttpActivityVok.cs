/// <summary>The publisher's remote switches; 1 is on. They keep their defaults unless the edition fetches them.</summary>
public sealed partial class HttpActivityVok
{
    public const int NeverDraws = -2;

    public static readonly HttpActivityVok _instance = new();

    /// <summary>The activities are open, and the jewel packs have their ratios.</summary>
    public int activityIsclose;
    public int isNotice;
    /// <summary>The daily nudge towards the jewel shop.</summary>
    public int isactivity2;
    // The two groups of ads, each on oppo, on vivo and on the other channels.
    public int isoppogg, isvivogg, issharegg;
    public int isoppogg_2, isvivogg_2, issharegg_2;
    /// <summary>The festival pack, and whether it opens by itself.</summary>
    public int festivalActivity;
    public bool autoPopGift = true;
    public bool IsFishingFailedRetryAtVideoAd;
    /// <summary>The wheel opens after every so many catches of the day; -1 after each, -2 and 0 never.</summary>
    public int FishingSuccessTime = NeverDraws;
    /// <summary>The fetch has ended, well or badly.</summary>
    public bool mIsGetDown;
}
