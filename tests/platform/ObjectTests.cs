public class ObjectTests : FreshStage
{
    readonly List<string> told = [];

    class Teller : Component
    {
        public string Says = "?";
        public List<string> To = [];
        public Node Friend;
        public Func<Teller>? Handler;
        protected override void OnCreated() => To.Add(Says + " created");
        protected override void OnEnabled() => To.Add(Says + " enabled");
        protected override void OnFirstFrame() => To.Add(Says + " first");
        protected override void OnFrame() => To.Add(Says + " frame");
        protected override void OnLate() => To.Add(Says + " late");
        protected override void OnDisabled() => To.Add(Says + " disabled");
        protected override void OnDestroyed() => To.Add(Says + " destroyed");
        public Teller Me() => this;
    }

    string Told()
    {
        string all = string.Join(", ", told);
        told.Clear();
        return all;
    }

    [Fact]
    public void Hooks_run_in_the_promised_order()
    {
        var parent = new Node("parent") { Active = false };
        new Node("child", parent).Add(new Teller { Says = "b", To = told });
        parent.Add(new Teller { Says = "a", To = told });
        Stage.Step();
        Assert.Equal("", Told());

        parent.Active = true;
        Assert.Equal("a created, b created, a enabled, b enabled", Told());
        Stage.Step();
        Assert.Equal("a first, b first, a frame, b frame, a late, b late", Told());

        parent.Find("child").Active = false;
        parent.Destroy();
        Assert.Equal("b disabled", Told());
        Stage.Step();
        Assert.Equal("a frame, a late, a disabled, a destroyed, b destroyed", Told());
        Stage.Step();
        Assert.Equal("", Told());
    }

    class Painter : Component
    {
        public List<string> To = [];
        protected override void OnAfterRender() => To.Add("line");
    }

    [Fact]
    public void Cameras_draw_in_their_order_each_followed_by_its_own_lines()
    {
        var node = new Node("eyes");
        var second = new Node("second", node).Add(new Camera { Order = 1 });
        second.Node.Add(new Painter { To = told });
        new Node("main", node).Add<Camera>();
        Action<Camera> draw = camera => told.Add(camera.Node.Name);
        Stage.Draw += draw;
        Stage.Step();
        second.Order = -1;
        Stage.Step();
        Stage.Draw -= draw;
        Stage.Step();
        Assert.Equal("main, second, line, second, line, main", Told());
        node.DestroyNow();
    }

    [Fact]
    public void What_is_destroyed_reads_as_null_from_the_end_of_the_step()
    {
        var node = new Node("doomed");
        var teller = node.Add(new Teller { To = told });
        node.Destroy();
        Assert.True(teller != null && node.Alive);
        Stage.Step();
        Assert.True(teller == null && !node.Alive && Stage.Find("doomed") == null);
    }

    [Fact]
    public void A_copy_refers_to_its_own_parts()
    {
        var template = new Node("t", Stage.Shelf);
        var part = new Node("part", template);
        var teller = template.Add(new Teller { To = told, Friend = part });
        teller.Handler = teller.Me;

        var copy = template.Copy().Copy();
        var twin = copy.Get<Teller>();
        Assert.Equal("t(Clone)(Clone)", copy.Name);
        Assert.Same(copy.Find("part"), twin.Friend);
        Assert.Same(twin, twin.Handler!());
        copy.DestroyNow();
    }

    [Fact]
    public void An_error_ends_only_its_own_call()
    {
        var node = new Node("n");
        var thrower = node.Add<Thrower>();
        node.Add(new Teller { Says = "a", To = told });
        thrower.StartRoutine(thrower.Fall());
        thrower.StartRoutine(thrower.Doubt());
        Tween.Float(node, () => 0, _ => Thrower.Ouch(), 1, 1);
        Journal.Guard(Thrower.Ouch + (Action)(() => told.Add("b guarded")));
        Stage.Step(2);
        Stage.Focus(true);
        Assert.EndsWith("b guarded, a first, a frame, a late, a frame, a late", Told());
        node.DestroyNow();
        Assert.Equal("a disabled, a destroyed", Told());
        // Two frames, and one of each other kind.
        Assert.Equal(8, Errors.Count(error => error.Contains("ouch")));
    }

    class Thrower : Component
    {
        public static void Ouch() => throw new InvalidOperationException("ouch");

        protected override void OnFrame() => Ouch();
        protected override void OnFocus(bool gained) => Ouch();
        protected override void OnDestroyed() => Ouch();

        public Steps Fall()
        {
            yield return NextFrame;
            Ouch();
        }

        public Steps Doubt()
        {
            yield return Until(() => throw new InvalidOperationException("ouch"));
        }
    }

    class Runner : Component
    {
        public int Steps, Locks;

        public Steps Hold(float seconds)
        {
            Locks++;
            try
            {
                yield return Seconds(seconds);
                Steps++;
                yield return NextFrame;
                Steps++;
            }
            finally { Locks--; }
        }

        public Steps Outer()
        {
            yield return StartRoutine(Hold(0.1f));
            Steps = 100;
        }

        public Steps HideMyself()
        {
            Node.Active = false;
            Steps = 7;
            yield return NextFrame;
            Steps = 8;
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.1f, 6)]
    [InlineData(0.2f, 12)]
    [InlineData(1, 60)]
    public void Waits_last_exactly_as_many_steps_as_they_should(float seconds, int steps)
    {
        var runner = new Node("r").Add<Runner>();
        runner.StartRoutine(runner.Hold(seconds));
        Stage.Step(steps - 1);
        Assert.Equal(0, runner.Steps);
        Stage.Step();
        Assert.Equal(1, runner.Steps);
        Stage.Step();
        Assert.Equal((2, 0), (runner.Steps, runner.Locks));
        runner.Node.DestroyNow();
    }

    [Fact]
    public void A_routine_that_ends_early_gives_back_what_it_holds()
    {
        var runner = new Node("r").Add<Runner>();
        runner.StartRoutine(runner.Hold(1));
        runner.StartRoutine(runner.Hold(1));
        runner.StopRoutine(nameof(Runner.Hold));
        Assert.Equal(0, runner.Locks);

        runner.StartRoutine(runner.Hold(1));
        runner.Enabled = false;
        Stage.Step();
        Assert.Equal(1, runner.Locks);
        runner.Node.Active = false;
        Assert.Equal(0, runner.Locks);
        Assert.True(runner.StartRoutine(runner.Hold(1)).Done);

        runner.Node.Active = true;
        runner.StartRoutine(runner.HideMyself());
        Stage.Step(3);
        Assert.Equal(7, runner.Steps);
    }

    [Fact]
    public void Who_waits_for_a_routine_goes_on_in_the_step_in_which_it_ends()
    {
        var runner = new Node("r").Add<Runner>();
        runner.StartRoutine(runner.Outer());
        Stage.Step(6);
        Assert.Equal(1, runner.Steps);
        Stage.Step();
        Assert.Equal(100, runner.Steps);
    }

    [Fact]
    public void Who_waits_for_a_routine_that_ends_with_the_frame_goes_on_in_that_frame()
    {
        var runner = new Node("r").Add<Runner>();
        Steps Inner() { yield return EndOfFrame; }
        Steps Outer()
        {
            yield return runner.StartRoutine(Inner());
            told.Add("on");
        }
        runner.StartRoutine(Outer());
        Stage.Step();
        Assert.Equal("on", Told());
    }

    [Fact]
    public void What_a_late_answer_puts_below_a_destroyed_node_never_runs()
    {
        var gone = new Node("gone");
        gone.DestroyNow();
        new Node("late", gone).Add(new Teller { To = told });
        Stage.Step();
        Assert.Equal("", Told());
    }

    [Fact]
    public void Tweens_end_exactly_and_silently_with_their_target()
    {
        var node = new Node("n");
        var to = new Vector3(0.1f, 1 / 3f, 7);
        int ends = 0;
        node.MoveTo(to, 0.2f).Then(() => ends++);
        var sequence = Tween.Sequence(node.ScaleTo(2, 0.1f), node.ScaleTo(Vector3.One, 0.1f)).Then(() => ends++);
        Stage.Step(11);
        Assert.Equal(0, ends);
        Stage.Step();
        Assert.Equal((to, Vector3.One, 2), (node.Position, node.Scale, ends));

        node.Shake(new(5), 0.1f);
        Stage.Step(3);
        Assert.NotEqual(to, node.Position);
        Stage.Step(3);
        Assert.Equal(to, node.Position);

        var killed = node.MoveXTo(50, 1).Then(() => ends++);
        Stage.Step(30);
        killed.Kill();
        float x = node.Position.X;
        Stage.Step(60);
        Assert.Equal((x, 2), (node.Position.X, ends));

        node.MoveXTo(50, 1).Then(() => ends++);
        node.Destroy();
        Stage.Step(90);
        Assert.Equal(2, ends);
    }

    [Theory]
    [InlineData(60, 600, 600)]
    [InlineData(144, 1440, 600)]
    [InlineData(30, 300, 600)]
    [InlineData(2, 10, 30)]
    public void Any_display_gets_sixty_steps_a_second_and_long_halts_are_let_go(int pictures, int times, int steps)
    {
        int before = Clock.Frame;
        for (int i = 0; i < times; i++)
            Stage.CatchUp(1.0 / pictures + (i % 2 == 0 ? 0.0005 : -0.0005));
        Assert.InRange(Clock.Frame - before, steps - 1, steps + 1);
    }

    [Fact]
    public void A_sequence_may_repeat_until_it_is_killed()
    {
        var node = new Node("n");
        Tween.Sequence(node.ScaleTo(2, 0.1f), node.ScaleTo(Vector3.One, 0.1f)).Loop();
        Stage.Step(12 * 50 + 6);
        Assert.Equal(2, node.Scale.X);
        Stage.Step(6);
        Assert.Equal(1, node.Scale.X);
        Tween.KillAll(node);
        Stage.Step(6);
        Assert.Equal(1, node.Scale.X);
        node.DestroyNow();
    }

    [Theory]
    [InlineData(0, 90, 0, "<1, 0, 0>")]
    [InlineData(-90, 40, 0, "<0, 1, 0>")]
    [InlineData(0, 0, 90, "<0, 0, 1>")]
    public void Angles_turn_about_z_then_x_then_y_and_children_follow(float x, float y, float z, string nose)
    {
        var parent = new Node("parent");
        var child = new Node("nose", parent) { Position = new(0, 0, 1) };
        Assert.Equal(new(0, 0, 1), child.WorldPosition);
        parent.Angles = new(x, y, z);
        Assert.Equal(nose, Vector3.Round(child.WorldPosition).ToString());
        parent.DestroyNow();
    }

    class Mourner : Component
    {
        public Mourner? Other;
        public bool SawOther;
        protected override void OnDestroyed() => SawOther = Other != null;
    }

    [Fact]
    public void Last_hooks_still_find_what_dies_with_them()
    {
        var node = new Node("n");
        var one = node.Add<Mourner>();
        var two = new Node("below", node).Add(new Mourner { Other = one });
        one.Other = two;
        node.DestroyNow();
        Assert.True(one.SawOther && two.SawOther && one == null && two == null);
    }

    [Fact]
    public void Time_stands_still_for_waits_and_tweens_but_not_for_frames()
    {
        var node = new Node("n");
        var runner = node.Add<Runner>();
        node.Add(new Teller { Says = "a", To = told });
        runner.StartRoutine(runner.Hold(0.1f));
        node.MoveXTo(1, 0.1f);
        Clock.Scale = 0;
        Stage.Step(30);
        Clock.Scale = 1;
        Assert.Equal((0, 0f), (runner.Steps, node.Position.X));
        Assert.Contains("a frame, a late, a frame", Told());
        node.DestroyNow();
    }

    [Fact]
    public void A_level_replaces_the_one_before_and_itself()
    {
        var kept = new Node("kept") { KeptAlive = true };
        Stage.AddLevel("pond", () => new Node("pond").Add(new Teller { Says = "pond", To = told }));
        Stage.LoadLevel("pond");
        Stage.Step();
        var first = Stage.Find("pond");
        Stage.LoadLevel("pond");
        Stage.Step();
        Assert.True(first == null && kept != null && Stage.Find("pond") != null);
        Assert.Equal("pond created, pond enabled, pond first, pond frame, pond late, pond disabled, pond destroyed, pond created, pond enabled", Told());
        kept.DestroyNow();

        Stage.AddLevel("desert", () => throw new InvalidDataException());
        Stage.LoadLevel("desert");
        Assert.Throws<InvalidDataException>(Stage.Step);
    }
}
