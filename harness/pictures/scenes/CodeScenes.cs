/// <summary>Gift codes, the raffle, and the publisher's other games.</summary>
static class CodeScenes
{
    [PictureScene("gift-codes")]
    static void Codes(Studio studio) => Play(studio, game =>
    {
        var row = game.OpenGiftCodes();
        studio.Shoot("settings");
        game.Redeem(row, "lastyear");
        studio.Shoot("refused");
        game.ClosePopups();
        // Only fills in the field; the code is not sent.
        game.ShowSocketCodes().m_Input.Text = "LAKE2026";
        studio.Shoot("socket");
    });

    [PictureScene("raffle-boxes")]
    static void Boxes(Studio studio) => Play(studio, game =>
    {
        // The account is filled before the list is opened, so that the list shows these points
        // from the start.
        game.FillPointsAccount(3200);
        ViewTiny_BillList.isShowBlueHand = true;
        var list = game.OpenBill<ViewTiny_BillList>();
        studio.Shoot();
        game.TapAndSettle(list.btnHelp);
        studio.Shoot("help");
        game.TapAndSettle(list.btnHelpClose);
        game.TapAndSettle(list.billRaffleBtn);
        studio.Shoot("question");
    });

    [PictureScene("raffle-cards")]
    static void Cards(Studio studio) => Play(studio, game =>
    {
        game.FillPointsAccount(12000);
        var raffle = game.StartRaffle(game.OpenBill<ViewTiny_BillList>());
        studio.Shoot();
        // The cards cannot be picked at once. The shot before this shows them early, and PickCard
        // below relies on this wait.
        game.Until(() => raffle.cards[0].isCanClick);
        studio.Shoot("pick");
        game.PickCard(raffle.cards[1]);
        studio.Shoot("won");
    });

    [PictureScene("phone-credit")]
    static void Credit(Studio studio) => Play(studio, game =>
    {
        // No points but some credit, so that what the later screens show comes from the credit and
        // from signing in.
        game.FillPointsAccount(0, credit: 17);
        SingleView<ViewTiny_signIn>.Instance.Open();
        var days = game.Popup<ViewTiny_signIn>();
        studio.Shoot("sign-in");
        game.Tap(days.m_btnSign);
        game.Popup<ViewTiny_BillGet>();
        studio.Shoot();
        game.ClosePopups();
        game.OpenBill<ViewTiny_BilExchange>();
        studio.Shoot("exchange");
    });

    [PictureScene("other-games")]
    static void OtherGames(Studio studio) => Play(studio, game =>
    {
        game.TapAndSettle(ViewInner_InGameAction.Instance.kzButton);
        studio.Shoot();
        game.ClosePopups();
        // Comes before the map is opened, so that both of its pages are drawn with Christmas on.
        Session.OpenChristmas();
        game.OpenMap();
        studio.Shoot("map");
        game.TapAndSettle(ViewTiny_Map.Instance.m_btnNextPage);
        game.Wait(1);
        studio.Shoot("map-2");
        // Back from the second page to the water, from where the aquarium is visited.
        game.ReturnToSpot();
        game.VisitAquarium();
        studio.Shoot("aquarium");
    }, MapInfo.Place1_2);

    /// <summary>
    /// Runs a scene against its own partners. They start first because the game is given them at
    /// boot, and as the later using is disposed first, they outlive the game. Pop-ups left from the
    /// start are closed, so play begins at the bare spot. Only the scene of the other games names
    /// another place.
    /// </summary>
    static void Play(Studio studio, Action<Session> play, string place = MapInfo.Place1_1)
    {
        using var partners = Partners.Start();
        using var game = Session.Boot("rich", partners, place: place, language: studio.Language);
        game.ClosePopups();
        play(game);
    }
}
