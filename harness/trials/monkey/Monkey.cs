/// <summary>
/// An impatient child at the real game: it taps, hammers, drags and strikes keys at any moment, and closes the window when it likes.
/// The same seed plays the same game. <see cref="Overseer"/> looks on, and throws at the first thing that is wrong.
/// </summary>
public sealed partial class Monkey : IDisposable
{
    const int TrailLength = 40;
    /// <summary>So many moves, on average, between two walks back to the spot.</summary>
    const int MovesAway = 80;

    static readonly Key[] keys = [Key.Space, Key.Space, Key.Left, Key.Right, Key.Up, Key.Down, Key.Enter];

    readonly Session game;
    readonly bool restarts;
    readonly Random dice;
    readonly Overseer overseer;
    readonly (int Weight, Action Move)[] moves;
    readonly Dictionary<HitBox, int> tapped = [];
    readonly Queue<string> trail = [];
    /// <summary>From 0 to 1: how seldom it waits for a screen to stand.</summary>
    readonly float haste;

    /// <param name="restarts">False keeps one run of the game going, so that what piles up in it shows.</param>
    public Monkey(int seed, bool restarts, Edition? edition = null, Partners? partners = null)
    {
        this.restarts = restarts;
        dice = new Random(seed);
        haste = dice.NextSingle();
        var (name, sample, spoil) = Players[seed % Players.Length];
        Name = $"seed {seed} ({name})";
        game = partners != null ? Session.Boot(sample, partners) : edition == null ? Session.Boot(sample) : Session.Boot(sample, edition);
        Chance.Seed(seed);
        if (spoil != null)
        {
            spoil();
            game.Restart();
        }
        game.MeetsSignIn = true;
        game.Wait(1);
        overseer = new Overseer(game);
        moves =
        [
            (300, TapSomething), (30, TapSomethingCovered), (25, Hammer), (10, TapAnywhere), (20, Drag), (15, HoldAndStrike),
            (30, () => Strike(Key.Escape)), (25, () => Strike(Pick(keys))), (12, LeanOnEnter), (5, HoldSpace), (4, TurnWheel), (3, Type),
            (4, LoseFocus), (3, Minimise), (2, PassMidnight), (restarts ? 1 : 0, Restart), (14, GoFishing), (14, () => Follow(Pick(routes))),
            .. partners == null ? [] : Mischief(),
        ];
        // The server's switch is not saved, so he starts in the sleigh.
        if (name == AtTheFeast && partners == null)
        {
            Session.OpenChristmas();
            game.ReturnToSpot();
            game.StartChristmas();
        }
    }

    public string Name { get; }
    /// <summary>The pop-ups that have been in front, and the states that the match has been in.</summary>
    public HashSet<string> Seen => overseer.Seen;

