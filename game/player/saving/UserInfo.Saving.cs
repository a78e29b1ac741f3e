public partial class UserInfo
{
    /// <summary>Whether a pause saves. Off from a cast until its fight is over.</summary>
    public static bool IsSave = true;

    const double SecondsBetweenWarnings = 60, SecondsBetweenTries = 30;

    static double nextWarning;
    static Routine? trying;
    static int openTrades;
    static string? heldSave;

    /// <summary>Experience never shrinks: a state with less than was loaded is broken and must not replace the save.</summary>
    int m_iStartExp;

    public static bool LastSaveFailed { get; private set; }

    /// <summary>See <see cref="OneTrade"/>.</summary>
    public readonly struct Trade(bool isPaidAhead) : IDisposable
    {
        public void Dispose()
        {
            if (!isPaidAhead)
                heldSave ??= "Trade";
            if (--openTrades == 0 && heldSave is { } occasion)
                SaveNow(occasion);
        }
    }

    public static void Save() => IsSave = true;

    public static void SaveNot() => IsSave = false;

    /// <summary>
    /// Until it is disposed, a save that anybody asks for (a listener of the gold, a quest hook) waits,
    /// so that price and goods reach the disk together: using (UserInfo.OneTrade()) { ... }. Never across a yield.
    /// Then all is saved, before anybody sees the result: no bad luck is undone by ending the game.
    /// </summary>
    /// <param name="isPaidAhead">What it pays for is still to come, as in a fight: until then nothing is saved unasked.</param>
    public static Trade OneTrade(bool isPaidAhead = false)
    {
        openTrades++;
        return new(isPaidAhead);
    }

    /// <summary>Writes all its files, or none.</summary>
    /// <param name="occasion">For the log.</param>
    public static void SaveNow(string occasion = "")
    {
        heldSave = openTrades > 0 ? occasion : null;
        if (heldSave == null && LoadEnd)
            Instance._SaveX(occasion);
    }

    /// <summary>Never the tanks alone: what was paid or earned for a change of theirs lies in another file.</summary>
    public void SaveX_Aqua() => SaveNow("Aqua");

    void _SaveX(string occasion)
    {
        try
        {
            SaveFiles.Write(Ledger.With(SaveTexts()));
            Preferences.Save();
            LastSaveFailed = false;
        }
        catch (Exception error)
        {
            Journal.Write($"Save {occasion}-{error.Message}", Severity.Error);
            // The message of a disk error names the user's folder, which is not for the back end.
            GoUtil.ExData($"Save {occasion}-{(error is InvalidDataException ? error.Message : error.GetType().Name)}");
            LastSaveFailed = true;
            TellOfFailure();
            if (error is not InvalidDataException && PreStart.Instance != null && trying is not { Done: false })
                trying = PreStart.GoCoroutine(KeepTrying());
        }
        GoUtil.CheckSaveExData();
    }

    /// <summary>What was paid for may be the last that changes for a while, and must not wait for the next trade.</summary>
    static Steps KeepTrying()
    {
        while (LastSaveFailed)
        {
            yield return RealSeconds(SecondsBetweenTries);
            if (LastSaveFailed && IsSave)
                SaveNow("Again");
        }
    }

    static void TellOfFailure()
    {
        if (Clock.RealTime < nextWarning)
            return;
        nextWarning = Clock.RealTime + SecondsBetweenWarnings;
        Device.Say(LocalizationFish.Get("_Save_Failed"));
    }

    Dictionary<string, string> SaveTexts()
    {
        if (UserData.m_iExp < m_iStartExp)
            throw new InvalidDataException("UserInfo-exBoom");
        RemoveDuplicateData();
        UserData.m_dateLastTime = energyRefill.Since;
        UserData.m_dateChristmasLastTime = christmasRefill.Since;
        return new()
        {
            [_strSaveFileName_Main] = Scrambled(UserData.DataToJson),
            [_strSaveFileName_Sub] = Scrambled(PlayData.DataToJson),
            [_strSaveFileName_Aqua] = Scrambled(AquaData.Write),
            [_strSaveFileName_Achv] = Scrambled(AchvData.Write),
            [m_strFileName_Setting] = Scrambled(SetData.Write),
            [_strSaveFileName_Version] = BuildManager.GetVersion(),
        };
    }

    static string Scrambled(Action<JSONObject> write)
    {
        var json = JSONObject.obj;
        write(json);
        return DataProtect.EncryptTextStr(json.ToString());
    }
}
