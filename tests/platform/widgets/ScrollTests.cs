/// <summary>
/// Drives scroll views, bars, pagers, grids and tables with a simulated pointer and checks where
/// things come to rest. List builds the view that most of the scrolling tests share, and Heard
/// collects the events of buttons and views in order. After a release the stage is stepped long
/// enough for the motion to end.
/// </summary>
public class ScrollTests : WidgetStage
{
    /// <summary>Rows of 100 in a window 400 high round the screen's centre.</summary>
    ScrollView List(int rows)
    {
        var view = Put(new Panel { ClipSize = new(400) }).Node.Add(new ScrollView { Padding = 0 });
        var grid = Put(new Grid(), view.Node);
        for (int i = 0; i < rows; i++)
            Button($"row{i}", grid.Node);
        // The rows must have their places before the view is reset to its start. The handlers come
        // last, so that the setup is not heard.
        grid.Arrange();
        view.ResetPosition();
        view.DragStarted += () => Heard.Add("started");
        view.Stopped += () => Heard.Add("stopped");
        return view;
    }

    [Fact]
    public void A_drag_that_begins_on_a_row_scrolls_rolls_on_and_clicks_nothing()
    {
        var view = List(60);
        var row = Touches.At(new(0, -150));
        // Tells whether the touch still counts as being on the row, both when it goes down and
        // when it comes up.
        row.Pressed += down => Heard.Add(Touches.Under == row ? "over" : "not over");
        Press(0, -150);
        Drag(0, 50, steps: 10);
        float dragged = view.Value;
        Release();
        Stage.Step(180);
        // The row is let go as soon as the drag becomes a scroll, hence its "up" before "started"
        // and no click.
        Assert.Equal(["row3 down", "over", "row3 up", "not over", "started", "stopped"], Heard);
        // 60 rows are 6000 high in a window of 400, which leaves 5600 to scroll, and the finger
        // moved 200.
        Assert.Equal(200f / 5600, dragged, 0.001f);
        Assert.True(view.Value > 2 * dragged);
        // Rows outside the window must not be drawn.
        Assert.InRange(view.Panel.DrawOrder().Length, 4, 6);
    }

    [Fact]
    public void A_shaky_tap_is_still_a_click()
    {
        List(60);
        Press(0, 150);
        // A move of 3 and 6 units is too small to begin a scroll.
        Drag(3, 156);
        Release();
        Assert.Equal(["row0 down", "row0 up", "row0 click"], Heard);
    }

    /// <summary>
    /// Two rows are shorter than the window and eight are longer; both must give way and return.
    /// The node and the clip offset move in opposite directions, so the window stays in place on
    /// the screen.
    /// </summary>
    [Theory]
    [InlineData(2)]
    [InlineData(8)]
    public void Pulled_past_its_start_the_bar_shrinks_and_it_springs_back(int rows)
    {
        var view = List(rows);
        var (home, size) = (view.Node.Position, view.BarSize);
        Press(150, 150);
        Drag(150, -150, steps: 10);
        Assert.True(view.BarSize < size - 0.02f);
        Release();
        Stage.Step(120);
        Assert.Equal(home.Y, view.Node.Position.Y, 0.01f);
        Assert.Equal(-home.Y, view.Panel.ClipOffset.Y, 0.01f);
        Assert.False(view.Moving);
    }

    [Fact]
    public void Wheel_and_reveal_stay_inside()
    {
        var view = List(8);
        Pointer.MoveTo(Screen.FromUi(default));
        Pointer.TurnWheel(-20);
        Stage.Step(90);
        Assert.Equal("row7", Touches.At(new(0, -195)).Node.Name);
        view.Reveal(view.Node.FindBelow("row1"));
        Stage.Step(90);
        // The wheel left the view at its end. Row 1 begins 100 below the top and 400 can be
        // scrolled, so the view stops at 0.25, just when the whole row shows.
        Assert.Equal(0.25f, view.Value, 0.001f);
    }

    [Fact]
    public void A_bar_tied_to_the_screens_edge_moves_its_list_and_shows_where_it_is()
    {
        var view = List(8);
        var track = Put(new Widget { Width = 20 }).Node;
        track.Add(new Anchor { Right = new(1, -10), Bottom = new(0.5f, -200), Top = new(0.5f, 200) });
        track.Add<HitBox>();
        var bar = track.Add(new ScrollBar { View = view, Thumb = Put(new Widget { Width = 20 }, track) });
        // The track is 400 high and half the list is visible, so the thumb is 200 high and its
        // centre runs from 100 to -100. A tap at -50 is three quarters of that way.
        Tap(300, -50);
        Assert.Equal(0.75f, view.Value, 0.001f);
        Assert.Equal(200, bar.Thumb.Height, 0.01f);
        Assert.Equal(-50, bar.Thumb.Node.Position.Y, 0.01f);
    }

    /// <summary>
    /// The slow drag leaves little speed, so the distance decides. 250 of 640 is enough to turn the
    /// page and 100 is not; before the first page there is none to turn to.
    /// </summary>
    [Theory]
    [InlineData(-100, 0)]
    [InlineData(-250, 1)]
    [InlineData(250, 0)]
    public void A_pager_comes_to_rest_on_a_page(float way, int page)
    {
        var pager = Put(new Panel { ClipSize = new(640) }).Node.Add<Pager>();
        Press(0, 0);
        Drag(way, 0, steps: 60);
        Release();
        Stage.Step(120);
        Assert.Equal(page, pager.Page);
        Assert.Equal(-640 * page, pager.Node.Position.X, 0.01f);
    }

    [Fact]
    public void A_grid_sorts_by_name_and_leaves_out_what_is_hidden_or_doomed()
    {
        var grid = Put(new Grid { Columns = 2, SortByName = true, Centred = true });
        var cells = new[] { "a", "B", "0_3", "00_", "0" }.Select(name => new Node(name, grid.Node)).ToArray();
        cells[3].Destroy();
        cells[4].Active = false;
        grid.Arrange();
        // Names sort by character code: "0_3", "B", "a". The first two fill the upper row, and "a"
        // is centred alone in the second. The destroyed cell is still a child here and has to be
        // left out all the same.
        Assert.Equal([new(0, -100, 0), new(50, 0, 0), new Vector3(-50, 0, 0)], cells[..3].Select(cell => cell.Position));
    }

    [Fact]
    public void A_table_centres_an_icon_and_its_word()
    {
        var table = Put(new Table { Sideways = true, Pivot = Pivot.Centre, Gap = new(6), KeepArranged = true });
        var icon = Put(new Widget { Size = new(40) }, table.Node);
        var word = Put(new Label { FontSize = 30, Pivot = Pivot.Left }, table.Node);
        word.Text = "卖掉";
        Stage.Step();
        // Icon, gap and word are 40 + 6 + 60 = 106 wide and begin at -53. The icon's centre is
        // then at -33 and the word's left edge at -7.
        Assert.Equal(-33, icon.Node.Position.X, 0.01f);
        Assert.Equal(-7, word.Node.Position.X, 0.01f);
    }
}
