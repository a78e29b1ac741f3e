// What went wrong, and two ways to be stronger next time: a better rod or reel, and a longer line. Where nothing is better, there is no button.
public partial class ViewInGame_FailV2
{
    public OnclickEnhance btn_equip, btn_line;
    public Label m_lblAdvice;
    /// <summary>Holds the buttons.</summary>
    public Node m_goAdvice;
    public PaperFit m_paper;

    /// <summary>What the two buttons lead to.</summary>
    StoreBaseItem? betterTackle, betterLine;
    /// <summary>It is a factor of the power: whoever fishes with a poor one gains little by a new rod.</summary>
    bool lineHelpsMore;

    /// <summary>Against a fish of twice the power another try would only be lost again.</summary>
    static bool IsHopeless => _fDamage < _fRDGM / 2;

    bool CanBeStronger => betterTackle != null || betterLine != null;

    /// <summary>The tackle is blamed when there is better, and it is far too weak, or a little and the fish took all the line.</summary>
    string Advice => title == GivenUp ? "_Lost_Hint"
        : CanBeStronger && (IsHopeless || title == "_Lost_Length" && _fDamage < _fRDGM) ? "_Lost_Weak_Advice"
        : title + "_Advice";

    void ShowAdvice()
    {
        // Of what is better, what the purse can pay for comes first.
        var tackle = BetterThanInHand(BagViewItemType.Rod).Concat(BetterThanInHand(BagViewItemType.Reel))
            .OrderByDescending(better => CostOf(better.Item) <= Player.m_nGold)
            .ThenByDescending(better => better.Gain).FirstOrDefault();
        var line = BetterThanInHand(BagViewItemType.Line).OrderByDescending(better => better.Gain).FirstOrDefault();
        (betterTackle, betterLine, lineHelpsMore) = (tackle.Item, line.Item, line.Gain > tackle.Gain);
        btn_equip.Node.Active = betterTackle != null;
        btn_line.Node.Active = betterLine != null;
        btn_gift.Node.Active = IsAnyPackLeft;
        m_goAdvice.Active = CanBeStronger || btn_gift.Node.Active;
        m_paper.Arrange();
        m_lblAdvice.Text = LocalizationFish.Get(Advice);
        WarmTheWiserWay();
    }

    /// <summary>What the player's level allows: his own as it is, then the shop's as it is bought. A starter is never better.</summary>
    static IEnumerable<(StoreBaseItem Item, float Gain)> BetterThanInHand(BagViewItemType kind) =>
        Player.m_listProp.Select(StoreBaseItem.Owned).Where(item => item.m_viewItemType == kind && IsOfUse(item))
            .Concat(ViewTiny_Bag.GetItemDataFromShop(kind).Where(item => !item.m_bLinkBox))
            .Where(item => item.m_nLv <= Player.m_nLevel)
            .Select(item => (Item: item, Gain: EquipInfo.PowerWith(item) - _fDamage))
            .Where(better => better.Gain > 0);

    static bool IsOwned(StoreBaseItem item) => item.m_nPropUID != 0;

    /// <summary>The price, or of the player's own what the repair costs once it is worn out.</summary>
    static int CostOf(StoreBaseItem tackle) => !IsOwned(tackle) ? tackle.m_nGoldPrice : tackle.m_nNaiJiu > 0 ? 0 : tackle.m_nAllPriceGoldFix;

    static bool IsOfUse(StoreBaseItem item) => !PropCommon.m_arrDefaultProp.Contains(item.m_strPropID) && (!item.m_bXiaoHaoPin || item.m_bFix || item.m_nHaveAmount > 0);

    /// <summary>The warm button is the one that helps.</summary>
    void WarmTheWiserWay()
    {
        bool another = !IsHopeless || !CanBeStronger;
        string warmth = another ? "primary" : "secondary";
        btn_equip.Sprite.SpriteName = another || lineHelpsMore ? "parts/card" : "parts/btn-x-primary";
        btn_line.Sprite.SpriteName = !another && lineHelpsMore ? "parts/btn-x-primary" : "parts/card";
        m_btnAgain.SetFace("parts/btn-x-" + warmth);
        btnVideo.SetFace("parts/btn-x-" + warmth);
        m_btnAgainFree.SetFace("parts/btn-l-" + warmth);
    }

    void SetLinkWithFailBtn()
    {
        btn_equip.onClick = _ => LeadTo(betterTackle);
        btn_line.onClick = _ => LeadTo(betterLine);
        BindGiftAdvice();
    }

    void LeadTo(StoreBaseItem? better)
    {
        // A video may end under the finger, and the fight then begins again.
        if (_bOnReverse || better == null)
            return;
        StartRoutine(IsOwned(better)
            ? UI_InGame.Instance._GoShopWithMyBag(better.m_nPropUID, better.m_viewItemType)
            : UI_InGame.Instance._GoShopWithBuyDetail(better.m_strPropID, (int)better.m_viewItemType, ViewTiny_Bag.NoItem));
    }
}
