/// <summary>Blocks all touches and the Back key: for some real seconds, or while somebody holds a counted lock.</summary>
public class ViewMask : Component
{
    public static ViewMask Instance;

    static Latch plain, circle;

    /// <summary>The plain blocker, and the one with a spinner.</summary>
    public Node m_goLockA, m_goLockCircle;

    public static bool IsLock => plain.On || circle.On;
    /// <summary>Somebody holds a counted lock: one screen makes way for another, or a list is being built.</summary>
    public static bool IsHeld => plain.Held;

    protected override void OnCreated()
    {
        Instance = this;
        plain = new Latch(m_goLockA);
        circle = new Latch(m_goLockCircle);
    }

    protected override void OnFrame()
    {
        plain.Tick();
        circle.Tick();
    }

    /// <summary>The topmost hit box at a point in UI units, or null, as if the input were free.</summary>
    public static HitBox At(Vector2 uiPoint) => Touches.At(uiPoint, through: Instance.Node);

    /// <summary>What a touch would have met if the input had been free.</summary>
    public static HitBox? Beneath(HitBox touched) =>
        touched != null && touched.Node.Parent == Instance.Node ? At(Touches.UiPosition) : touched;

    /// <summary>Replaces the time that is left, longer or shorter. Dropped while a counted lock is held.</summary>
    public static void LockSecond(float time)
    {
        if (!plain.Held)
            plain.CloseFor(time);
    }

    /// <summary>Each true wants its false; a false too many does no harm.</summary>
    public static void Lock(bool lockIt) => plain.Hold(lockIt);

    /// <summary>A counted lock that ends with its block, also when the routine is stopped: using (ViewMask.Hold()) { ... }</summary>
    public static Holding Hold()
    {
        Lock(true);
        return default;
    }

    public static void LockCircle(bool lockIt) => circle.Hold(lockIt);
    public static void LockCircleTime(float time) => circle.CloseFor(time);

    public readonly struct Holding : IDisposable
    {
        public void Dispose() => Lock(false);
    }

    struct Latch
    {
        readonly Node blocker;
        int _iLockCount;
        float _fLockTime;

        public Latch(Node blocker)
        {
            this.blocker = blocker;
            blocker.Active = false;
        }

        public readonly bool Held => _iLockCount > 0;
        public readonly bool On => Held || _fLockTime > 0;

        public void Hold(bool more)
        {
            _iLockCount = Math.Max(_iLockCount + (more ? 1 : -1), 0);
            Show();
        }

        public void CloseFor(float seconds)
        {
            _fLockTime = seconds;
            Show();
        }

        public void Tick()
        {
            if (_fLockTime > 0)
                CloseFor(_fLockTime - Clock.RealDelta);
        }

        // Trades lock input also where no interface was built.
        readonly void Show()
        {
            if (blocker != null)
                blocker.Active = On;
        }
    }
}
