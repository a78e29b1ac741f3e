/// <summary>Arms the chip for the next fight, or sells the end of its cool-down.</summary>
public class ViewTiny_ChipUse : StorePopup
{
    const int Depth = 43;

    /// <summary>
    /// Armed and Ready share the first panel, the other two the second. RestingForGood means that
    /// today's clears are used up; the cool-down still runs out by itself.
    /// </summary>
    public enum State { Armed, Ready, Resting, RestingForGood }

    public Label txt_hit, txt_tip1, txt_tip2, txt_cd, txt_remain;
    public Node obj_state1, obj_state2;
    public OnclickEnhance btn_sure, btn_cancel;

    public static ViewTiny_ChipUse Instance => SingleView<ViewTiny_ChipUse>.Instance;

    /// <summary>Of the cool-down. A clock that was set back shortens nothing.</summary>
    public static int MinutesLeft
    {
        get
        {
            if (Player.chipLastUseTime == "")
                return 0;
            var last = ChampionshapesDate.GetDateTime(Player.chipLastUseTime);
            // Reading can write here: a last use that lies ahead is moved to now, which leaves the
            // whole cool-down to wait.
            if (PastDate.LiesAhead(last, Clock.Now))
                Player.chipLastUseTime = ChampionshapesDate.GetDateString(last = Clock.Now);
            // Only full minutes count: of 120, after 45.7 minutes, 75 are left. The upper bound is
            // kept at 0 or more because Math.Clamp throws if it lies below the lower one.
            return (int)Math.Clamp(Player.chipBaseCd - Math.Floor((Clock.Now - last).TotalMinutes), 0, Math.Max(Player.chipBaseCd, 0));
        }
    }

    /// <summary>
    /// Set by Fill alone. Confirm acts on it, and so on what the player was shown.
    /// </summary>
    public State currentState { get; private set; }

    static int ClearsLeft => Math.Max(ChipData.refreshTimes - Player.chipRefreshTimes, 0);

    protected override void OnCreated()
    {
        base.OnCreated();
        btn_sure.onClick = _ => Confirm();
        btn_cancel.onClick = _ => CloseIt();
    }

    public void Show()
    {
        // Must come before Fill, which reads ClearsLeft. The stored date moves only with a bought
        // clear, so until then every opening on another day sets the count to 0 again.
        if (ChampionshapesDate.GetDateTime(Player.chipRefreshTime).Date != Clock.Now.Date)
            Player.chipRefreshTimes = 0;
        Fill();
        Appear(Depth);
    }

    public override void OnTinyEscape() => CloseIt();

    void Fill()
    {
        // The order matters: an armed chip can be taken back whatever the cool-down says.
        currentState = ChipData.isChipUse ? State.Armed : MinutesLeft < 1 ? State.Ready : ClearsLeft > 0 ? State.Resting : State.RestingForGood;
        obj_state1.Active = currentState is State.Armed or State.Ready;
        obj_state2.Active = !obj_state1.Active;
        btn_sure.Costs = currentState == State.Resting;
        txt_hit.Text = $"+{Player.chipExtraHit:n0}";
        if (currentState == State.Resting)
            PriceLabel.Write(txt_tip2, ChipData.advanceActiveCost, PriceTag.Jewels,
                price => LocalizationFish.Get("芯片冷却中,消除冷却需要花费[fafa25]") + price + LocalizationFish.Get("[-]钻石"));
        else
            (obj_state1.Active ? txt_tip1 : txt_tip2).Text = currentState switch
            {
                State.Armed => LocalizationFish.Get("取消芯片效果?"),
                State.Ready => LocalizationFish.Get("激活芯片将大幅提升属性,下次使用需要等待[fafa25]") + LocalizationFish.GetMinutes(Player.chipBaseCd) + LocalizationFish.Get("[-]分钟,是否激活?"),
                _ => LocalizationFish.Get("芯片冷却中,今日消除冷却次数已用尽"),
            };
        txt_cd.Text = LocalizationFish.GetMinutes(MinutesLeft);
        txt_remain.Text = $"{ClearsLeft}/{ChipData.refreshTimes}";
    }

    void Confirm()
    {
        if (!isShow)
            return;
        if (currentState == State.Resting)
        {
            BuyClear();
            return;
        }
        // Ready arms the chip and Armed takes it back. For RestingForGood the flag was false
        // already.
        ChipData.isChipUse = currentState == State.Ready;
        CloseIt();
    }

    void BuyClear()
    {
        if (Player.m_nJewel < ChipData.advanceActiveCost)
        {
            ViewTiny_Common.FastType_NotEnoughCash(ChipData.advanceActiveCost - Player.m_nJewel);
            return;
        }
        using var trade = UserInfo.OneTrade();
        Player.m_nJewel -= ChipData.advanceActiveCost;
        Player.chipRefreshTimes++;
        // Without today's date beside the count, the next Show would take the count for an old one
        // and reset it.
        Player.chipRefreshTime = ChampionshapesDate.GetNowDateString();
        Player.chipLastUseTime = "";
        UserInfo.SaveNow("ChipClear");
        // The popup stays open and is drawn again, so that a further press acts on the new state.
        Fill();
    }

    void CloseIt()
    {
        // The fight's display is told only if Leave reports success.
        if (Leave())
            InGameUICtrl.GetCtrl_Main.OnChipChanged();
    }
}
