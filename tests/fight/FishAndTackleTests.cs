/*
 * Walks through the content tables and checks every model and icon they name against the sizes,
 * clip times and node names that the game counts on. Column supplies the names from a table, and
 * Fish loads a fish model and hands back a copy. The motion tests then step the stage and measure
 * where named nodes, above all the mouth, come to be in the world. Rods, reels, lures and icons
 * are taken from Resources, without any steps.
 */
using Workshop;

/// <summary>What the fight and the screens rely on in every model and icon that a table names.</summary>
public sealed class FishAndTackleTests : FreshStage
{
    static IEnumerable<string> Column(string table, string column) => new Csv($"content/tables/{table}.csv").Rows.Select(row => row[column]);

    /// <summary>
    /// Turns Fish_01_01_01 into the bundle name Fishes/newfish_01_01_01. The bundle arrives through
    /// a callback, so one step must pass before it is used. Each call makes a new copy, which the
    /// loops below destroy before they take the next.
    /// </summary>
    static Node Fish(string model)
    {
        Bundle? loaded = null;
        Bundle.Load("Fishes/" + model.Replace("Fish", "newfish"), bundle => loaded = bundle);
        Stage.Step();
        return loaded!.Main<Node>().Copy();
    }

    [Fact]
    public void Every_fish_leaves_the_water_and_returns_on_time_at_its_own_scale()
    {
        foreach (var row in new Csv("content/tables/FishData.csv").Rows)
        {
            // The scale is 1.6 times the table's, held between 0.45 and 0.85: 0.4 gives 0.64 and a
            // depth of 0.256, while 1 gives 1.6, cut to 0.85, and a depth of 0.85.
            float modelScale = float.Parse(row["t15 modelScale"]), scale = Math.Clamp(modelScale * 1.6f, 0.45f, 0.85f), depth = scale * modelScale;
            var fish = Fish(row["t14 model"]);
            (fish.Position, fish.Angles, fish.Scale) = (new(0, -depth, 10), new(0, 90, 0), new(scale));
            var (player, mouth) = (fish.Get<ClipPlayer>(), fish.FindBelow("Dummy_mouth"));
            var heights = new List<float>();
            // One height is noted after each step. The limit of 300 keeps a clip that never ends
            // from hanging the test; it then fails the check for 1.7 s.
            for (player.Play("ty01"); player.Playing && heights.Count < 300; heights.Add(mouth.WorldPosition.Y))
                Stage.Step();

            // The index counts from zero, so one is added: first above the line at index 20 means
            // 21 steps, or 0.35 s. If the mouth never rises, the index is -1 and the time 0, which
            // fails the check too.
            float waterLine = -0.3f * depth, leaves = (heights.FindIndex(y => y > waterLine) + 1) / 60f, flies = heights.Count(y => y > waterLine) / 60f;
            Assert.True(Math.Abs(leaves - 0.35f) < 0.04f && Math.Abs(flies - 1) < 0.06f && Math.Abs(heights.Count / 60f - 1.7f) < 0.02f,
                $"{row["t2 id"]} leaves after {leaves} s, flies {flies} s, ends after {heights.Count / 60f} s");
            // The fish starts one depth below zero, so its mouth has to climb at least as far
            // above the surface.
            Assert.True(heights.Max() > depth, $"{row["t2 id"]} hardly shows above the water");
            fish.DestroyNow();
        }
        Assert.Empty(Errors);
    }

    [Fact]
    public void Every_model_swims_by_itself_and_hangs_from_the_line_however_it_struggles()
    {
        foreach (string model in Column("FishData", "t14 model").Distinct())
        {
            var fish = Fish(model);
            var player = fish.Get<ClipPlayer>();
            Assert.Equal(model + "_m(Clone)", fish.Name);
            Assert.Equal(["yd01", "ty01", "cs01", "dd01", "idle", "hang"], player.Clips.Select(clip => clip.Name));
            // Nothing has called Play yet, so the swimming clip must start with the model.
            Assert.True(player.IsPlaying("yd01"));

            // The turn points the fish straight up, which brings a mouth half a unit in front of
            // the origin to half a unit above it. The 40 degrees must not matter, since the mouth
            // lies on the axis.
            fish.Angles = new(-90, 40, 0);
            player.CrossFade("dd01");
            for (int step = 0; step < 30; step++)
                Stage.Step();
            // The thousandth allows for rounding only: while the body struggles, the mouth may not
            // stir, or the fish would come off the line.
            Assert.True(Vector3.Distance(fish.FindBelow("Dummy_mouth").WorldPosition, new(0, 0.5f, 0)) < 0.001f, model);
            fish.DestroyNow();
        }
    }

