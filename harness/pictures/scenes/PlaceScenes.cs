/*
 * Builds fishing places without a match and photographs them by hour, by effect and by camera
 * pose, or renders them to files as postcards. The scenes rest on Enter, which replaces the
 * current place and stops its hours from changing by themselves, and on NextHour, which then moves
 * the time on by request. Hours joins the two into a lazy run of pictures. The static challenge
 * flag is shared state and must be set before Enter builds a place.
 */
using SkiaSharp;
using Workshop;
using Workshop.Places;

/// <summary>The catalogue of places: every hour, the challenges, the effects of a match, and what the camera sees at its extremes.</summary>
static class PlaceScenes
{
    /// <summary>
    /// Seconds that NextHour waits after asking for the change; a shorter wait could catch a
    /// picture in mid-change.
    /// </summary>
    const float HourChange = 5.1f;
    /// <summary>
    /// Serves both as the size of a chunk and as the number of columns, so that a full chunk fills
    /// the width of its sheet.
    /// </summary>
    const int PlacesInSheet = 5;

    [PictureScene("places", EveryLanguage = false)]
    static void Places(Studio studio)
    {
        foreach (int[] indices in Enumerable.Range(0, ScenePlaceData.PlaceCount).Chunk(PlacesInSheet))
        {
            // Hours is lazy and works on the one place that is standing, so each place must be run
            // to its end before the next is entered. Without the arrays, the reordering below
            // would enter places again and again.
            var byPlace = indices.Select(index => Hours(studio, index).ToArray()).ToArray();
            // Turns the pictures from place by place into hour by hour: with five places, cells 0
            // to 4 show the first hour and cell 5 is the first place at the second hour.
            var byHour = PlaceLook.Hours.SelectMany((_, hour) => byPlace.Select(hours => hours[hour]));
            // The indices start at zero and the names at one, so indices 0 to 4 become 01-05.
            studio.Sheet($"{indices[0] + 1:00}-{indices[^1] + 1:00}", byHour, PlacesInSheet, 0.5f);
        }
    }

    [PictureScene("places-challenge", EveryLanguage = false)]
    static void Challenges(Studio studio)
    {
        // Must be set before the first Enter, which the lazy query below calls only when the sheet
        // reads it.
        TUI_WorldSphere.sm_bChallenge = true;
        // First stops the iterator at its first picture, so no time is spent on changing the hour.
        studio.Sheet("", Enumerable.Range(0, ScenePlaceData.PlaceCount).Select(index => Hours(studio, index).First()), PlacesInSheet, 0.5f);
    }

    [PictureScene("effects", EveryLanguage = false)]
    static void Effects(Studio studio)
    {
        var scene = Enter(studio, 3);
        var effects = scene.m_tmEffectCtrl.Get<ParticleEffManager>();
        // These are the gaps between pictures, not times from the start: the pictures fall at
        // about 0.1, 0.25, 0.45, 0.7, 1.0 and 1.4 seconds.
        float[] waits = [0.1f, 0.15f, 0.2f, 0.25f, 0.3f, 0.4f];
        List<(string, Texture)> cells = [];
        foreach (var type in Enum.GetValues<ParticleEffType>())
        {
            effects.StopAll();
            // This type is shown over a blurred scene at the origin and cropped lower down; the
            // others play at the spot of the waiting lure.
            bool atCatch = type == ParticleEffType.Diaoluo;
            bool travels = type is ParticleEffType.MoveHor or ParticleEffType.SmallMoveHor;
            scene.Blurred = atCatch;
            // The two travelling effects start half a unit to the left, which leaves them room to
            // move through the crop.
            var at = atCatch ? Vector3.Zero : SpecialData.vWatingLurePos - Vector3.UnitX * (travels ? 0.5f : 0);
            effects.TryShowEffect(type, at);
            foreach (float wait in waits)
            {
                // The wait is counted in steps, since the effect has to be moved before each one.
                // A fraction of a step counts as a whole one.
                for (int step = 0; step < wait * Clock.StepsPerSecond; step++)
                {
                    // The argument also updates the position, so a travelling effect goes on from
                    // where the last picture left it. For the others the shift is zero.
                    effects.MoveEffect(type, at += Vector3.UnitX * (travels ? 0.018f : 0));
                    Window.Step();
                }
                cells.Add((type.ToString(), Crop(studio.Capture(), new Vector4(0.15f, atCatch ? 0.3f : 0.21f, 0.85f, atCatch ? 0.6f : 0.51f))));
            }
        }
        studio.Sheet("", cells, waits.Length, 0.6f);
    }

    [PictureScene("camera", EveryLanguage = false)]
    static void CameraPoses(Studio studio)
    {
        (string Name, Vector3 Position, Vector3 Angles, float View)[] poses =
        [
            ("arrival", new(0, 4.2f, 0), new(17, 0, 0), 68),
            ("cast", new(0, 4, 0), new(2, 0, 0), 50),
            ("shake", new(3.5f, 4, 0), new(36, 9, 0), 60),
            ("landing", new(0, 4, 0), new(0, -17, 27.5f), 45),
        ];
        List<(string, Texture)> cells = [];
        // Pairs of place index and number of hour changes: the first place at its starting hour,
        // and index 7 two hours on.
        foreach (var (index, hours) in new[] { (0, 0), (7, 2) })
        {
            var scene = Enter(studio, index);
            for (int hour = 0; hour < hours; hour++)
                NextHour(studio);
            var camera = scene.m_tmCameraMain.Get<Camera>();
            foreach (var pose in poses)
            {
                (camera.Node.Position, camera.Node.Angles, camera.FieldOfView) = (pose.Position, pose.Angles, pose.View);
                cells.Add((pose.Name, studio.Capture()));
            }
            // The poses have overwritten the camera's position, angles and field of view, so its
            // controller sets it up again before the blurred picture.
            camera.Node.Get<CameraCtrl_Main>().InitMainCamera();
            scene.Blurred = true;
            cells.Add(("catch", studio.Capture()));
        }
        // One column for each pose and one for the catch makes a row for each place.
        studio.Sheet("", cells, poses.Length + 1, 0.5f);
    }

