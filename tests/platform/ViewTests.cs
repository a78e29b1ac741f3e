using Workshop;

public class ViewTests : FreshStage
{
    public class Stall : Component
    {
        public Label Title;
        public Node Holder;
        public Sprite[] Stars = new Sprite[3];
        public List<Shelf> Shelves = [];
        public Vector2[] Places = [];
        public int Clicks;
        public float Speed { get; set; }

        void Count() => Clicks++;
    }

    public class Shelf
    {
        public Sprite Ground;
        public List<Label> Prices = [];
    }

    /// <summary>Reads a view beside a copy of the game's style sheet and pieces.</summary>
    Node Read(string xml, string language = "zh")
    {
        Directory.CreateDirectory(Path.Combine(Folder, "parts"));
        foreach (string file in House.Files(ViewPack.Folder + "/parts").Append(House.At(ViewPack.StyleSheet)))
            File.Copy(file, Path.Combine(Folder, House.Short(file, ViewPack.Folder)), overwrite: true);
        string path = Path.Combine(Folder, "Test.xml");
        File.WriteAllText(path, xml);
        return new ViewReader(Folder, language) { Translate = key => key == "_Hello" ? "Hello" : null, Strict = true }.Read(path);
    }

    [Fact]
    public void A_list_scrolls_particles_play_and_a_template_stays_on_the_shelf()
    {
        var copy = Read("""
            <view class="Stall" holder="@UI/Common/ViewMask">
              <scroll name="list" clip="200 100"><widget size="200 500" at="0 -200"/></scroll>
              <particles name="sparks" cell="Star" burst="3" life="0.5"/>
            </view>
            """).Copy(UiRoot.Create().Node);
        var sparks = copy.Get<ParticleEmitter>("sparks");
        Stage.Step(2);
        Assert.Same(Resources.Load<Node>("UI/Common/ViewMask"), copy.Get<Stall>().Holder);
        Assert.Equal((true, Layers.UI), (sparks.IsPlaying, sparks.Node.Layer));

        Pointer.MoveTo(Screen.FromUi(Vector2.Zero));
        Pointer.TurnWheel(-100);
        Stage.Step(120);
        Assert.Equal((1, false), (MathF.Round(copy.Get<ScrollView>("list").Value, 2), sparks.IsPlaying));
    }