    [Fact]
    public void A_hidden_fish_shakes_its_mouth_and_keeps_it_in_front()
    {
        var fish = Fish("Fish_01_01_01");
        // With its renderer off the model still has to move its nodes, because the mouth is read
        // whether or not anything is drawn.
        fish.GetBelow<MeshRenderer>().Enabled = false;
        fish.Get<ClipPlayer>().Play("dd01");
        var path = new List<Vector3>();
        for (int step = 0; step < 50; step++)
        {
            Stage.Step();
            path.Add(fish.FindBelow("Dummy_mouth").WorldPosition);
        }
        Assert.All(path, mouth => Assert.InRange(mouth.Z, 0.45f, 0.55f));
        // Depth stays within 0.05 of 0.5, while sideways and upwards the mouth must sweep more
        // than 0.1, so a clip that stands still fails.
        Assert.True(path.Max(p => p.X) - path.Min(p => p.X) > 0.1f && path.Max(p => p.Y) - path.Min(p => p.Y) > 0.1f);
    }

    [Fact]
    public void Every_rod_carries_its_guides_from_butt_to_tip_and_bends_forward()
    {
        foreach (string model in Column("ItemRodData", "t8 model"))
        {
            var rod = Resources.Load<Node>("Item/Rod/Model/" + model).Copy();
            var guides = Enumerable.Range(1, 6).Select(i => rod.FindBelow($"Dummy_guide00{i}")).ToArray();
            // Sorting by height must leave the order unchanged, which proves that guide 1 is the
            // lowest and guide 6, used as the tip below, the highest.
            Assert.Equal(guides.OrderBy(guide => guide.WorldPosition.Y), guides);
            var straight = guides[5].WorldPosition;
            Assert.InRange(straight.Length(), 0.95f, 1.15f);
            // Each of the six bones turns by the same 15 degrees about its own axis; the tip is
            // then measured in the world, where the bend must carry it forward along Z.
            for (int i = 2; i <= 7; i++)
                rod.FindBelow($"Bone rod 0{i}").Angles = new(0, 0, 15);
            Assert.True(guides[5].WorldPosition.Z > straight.Z + 0.2f);
        }
    }

    [Fact]
    public void Every_reel_has_a_handle_and_every_lure_one_renderer()
    {
        Assert.All(Column("ItemReelData", "t11 model"), model => Assert.True(Resources.Load<Node>("Item/Reel/Model/" + model).Get<MeshRenderer>("Handle") != null));
        Assert.All(Column("ItemBaitData", "t7 model"), model =>
        {
            var lure = Resources.Load<Node>("Item/Lure/Model/" + model).Copy();
            Assert.Single(lure.AllBelow<MeshRenderer>());
        });
    }

    /// <summary>
    /// A name that begins with Fish is looked up among the fish icons and any other among the
    /// items, so a fish whose id begins with Key needs its icon with the items.
    /// </summary>
    [Theory]
    [InlineData("FishData", "t2 id")]
    [InlineData("ItemRodData", "t9 icon")]
    [InlineData("ItemReelData", "t5 icon")]
    [InlineData("ItemLineData", "t10 icon")]
    [InlineData("ItemBaitData", "t8 icon")]
    [InlineData("ItemEtcData", "t8 icon")]
    [InlineData("ItemCouponData", "t2 coupon")]
    [InlineData("GachaItemData", "t2 item")]
    [InlineData("AquariumData", "t1 id")]
    public void Everything_in_a_table_has_its_icon(string table, string column) => Assert.DoesNotContain(Column(table, column),
        name => Resources.Load<Texture>((name.StartsWith("Fish") ? "Icon/Fish/" : "Icon/Item/") + name) is null);
}
