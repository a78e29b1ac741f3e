/// <summary>One act of a play-through: a process that starts as the player's does, and, unless the act ends it, is closed by the button of its window.</summary>
public static class Sitting
{
    public const string Command = "act";

    /// <param name="notes">The folder in which one act tells the next what it must find.</param>
    public static int Run(string name, int act, string notes, string pace)
    {
        var play = Playthroughs.All.Single(one => one.Name == name);
        bool failed = false;
        Journal.Written += (severity, _, _) => failed |= severity >= Severity.Error;
        Chance.Seed(1 + act);
        // The same day whenever it is played; each act an hour after the one before.
        var date = play.Acts.Take(act + 1).Aggregate(Clock.Now.AddHours(act), (time, one) => time + one.Away);
        using var partners = play.Edition == null ? null : Partners.Start(play.Edition, memory: Path.Combine(notes, "partners"));
        partners?.Eventful = play.IsEventful;
        partners?.Attach();
        if (act == 0)
        {
            UserFolder.Open(Launch.UsualFolder);
            SamplePlayer.Install(play.Player);
        }
        FishDemoCtrl.skipSignIn = play.Player != SamplePlayer.Newcomer;
        bool live = pace == Playthroughs.Live;
        Outside.InStep = !live;
        int result = new Launch { Language = play.Language, Prepare = live ? null : SetDate, Script = Script }.Run();
        return failed ? 1 : result;

        void SetDate() => Clock.Now = date;

        void Script()
        {
            // A live clock runs on from what it is set to after the start.
            SetDate();
            var hand = new RealHand(Path.Combine(Playthroughs.Folder, name, $"{act + 1}.")) { Live = live };
            try { Perform(play, act, Session.Join(hand, play.Language, partners), hand, Path.Combine(notes, "belongings.txt")); }
            catch (Exception error)
            {
                Journal.Write(error);
                hand.Shoot("FAILED");
                Device.Quit();
            }
        }
    }

    static void Perform(Playthrough play, int act, Session game, RealHand hand, string note)
    {
        play.Acts[act].WhileLoading?.Invoke(game);
        if (Window.IsClosing)
            return;
        game.UntilPlayable();
        if (act > 0 && !play.Acts[act - 1].EndsKilled)
            Belongings.Expect(File.ReadAllText(note));
        File.Delete(note);
        play.Acts[act].Play(game);
        if (play.Acts[act].EndsKilled)
            System.Diagnostics.Process.GetCurrentProcess().Kill();
        File.WriteAllText(note, Belongings.List());
        if (play.Acts[act].EndsWithScreen)
            hand.Frame.Drop();
        else if (!Window.IsClosing)
            hand.Frame.ClickClose();
        hand.Await(() => Window.IsClosing);
    }
}
