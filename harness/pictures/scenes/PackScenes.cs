/// <summary>The packs, with and without a store.</summary>
static class PackScenes
{
    const GiftStatisPlace Here = GiftStatisPlace.InGamePress;

    [PictureScene("packs-jewels")]
    static void ForJewels(Studio studio)
    {
        // Booted without an edition, unlike the scenes that go through WithStore.
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        game.SetLevel(16);
        studio.Shoot("spot");
        Shoot(studio, game, "captain", () => PackOffers.ShowLucky(Here));
        Shoot(studio, game, "comeback", () => PackOffers.ShowFailed(Here));
        // ShowFailed is shot on both sides of this step: as the comeback pack at level 16 and as
        // the royal pack at level 31. The level must therefore change between the two calls.
        game.SetLevel(31);
        Shoot(studio, game, "royal", () => PackOffers.ShowFailed(Here));
    }

    [PictureScene("packs-money")]
    static void ForMoney(Studio studio)
    {
        using var game = WithStore(studio);
        Shoot(studio, game, "starter", () => PackOffers.ShowNewHand(Here));
        Shoot(studio, game, "taster", () => PackOffers.ShowExperience(Here));
        Shoot(studio, game, "lucky", () => PackOffers.ShowLucky(Here));
        Shoot(studio, game, "summer", () => SingleView<ViewTiny_TimeGift>.Instance.Show(Here, false, ViewTiny_ViruZizoGift.FestivalStyle));
        Shoot(studio, game, "grand", () => PackOffers.ShowTyrant(Here));
        Shoot(studio, game, "comeback", () => PackOffers.ShowFailed(Here));
        Shoot(studio, game, "thrifty", () => PackOffers.ShowCheap(Here));
        Shoot(studio, game, "monthly", () => SingleView<ViewTiny_UnionGift>.Instance.Show());
    }

    [PictureScene("packs-openers")]
    static void Openers(Studio studio)
    {
        using var game = WithStore(studio);
        // Both activity switches and the level are set before the first picture, so the spot and
        // the packs opened after it are shot under the same conditions.
        User.bCanShowSessionGift = true;
        HttpActivityVok._instance.festivalActivity = 1;
        game.SetLevel(10);
        studio.Shoot("spot");
        Shoot(studio, game, "daily", () => SingleView<ViewTiny_FirstPayGift>.Instance.Show());
        Shoot(studio, game, "wallets", () => SingleView<ViewTiny_ChoicePay>.Instance.ShowIt(null));
        // Losing the fish may leave popups above the failure view; they are closed down to that
        // view, which is what the last picture shows.
        game.LoseARareFish();
        game.CloseUpTo<ViewInGame_FailV2>();
        game.Wait(1);
        studio.Shoot("lost");
    }

    [PictureScene("packs-repair")]
    static void Repair(Studio studio)
    {
        using var game = WithStore(studio);
        // The repair's price and the rod are added before the bag opens, because OpenRow then
        // looks for the rod's row by its id.
        User.m_ListGiftPrice.Add(new() { name = GiftPriceData.SpecialRepairsTime, price = 3 });
        User.AddItem_Enhance(new GeneralProp { m_strPropID = Packs.SpecialRod });
        game.OpenBag(BagViewItemType.Rod);
        var detail = game.OpenRow(Packs.SpecialRod);
        studio.Shoot("bag");
        game.Wait(1);
        game.Tap(detail.m_viewInnerInfo.m_btnSpecialRepairs);
        game.Popup<ViewTiny_SpecialRepairs>();
        studio.Shoot();
        // The repair is ended by a direct call, with no payment tapped in this scene. The wait
        // gives the detail view two seconds before it is shot again.
        ViewTiny_SpecialRepairs.End();
        game.Wait(2);
        studio.Shoot("done");
        game.ReturnToSpot();
        // ShowLucky is opened only after the repair has ended and the bag has been left, so the
        // pack is shot with the repair behind it.
        Shoot(studio, game, "used-up", () => PackOffers.ShowLucky(Here));
    }

    [PictureScene("gift-store")]
    static void GiftStore(Studio studio)
    {
        using var game = WithStore(studio);
        // The pack titles are looked up by their Chinese text, which serves as the key.
        string Word(string key) => LocalizationFish.Get(key);
        // One pack costs money and the other does not, so both kinds of price are in the picture.
        // The list is replaced before UpdateGiftState, so that the spot is refreshed with these
        // packs in place.
        NetConfig.Instance.ListGiftStoreInfo =
        [
            Session.ServerPack("NetConfig_1", Word("夏日礼包"), colour: 3, price: 12, forMoney: true, "Rod_0015_01", "Bait_0012_01", "Drink_1001_01"),
            Session.ServerPack("NetConfig_2", Word("超值礼包"), colour: 1, price: 60, forMoney: false, "Line_0012_01", "Key_0101_12"),
        ];
        ViewInner_InGameAction.Instance.UpdateGiftState();
        studio.Shoot("spot");
        Shoot(studio, game, "", () => game.Tap(ViewInner_InGameAction.Instance.m_btnGiftStore));
    }

    /// <summary>
    /// Boots the rich player in a beta edition at level 10. The session is handed over running, so
    /// the caller must dispose of it, as the scenes here do with a using declaration.
    /// </summary>
    static Session WithStore(Studio studio)
    {
        var game = Session.Boot("rich", new Edition { name = "beta", beta = true }, place: MapInfo.Place1_1, language: studio.Language);
        game.SetLevel(10);
        return game;
    }

    /// <summary>
    /// Takes the opening as an action, so that the one second of waiting starts after the view has
    /// been asked for. The popups are closed afterwards, which lets the next call start from the
    /// bare spot.
    /// </summary>
    static void Shoot(Studio studio, Session game, string name, Action open)
    {
        open();
        game.Wait(1);
        studio.Shoot(name);
        game.ClosePopups();
    }
}
