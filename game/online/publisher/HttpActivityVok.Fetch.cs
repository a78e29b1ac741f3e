using System.Text.Json;

// The one fetch of the switches, and what their ratios do to the jewel packs.
public sealed partial class HttpActivityVok
{
    const int Packs = 6, HighestRatio = 100;

    static bool Fetches => Edition.Current.remoteSwitches && Publisher.IsThere;

    public void AndroidRequest(string channel, string version, string city)
    {
        if (!Fetches)
            return;
        Web.Get(FishAdHelper.AndroidRequest(channel, version, city), (arrived, reply) =>
        {
            mIsGetDown = true;
            if (arrived)
                Responeload(Publisher.Unwrap(reply));
            else
                Journal.Write($"No switches: {reply}", Severity.Warning);
        });
    }

    /// <summary>The tables have loaded: the ratios apply as soon as they are known.</summary>
    public void SetActivityData()
    {
        if (Fetches)
            PreStart.GoCoroutine(ApplyRatios());
    }

    /// <summary>The service writes numbers with and without quotes.</summary>
    static int? Whole(JsonElement value) => int.TryParse(value.GetRawText().Trim('"'), out int number) ? number : null;

    void Responeload(string text)
    {
        if (text == "" || RecordJson.Read<Dictionary<string, JsonElement>>(text) is not { Count: > 0 } switches)
            return;
        (activityIsclose, isNotice, isactivity2, festivalActivity) = (Read("isclose"), Read("isnotice"), Read("isactivity2"), Read("tidai1"));
        (isoppogg, isvivogg, issharegg) = (Read("isoppogg"), Read("isvivogg"), Read("issharegg"));
        (isoppogg_2, isvivogg_2, issharegg_2) = (Read("isoppogg_2"), Read("isvivogg_2"), Read("issharegg_2"));
        IsFishingFailedRetryAtVideoAd = Read("IsFishingFailedRetryAtVideoAd") == 1;
        FishingSuccessTime = Read("FishingSuccessTime", FishingSuccessTime);
        foreach (var (key, value) in switches.Where(one => Enumerable.Range(1, Packs).Any(pack => one.Key.Contains($"d{pack}"))))
            GameData.Active_DIC[key] = activityIsclose == 1 && Whole(value) is >= 1 and <= HighestRatio and var ratio ? $"{ratio}" : "1";
        PreStart.HttpActivityVokOver(isNotice);

        int Read(string key, int missing = 0) => switches.TryGetValue(key, out var value) ? Whole(value) ?? missing : missing;
    }

    Steps ApplyRatios()
    {
        yield return Until(() => mIsGetDown);
        var packs = BetaMode.SDKMode switch { eSDKMode.C_One => GameData.DicPayOnline, eSDKMode.C_IOS => GameData._dicPayIos, _ => [] };
        // One ratio a pack, the one that the shop shows, however many keys end in its number.
        for (int index = 0; index < Packs; index++)
            if (packs.TryGetValue(index, out var pack))
                pack.m_iJewel *= int.Parse(GameData.Active_DIC.GetValueOrDefault($"d{index + 1}", "1"));
    }
}
