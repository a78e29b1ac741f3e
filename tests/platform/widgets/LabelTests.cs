/// <summary>
/// Checks how labels measure, shrink and break their text, and how widgets fade, copy and take
/// sprites from an atlas. Put places a widget on the stage, and the results are read from its
/// properties, mostly without a step between. A full-width character is as wide as the font size,
/// so the expected widths are simple products.
/// </summary>
public class LabelTests : WidgetStage
{
    /// <summary>
    /// Six and eight hex digits and the closing tag take no width, even when nothing is open to
    /// close. The full-width brackets are ordinary letters and count.
    /// </summary>
    [Theory]
    [InlineData("[2DE20F]绿色[d11df780]紫[-]绿[-]", 4)]
    [InlineData("[-]【鱼】", 3)]
    public void Tags_take_no_room(string text, int letters) =>
        Assert.Equal(new(20 * letters, 20), Put(new Label { FontSize = 20, Text = text }).Size);

    [Fact]
    public void Brackets_stay_when_they_are_no_tag_or_tags_are_off()
    {
        var label = Put(new Label { Text = "[3星]" });
        // Two full-width letters' worth is more than the star and the digit fill, so the brackets
        // must have been drawn too.
        Assert.True(label.Width > 2 * label.FontSize);
        label.Text = "[FF0000]";
        Assert.Equal(0, label.Width);
        label.Tags = false;
        Assert.True(label.Width > 0);
    }

    /// <summary>
    /// Five letters fit 130 at size 26, which is above the limit of 30 * 4 / 5 = 24. Eight would
    /// need 16, so they break at 24 into two lines. With a height of 70 there is room for a second
    /// line, and five letters break without shrinking. Ten in a height of 30 stop at 15, half the
    /// size, and do not fit.
    /// </summary>
    [Theory]
    [InlineData("一二三四", 0, 1, 30, true)]
    [InlineData("一二三四五", 0, 1, 26, true)]
    [InlineData("一二三四五六七八", 0, 2, 24, true)]
    [InlineData("一二三四五", 70, 2, 30, true)]
    [InlineData("一二三四五六七八九十", 30, 2, 15, false)]
    public void A_shrinking_text_gets_smaller_by_a_fifth_then_breaks(string text, float height, int lines, float size, bool fits)
    {
        var label = Put(new Label { FontSize = 30, Size = new(130, height), Text = text });
        Assert.Equal((lines, size), (label.LineCount, MathF.Round(label.DrawnFontSize)));
        Assert.Equal(fits, label.Fits);
        Assert.InRange(label.TextSize.X, 0, 130.5f);
    }

    [Fact]
    public void A_number_is_never_cut_in_two()
    {
        var label = Put(new Label { FontSize = 18, Width = 60, Text = "1,280,000" });
        Assert.Equal(1, label.LineCount);
        Assert.InRange(label.TextSize.X, 59, 60.5f);
    }

    /// <summary>
    /// Four letters fit a line of 80, but the lines are evened out, so six letters become 3 + 3 and
    /// the widest is 60. A full stop may not begin a line and an opening bracket may not end one.
    /// An empty line counts, and each further line adds 24 to the height.
    /// </summary>
    [Theory]
    [InlineData("一二三四五六", 2, 60)]
    [InlineData("一二三四。五", 2, 60)]
    [InlineData("一二三《四》", 2, 60)]
    [InlineData("一\n\n二", 3, 20)]
    public void Lines_break_by_the_rules_and_give_the_height(string text, int lines, float widest)
    {
        var label = Put(new Label { FontSize = 20, Width = 80, Overflow = Overflow.Wrap, LineSpacing = -1, Text = text });
        Assert.Equal(new(80, 20 + (lines - 1) * 24), label.Size);
        Assert.Equal(widest, label.TextSize.X, 0.01f);
    }