    [Fact]
    public void A_copy_has_its_own_fields_lists_records_and_handlers()
    {
        var copy = Read("""
            <view class="Stall" speed="2.5" places="1 2, 3 4" holder="row1/price">
              <popup title="_Hello" title.field="Title"/>
              <hit onClick="Count"/>
              <stars count="3" each="Stars"/>
              <repeat count="2">
                <sprite name="row$i" field="Shelves[$i].Ground" at="0 {-100*i}">
                  <label name="price" field="Shelves[$i].Prices" text="{i+1:00}"/>
                </sprite>
              </repeat>
            </view>
            """).Copy();
        var stall = copy.Get<Stall>();

        Assert.Same(copy.Get<Label>("Panel/title/text"), stall.Title);
        Assert.Equal("Hello", stall.Title.Text);
        Assert.Same(copy.Find("row1/price"), stall.Holder);
        Assert.Equal(["0", "1", "2"], stall.Stars.Select(star => star.Node.Name));
        Assert.Same(copy.Get<Sprite>("row1"), stall.Shelves[1].Ground);
        Assert.Same(copy.Get<Label>("row1/price"), Assert.Single(stall.Shelves[1].Prices));
        Assert.Equal("02", stall.Shelves[1].Prices[0].Text);
        Assert.Equal(new Vector3(0, -100, 0), copy.Find("row1").Position);
        Assert.Equal([new(1, 2), new Vector2(3, 4)], stall.Places);
        Assert.Equal(2.5f, stall.Speed);
        copy.Get<HitBox>("hit").Click();
        Assert.Equal(1, stall.Clicks);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_field_is_bound_in_the_nearest_component_that_has_it()
    {
        File.WriteAllText(Path.Combine(Folder, "Inner.xml"), """<view class="Stall"><param word=""/><label field="Title" text="$word"/></view>""");
        var view = Read("""<view class="Stall"><use view="Inner" field="Holder" word="_Hello"/></view>""");

        Assert.Null(view.Get<Stall>().Title);
        Assert.Same(view.Find("Inner"), view.Get<Stall>().Holder);
        Assert.Equal("Hello", view.Get<Stall>("Inner").Title.Text);
    }

    [Theory]
    [InlineData("zh", 30)]
    [InlineData("en", 24)]
    [InlineData("id", 24)]
    public void Own_values_beat_the_style_and_a_language_beats_both(string language, float size)
    {
        var label = Read("""<view><label font.en.id="24" font="30" style="title"/></view>""", language).Get<Label>("label");
        Assert.Equal((size, 4f), (label.FontSize, label.OutlineWidth));
    }

    [Theory]
    [InlineData("""<node class="Nobody"/>""", "Nobody")]
    [InlineData("""<label field="m_missing"/>""", "m_missing")]
    [InlineData("""<sprite field="Title"/>""", "Label")]
    [InlineData("""<label wdith="3"/>""", "wdith")]
    [InlineData("""<label font="large"/>""", "large")]
    [InlineData("""<label style="loud"/>""", "loud")]
    [InlineData("""<sprite part="panel-wood"/>""", "panel-wood")]
    [InlineData("""<popup title="_Unknown"/>""", "_Unknown")]
    [InlineData("""<button icon="icons/none"/>""", "icons/none")]
    [InlineData("""<hit onClick="Missing"/>""", "Missing")]
    [InlineData("""<node at="{gap*2} 0"/>""", "gap")]
    [InlineData("""<use view="Test"/>""", "itself")]
    [InlineData("""<clip name="a"><track path="nowhere" x="0:0"/></clip>""", "nowhere")]
    [InlineData("""<lable/>""", "lable")]
    [InlineData("""<label text=1/>""", "1")]
    public void A_fault_names_its_file_and_line(string line, string word)
    {
        var error = Assert.Throws<ViewError>(() => Read($"<view class=\"Stall\">\n<node/>\n{line}\n</view>"));
        Assert.Equal(("Test.xml", 3), (Path.GetFileName(error.File), error.Line));
        Assert.Contains(word, error.Reason);
    }

    [Fact]
    public void A_named_clip_moves_and_fades_its_nodes()
    {
        var copy = Read("""<view><shade name="bg"/><clip name="stamp"><track path="bg" scale="0:2 1:1" alpha="0:0 1:1"/></clip></view>""").Copy();
        Assert.False(copy.Get<ClipPlayer>().Playing);
        copy.Get<ClipPlayer>().Play("stamp");
        Stage.Step(30);
        Assert.Equal(1.5f, copy.Find("bg").Scale.X, tolerance: 0.02f);
        Assert.Equal(0.5f, copy.Get<Shade>("bg").Alpha, tolerance: 0.02f);
    }

    [Fact]
    public void A_buttons_word_sinks_with_a_press_and_turns_grey_and_back()
    {
        var copy = Read("""<button style="btn-m-primary" text="_Hello" icon="art/coin"/>""").Copy();
        var (button, word, icon) = (copy.Get<OnclickEnhance>(), copy.Get<Label>("text"), copy.Get<Sprite>("icon"));
        Stage.Step();
        var atRest = (word.Node.Position.Y, word.Colour, word.OutlineColour, word.OutlineWidth);
        Assert.True(icon.Node.Position.X + icon.Width / 2 < word.Node.Position.X - word.TextSize.X / 2);

        button.Sprite.SpriteName = button.m_strPress;
        Stage.Step();
        Assert.Equal(atRest.Y - 5, word.Node.Position.Y);
        button.Sprite.SpriteName = "btnBgGray";
        Stage.Step(10);
        Assert.True(icon.Grey);
        Assert.NotEqual(atRest.OutlineColour, word.OutlineColour);
        button.Sprite.SpriteName = "parts/btn-m-primary";
        Stage.Step();
        Assert.False(icon.Grey);
        Assert.Equal(atRest, (MathF.Round(word.Node.Position.Y, 3), word.Colour, word.OutlineColour, word.OutlineWidth));
    }

    [Fact]
    public void A_view_of_the_package_is_read_anew_in_another_language()
    {
        Views.Translate = _ => Views.Language;
        string Title() => Resources.Load<Node>("Samples/pieces").Get<Label>("Panel/title/text").Text;
        Assert.Equal("zh", Title());
        Views.Language = "en";
        Assert.Equal("en", Title());
    }
}
