using static Endings;

/// <summary>Whole casts as the play-throughs need them. Whatever bites is dealt with, and bad luck is met with another cast.</summary>
public static class Angling
{
    public const string EasyFish = "Fish_01_01_01";
    const int MostCasts = 12;

    public static int FishKept => UserInfo.AquaData.m_ListData.Sum(tank => tank.m_listAquaFish.Count);

    public static void Shoot(this Session game, string name) => game.Hand.Shoot(name);

    /// <summary>Does something until it answers true.</summary>
    public static void Persist(string aim, Func<bool> attempt) =>
        Playthrough.Expect(Enumerable.Range(0, MostCasts).Any(_ => attempt()), $"{aim} within {MostCasts} tries");

    /// <summary>Casts until a fish, not a key or litter, hangs on the catch screen and the buttons are free.</summary>
    public static void CatchAFish(this Session game) => Persist("a fish", () =>
    {
        game.Hook();
        return game.Win();
    });

    /// <summary>Fights what is on the hook as an expert would, with swipes. True when it is landed.</summary>
    public static bool FightItOut(this Session game, Angler? angler = null)
    {
        var thumb = new Thumb(game, angler ?? Angler.Expert);
        bool landed = thumb.FightItOut();
        thumb.Lift();
        return landed;
    }

    /// <summary>Fights on. With anything but a landed fish it goes back to the spot and answers false.</summary>
    public static bool Win(this Session game)
    {
        if (!game.FightItOut())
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
        game.AwaitReady();
        Playthrough.Expect(Player.m_nGold >= gold);
    }

    /// <summary>Casts and never lets go, until that snaps a line and the pop-up says so.</summary>
    public static void HoldTooLong(this Session game) => Persist("a snapped line", () =>
    {
        game.Hook();
        game.Fight(low: 2, high: 2);
        if (Session.Match == STATE_INGAME.Landing)
        {
            game.TakeCatch();
            return false;
        }
        if (TargetFishInfo.m_lastLineBreakWhy != LineBreak.PullHigh)
        {
            game.GiveUp();
            return false;
        }
        game.Until(() => Loss.Running && !ViewMask.IsLock);
        game.Wait(1);
        return true;
    });
}
