/// <summary>What is earned stays earned, and no trade is half done, whatever happens to the disk.</summary>
public class SaveSurvivalTests : LoadedPlayer
{
    /// <summary>
    /// A load failure may show up only for some files and some kinds of damage, so the test repeats
    /// save, damage and load this often.
    /// </summary>
    const int Damages = 300;

    [Fact]
    public void A_damaged_file_costs_nothing()
    {
        // The fixed seed gives the same run of damage each time, so a failing round can be
        // repeated.
        var random = new Random(1);
        Load("rich");
        for (int round = 0; round < Damages; round++)
        {
            // Gold grows by the round number (0, then 1, then 2) and the catch count by one, so
            // each save differs from the one before it.
            Player.m_nGold += round;
            UserInfo.PlayData.m_nCatchCnt++;
            UserInfo.SaveNow();
            // Taken before the damage, because Load replaces what is in memory. The name belongs
            // to the settings, so it is compared beside the belongings.
            string before = Belongings(), name = UserInfo.SetData.m_strName;
            Damage.OneFile(UserInfo.SaveRootPath(), random);
            Load();
            Assert.Equal((before, name), (Belongings(), UserInfo.SetData.m_strName));
        }
        Assert.Empty(Errors);
    }

    /// <summary>
    /// A failure at Pending undoes the trade and tells the player once. A failure at one of the
    /// later files leaves the trade standing and tells nothing.
    /// </summary>
    [Theory]
    [InlineData(FileSet.Pending, false)]
    [InlineData(UserInfo._strSaveFileName_Main, true)]
    [InlineData(UserInfo._strSaveFileName_Aqua, true)]
    public void A_disk_that_fills_up_keeps_the_trade_whole_or_not_at_all(string fullAt, bool isKept)
    {
        Load("rich");
        UserInfo.SaveNow();
        string before = Belongings();
        List<string> told = [];
        Device.Said += told.Add;
        // The obstacle takes the name of the temporary file. Where /dev/full exists, a link to it
        // makes writes fail for lack of space; elsewhere a directory of that name blocks the file.
        string obstacle = SaveFile(fullAt + ".tmp");
        var full = File.Exists("/dev/full") ? File.CreateSymbolicLink(obstacle, "/dev/full") : Directory.CreateDirectory(obstacle);

        MsgManager.Instance.SaleAllFish("Aq_0001_01", [0, 2], 700, 2);
        // Read before Load, while memory still holds the outcome of the sale.
        string expected = isKept ? Belongings() : before;
        Assert.Equal(isKept ? 0 : 1, told.Count);
        Load();
        Assert.Equal(expected, Belongings());

        full.Delete();
        Player.m_nGold++;
        expected = Belongings();
        UserInfo.SaveNow();
        // Without the copy, the load has to get the new gold from the other files, which shows
        // that the save after the failure reached them.
        File.Delete(SaveFile(FileSet.Copy));
        Load();
        Assert.Equal(expected, Belongings());
    }

    [Fact]
    public void A_write_that_was_cut_short_and_torn_is_taken_back()
    {
        var (older, saved) = SaveTwice();
        // One file is now older than the rest, as if a save had stopped halfway, and the torn
        // Pending cannot complete it.
        File.WriteAllText(SaveFile("d_sub.wtf"), older);
        File.WriteAllText(SaveFile(FileSet.Pending), "torn");
        Load();
        Assert.Equal((saved, false), (Belongings(), File.Exists(SaveFile(FileSet.Pending))));
    }

    [Theory]
    [InlineData(UserInfo._strSaveFileName_Main)]
    [InlineData(UserInfo.m_strFileName_Setting)]
    [InlineData(FileSet.Pending)]
    [InlineData(FileSet.Copy)]
    public void A_file_that_cannot_be_read_ends_the_start_and_stays_as_it_is(string name)
    {
        var (older, saved) = SaveTwice();
        if (name == FileSet.Pending)
        {
            // The machine stopped in the middle of the second save.
            File.Move(SaveFile(FileSet.Copy), SaveFile(FileSet.Pending));
            File.WriteAllText(SaveFile("d_sub.wtf"), older);
        }
        // The copy alone could be spared, were no other file torn.
        if (name == FileSet.Copy)
            File.WriteAllText(SaveFile("d_sub.wtf"), "torn");
        // For an ordinary file the copy is locked too, so nothing is left to replace it. A null in
        // a using statement is simply skipped.
        using (Lock(name))
        using (name is FileSet.Pending or FileSet.Copy ? null : Lock(FileSet.Copy))
        {
            Assert.Equal(Path.GetFullPath(SaveFile(name)), Path.GetFullPath(Assert.Throws<UnreadableException>(UserInfo.AssureReadable).Path));
            Assert.Throws<UnreadableException>(() => Load());
        }
        // With the locks gone the same files must still give the second save, so the refused
        // starts may not have changed them.
        Load();
        Assert.Equal(saved, Belongings());
    }

    [Theory]
    [InlineData(UserInfo._strSaveFileName_Main)]
    [InlineData(UserInfo.m_strFileName_Setting)]
    [InlineData(UserInfo._strSaveFileName_Version)]
    [InlineData(FileSet.Copy)]
    public void One_file_that_cannot_be_read_costs_nothing(string name)
    {
        string saved = SaveTwice().Saved;
        using (Lock(name))
        {
            // With a single file locked this must not throw, unlike in the test above.
            UserInfo.AssureReadable();
            Load();
            Assert.Equal(saved, Belongings());
            Player.m_nGold++;
            UserInfo.SaveNow();
            Assert.False(File.Exists(SaveFile(FileSet.Pending)));
        }
        // Includes the coin added under the lock. The locked file may still hold older content,
        // and the next load must not prefer it.
        saved = Belongings();
        Load();
        Assert.Equal(saved, Belongings());
    }

    /// <summary>
    /// The texts are empty, cut off inside a list, missing a colon, and broken in a unicode escape.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"t4\":5,\"t55\":[{")]
    [InlineData("{\"t4\" 5,\"t3\":1}")]
    [InlineData("{\"t4\":5,\"t34\":\"\\uZZZZ\"}")]
    public void A_file_beyond_rescue_is_put_aside_and_the_game_starts(string text)
    {
        Directory.CreateDirectory(UserInfo.SaveRootPath());
        File.WriteAllText(SaveFile("d_main.wtf"), text);
        Load();
        UserInfo.SaveNow();
        Assert.Equal(0, Player.m_nGold);
        // Checked after SaveNow, so writing a new main file must leave the set-aside text
        // untouched.
        Assert.Equal(text, File.ReadAllText(SaveFile("d_main.wtf.damaged")));
    }

    /// <summary>
    /// FileShare.None makes other attempts to open the file fail until the stream is disposed. The
    /// file must exist already.
    /// </summary>
    static FileStream Lock(string name) => new(SaveFile(name), FileMode.Open, FileAccess.Read, FileShare.None);

    /// <summary>Answers a file of the first save, and what the second one holds.</summary>
    static (string Older, string Saved) SaveTwice()
    {
        Load("rich");
        UserInfo.SaveNow();
        // Read between the two saves; after the second one this content is gone from its file.
        string older = File.ReadAllText(SaveFile("d_sub.wtf"));
        UserInfo.PlayData.m_nCatchCnt += 9;
        UserInfo.SaveNow();
        return (older, Belongings());
    }
}
