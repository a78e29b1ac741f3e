/// <summary>A game on a phone with ads, and with nothing else that wants attention.</summary>
public static class WithVideos
{
    /// <param name="values">Of the publisher's parameters, in place of the usual ones.</param>
    public static Partners Partners(NuSdkManager.SDK_CHANNEL_ANDROID store = NuSdkManager.SDK_CHANNEL_ANDROID.HUAWEI, params (string Key, object Value)[] values)
    {
        var partners = global::Partners.Start("online", edition => edition with { store = store, ranking = false, contests = false, otherGames = false, raffle = false });
        var told = partners.Party<Partner.ServerParameters>().Values;
        told["giftEnterTimes"] = told["giftFailTimes"] = 0;
        foreach (string older in "isoppogg isvivogg issharegg isoppogg_2 isvivogg_2 issharegg_2 IsFishingFailedRetryAtVideoAd".Split(' '))
            told[older] = 1;
        foreach (var (key, value) in values)
            told[key] = value;
        return partners;
    }
}
