/// <summary>A motion that a view carries as a component, for code to start, turn and ask about.</summary>
public abstract class NuTweenBase : Component
{
    const float ShortestPass = 0.001f;

    public PlayType playType;
    /// <summary>Passes of one play; there and back counts as two. Below 1: no end.</summary>
    public int repeatTimes = -1;
    public float _duration = 0.3f;
    public bool playOnEnable;
    public bool useTimeScale = true;
    public bool pause;

    /// <summary>0 to 1 within a pass. Outside of that it counts the seconds of a delay.</summary>
    protected float timer;
    protected int currentRemainTimes;
    protected Direction playIndex;

    readonly List<NuTweenEvent> events = [];
    readonly List<NuTweenEvent> needToCallEvents = [];

    protected enum Direction { Stopped, Forward, Backward }

    public float duration
    {
        get => _duration;
        set => _duration = Math.Max(value, ShortestPass);
    }

    public bool isPlaying => playIndex != Direction.Stopped;
    public bool isForwardPlaying => playIndex == Direction.Forward;
    public bool isReversePlaying => playIndex == Direction.Backward;
    public abstract bool isFrom { get; }
    public abstract bool isTo { get; }

    protected override void OnEnabled()
    {
        if (playOnEnable)
            PlayForward();
    }

    public abstract void ResetToBegin();
    public abstract void ResetToEnd();

    public void Play(float _waitTime = 0) => PlayForward(_waitTime);

    /// <summary>A tween that is playing turns where it stands.</summary>
    public void PlayForward(float _waitTime = 0) => Begin(Direction.Forward, (isPlaying ? timer : 0) - _waitTime);

    public void PlayReverse(float _waitTime = 0) => Begin(Direction.Backward, (isPlaying ? timer : 1) + _waitTime);

    public void Stop()
    {
        playIndex = Direction.Stopped;
        timer = 0;
        foreach (var timed in events)
            timed.isInvoke = false;
    }

    /// <summary>Takes the place of an event at the very same time.</summary>
    public void AddEvent(float time, Action func)
    {
        events.RemoveAll(timed => timed.time == time);
        events.Add(new(time, func));
    }

    public void ClearEvent() => events.Clear();

    /// <summary>Events are called only after the pass has been dealt with, so that they may start the tween anew.</summary>
    protected void CheckEvent()
    {
        if (Clock.Delta <= 0)
            return;
        foreach (var timed in events)
        {
            bool due = isForwardPlaying ? timer >= timed.time && timed.time > 0 : timer <= timed.time && timed.time < 1;
            if (!due || timed.isInvoke)
                continue;
            timed.isInvoke = true;
            needToCallEvents.Add(timed);
        }
    }

    protected void InvokeSavedEvents()
    {
        while (needToCallEvents.Count > 0)
        {
            var timed = needToCallEvents[0];
            needToCallEvents.RemoveAt(0);
            timed.trigger();
        }
    }

    void Begin(Direction direction, float at)
    {
        timer = at;
        playIndex = direction;
        pause = false;
        currentRemainTimes = repeatTimes;
    }
}
