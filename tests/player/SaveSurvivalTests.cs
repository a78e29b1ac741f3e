using System.Diagnostics;
using Xunit.Abstractions;

/// <summary>What is earned stays earned, and no trade is half done, whatever happens to the machine.</summary>
public class SaveSurvivalTests(ITestOutputHelper output) : LoadedPlayer
{
    const int Kills = 100, Damages = 300;

    [Fact]
    public void AKilledGameLosesNothingThatWasSavedAndNeverHalfATrade()
    {
        // The states between whole trades: the only ones that a restart may find.
        List<string> states = [];
        SamplePlayer.Install("rich");
        Trader.Trade(_ => states.Add(Belongings()));
        Assert.Equal(states.Count, states.Distinct().Count());

        string[] folders = [.. Enumerable.Range(0, Kills).Select(run => $"{Folder}/{run}")];
        foreach (string folder in folders)
        {
            UserFolder.Open(folder);
            SamplePlayer.Install("rich");
        }
        int[] saved = new int[Kills];
        Parallel.For(0, Kills, new ParallelOptions { MaxDegreeOfParallelism = 4 }, run => saved[run] = TradeUntilKilled(folders[run], new Random(run)));

        int inMidWrite = 0;
        for (int run = 0; run < Kills; run++)
        {
            UserFolder.Open(folders[run]);
            if (Directory.GetFiles(UserInfo.SaveRootPath()).Any(file => file.EndsWith(".tmp") || file.EndsWith(FileSet.Pending)))
                inMidWrite++;
            if (run % 2 == 0)
                DamageOneFile(new Random(run));
            Load();
            Assert.InRange(states.IndexOf(Belongings()), saved[run], saved[run] + 1);
        }
        output.WriteLine($"{inMidWrite} of {Kills} kills fell into a write");
        Assert.NotEqual(0, inMidWrite);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ADamagedFileCostsNothing()
    {
        var random = new Random(1);
        Load("rich");
        for (int round = 0; round < Damages; round++)
        {
            Player.m_nGold += round;
            UserInfo.PlayData.m_nCatchCnt++;
            UserInfo.SaveNow();
            string before = Belongings(), name = UserInfo.SetData.m_strName;
            DamageOneFile(random);
            Load();
            Assert.Equal((before, name), (Belongings(), UserInfo.SetData.m_strName));
        }
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(FileSet.Pending, false)]
    [InlineData(UserInfo._strSaveFileName_Main, true)]
    [InlineData(UserInfo._strSaveFileName_Aqua, true)]
    public void ADiskThatFillsUpKeepsTheTradeWholeOrNotAtAll(string fullAt, bool isKept)
    {
        Load("rich");
        UserInfo.SaveNow();
        string before = Belongings();
        List<string> told = [];
        Device.Said += told.Add;
        string obstacle = SaveFile(fullAt + ".tmp");
        var full = File.Exists("/dev/full") ? File.CreateSymbolicLink(obstacle, "/dev/full") : Directory.CreateDirectory(obstacle);

        MsgManager.Instance.SaleAllFish("Aq_0001_01", [0, 2], 700, 2);
        string expected = isKept ? Belongings() : before;
        Assert.Equal(isKept ? 0 : 1, told.Count);
        Load();
        Assert.Equal(expected, Belongings());

        full.Delete();
        Player.m_nGold++;
        expected = Belongings();
        UserInfo.SaveNow();
        File.Delete(SaveFile(FileSet.Copy));
        Load();
        Assert.Equal(expected, Belongings());
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"t4\":5,\"t55\":[{")]
    [InlineData("{\"t4\" 5,\"t3\":1}")]
    [InlineData("{\"t4\":5,\"t34\":\"\\uZZZZ\"}")]
    public void AFileBeyondRescueIsPutAsideAndTheGameStarts(string text)
    {
        Directory.CreateDirectory(UserInfo.SaveRootPath());
        File.WriteAllText(SaveFile("d_main.wtf"), text);
        Load();
        UserInfo.SaveNow();
        Assert.Equal(0, Player.m_nGold);
        Assert.Equal(text, File.ReadAllText(SaveFile("d_main.wtf.damaged")));
    }

    /// <returns>How many trades it had reported as saved.</returns>
    static int TradeUntilKilled(string folder, Random random)
    {
        string dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        var start = new ProcessStartInfo(dotnet, [typeof(Trader).Assembly.Location, Trader.Command, folder])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        };
        using var game = Process.Start(start)!;
        int saved = -1;
        for (int wanted = random.Next(Trader.TradeCount / 2); saved < wanted;)
            saved = int.Parse(game.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The trader ended by itself."));
        Thread.SpinWait(random.Next(100_000));
        game.Kill();
        while (game.StandardOutput.ReadLine() is { } line)
            saved = int.Parse(line);
        game.WaitForExit();
        return saved;
    }

    /// <summary>Cuts, flips, zeroes or deletes. Plain JSON has no digest, so a flipped digit in it cannot be seen.</summary>
    static void DamageOneFile(Random random)
    {
        string[] files = [.. Directory.GetFiles(UserInfo.SaveRootPath()).Where(file => !file.EndsWith(".damaged") && !file.EndsWith(".tmp")).Order()];
        string file = files[random.Next(files.Length)];
        byte[] bytes = File.ReadAllBytes(file);
        int at = random.Next(bytes.Length);
        int harm = bytes is [] or [(byte)'{', ..] ? 0 : random.Next(file.EndsWith(FileSet.Pending) ? 3 : 4);
        if (harm == 0)
            bytes = bytes[..at];
        else if (harm == 1)
            bytes[at] ^= (byte)random.Next(1, 256);
        else
            Array.Clear(bytes, at, bytes.Length - at);
        File.WriteAllBytes(file, bytes);
        if (harm == 3)
            File.Delete(file);
    }
}
