using System.Diagnostics;

/// <summary>A start as the player has it: in real time from the birth of the process, with the look for stale content.</summary>
static class StartBench
{
    const double PictureBudget = 1, PlayableBudget = 8, Patience = 60;

    public static Reading[] Measure(long started)
    {
        double picture = 0, playable = 0;
        bool drawn = false;
        Stage.Draw += _ => drawn = true;
        void Watch()
        {
            double now = Stopwatch.GetElapsedTime(started).TotalSeconds;
            if (drawn && picture == 0)
                picture = now;
            playable = now;
            if (Session.IsPlayable || now > Patience)
                Device.Quit();
        }
        Stage.Begun += Watch;
        Budgets.Play(folder => new Launch { Folder = folder });
        return [new("start to first picture", picture, PictureBudget, "s"), new("start to playable", playable, PlayableBudget, "s", "a new player, fixed waits included")];
    }
}
