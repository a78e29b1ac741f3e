/// <summary>The gift-code row of the settings, which asks the publisher.</summary>
public sealed class ViewTiny_CDK_2 : GiftCodeEntry
{
    const string jewelCode = "1", goldCode = "2", fuhaoGift = "101", shenglongGift = "102", xinshouGift = "103", xiariGift = "104";
    const string Reason = "成功领取兑换码", NoAnswer = "-1";

    /// <summary>Closes the settings, which would cover a pack.</summary>
    public ActionDefault? settingOut;

    string _uid = "";

    /// <summary>There is a service to ask, or a tester's command to take.</summary>
    public static bool IsOfUse => Publisher.IsThere || DebugWord != "";

    static string DebugWord => NuSdkManager.Instance.isDebug ? Edition.Current.keys.debugWord : "";

    /// <summary>Shows the last gift of the standing client, and gives it when the list closes.</summary>
    public static void Response(object[] args)
    {
        var lines = ClientsGift();
        Winnings.Keep(lines);
        Winnings.Show(lines);
    }

    /// <summary>Gives the last gift of the standing client, also one that was meant for another channel.</summary>
    /// <param name="text">Names the channel after its first semicolon.</param>
    public static void CDKResponse(string text)
    {
        if (text.Split(';').ElementAtOrDefault(1) != BuildManager.GetSDKType())
            Journal.Write("此激活码不是当前渠道激活码");
        RewardItem(ClientsGift());
    }

    /// <summary>A pack comes once, whatever its count.</summary>
    public void GiveReward(string id, int count)
    {
        if (id is jewelCode or goldCode)
            GiftCodes.GiveMoney(Reason, jewels: id == jewelCode, count);
        else if (PackOf(id) is not ProductKind.None and var pack)
        {
            PreStart.GoCoroutine(FaHuoXiTong.Instance.GivePayResult(ProductCollection.IdOf(pack), paid: false));
            if (this != null && Node.ActiveInTree)
                settingOut?.Invoke();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _uid = Preferences.GetText("PlayerUid", VemuUtil.DateToStr(VemuUtil.ServerDateTime));
    }

    protected override void Exchange(string code)
    {
        if (code == "")
            PopDiag(EmptyInput);
        else if (GiftCodes.After(DebugWord, code) is { } command)
            Obey(command);
        else if (!Device.HasNetwork())
            PopDiag("网络连接失败");
        else
            KZ_CDK(code);
    }

    static ProductKind PackOf(string id) => id switch
    {
        fuhaoGift => ProductKind.Super,
        shenglongGift => ProductKind.ViruZizo,
        xinshouGift => ProductKind.NewHand,
        xiariGift => ProductKind.Festival,
        _ => ProductKind.None,
    };

    static List<exchangeitem> ClientsGift() => RequieServerListManager.Instance.Lines(number => GameData.CDK_DIC.GetValueOrDefault(number, ""));

    void Obey(string command)
    {
        if (command.Split(' ') is [_, var id, var count, ..] && int.TryParse(count, out int amount))
            GiveReward(id, amount);
    }

    /// <summary>The answer is taken also after the settings have closed, for the code is spent by then.</summary>
    void KZ_CDK(string code)
    {
        m_sure.isEnabled = false;
        Web.Get(GiftCodes.AddressFor(GiftCodes.Content(code, _uid).Insert(1, " ")), (arrived, reply) =>
        {
            if (this != null)
                m_sure.isEnabled = true;
            var answer = arrived ? GiftCodes.Read(reply, needsResult: true) : null;
            if (!arrived)
                PopDiag(NoAnswer);
            else if (GiftCodes.Refusal(answer?.state) is { } reason)
                PopDiag(reason);
            else if (answer?.state == DataKZCDK.Redeemed)
                GiveAll(answer.reward);
        });
    }

    /// <summary>The code is good once, so its lines reach the disk together.</summary>
    void GiveAll(string reward)
    {
        using var trade = UserInfo.OneTrade();
        foreach (var (id, count) in GiftCodes.Pairs(reward))
            GiveReward(id, GiftCodes.Count(count));
    }
}
