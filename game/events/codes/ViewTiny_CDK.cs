/// <summary>The older gift-code sheet. It asks the game server, shows the gift, and redeems the code when that list closes.</summary>
public sealed class ViewTiny_CDK : GiftCodeEntry
{
    const float Patience = 2;
    const int Valid = 1;
    const string BadInput = "_CDK_CheckInput", TestReason = "测试+";
    /// <summary>Places among the edition's beta words.</summary>
    const int ExpWord = 0, GoldWord = 1, JewelWord = 2, EnergyWord = 3, ItemWord = 4;

    /// <summary>For the errors from state 2 on.</summary>
    static readonly string[] tipscontent = ["_CDK_DateNotCome", "_CDK_OutDate", "_CDK_HadGive", BadInput, "_CDK_Exception"];

    /// <summary>In the order in which they are tried. Each gets what follows its word.</summary>
    static readonly (int Word, Action<string> Obey)[] betaCommands =
    [
        (ExpWord, Adding(count => MsgManager.Instance.AddExp(count))),
        (GoldWord, Adding(count => MsgManager.Instance.AddGold(TestReason, count))),
        (JewelWord, Adding(count => MsgManager.Instance.AddJewel(TestReason, count))),
        (ItemWord, GiveItem),
        (EnergyWord, Adding(count => MsgManager.Instance.AddEnergy(TestReason, count))),
    ];

    ISubscriber? _subCDKResult;
    bool _bStartCount;
    float _fTime;
    /// <summary>The code that has had no reply. A late one still counts, a second one does not.</summary>
    string? asked;

    protected override void OnCreated()
    {
        base.OnCreated();
        _subCDKResult = EventManager.Subscribe(NetManager.GiftCodeReply);
        _subCDKResult.Handler = OnReply;
    }

    protected override void OnDestroyed() => _subCDKResult?.Unsubscribe();

    protected override void OnDisabled() => SetWaiting(false);

    protected override void OnFrame()
    {
        if (!_bStartCount || (_fTime += Clock.Delta) <= Patience)
            return;
        SetWaiting(false);
        PopDiag("_NetError_CDK", clearsInput: true);
    }

    protected override void Exchange(string code)
    {
        if (Edition.Current.keys.fixedGiftCode is not "" and var fixedCode)
            RequieServerListManager.Instance.LoadURLContent(fixedCode, GiveFixedGift);
        if (code == "")
            PopDiag(EmptyInput);
        else if (code.All(ViewTiny_ModifyInfo.IsChinese))
            PopDiag(BadInput);
        else
            LookUp(code);
    }

    static void GiveFixedGift(object[] args) => RewardItem(RequieServerListManager.Instance.Lines(id => id).FindAll(line => !UserInfo.IsRodOrReel(line.id)));

    static Action<string> Adding(Action<int> add) => number =>
    {
        if (GiftCodes.Count(number) is > 0 and var count)
            add(count);
    };

    /// <summary>As in " Bait_0011_01 05".</summary>
    static void GiveItem(string line)
    {
        if (line is [_, .. var id, _, _, _])
            RewardItem([new() { id = id, total = GiftCodes.Count(line[^2..]) }]);
    }

    static bool ObeysTester(string text)
    {
        foreach (var (word, obey) in BetaMode.IsBeta ? betaCommands : [])
        {
            if (GiftCodes.After(Edition.Current.keys.betaWords.ElementAtOrDefault(word), text) is not { } rest)
                continue;
            obey(rest);
            return true;
        }
        return false;
    }

    static void ShowGift(string code, exchangeResponse gift)
    {
        List<exchangeitem> lines = [.. gift.itemList.Where(FaHuoXiTong.CanGive).Take(GiftCodes.MostLines)];
        ViewTiny_CDKShow.Instance.Show(lines, () =>
        {
            if (gift.state != Valid)
                return;
            // Saved before the server hears that the code is spent.
            RewardItem(lines);
            NetSender.Instance.Send_CDKUse(code.ToUpperInvariant(), gift.giftid);
        });
    }

    void LookUp(string code)
    {
        SetWaiting(true);
        if (!ObeysTester(code))
            NetSender.Instance.Send_CDKFind(asked = code);
    }

    void OnReply(object[] args)
    {
        SetWaiting(false);
        if (asked is not { } code)
            return;
        asked = null;
        if (args is [true, exchangeResponse gift])
            ShowGift(code, gift);
        else if (args is [_, ErrorBeans error] && (error.state is -1 or 0 ? BadInput : tipscontent.ElementAtOrDefault(error.state - 2)) is { } tip)
            PopDiag(tip);
    }

    /// <summary>The spinner counts those who hold it.</summary>
    void SetWaiting(bool waits)
    {
        if (waits != _bStartCount)
            ViewMask.LockCircle(waits);
        (_bStartCount, _fTime) = (waits, 0);
    }
}