    public void Play(float seconds)
    {
        try
        {
            while (overseer.Seconds < seconds)
            {
                if (Device.WantsToQuit && restarts)
                    Restart();
                else if (dice.Next(MovesAway) == 0)
                    GoHome();
                else if (!Angle())
                    Draw(moves)();
                Dawdle();
                overseer.LookClosely();
            }
            GoHome();
            if (game.Partners != null)
                overseer.AuditTheTill(game.Partners);
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"{error.Message}\n{Name}, at {overseer.Seconds:0.00} s, {Overseer.Situation}, after:\n{string.Join('\n', trail)}", error);
        }
    }

    public void Dispose() => game.Dispose();

    void Note(string move)
    {
        trail.Enqueue($"{overseer.Seconds,8:0.00} {move}  [{Overseer.Situation}]");
        if (trail.Count > TrailLength)
            trail.Dequeue();
    }

    T Pick<T>(IReadOnlyList<T> some) => some[dice.Next(some.Count)];

    T Draw<T>((int Weight, T Lot)[] lots)
    {
        int left = dice.Next(lots.Sum(lot => lot.Weight));
        return lots.First(lot => (left -= lot.Weight) < 0).Lot;
    }

    bool OneIn(int times) => dice.Next(times) == 0;

    Vector2 Anywhere() => new Vector2(dice.NextSingle() - 0.5f, dice.NextSingle() - 0.5f) * UiRoot.Size;

    void Step(int times = 1)
    {
        for (int i = 0; i < times; i++)
            overseer.Step();
    }

    void Wait(float seconds) => Step((int)(seconds * Clock.StepsPerSecond));

    void AwaitFreeInput()
    {
        while (ViewMask.IsLock)
            Step();
    }

    /// <summary>The faults lie in the first frames after a lock has ended, so that is where it likes to strike.</summary>
    void Dawdle()
    {
        if (dice.NextSingle() > haste)
            Wait(dice.NextSingle() * (OneIn(8) ? 2.5f : 0.6f));
        if (!OneIn(5))
            AwaitFreeInput();
        Step(dice.Next(3));
    }

    void Press(Vector2 point)
    {
        Pointer.MoveTo(Screen.FromUi(point));
        Pointer.Press();
    }

    void Release()
    {
        Pointer.Release();
        Step();
    }

    void Tap(Vector2 point, int heldSteps = 1)
    {
        Press(point);
        Step(heldSteps);
        Release();
    }

    void Tap(HitBox box)
    {
        Note("tap " + Overseer.PathOf(box.Node));
        Tap(Session.MiddleOf(box.Node), 1 + dice.Next(4));
    }

    /// <summary>Rather one that it has seldom tried, or it would never get to the bottom of a screen.</summary>
    HitBox? Touchable()
    {
        if (ViewMask.IsLock)
            return null;
        var top = OpenPopups.Top;
        var box = Overseer.HitBoxes()
            .Where(box => top == null || box.Node.GetAbove<IView_Tiny>() == top || box.Node.GetAbove<ViewInner_CommonTop>() != null)
            .OrderBy(box => dice.NextSingle() * (1 + tapped.GetValueOrDefault(box)))
            .FirstOrDefault(Overseer.CanTouch);
        if (box != null)
            tapped[box] = tapped.GetValueOrDefault(box) + 1;
        return box;
    }

    void TapSomething()
    {
        if (Touchable() is var box && box != null)
            Tap(box);
    }

    void TapSomethingCovered()
    {
        if (Overseer.HitBoxes() is { Count: > 0 } boxes)
            Tap(Pick(boxes));
    }

    void TapAnywhere()
    {
        var point = Anywhere();
        Note($"tap {point}");
        Tap(point);
    }

    void Hammer()
    {
        var box = Touchable();
        if (box == null)
            return;
        var point = Session.MiddleOf(box.Node);
        int times = OneIn(2) ? 2 : dice.Next(3, 30), gap = dice.Next(6);
        Note($"tap {times} times {Overseer.PathOf(box.Node)}");
        for (int i = 0; i < times; i++)
        {
            Tap(point);
            Step(gap);
        }
    }

    void Drag()
    {
        Vector2 from = Anywhere(), way = Anywhere();
        int steps = dice.Next(2, 20);
        Note($"drag from {from} by {way}");
        Press(from);
        for (int i = 1; i <= steps; i++)
        {
            Step();
            Pointer.MoveTo(Screen.FromUi(from + way * i / steps));
        }
        Step();
        Release();
    }

    /// <summary>A key while a button is held, also in the very frame of the release.</summary>
    void HoldAndStrike()
    {
        var box = Touchable();
        if (box == null)
            return;
        Note("hold " + Overseer.PathOf(box.Node));
        Press(Session.MiddleOf(box.Node));
        Step(1 + dice.Next(40));
        if (OneIn(3))
            Pointer.Release();
        Strike(OneIn(2) ? Key.Escape : Pick(keys));
        Step(dice.Next(40));
        Release();
    }

    void Strike(Key key)
    {
        Note("key " + key);
        Keys.Press(key);
        Keys.Release(key);
        Step();
    }

    /// <summary>Nothing but Enter, after all that earlier moves have begun has been paid for.</summary>
    void LeanOnEnter()
    {
        if (OpenPopups.Top == null)
            return;
        Rest();
        overseer.ExpectNoSpending(() =>
        {
            for (int left = dice.Next(1, 4); left > 0; left--)
            {
                Strike(Key.Enter);
                Rest();
            }
        });

        void Rest()
        {
            Wait(Settle / 2);
            AwaitFreeInput();
        }
    }

    void HoldSpace()
    {
        Note("hold space");
        Keys.Press(Key.Space);
        Step(dice.Next(1, 60));
        TapSomething();
        Step(dice.Next(60));
        Keys.Release(Key.Space);
    }

    void TurnWheel()
    {
        Note("wheel");
        Pointer.MoveTo(Screen.FromUi(Anywhere()));
        Pointer.TurnWheel(dice.Next(-8, 9));
    }

    void Type()
    {
        Note("type");
        Keys.Type(Pick(["鱼", "Ann", " ", "[FF0000]", "{0}", "\"\\"]));
    }

    void LoseFocus()
    {
        Note("focus lost");
        Pointer.Cancel();
        Stage.Focus(false);
        Wait(dice.NextSingle());
        Stage.Focus(true);
    }

    void Minimise()
    {
        Note("minimised");
        Stage.Focus(false);
        Stage.Pause(true);
        Clock.Now += TimeSpan.FromMinutes(dice.Next(180));
        Stage.Pause(false);
        Stage.Focus(true);
    }

    void PassMidnight()
    {
        Note("a second to midnight");
        Clock.Now = Clock.Now.Date + TimeSpan.FromDays(1) - TimeSpan.FromSeconds(1);
    }

    void Restart()
    {
        bool quit = Device.WantsToQuit || OneIn(2);
        Note(quit ? "quit and start" : "killed and started");
        overseer.Restart(quit, TimeSpan.FromMinutes(dice.Next(-60, 600)));
    }
}