    /// <summary>Shore and far water of every place and challenge, into the content.</summary>
    [PictureScene("postcards", EveryLanguage = false, OnDemand = true)]
    static void DrawPostcards(Studio studio)
    {
        const int quality = 92;
        var target = new RenderTexture(810, 1440);
        Directory.CreateDirectory(House.At(Postcards.Folder));
        foreach (bool challenge in new[] { false, true })
        {
            TUI_WorldSphere.sm_bChallenge = challenge;
            for (int index = 0; index < ScenePlaceData.PlaceCount; index++)
            {
                var scene = Enter(studio, index);
                // The boat is hidden so that only the surroundings are drawn.
                scene.m_tmBoatParent.Active = false;
                // Assigned on each pass, so the flag is on for the last ordinary place alone and
                // off again for the challenges.
                TUI_WorldSphere.sm_bNewYearActivities = !challenge && index == ScenePlaceData.PlaceCount - 1;
                if (TUI_WorldSphere.sm_bNewYearActivities)
                {
                    var theme = scene.Node.Add<ChristmasThemeCtrl>();
                    // The theme brings its tower in over time; rendering earlier would leave it
                    // out of the postcard.
                    while (!theme.m_CTModel.Tower.Show)
                        studio.Wait(0.01f);
                }
                // The boat and the theme have just changed, so one step runs before the camera
                // renders.
                Window.Step();
                Camera.Main.Render(target);
                // From 1440 rows the crop starts at row 129 and keeps 554, so a postcard measures
                // 810 by 554 pixels.
                using var image = PictureFile.Image(Crop(target, new Vector4(0, 0.09f, 1, 0.475f)));
                using var data = image.Encode(SKEncodedImageFormat.Jpeg, quality);
                // The file is named by the id of the place shown, and an existing postcard of that
                // name is overwritten.
                File.WriteAllBytes(House.At($"{Postcards.Folder}/{ScenePlaceData.ShownId}.jpg"), data.ToArray());
            }
        }
    }

    /// <summary>The selected place, or challenge, by day and without a match.</summary>
    public static SceneObject Enter(Studio studio, int index)
    {
        // The old place is destroyed at once, before the next is built, so that two do not stand
        // side by side.
        var before = Stage.FindTag("SceneObject");
        if (before != null)
            before.DestroyNow();
        // Both indices get the same value, so one call serves places and challenges. Which of them
        // appears is left to the flag that the caller has set.
        ViewTiny_ChallengeShow.m_sIPlace = ScenePlaceData.PlaceIndex = index;
        var scene = FishingLevel.BuildScene();
        bool shown = false;
        // ShowPlace reports through a callback, so the loop below lets time pass in small steps
        // until it has fired.
        scene.ShowPlace(() => shown = true);
        while (!shown)
            studio.Wait(0.01f);
        // From here on the hour changes only on request; otherwise a slow scene could drift into
        // another hour between pictures.
        SceneEnvCtrlV2.Instance.m_bAutoSwitch = false;
        return scene;
    }

    /// <summary>
    /// Each picture is taken before the hour moves on. Nothing runs until the result is read, and a
    /// reader that stops early also skips the remaining changes.
    /// </summary>
    static IEnumerable<(string, Texture)> Hours(Studio studio, int index)
    {
        Enter(studio, index);
        foreach (string hour in PlaceLook.Hours)
        {
            yield return ($"{ScenePlaceData.ShownId} {hour}", studio.Capture());
            NextHour(studio);
        }
    }

    public static void NextHour(Studio studio)
    {
        // This only asks for the change; the wait below lets it play out before the caller takes a
        // picture.
        SceneEnvCtrlV2.Instance.m_bNowNext = true;
        studio.Wait(HourChange);
    }

    /// <param name="part">Left, top, right and bottom, from 0 to 1.</param>
    static Texture Crop(Texture picture, Vector4 part)
    {
        // Offsets and sizes are cut down to whole pixels. The part must lie within the picture, as
        // nothing here clamps it.
        int left = (int)(part.X * picture.Width), top = (int)(part.Y * picture.Height);
        int width = (int)((part.Z - part.X) * picture.Width), height = (int)((part.W - part.Y) * picture.Height);
        // Four bytes a pixel with no padding between rows, which is why the rows can be copied by
        // plain offsets.
        byte[] from = picture.Pixels(), to = new byte[width * height * 4];
        for (int row = 0; row < height; row++)
            from.AsSpan(((top + row) * picture.Width + left) * 4, width * 4).CopyTo(to.AsSpan(row * width * 4));
        return new Texture(width, height, to);
    }
}
