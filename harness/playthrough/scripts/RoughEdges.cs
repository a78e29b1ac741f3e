/*
 * Tries in one act a series of small interactions, each in its own method. Each leaves by
 * returning to the spot, which is where the next one begins. The checks compare what the screen
 * shows with what the game holds, such as the scroll bar's value with its thumb, or the typed text
 * with the stored name.
 */
using static Angling;
using static Playthrough;

/// <summary>Small things that a new user tries at once: a scroll bar, typing over a name, a rod beyond his level.</summary>
public static class RoughEdges
{
    public static readonly Playthrough Script = new("edges", "rich", "en", new Act(Try));

    /// <summary>Puts a rod that needs a higher level into the pedlar's first cell.</summary>
    public static LimitShopItem OfferLockedRod(ViewTiny_LimitShop shop)
    {
        // Refills the first cell with the first rod or reel of the group whose level is above the
        // player's. First throws if there is none, so the player's level must be below that of at
        // least one on offer.
        var cell = shop.m_listNomalItem[0];
        cell.Init(GameData.GetLimitShopData(ViewTiny_LimitShop.Group, 16)
            .First(row => UserInfo.IsRodOrReel(row.m_strItemIdx) && StoreBaseItem.CreateStoreItemData(row.m_strItemIdx).m_nLv > Player.m_nLevel));
        return cell;
    }

    static void Try(Session game)
    {
        game.ClosePopups();
        DragTheBar(game);
        TypeOverTheName(game);
        BuyBeyondTheLevel(game);
        WatchTheEnergy(game);
        LookAtALockedPlace(game);
    }

    static void DragTheBar(Session game)
    {
        var list = game.OpenBag(BagViewItemType.Rod, BagViewType.Shop).CurrentList;
        game.Wait(1);
        var bar = list.Node.GetBelow<ScrollBar>();
        var (value, height) = (bar.Value, bar.Thumb.Node.Position.Y);
        game.Press(bar.Thumb);
        game.Move(new(0, -120));
        game.Release();
        game.Wait(0.5f);
        game.Shoot("bar");
        // Y falls on the way down while the value grows. The thumb must follow the hand's 120
        // units to within 10.
        Expect(bar.Value > value && Math.Abs(bar.Thumb.Node.Position.Y - (height - 120)) < 10);
        game.ReturnToSpot();
    }

    static void TypeOverTheName(Session game)
    {
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar);
        game.TapAndSettle(SingleView<ViewTiny_Setting>.Instance.m_btnModifyName);
        var field = SingleView<ViewTiny_ModifyInfo>.Instance.m_strInput;
        game.Shoot("name");
        Type(game, "first");
        Expect(field.Text == "first");
        // Without the selection the letters would be added to those already there, not replace
        // them.
        game.Strike(Key.SelectAll);
        Type(game, "second");
        game.Strike(Key.Enter);
        game.Wait(1);
        Expect(UserInfo.SetData.m_strName == "second");
        game.ReturnToSpot();
    }

    static void Type(Session game, string letters)
    {
        // A real hand types through the X server, any other straight into the game's keys. The
        // letters go unquoted into a command line, so pass a single plain word.
        if (game.Hand is RealHand)
            Xdotool.Run($"type {letters}");
        else
            Keys.Type(letters);
        game.Wait(1);
    }

    static void BuyBeyondTheLevel(Session game)
    {
        game.TapAndSettle(ViewInner_InGameAction.Instance.m_btnDiamondShop);
        var cell = OfferLockedRod(game.Popup<ViewTiny_LimitShop>());
        game.Step();
        game.Shoot("pedlar");
        game.Tap(cell);
        var preview = game.Popup<ViewTiny_ShopBuyRodOption>();
        game.Shoot("preview");
        // The cell shows its lock and the preview its note, yet the purchase below goes through:
        // the level does not bar buying.
        Expect(cell.m_goLocked.Active && preview.m_lblNotes.Text.Contains("Needs level") && preview.m_lblBuyPrice.Text == cell.m_lblItemPrice.Text);
        game.Tap(preview.m_btnBuy);
        game.Wait(3);
        Expect(User.FindItem(cell.ItemData.m_strItemIdx) != null);
        game.ReturnToSpot();
    }

    static void WatchTheEnergy(Session game)
    {
        // Lowered so that there is something to refill; the text must then change within two
        // seconds.
        Player.m_nEnergy = 3;
        var refill = game.OpenShop<EnergyValue, ViewTiny_BuyCharge>().m_lblRefill;
        string before = refill.Text;
        game.Wait(2);
        Expect(refill.Text != before);
        game.Shoot("energy");
        game.ReturnToSpot();
    }

    static void LookAtALockedPlace(Session game)
    {
        game.OpenMap();
        game.Shoot("map");
        // The last place on the map, which this player has not unlocked.
        var panel = game.OpenPlace(MapInfo.MapNum - 1);
        game.Shoot("locked");
        Expect(panel.m_btnGoScene.Text.Text == "Unlock");
        game.ReturnToSpot();
    }
}
