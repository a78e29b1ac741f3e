/// <summary>
/// The trade authority: it checks that the player can pay, takes the price and hands over the goods within one step,
/// and calls back exactly once, a frame or two later. The screens work out prices and choose what is bought or drawn.
/// </summary>
public partial class StandardTrade : Component
{
    const float InputLockSeconds = 0.5f;

    public static StandardTrade Instance { get; private set; }

    protected override void OnCreated() => Instance = this;

    /// <summary>What a cast costs: one use of everything equipped, and a point of energy.</summary>
    public void Consumble()
    {
        if (!TUI_WorldSphere.sm_bTutorial)
        {
            var slots = Player.m_EquipOnEquip;
            long[] tackle = [slots.m_nRodUID, slots.m_nReelUID, slots.m_nLineUID];
            foreach (long uid in TUI_WorldSphere.sm_bChallenge ? tackle : [.. tackle, slots.m_nBaitUID, .. slots.DrinkUIDs])
                if (User.GetProp(uid) is { m_nCount: > 0 } item)
                    item.m_nCount--;
            if (TUI_WorldSphere.sm_bChristmasActivities)
                LocalMsg.Instance.AddChristmasEnergy(-1);
            else
                MsgManager.Instance.AddEnergy("钓鱼开始", -1);
        }
        CountConsumed(1);
    }

    /// <summary>Adds to the energy spent today, which a daily quest asks for.</summary>
    public static void CountConsumed(int energy)
    {
        string today = VemuUtil.SafeDate8(Clock.Now) + "consume";
        int spent = Preferences.GetInt(today) + energy;
        Preferences.Set(today, spent);
        RenwuSystemManager.Instance.UpdateQuest_Consume(spent, energy);
    }

    /// <summary>Records a landed fish and saves. In challenge and Christmas mode it records nothing and never calls back.</summary>
    public void Judge_FishingResult(ReqData_TryFishReward req, ActionGeneric<ResData_FightingReward?>? ActResult)
    {
        if (TUI_WorldSphere.sm_bChallenge || TUI_WorldSphere.sm_bChristmasActivities)
            return;
        ParseData_FishRecord(req);
        ActResult?.Invoke(null);
    }

    public static void ParseData_FishRecord(ReqData_TryFishReward req)
    {
        User.AppendFish(new FishingRecord
        {
            m_strFishID = req.m_strFishID,
            m_fFishLength = req.m_fFishLength,
            m_fFishWeight = req.m_fFishWeight,
            m_strDate = VemuUtil.GetDate8Now(),
        });
        UserInfo.SaveNow("FightingEnd");
    }

    /// <summary>Sells one whole bag entry, at once; calls back two frames later.</summary>
    public void Judge_SellItem(ReqData_TradeOut req, ActionGeneric<ResData_TradeOut?>? ActEnd) => StartRoutine(_SellItem(req, ActEnd));

    static Steps _SellItem(ReqData_TradeOut req, ActionGeneric<ResData_TradeOut?>? done)
    {
        LockIt();
        using (UserInfo.OneTrade())
        {
            User.DeleteItem(req.m_nItemUID);
            MsgManager.Instance.AddGold("出售道具", req.m_iSellGoldPrice);
        }
        GoUtil.Money(req.m_iSellGoldPrice, 0, "SellItem");
        yield return NextFrame;
        UserInfo.Save();
        yield return NextFrame;
        done?.Invoke(null);
    }

    static void LockIt() => ViewMask.LockSecond(InputLockSeconds);

    /// <param name="code">For the statistics; a charge without one is not reported.</param>
    static void Charge(int gold, int jewels, string code)
    {
        MsgManager.Instance.AddJewel(code, -jewels);
        MsgManager.Instance.AddGold(code, -gold);
        if (code != "")
            GoUtil.Money(-gold, -jewels, code);
        UserInfo.Save();
    }
}
