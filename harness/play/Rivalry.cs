using Partner;

/// <summary>A game with contests, friends and leaderboards, and with nothing else that wants attention.</summary>
public static class Rivalry
{
    public static Partners Partners(bool raffle = false)
    {
        var partners = global::Partners.Start("online", edition => edition with { otherGames = false, raffle = raffle, remoteSwitches = false });
        var told = partners.Party<ServerParameters>().Values;
        told["giftEnterTimes"] = told["giftFailTimes"] = told["isTapAd"] = 0;
        return partners;
    }

    /// <param name="rivals">Their numbers, from 0.</param>
    public static void Befriend(this Partners partners, params IEnumerable<int> rivals) =>
        partners.Party<Friends>().Of(GoUtil.UID).Friends.AddRange(rivals.Select(number => Rivals.FirstId + number));
}
