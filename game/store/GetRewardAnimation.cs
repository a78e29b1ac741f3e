/// <summary>Chooses, places and starts the fly-in for a reward.</summary>
public static class GetRewardAnimation
{
    const int Slots = 4, SlotDistance = 100;
    const float HangSeconds = 0.6f;
    static readonly Vector3 VoucherStart = new(0, 100, 0);

    /// <summary>The slot of the next gift, so that those of one list stand side by side.</summary>
    static int GiftIndex;

    public static Node Inst() => Resources.Make("UI/ITiny/Viewtiny_GetRewardAnimation", UI_Root.IViewTiny);

    /// <summary>A place in a centred row.</summary>
    public static Vector3 SetItemPosition(int index, int itemcount, int distance) =>
        new((index - itemcount / 2) * distance + (itemcount % 2 == 0 ? distance / 2 : 0), 0, 0);

    /// <param name="act">For jewels: when their amount starts to fly.</param>
    public static void ShowRewardAnitmation(int RewardCount, RewardType_ rt, RewardSource rs, string itemname, ActionDefault? act)
    {
        if (rs == RewardSource.ChestBox)
            Make<GiveBagItemAnimation>(VoucherStart).Init(0, itemname, null, chestBox: true);
        else if (rs == RewardSource.FirstPayGift)
            ShowGift(RewardCount, rt, itemname, act);
    }

    static void ShowGift(int count, RewardType_ kind, string itemname, ActionDefault? act)
    {
        var slot = SetItemPosition(GiftIndex, Slots, SlotDistance);
        GiftIndex = (GiftIndex + 1) % Slots;
        GiveGiftAnimation? flight = kind switch
        {
            RewardType_.Bag => Make<GiveBagItemAnimation>(slot),
            RewardType_.Gold => Make<GiveGoldAnimation>(slot),
            RewardType_.Jewel => Make<GiveJewelAnimation>(slot),
            _ => null,
        };
        if (flight is GiveJewelAnimation jewels)
            jewels.Act_PlayOverThen = act;
        if (flight == null)
            return;
        // The prize that was just read, not a gift box for each.
        flight.SpriteName = RewardAtReward.PictureOf(itemname);
        flight.Init(count, itemname, new() { Remain_Time = HangSeconds, ParticleEff1_Active = false, ParticleEff2_Active = false }, chestBox: false);
    }

    static T Make<T>(Vector3 start) where T : GiveGiftAnimation, new()
    {
        var flight = Inst().Add<T>();
        flight.InitPanelPosition = start;
        return flight;
    }
}
