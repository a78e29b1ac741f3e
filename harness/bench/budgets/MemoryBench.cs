/// <summary>
/// An hour of the game's time in the player's own program: twice round all ten places, with the fish that bite there, the bag and
/// the fish book, and sixty visits to a full tank.
/// One step in a hundred is drawn. Without a graphics card textures lie in the process too, so they count.
/// </summary>
static class MemoryBench
{
    const double Budget = 400;
    /// <summary>The second round meets fish and letters that the first did not, and the system's count swings.</summary>
    const double GrowthBudget = 20;
    const int StepsAPicture = 100, VisitsAPlace = 3;
    const double Megabyte = 1 << 20;

    public static Reading[] Measure()
    {
        Reading[] readings = [];
        void Script()
        {
            readings = PlayAnHour(Session.Join(new SeldomDrawing(), "zh").UntilPlayable());
            Device.Quit();
        }
        FishDemoCtrl.skipSignIn = true;
        Budgets.Play(folder => new Launch { Folder = folder, Prepare = () => SamplePlayer.Install("rich"), Script = Script });
        return readings;
    }

    static Reading[] PlayAnHour(Session game)
    {
        HashSet<string> met = [];
        double first = Round(game, met);
        int objects = Gpu.Objects;
        double second = Round(game, met);
        return
        [
            new("memory in an hour of play", Math.Max(first, second), Budget, "MB", $"the most of the process; {met.Count} kinds of fish, {2 * MapInfo.Journey.Count} journeys"),
            new("its growth in the second half", second - first, GrowthBudget, "MB", $"meshes, textures and shaders on the card: {objects}, then {Gpu.Objects}"),
        ];
    }

    /// <summary>Answers the most memory that it saw.</summary>
    static double Round(Session game, HashSet<string> met)
    {
        int places = MapInfo.Journey.Count;
        long most = 0;
        for (int place = 0; place < places; place++)
        {
            double end = Clock.RealTime + StepBench.Hour / 2 / places;
            Outfit.Steps[^1].PutOn();
            game.TravelTo(place);
            LookAround(game, place);
            for (int visit = 0; visit < VisitsAPlace; visit++)
                most = Math.Max(most, VisitFullTank(game, place * VisitsAPlace + visit));
            while (Clock.RealTime < end)
            {
                Outfit.Steps[^1].PutOn();
                met.Add(Cast.Play(game, Angler.Average).Fish);
                most = Math.Max(most, Environment.WorkingSet);
            }
        }
        return most / Megabyte;
    }

    /// <summary>Each time another tank with other fish, one of them close up. It is left empty, or there would be no more casts.</summary>
    static long VisitFullTank(Session game, int visit)
    {
        var tanks = UserInfo.AquaData;
        tanks.SetMainAqua(Session.GiveLargestTank(1 + visit % tanks.m_ListData.Count));
        Session.FillMainTank(visit / 2 % 7);
        game.VisitAquarium();
        game.LookAtFish(visit % TankId.MostFish);
        Window.Step();
        long memory = Environment.WorkingSet;
        game.LeaveAquarium();
        tanks.GetAquaData(tanks.m_strMainAquaID)!.Clear();
        return memory;
    }

    static void LookAround(Session game, int place)
    {
        game.OpenBag();
        game.ClosePopups();
        game.TapAndSettle(game.OpenBook()._listMainHandBook[place]);
        game.ClosePopups();
    }

    sealed class SeldomDrawing : Hand
    {
        public override void Step()
        {
            Errands.Finish();
            if (Clock.Frame % StepsAPicture == 0)
                Window.Step();
            else
                Stage.StepUnseen();
        }
    }
}
