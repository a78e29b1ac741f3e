/*
 * Draws contact sheets of the package's models and icons in three scenes. Each scene hands
 * Studio.Sheet a lazy sequence of captioned pictures, and the sequence does its work while the
 * sheet is being collected: it opens a Turntable, poses one model after the other, yields a shot
 * of each and closes the table at the end. Captions are looked up in the English texts.
 */
using Workshop;
using Cells = System.Collections.Generic.IEnumerable<(string Caption, Platform.Texture Picture)>;

/// <summary>The models of the package as the game loads them: fish by place, tackle by grade, clips, rods in the hand.</summary>
static class Catalogue
{
    /// <summary>
    /// Shots taken of each clip, and also the columns of that sheet, so that each clip fills
    /// exactly one row.
    /// </summary>
    const int Moments = 7;
    static readonly Colour Water = Colour.Hex(0x35A2CC);
    static readonly Vector3 RodButt = SpecialData.vRodInitPos;
    /// <summary>
    /// Degrees for the rod's joints, in the order of the bones: Hold gives entry 0 to "Bone rod
    /// 01", entry 6 to "Bone rod 07".
    /// </summary>
    static readonly float[] Straight = [270, 0, 0, 0, 0, 0, 0], Pulled = SpecialData.fRodBonePullEndRot, HalfPulled = [250, 8, 7, 7, 10, 9, 8];

    /// <summary>
    /// Read when the first name is asked for. The first row of a repeated key wins; without
    /// DistinctBy, ToDictionary would throw.
    /// </summary>
    static readonly Lazy<Dictionary<string, string>> names = new(() =>
        new Csv(Tables.TextFile).Rows.DistinctBy(row => row["key"]).ToDictionary(row => row["key"], row => row["en"]));

    /// <summary>
    /// One sheet for each place, which is cut out of the id: Fish_01_01_10 gives 01_01. Ids that do
    /// not start with Fish go together on the sheet "things".
    /// </summary>
    [PictureScene("catalogue-fish", EveryLanguage = false)]
    static void Fish(Studio studio)
    {
        // Challenge and contest fish borrow their models, so only the first row of a model counts.
        foreach (var place in FishBundles.Rows().DistinctBy(row => row.Model).GroupBy(row => row.Id.StartsWith("Fish") ? row.Id[5..10] : "things"))
            studio.Sheet(place.Key, Portraits(place), columns: 4, scale: 0.5f);
    }

    [PictureScene("catalogue-moves", EveryLanguage = false)]
    static void Moves(Studio studio)
    {
        studio.Sheet("clips", Clips(), Moments, scale: 0.5f);
        studio.Sheet("hanging", Hanging(), columns: 6, scale: 0.5f);
    }

    [PictureScene("catalogue-tackle", EveryLanguage = false)]
    static void Tackle(Studio studio)
    {
        studio.Sheet("icons", IconsByGrade(), columns: 12);
        studio.Sheet("in-hand", InHand(), columns: 8, scale: 0.4f);
        studio.Sheet("bending", Bending(), columns: 5, scale: 0.6f);
        studio.Sheet("small", SmallThings(), columns: 10, scale: 0.5f);
    }

    static IEnumerable<string> ModelsOf(string kind) =>
        House.Files($"{House.Package}/resources/Item/{kind}/Model").Select(file => Path.GetFileNameWithoutExtension(file));

    /// <summary>
    /// Falls back to the id itself, so a model without a text still gets a caption.
    /// </summary>
    static string NameOf(string id) => names.Value.GetValueOrDefault(id, id);

    static Node FishOf(string model)
    {
        // The bundle arrives through a callback, perhaps some steps later, so the stage is stepped
        // until the fish is there. The loop has no limit of its own; only the time limit on the
        // whole process ends it if nothing comes.
        Node fish = null!;
        Bundle.Load(CreateFish.BundleOf(model), bundle => fish = bundle!.Main<Node>());
        while (fish == null)
            Stage.StepUnseen();
        return fish;
    }

    static Cells Portraits(IEnumerable<(string Id, string Model, string Look)> rows)
    {
        using var table = new Turntable(600, 400, Water);
        foreach (var (id, model, _) in rows)
        {
            IconPictures.Portray(table, FishOf(model), 0.86f);
            yield return (NameOf(id), table.Shoot());
        }
    }

    static Cells Clips()
    {
        using var table = new Turntable(380, 380, Water);
        // One fish serves for all the clips, so position, scale and angles must be set anew for
        // each, or the pose of the clip before would remain.
        var fish = table.Show(FishOf("Fish_01_01_10"));
        var player = fish.Get<ClipPlayer>();
        foreach (var clip in player.Clips)
        {
            // This clip is shown smaller, from another side and off the middle, to leave room for
            // its movement.
            bool leaps = clip.Name == "ty01";
            (fish.Position, fish.Scale) = leaps ? (new Vector3(-0.8f, -0.3f, 0), new Vector3(1.3f)) : (Vector3.Zero, new Vector3(3.2f));
            fish.Angles = clip.Name == "hang" ? new(-90, 40, 0) : new(0, leaps ? 90 : 115, 0);
            player.Play(clip.Name);
            for (int moment = 0; moment < Moments; moment++)
            {
                // Divides the clip into eight parts and shoots after each of the first seven, so a
                // clip of 2 s is taken at about 0.25, 0.50 and so on to 1.75 s. The start and the
                // end are left out. Steps are whole, so each wait is rounded up.
                for (int step = 0; step < clip.Length * Clock.StepsPerSecond / (Moments + 1); step++)
                    Stage.StepUnseen();
                yield return ($"{clip.Name} {player[clip.Name].Time:0.00} s", table.Shoot());
            }
        }
    }

