/// <summary>The shops and their dialogs, over the fishing spot.</summary>
static class StoreScenes
{
    /// <summary>
    /// Goes through both purchases in one session, so the order of taps matters: the prompt for a
    /// single purchase is closed before the button for ten is tapped.
    /// </summary>
    [PictureScene("shop-gold")]
    static void Gold(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        var shop = game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        studio.Shoot();
        game.Tap(shop.once);
        var prompt = game.Popup<ViewTiny_promptGoldOnce>();
        studio.Shoot("once");
        // Fills the prompt that is already open with fixed values, so this picture does not depend
        // on how a real purchase turns out.
        prompt.Init(24000, isCrite: true, crite: false);
        game.Step();
        studio.Shoot("lucky");
        game.Tap(prompt.btnClose);
        game.Tap(shop.ten);
        game.Popup<ViewTiny_promptGold>();
        studio.Shoot("ten");
    }

    [PictureScene("shop-pedlar")]
    static void Pedlar(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        var shop = game.OpenShop<JewelValue, ViewTiny_LimitShop>();
        studio.Shoot();
        // The last item of the list, which must not be empty.
        game.Tap(shop.m_listNomalItem[^1]);
        var preview = game.Popup<ViewTiny_ItemShow>();
        studio.Shoot("preview");
        game.Tap(preview.m_btnBuy);
        var bought = game.Popup<ViewTiny_ShopBuy>();
        studio.Shoot("bought");
        game.TapAndSettle(bought.m_btnClose);
        game.Tap(RoughEdges.OfferLockedRod(shop));
        game.Popup<ViewTiny_ShopBuyRodOption>();
        studio.Shoot("locked");
    }

    [PictureScene("shop-prompts")]
    static void Prompts(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        var rod = UI_InGame.Instance.GetIItem(PropType.PT_Rod)!;
        // Opens the repair prompt directly instead of wearing a rod out first. The sample player
        // must have a rod, since the ! hides a null from the compiler only.
        UI_InGame.Instance.SetRepIt(rod, bShowReel: false);
        game.Popup<ViewTiny_ShopBuy>();
        studio.Shoot("repair");
        game.Escape();
        // The tap on sure and the jewel mark follow each other without a wait, so what they show
        // is caught in one picture 0.6 seconds later.
        game.Tap(game.OpenShop<EnergyValue, ViewTiny_BuyCharge>().sure);
        PreStart.Instance.VeMu_JewelMark(25);
        game.Wait(0.6f);
        studio.Shoot("toasts");
    }

    [PictureScene("shop-over-chests", EveryLanguage = false)]
    static void OverChests(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        game.Tap(ViewInner_InGameAction.Instance.m_btnChest);
        game.Wait(2);
        game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        studio.Shoot();
    }

    [PictureScene("offer-cells")]
    static void OfferCells(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        // The cells get a panel of their own under the root of the tiny views, because no shop is
        // open here to hold them.
        var sheet = new Node("cells", UI_Root.IViewTiny).Add<Panel>();
        sheet.Depth = IView_Tiny.BaseDepth;
        // The index sets both place and look. The tall cells run down from y = 488 in steps of 156
        // to -136, the gift cells run from x = -240 to 240, and the two prop boxes stand at x =
        // -135 and 135. The flags change with the index too, so one sheet shows cells with and
        // without them: the first of the tall cells alone is special, and the gift cells
        // alternate.
        foreach (var (i, id) in new[] { "Rod_0010_01", "Sr_0010_01", "Bait_0011_01", "Line_0012_01", "Drink_0005_01" }.Index())
        {
            var item = StoreBaseItem.CreateStoreItemData(id);
            string name = StoreInfo.GradeColorStr(item.m_nGrade) + item.m_strQuanCheng;
            Make<ViewTiny_FailChestItem>(sheet, 0, 488 - 156 * i).Init(name, item, bShowDamageSp: i < 2, showCount: true, specialShow: i == 0, bAutoGet: true);
            Make<ViewTiny_GiftItem>(sheet, 120 * (i - 2), -310).Init(name, item, i % 2 == 0, true, false);
            if (i is 1 or 2)
                Make<ViewTiny_DisplayPropBox>(sheet, 270 * i - 405, -490).Init(item, 0, 5);
        }
        game.Wait(1);
        studio.Shoot();
    }

    /// <summary>
    /// Loads the prefab by the name of the type, so a cell class and its prefab under UI/Store must
    /// be renamed together. The position counts from the sheet's node, and the caller still has to
    /// call Init.
    /// </summary>
    static T Make<T>(Panel sheet, float x, float y) where T : OfferCell
    {
        var cell = Resources.Make("UI/Store/" + typeof(T).Name, sheet.Node);
        cell.Position = new(x, y, 0);
        return cell.Get<T>();
    }
}
