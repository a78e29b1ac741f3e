/*
 * Buys two jewel packs through their icons at the spot, then starts again to see that no offer is
 * left. Buy handles either pack by its pop-up type and insists that its icon is the only one, so
 * the second call also proves that the first purchase removed its icon.
 */
using static Angling;
using static Playthrough;

/// <summary>Without a store, a player of level 16 meets the two packs for jewels, one after the other, and no other.</summary>
public static class BuyingPacks
{
    public static readonly Playthrough Script = new("packs", "captain", "en", new Act(BuyBoth), new Act(ComeBack));

    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;
    static OnclickEnhance[] Icons => [.. Spot.m_gridOffers.Node.AllBelow<OnclickEnhance>()];

    static void BuyBoth(Session game)
    {
        game.ReturnToSpot();
        game.Shoot("spot");
        Buy<ViewTiny_ViruZizoGift>(game, Spot.m_btnViruZizoGift, "captain");
        Buy<ViewTiny_FailedChest>(game, Spot.m_btnFailedGift, "comeback");
        Expect(EquipInfo.m_strLastRodID == Packs.Failed16.Data.ItemRodId);
    }

    static void Buy<T>(Session game, OnclickEnhance icon, string name) where T : PackPopup
    {
        Expect(Icons.SequenceEqual([icon]));
        game.Tap(icon);
        var pack = game.Popup<T>();
        game.Shoot(name);
        game.Tap(pack.m_goods.m_grid.Node[0]);
        var preview = game.Popup<ViewTiny_ItemShow>();
        game.Shoot(name + "-rod");
        game.Tap(preview.m_btnSure);

        // Price and rod are noted before paying, since the purchase is checked against them once
        // the pop-up is gone.
        var row = game.Popup<T>().Pack.Data;
        int jewels = Player.m_nJewel;
        game.Tap(pack.m_btnBuy);
        var thanks = game.Popup<ViewTiny_Common>();
        game.Shoot(name + "-bought");
        game.Tap(thanks.m_btnAquaA);
        game.ReturnToSpot();
        Expect(Player.m_nJewel == jewels - row.PriceRatio);
        Expect(User.FindItem(row.ItemRodId) != null);
    }

    static void ComeBack(Session game)
    {
        game.ReturnToSpot();
        game.Shoot("again");
        // Bought packs must stay away after a restart too, which holds only if the purchases were
        // saved.
        Expect(Icons is []);
    }
}
