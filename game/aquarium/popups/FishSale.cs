/// <summary>Some fish of the tank on screen, with what is paid for them. They may grow while the player makes up his mind: what he was shown holds.</summary>
public sealed class FishSale
{
    public readonly List<int> Slots = [];

    /// <summary>What the coins above them bring. A video does not double it.</summary>
    readonly int coins;

    public FishSale(Func<int, bool> isSold)
    {
        foreach (int slot in Enumerable.Range(0, Data_AquaCur.Fishes.Count).Where(isSold))
        {
            UserInfo.AquaData.GetFishMoney(Data_AquaCur.m_strCurAquaID, slot, out bool inJewels, out int worth, out _);
            Slots.Add(slot);
            coins += Data_AquaCur.Fishes[slot].m_bForward ? AquaFishObject.TapReward : 0;
            Gold += inJewels ? 0 : worth;
            Jewels += inJewels ? worth : 0;
        }
        Gold += coins;
    }

    public int Gold { get; }
    public int Jewels { get; }

    /// <summary>Calls back with 2 after a whole video, with 1 when there is none or it is declined, and not at all after a broken one.</summary>
    public static void OfferDouble(Action<int> sell)
    {
        const FishAdHelper.VideoTarget Target = FishAdHelper.VideoTarget.AuqaSellFish;
        if (FishAdHelper.instance.HasVideo(Target) is >= 1 and var left)
            FishAdHelper.instance.ShowVideoTips("奖励", "观看视频后可获取双倍出售奖励", left, () => sell(2), () => sell(1), Target);
        else
            sell(1);
    }

    /// <summary>Pays, takes the fish out of the water, and brings the screens up to date.</summary>
    public void Settle(int times)
    {
        string tank = Data_AquaCur.m_strCurAquaID;
        var sold = Slots.ConvertAll(slot => Data_AquaCur.Fishes[slot]);
        if (sold.Count > 0)
            MsgManager.Instance.SaleAllFish(tank, Slots, Gold * times - coins * (times - 1), Jewels * times);
        foreach (var fish in sold)
            SceneCtrl_Aqua.AquaCoreCtrl.UnloadFish(fish.m_strStartDate);
        ViewInner_InAqua.Instance.InitItem();
        ViewInner_Aquarium.Instance.UpdateItem();
    }
}
