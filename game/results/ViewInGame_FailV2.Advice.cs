// What went wrong, and two ways to be stronger next time. Each looks at the tackle when it is tapped.
public partial class ViewInGame_FailV2
{
    public OnclickEnhance btn_equip, btn_line;
    public Label m_lblAdvice;

    /// <summary>Against a fish of twice the power another try would only be lost again.</summary>
    static bool IsHopeless => _fDamage < _fRDGM / 2;

    /// <summary>The tackle is blamed when it is far too weak, or a little and the fish took all the line.</summary>
    string Advice => title == GivenUp ? "_Lost_Hint" : IsHopeless || title == "_Lost_Length" && _fDamage < _fRDGM ? "_Lost_Weak_Advice" : title + "_Advice";

    /// <summary>The one of rod and reel that has had fewer upgrades, unless it can take no more.</summary>
    public static PropType WeakerTackle()
    {
        int rod = EquipInfo.GetCurEquipUPG(PropType.PT_Rod);
        int reel = EquipInfo.GetCurEquipUPG(PropType.PT_Reel);
        bool rodIsDone = rod == PropCommon.GetPropRod(Equipped.m_strLastRodID)?.m_nRodMaxUpgNum;
        bool reelIsDone = reel == PropCommon.GetPropReel(Equipped.m_strLastReelID)?.m_nReelMaxUpgNum;
        return (reel < rod ? reelIsDone : !rodIsDone) ? PropType.PT_Rod : PropType.PT_Reel;
    }

    /// <summary>The level at which the player's band of tackle begins.</summary>
    static int GetUserLevel() => LevelBand.FirstOf(Player.m_nLevel);

    /// <summary>An owned line of the band: the better of the last two. Beginners are always sent to the shop.</summary>
    static GeneralProp? GetBagLineInfo(int band) => band < LevelBand.Middle ? null : Player.m_listProp
        .Where(item => PropCommon.GetPropLine(item.m_strPropID)?.m_nLv == band)
        .TakeLast(2)
        .MaxBy(item => PropCommon.GetPropStar(item.m_strPropID));

    /// <summary>The warm button is the one that helps.</summary>
    void WarmTheWiserWay()
    {
        string warmth = IsHopeless ? "secondary" : "primary";
        btn_equip.Sprite.SpriteName = IsHopeless ? "parts/btn-x-primary" : "parts/card";
        m_btnAgain.SetFace("parts/btn-x-" + warmth);
        btnVideo.SetFace("parts/btn-x-" + warmth);
        m_btnAgainFree.SetFace("parts/btn-l-" + warmth);
    }

    void SetLinkWithFailBtn()
    {
        btn_equip.onClick = _ => AdviseUpgrade();
        btn_line.onClick = _ => AdviseLine();
        BindGiftAdvice();
    }

    void AdviseUpgrade()
    {
        // A video may end under the finger, and the fight then begins again.
        if (_bOnReverse)
            return;
        var kind = WeakerTackle();
        if (UI_InGame.Instance.GetIItem(kind) is null)
            return;
        var smith = ViewTiny_Upgrade.Instance;
        smith.m_actCloseDefu = ShowDamage;
        smith.ActRefresh = Open;
        Open();

        void Open()
        {
            smith.RefreshData(kind == PropType.PT_Rod, UI_InGame.Instance.GetIItem(kind)!);
            smith.Show();
        }
    }

    void AdviseLine()
    {
        int band = GetUserLevel();
        var named = PropCommon.m_listPropLine.FindLast(line => line.m_nLv == band && line.m_nStar == StoreInfo.GradeNamed);
        StartRoutine(GetBagLineInfo(band) is { } owned
            ? UI_InGame.Instance._GoShopWithMyBag(owned.m_nPropUID, BagViewItemType.Line)
            : UI_InGame.Instance._GoShopWithBuyDetail(named?.m_strID ?? "", (int)BagViewItemType.Line, ViewTiny_Bag.NoItem));
    }
}
