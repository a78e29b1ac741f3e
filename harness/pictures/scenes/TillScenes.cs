/// <summary>Where jewels cost money, and what follows a payment. The debug store pays every order at once.</summary>
static class TillScenes
{
    /// <summary>
    /// Jewels, Promotion and PackPaid start from this edition. Menu does not, as it needs the
    /// ready-made ios partners.
    /// </summary>
    static Session Boot(Studio studio) => Session.Boot("rich", new Edition { name = "till", debug = true }, place: MapInfo.Place1_1, language: studio.Language);

    [PictureScene("shop-jewels")]
    static void Jewels(Studio studio)
    {
        using var game = Boot(studio);
        User.m_strCSTelephone = "400 000 0000";
        var shop = game.OpenShop<JewelValue, ViewTiny_BuyJewel>();
        studio.Shoot();
        // The second pack, so the shop must offer at least two.
        game.Tap(shop.m_packs[1].bgBtn);
        var rewards = game.Popup<ViewTiny_CDKShow>();
        studio.Shoot("paid");
        game.Tap(rewards.m_sure);
        game.Wait(1);
        // Asks for the shortage prompt directly with an amount of 400, without trying to buy
        // anything.
        PreStart.Instance.VeMu_JewelMark(400);
        game.Popup<ViewTiny_NotEnoughJewel>();
        studio.Shoot("short");
    }

    [PictureScene("shop-promotion")]
    static void Promotion(Studio studio)
    {
        using var game = Boot(studio);
        // The offer ends five hours after the game clock's present time, so it is still open on
        // whatever day the picture is made. It joins the list before the prompt is raised, so that
        // the prompt can find it.
        User.m_ListPayAc.Add(new()
        {
            name = ProductCollection.Product_Jewel_0,
            price = 25,
            addCount = 430,
            baseCount = 100,
            end_time = VemuUtil.DateToStr(Clock.Now.AddHours(5)),
        });
        PreStart.Instance.VeMu_JewelMark(40);
        game.Popup<ViewTiny_NotEnoughJewel>();
        studio.Shoot();
    }

    [PictureScene("pack-paid")]
    static void PackPaid(Studio studio)
    {
        using var game = Boot(studio);
        // Calls the delivery of the product itself, so no shop has to be opened and nothing
        // tapped.
        FaHuoXiTong.Instance.DanjiFahuo(ProductCollection.Product_NewHandGift, isBuDan: false);
        game.Popup<ViewTiny_Common>();
        studio.Shoot();
    }

    [PictureScene("ios-menu")]
    static void Menu(Studio studio)
    {
        using var game = Session.Boot("rich", Partners.ReadyMade("ios"), place: MapInfo.Place1_1, language: studio.Language);
        // Mounted first, because the next calls go to IosMenu.Instance.
        IosUIPlugin.Instance._MountIosMenu();
        IosMenu.Instance.SetAdBtnActive(true);
        IosMenu.Instance.SetAdBtnActive_Energy(true);
        game.Wait(1);
        studio.Shoot();
    }
}