    /// <summary>One of each way to hang: by the mouth, the shaft, the top of the head.</summary>
    static Cells Hanging()
    {
        using var table = new Turntable(340, 440, Water);
        // The Hang values are joined into one text so that looks are compared by content; the
        // first fish of each combination is shown.
        foreach (var (id, model, _) in FishBundles.Rows().DistinctBy(row => string.Join(' ', Workshop.Fish.FishLook.Load(row.Look).Hang)))
        {
            var fish = table.Show(FishOf(model));
            (fish.Angles, fish.Scale) = (new(-90, 40, 0), new(2.6f));
            fish.Get<ClipPlayer>().Play("hang");
            yield return (NameOf(id), table.Shoot());
        }
    }

    static Cells IconsByGrade()
    {
        foreach (string kind in new[] { "Rod", "Reel", "Line", "Bait", "Etc" })
        {
            var items = new Csv($"content/tables/Item{kind}Data.csv");
            // Finds a column by the last word of its heading, so the words before it may differ
            // between the tables. A table without such a column makes First throw.
            string Cell(Csv.Row row, string word) => row[items.Header.First(column => column.EndsWith(" " + word))];
            foreach (var row in items.Rows.OrderBy(row => Cell(row, "stars")))
                yield return ($"{Cell(row, "stars")} · {NameOf(Cell(row, "id"))}", Resources.Load<Texture>("Icon/Item/" + Cell(row, "icon")));
        }
    }

    static Cells InHand()
    {
        using var table = AnglersEye();
        foreach (string rod in ModelsOf("Rod"))
        {
            Hold(table, rod, new(56, 0, 0), 1, Straight);
            yield return (NameOf(rod), table.Shoot());
        }
    }

    static Cells Bending()
    {
        // All poses use the same rod and the same camera, so that the pictures differ only in
        // angles, scale and bending.
        using var table = AnglersEye();
        (string Name, Vector3 Angles, float Scale, float[] Joints)[] poses =
        [
            ("at rest", new(56, 0, 0), 1, Straight),
            ("wound up", new(10, 5, 0), 1, Straight),
            ("cast", new(74, 0, 0), 1.3f, Straight),
            ("reeling", new(62, 17, 0), 1.3f, HalfPulled),
            ("pulling hard", new(62, 22, 0), 1.3f, Pulled),
        ];
        foreach (var (name, angles, scale, joints) in poses)
        {
            Hold(table, "Rod_0008_01", angles, scale, joints);
            yield return (name, table.Shoot());
        }
    }

    static Cells SmallThings()
    {
        using var table = new Turntable(300, 300, Water);
        foreach (var (kind, angles) in new (string, Vector3)[] { ("Lure", new(0, 0, -90)), ("Reel", new(-12, 28, 0)), ("Chest", new(-20, 24, 0)) })
            foreach (string name in ModelsOf(kind))
            {
                var thing = table.Show(Resources.Load<Node>($"Item/{kind}/Model/{name}"));
                thing.Angles = angles;
                // Things with a clip are shown in its final pose: it is played to the end before
                // the shot. This needs a clip that stops by itself, as a looping one would keep
                // the loop going.
                if (thing.Get<ClipPlayer>() is var lid && lid != null)
                    for (lid.Play(); lid.Playing;)
                        Stage.StepUnseen();
                table.Frame(0.9f);
                yield return (NameOf(name), table.Shoot());
            }
    }

    /// <summary>
    /// A fixed camera, 4 units up and tilted by 30 degrees, in an upright picture of 9:16, close to
    /// the shape of the game window. The rod is placed before it by Hold, not framed to fill the
    /// picture.
    /// </summary>
    static Turntable AnglersEye()
    {
        var table = new Turntable(540, 960, Water);
        table.Camera.FieldOfView = 60;
        (table.Camera.Node.Position, table.Camera.Node.Angles) = (new(0, 4, 0), new(30, 0, 0));
        return table;
    }

    /// <summary>
    /// Puts a rod together with its reel and a lure. The reel is found by the rod's name,
    /// Rod_0008_01 taking Sr_0008_01, so each rod shown needs a reel model of the same number.
    /// </summary>
    static void Hold(Turntable table, string name, Vector3 angles, float scale, float[] joints)
    {
        var rod = table.Show(Resources.Load<Node>("Item/Rod/Model/" + name));
        Resources.Load<Node>("Item/Reel/Model/" + name.Replace("Rod", "Sr")).Copy(rod.FindBelow("Dummy_guide001")).Angles = new(-90, -90, 0);
        (rod.Position, rod.Angles, rod.Scale) = (RodButt, angles, new(scale));
        // The joints are numbered from 01 in the model but from 0 in the array. Each angle
        // replaces the bone's whole rotation, with x and y at 0.
        foreach (var (i, degrees) in joints.Index())
            rod.FindBelow($"Bone rod {i + 1:00}").Angles = new(0, 0, degrees);
        // Comes last, because the lure is put at the world position of a guide on the rod, which
        // is right only once the rod is placed, scaled and bent. Its own scale undoes the rod's:
        // at 1.3 it gets about 0.77, so the lure looks equally large in every pose.
        var lure = Resources.Load<Node>("Item/Lure/Model/Bait_0013_01").Copy(rod);
        (lure.WorldPosition, lure.WorldAngles, lure.Scale) = (rod.FindBelow("Dummy_guide006").WorldPosition, new(0, 0, -90), new(1 / scale));
    }
}
