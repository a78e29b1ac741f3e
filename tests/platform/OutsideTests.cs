/// <summary>Loads, files and requests: what the platform promises when the world outside misbehaves.</summary>
public class OutsideTests : FreshStage
{
    [Fact]
    public void A_bundle_answers_in_a_later_step_also_when_it_is_missing()
    {
        var answers = new List<Bundle?>();
        Bundle.Load("Sound/UISound", answers.Add);
        Bundle.Load("sound/uisound", answers.Add);
        Assert.Empty(answers);
        Stage.Step(3);
        Assert.Equal(new int?[] { 38, null }, answers.Select(bundle => bundle?.Names.Length));
        Assert.Null(answers[0]!.Get<SoundClip>("no such clip"));
    }

    [Fact]
    public void What_is_asked_at_the_start_of_a_step_is_not_answered_within_it_and_a_carrier_that_throws_still_answers()
    {
        var answers = new List<bool>();
        Web.Carrier = _ => throw new IOException();
        Stage.Begun += () =>
        {
            if (Clock.Frame == 1)
                Web.Get("https://example.org", (worked, _) => answers.Add(worked));
        };
        Stage.Step();
        Assert.Empty(answers);
        Stage.Step(3);
        Assert.Equal([false], answers);
    }

    [Fact]
    public void A_source_keeps_time_without_a_sound_card()
    {
        var source = new Node("speaker").Add<SoundSource>();
        source.Play();
        Assert.False(source.IsPlaying);

        Bundle.Load("Sound/AquaEffectSound", bundle => source.Clip = VemuUtil.LoadAsset<SoundClip>(bundle!, "d_Aquarium_handle"));
        Stage.Step();
        source.Play();
        Stage.Step(75);
        Assert.True(source.IsPlaying);
        Stage.Step(6);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Preferences_are_saved_at_quit_and_their_copy_stands_in_for_a_file_that_is_damaged_or_missing_or_cannot_be_read()
    {
        Preferences.Set("casts", 7);
        Preferences.Set(null, 1.5f);
        Stage.Quit();
        UserFolder.Open(Folder);
        Assert.Equal((7, 1.5f, 3), (Preferences.GetInt("casts"), Preferences.GetFloat(""), Preferences.GetInt("missing", 3)));

        File.WriteAllText(Folder + "/preferences.json", "{\"cas");
        UserFolder.Open(Folder);
        Assert.Equal(7, Preferences.GetInt("casts"));
        using (new FileStream(Folder + "/preferences.json", FileMode.Open, FileAccess.Read, FileShare.None))
            UserFolder.Open(Folder);
        Assert.Equal(7, Preferences.GetInt("casts"));
        File.Delete(Folder + "/preferences.json");
        UserFolder.Open(Folder);
        Assert.Equal(7, Preferences.GetInt("casts"));

        File.WriteAllText(Folder + "/preferences.json", """{"casts":null,"fish":"9"}""");
        UserFolder.Open(Folder);
        Assert.Equal((false, 9), (Preferences.Has("casts"), Preferences.GetInt("fish")));
    }

    [Fact]
    public void What_a_full_disk_refused_is_written_by_the_next_save()
    {
        var full = Directory.CreateDirectory($"{Folder}/{FileSet.Pending}.tmp");
        Preferences.Set("casts", 8);
        Preferences.Save();
        Assert.Single(Errors);

        full.Delete();
        Preferences.Save();
        UserFolder.Open(Folder);
        Assert.Equal(8, Preferences.GetInt("casts"));
    }

    [Theory]
    [InlineData("exit 0", true)]
    [InlineData("exit 1", false)]
    [InlineData(null, false)]
    public void A_question_of_the_system_is_answered_by_no_where_nothing_can_ask(string? zenity, bool expected)
    {
        if (OperatingSystem.IsWindows())
            return;
        string? path = Environment.GetEnvironmentVariable("PATH");
        if (zenity != null)
        {
            File.WriteAllText(Folder + "/zenity", "#!/bin/sh\n" + zenity);
            File.SetUnixFileMode(Folder + "/zenity", UnixFileMode.UserRead | UnixFileMode.UserExecute);
        }
        Environment.SetEnvironmentVariable("PATH", Folder);
        try { Assert.Equal(expected, Alert.Ask("Title", "Again?", "Yes", "No")); }
        finally { Environment.SetEnvironmentVariable("PATH", path); }
    }

    [Fact]
    public void Only_one_process_plays_from_a_folder()
    {
        using (UserFolder.Claim())
            Assert.Null(UserFolder.Claim());
        using var later = UserFolder.Claim();
        Assert.NotNull(later);
    }

    [Fact]
    public void A_reset_deletes_only_a_folder_that_is_the_games()
    {
        string letter = Directory.CreateDirectory(Folder + "/documents").FullName + "/letter.txt";
        File.WriteAllText(letter, "Dear");
        UserFolder.Open(Folder + "/documents");
        Assert.False(UserFolder.Reset());
        Assert.True(File.Exists(letter));

        UserFolder.Open(Folder);
        Assert.True(UserFolder.Reset());
        Assert.False(File.Exists(letter));
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("https://example.invalid/", true)]
    public void A_request_answers_once_and_goes_out_only_to_a_web_address(string address, bool sent)
    {
        Web.Carrier = _ => Task.FromResult("hello"u8.ToArray());
        var answers = new List<bool>();
        Web.Get(address, (ok, _) => answers.Add(ok));
        Assert.Empty(answers);
        Stage.Step(3);
        Assert.Equal([sent], answers);
    }

    [Fact]
    public void A_tap_between_two_steps_is_not_lost()
    {
        Pointer.Press();
        Pointer.Release();
        Keys.Press(Key.Escape);
        Keys.Release(Key.Escape);
        Stage.Step();
        Assert.True(Pointer.Pressed && Pointer.Held && Keys.Pressed(Key.Escape));
        Stage.Step();
        Assert.True(Pointer.Released && !Pointer.Held && Keys.Released(Key.Escape));
    }
}
