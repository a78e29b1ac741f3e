/// <summary>What all screens share, over the running game.</summary>
static class InterfaceScenes
{
    [PictureScene("message-box")]
    static void MessageBox(Studio studio)
    {
        using var game = Begin(studio);
        SingleAndroidPluginSdk.Instance.Exit();
        ShootAndClose("leaving");
        var box = ViewTiny_Common.InstantiateIt();
        box.ContentText("_CouponTimeDue_All");
        box.ShowAquaButtons("_GoToBag", "_GoToChest");
        box.Show();
        ShootAndClose("question");
        SingleView<ViewTiny_CommonNull>.Instance.In();
        ShootAndClose("nothing-to-sell");

        void ShootAndClose(string name)
        {
            game.Wait(0.6f);
            studio.Shoot(name);
            game.Escape();
            game.Wait(0.4f);
        }
    }

    [PictureScene("rewards")]
    static void Rewards(Studio studio)
    {
        using var game = Begin(studio);
        UserInfo.SetData.m_strName = studio.Language == "zh" ? "湖边的小鹿呀" : "LakesideDeer";
        FlyIn(new GiveGoldAnimation(), -160, null);
        FlyIn(new GiveBagItemAnimation(), 160, "Rod_0010_01");
        ViewTiny_Common.FastType_NotChestNum();
        game.Wait(0.5f);
        Player.m_nGold += 500;
        Player.m_nJewel -= 5;
        RoleValueCtrl.PlayFireWork(true);
        game.Wait(0.4f);
        studio.Shoot();

        static void FlyIn(GiveGiftAnimation kind, float x, string? item)
        {
            kind.InitPanelPosition = new(x, -120, 0);
            Resources.Make("UI/ITiny/Viewtiny_GetRewardAnimation", UI_Root.IViewTiny).Add(kind).Init(1500, item, new() { Remain_Time = 0.6f }, false);
        }
    }

    /// <summary>The widest amounts that the counters write out.</summary>
    [PictureScene("purse")]
    static void Purse(Studio studio)
    {
        using var game = Begin(studio);
        (Player.m_nGold, Player.m_nJewel) = (888_888, 888_888);
        game.Wait(1);
        studio.Shoot();
        game.OpenShop<EnergyValue, ViewTiny_BuyCharge>();
        studio.Shoot("shop");
    }

    [PictureScene("badges", EveryLanguage = false)]
    static void Badges(Studio studio)
    {
        using var game = Begin(studio);
        ViewInner_CommonTop.Instance.ResetTopBar(bMain: false);
        Player.m_iBoxKey_King = 12;
        NumMarkType[] types = [NumMarkType.Sign, NumMarkType.HandBook, NumMarkType.TreasureChest, NumMarkType.Chest_King];
        foreach (var (index, type) in types.Index())
        {
            MarkMgr.Instance.SignMarkNew(new() { m_eType = type, m_goParent = UI_Root.IViewTiny, m_vBornPos = new(100 * index - 150, 200, 0) });
            MarkMgr.Instance.ShowMarkNew_Yes(type);
        }
        ViewMask.LockCircle(true);
        game.Wait(0.5f);
        studio.Shoot();
    }

    static Session Begin(Studio studio)
    {
        var game = Session.Boot("rich", language: studio.Language);
        ViewInner_CommonTop.Instance.TryIn(1, TopInMode.With_Head);
        game.Wait(3);
        return game;
    }
}
