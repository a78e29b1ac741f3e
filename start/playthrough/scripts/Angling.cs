using static Endings;

/// <summary>Whole casts as the play-throughs need them. Whatever bites is dealt with, and bad luck is met with another cast.</summary>
public static class Angling
{
    const int MostCasts = 12;

    public static STATE_INGAME Match => InGameStateCtrl.GETCurrent;
    public static SaveData_UserInfo Player => UserInfo.UserData;
    public static int FishKept => UserInfo.AquaData.m_ListData.Sum(tank => tank.m_listAquaFish.Count);

    public static void Shoot(this Session game, string name) => game.Hand.Shoot(name);

    /// <summary>Does something until it answers true.</summary>
    public static void Persist(string aim, Func<bool> attempt, int tries = MostCasts) =>
        Playthrough.Expect(Enumerable.Range(0, tries).Any(_ => attempt()), $"{aim} within {tries} tries");

    /// <summary>Casts until a fish, not a key or litter, hangs on the catch screen and the buttons are free.</summary>
    public static void CatchAFish(this Session game) => Persist("a fish", () =>
    {
        game.Hook();
        return game.Win();
    });

    /// <summary>Fights what is on the hook. With anything but a landed fish it goes back to the spot and answers false.</summary>
    public static bool Win(this Session game)
    {
        game.Fight();
        if (Match != STATE_INGAME.Landing)
        {
            game.GiveUp();
            return false;
        }
        game.AwaitCatch();
        if (Catch.m_btnSell.Node.ActiveInTree)
            return true;
        game.Tap(Catch.m_btnTake);
        game.ReturnToSpot();
        return false;
    }

    public static void Sell(this Session game)
    {
        int gold = Player.m_nGold + UserInfo.m_lastFishRes!.m_iRewardGold;
        game.Tap(Catch.m_btnSell);
        game.Until(() => Match == STATE_INGAME.Ready);
        Playthrough.Expect(Player.m_nGold >= gold);
    }

    /// <summary>Casts and never lets go, until that snaps a line and the pop-up says so.</summary>
    public static void HoldTooLong(this Session game) => Persist("a snapped line", () =>
    {
        game.Hook();
        game.Fight(low: 2, high: 2);
        if (Match == STATE_INGAME.Landing)
        {
            game.TakeCatch();
            return false;
        }
        Playthrough.Expect(TargetFishInfo.m_lastLineBreakWhy == LineBreak.PullHigh);
        game.Until(() => Loss.Running && !ViewMask.IsLock);
        game.Wait(1);
        return true;
    });
}