    /// <summary>
    /// Ten characters would split evenly into 5 + 5, which is 100 wide. Breaking after the comma
    /// gives 4 + 6, and so 120.
    /// </summary>
    [Fact]
    public void A_line_ends_where_the_voice_pauses() =>
        Assert.Equal(120, Put(new Label { FontSize = 20, Width = 120, Overflow = Overflow.Wrap, Text = "一二三，四五六七八九" }).TextSize.X, 0.01f);

    [Fact]
    public void A_word_stays_whole_however_small_it_gets()
    {
        var label = Put(new Label { FontSize = 60, Size = new(70, 30), Text = "Tambaqui fin" });
        Assert.Equal(2, label.LineCount);
        // The widest line must be the whole word, measured alone at the size that the label came
        // down to.
        Assert.Equal(Put(new Label { FontSize = label.DrawnFontSize, Text = "Tambaqui" }).TextSize.X, label.TextSize.X, 0.01f);
    }

    [Fact]
    public void Numbers_are_written_and_measured_without_garbage()
    {
        var label = Put(new Label { Width = 40 });
        long before = 0;
        // The first round fills whatever is kept for later use; only the second one is measured,
        // as it overwrites the starting count.
        for (int round = 0; round < 2; round++)
        {
            before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i <= 120; i++)
            {
                label.SetNumber(i);
                label.Write($"{i / 10f:0.0}m");
                _ = label.TextSize;
            }
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        Assert.Equal("12.0m", label.Text);
    }

    [Fact]
    public void A_group_that_has_faded_out_hides_the_panels_below_it()
    {
        var group = Put(new Widget());
        var inner = Put(new Panel(), group.Node);
        Put(new Label { Text = "鱼" }, inner.Node);
        // Half a second is 30 steps. After 15 the group is half clear and the label is still
        // drawn; at 0 it must leave the draw order altogether.
        group.FadeTo(0, 0.5f);
        Stage.Step(15);
        Assert.Single(inner.DrawOrder());
        Stage.Step(15);
        Assert.Empty(inner.DrawOrder());
    }

    [Fact]
    public void A_copy_keeps_what_was_set_through_properties()
    {
        var panel = Put(new Panel { Alpha = 0.5f });
        Put(new Label { Width = 90 }, panel.Node).SetNumber(7);
        Put(new Sprite { FillAmount = 0.25f }, panel.Node).Node.Add(new HitBox { Size = new(3, 4) });
        var copy = panel.Node.Copy(Root.Node);
        Assert.Equal(
            (0.5f, "7", 90f, 0.25f, new Vector2(3, 4)),
            (copy.Get<Panel>().Alpha, copy[0].Get<Label>().Text, copy[0].Get<Label>().Width, copy[1].Get<Sprite>().FillAmount, copy[1].Get<HitBox>().Size));
    }

    [Fact]
    public void A_sprite_takes_its_size_from_a_written_atlas()
    {
        string file = Path.Combine(Folder, "test.atlas");
        Atlas.Write(file, new()
        {
            ["small"] = new() { Size = new(72, 52), Layers = [new() { Borders = new(25, 0, 25, 0) }] },
            ["large"] = new() { Size = new(112, 88), Layers = [new() { Borders = new(36, 0, 36, 0) }] },
            ["button"] = new() { ByHeight = ["small", "large"] },
            ["coin"] = new() { Size = new(40, 20), Layers = [new()] },
        });
        var sprite = Put(new Sprite { Atlas = Atlas.Read(file), SpriteName = "coin", Height = 80 });
        // Only the height was set, so the width follows the picture's shape: 80 * 40 / 20 = 160.
        Assert.Equal(new(160, 80), sprite.Size);
        sprite.SpriteName = "button";
        // At a height of 80 the large picture is chosen. Its side borders keep it at its own width
        // of 112 and only the height is stretched.
        Assert.Equal(new(112, 80), sprite.Size);
        sprite.SpriteName = "Nil";
        Assert.False(sprite.HasPicture);
        Assert.Empty(Errors);
    }
}
