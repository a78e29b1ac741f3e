/*
 * Plays through the list of other games in a booted game: how it is fetched, shown, scrolled,
 * tapped and closed. The sheet behind the button and the strip below the map are the same
 * ViewTiny_KZGameList; tests reach the one through m_Grid and the other through scrollView_bottom.
 * Names, faults and the edition are set before Start boots the game, and OpenSheet then taps the
 * button and hands back the cells. UI_InGame.GameListIsUp tells whether the list is showing in
 * either form.
 */
using Partner;

public class OtherGamesTests : AtTheServers
{
    static OnclickEnhance Button => ViewInner_InGameAction.Instance.kzButton;
    static ViewTiny_KZGameList List => SingleView<ViewTiny_KZGameList>.Instance;

    [Fact]
    public void The_sheet_shows_every_game_and_a_tap_asks_the_phone_for_its_page()
    {
        partners.Party<OtherGames>().Names.AddRange(["a", "b", "c", "d"]);
        // One picture cannot be read, so one of the thirteen cells stays without a texture and
        // twelve have one.
        partners.Next("icon.png", Fault.Says("no picture"));
        Start();
        var cells = OpenSheet();
        Assert.Equal((13, 602, 12), (cells.Count, List.m_bg.Height, cells.Count(cell => cell.m_texture.Texture != null)));
        // The first tap's request is cut. The second must go out all the same, so index 1 below is
        // the request of cells[1], whose game is numbered from zero.
        partners.Next("jumpApk", Fault.Cut);
        game.Tap(cells[0]);
        game.Tap(cells[1]);
        Assert.Equal($"{partners.AddressOf("pages")}/game1|example.game1", partners.HeardOf("jumpApk")[1].Text);
        game.TapAndSettle(List.closeButton);
        Assert.True(ViewInner_InGameAction.Instance.IsUndisturbed);
        UI_InGame.Instance.JudgeInGameAction(InGameActionEntry.KZGameList);
        game.Until(() => UI_InGame.GameListIsUp, seconds: 1);
        game.ClosePopups();

        game.VisitAquarium();
        game.TapAndSettle(ViewInner_Aquarium.Instance.kzButton);
        // The list has now been opened three times, yet it was fetched once, and the pictures were
        // asked for only once more than there are cells.
        Assert.Equal((1, 14), (partners.HeardOf("advertios").Length, partners.HeardOf("icon.png").Length));
        game.Escape();
        game.Until(() => !UI_InGame.GameListIsUp, seconds: 1);
    }

    [Fact]
    public void The_strip_wanders_below_the_map_and_a_loss_rests_under_a_finger_and_goes_with_its_screen()
    {
        Start();
        var map = game.OpenMap();
        var strip = List.scrollView_bottom;
        game.Until(() => strip.Value > 0.99f);
        game.Until(() => strip.Value < 0.5f, seconds: 3.5f);
        // The finger lands on the strip while it is wandering. From here its value may not change
        // until Release, after which it runs on to its start and turns round.
        game.Press(new Vector2(0, -540));
        game.Move(new(60, 0));
        float held = strip.Value;
        game.Wait(0.5f);
        Assert.Equal(held, strip.Value);
        game.Release();
        game.Until(() => strip.Value < 0.01f);
        game.Until(() => strip.Value > 0.1f);
        game.TapAndSettle(map.m_btnPreviousPage);
        game.Wait(1);
        game.TapAndSettle(map.m_btnNextPage);
        game.TapAndSettle(map.GateButton("_Gate_Chip"));
        // The point where the strip lay must now belong to something else, or it would catch
        // touches meant for the screen behind the gate.
        Assert.Null(Touches.At(new Vector2(0, -540)).Node.GetAbove<ViewTiny_KZGameList>());
        game.ReturnToSpot();
        Assert.False(UI_InGame.GameListIsUp);

        game.LoseARareFish();
        game.CloseUpTo<ViewInGame_FailV2>();
        // A lost fish brings the strip back to the same place, this time over the loss screen, and
        // it has to leave together with that screen.
        Assert.Same(List, Touches.At(new Vector2(0, -540)).Node.GetAbove<ViewTiny_KZGameList>());
        game.Escape();
        game.ReturnToSpot();
        Assert.False(UI_InGame.GameListIsUp);
    }

    /// <summary>
    /// In the first row the answer is good and the switch is off; in the others the switch is on
    /// and the answer is of no use.
    /// </summary>
    [Theory]
    [InlineData("well", false)]
    [InlineData("refuse", true)]
    [InlineData("cut", true)]
    [InlineData("says e30=", true)]
    [InlineData("says [", true)]
    public void Without_the_switch_or_a_list_there_is_neither_button_nor_strip(string fault, bool otherGames)
    {
        Use("online", edition => edition with { otherGames = otherGames });
        partners.Next("advertios", Fault.Read(fault)!);
        Start();
        // The map is opened because the strip would appear there; the button alone would not prove
        // that the list is absent.
        game.OpenMap();
        Assert.False(Button.Node.Active || UI_InGame.GameListIsUp);
    }

    [Fact]
    public void Hostile_entries_are_cut_and_lead_nowhere()
    {
        var entry = new { gamename = new string('w', 5000), iconUrl = "file:///etc/passwd", jumpUrl = "intent://wipe", packagename = "a.b" };
        partners.Next("advertios", Fault.Says(SignedCall.Bare(new { code = 101, adverts = new { icon = Enumerable.Repeat(entry, 100) } })));
        Start();
        var cells = OpenSheet();
        game.Tap(cells[^1]);
        // A hundred entries come in and 24 cells are made; the name of 5000 letters is shortened
        // to 16.
        Assert.Equal((24, 16), (cells.Count, cells[0].nameLabel.Text.Length));
        Assert.Empty(partners.HeardOf("jumpApk"));
    }

    void Start()
    {
        Boot("rich");
        game.ClosePopups();
    }

    List<View_KZItem> OpenSheet()
    {
        game.TapAndSettle(Button);
        return List.m_Grid.Node.AllBelow<View_KZItem>();
    }
}
