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
    /// <summary>One of the names that <see cref="NuCurveStor"/> knows.</summary>
    public string curveName = "line";
    public Action<NuTweenBase>? onEnableCallBack, onDisableCallBack;

    /// <summary>0 to 1 within a pass. Outside of that it counts the seconds of a delay.</summary>
    protected float timer;
    protected int currentRemainTimes;
    protected Direction playIndex;

    readonly List<NuTweenBase> linkTweens = [];
    readonly List<NuTweenEvent> needToCallEvents = [];
    List<NuTweenEvent> events = [];

    protected enum Direction { Stopped, Forward, Backward }

    public float duration
    {
        get => _duration;
        set => _duration = Math.Max(value, ShortestPass);
    }

    public bool isPlaying => playIndex != Direction.Stopped;
    public bool isForwardPlaying => playIndex == Direction.Forward;
    public bool isReversePlaying => playIndex == Direction.Backward;
    public virtual bool isFrom => false;
    public virtual bool isTo => false;

    protected override void OnEnabled()
    {
        if (playOnEnable)
            PlayForward();
        onEnableCallBack?.Invoke(this);
    }

    protected override void OnDisabled() => onDisableCallBack?.Invoke(this);

    public void ResetToBegin() => Reset(toEnd: false);
    public void ResetToEnd() => Reset(toEnd: true);

    public void Play(float _waitTime = 0) => PlayForward(_waitTime);
    public void PlayFoward(float _waitTime = 0) => PlayForward(_waitTime);

    /// <summary>A tween that is playing turns where it stands.</summary>
    public void PlayForward(float _waitTime = 0) => Begin(Direction.Forward, _waitTime);

    public void PlayReverse(float _waitTime = 0) => Begin(Direction.Backward, _waitTime);

    public void Stop() => StopPlay();

    /// <summary>What the end of a pass does, too. The property stays where it is.</summary>
    public void StopPlay()
    {
        playIndex = Direction.Stopped;
        timer = 0;
        foreach (var timed in events)
            timed.isInvoke = false;
    }

    /// <summary>Takes the place of an event at the very same time.</summary>
    public void AddEvent(float time, Action<Node> func)
    {
        events.RemoveAll(timed => timed.time == time);
        events.Add(new(time, func));
    }

    public void AddEvent(float time, Action func) => AddEvent(time, _ => func());

    /// <summary>A negative time removes all, as does a negative index.</summary>
    public void RemoveEvent(float time) => events.RemoveAll(timed => time < 0 || timed.time == time);

    public void RemoveEvent(int index)
    {
        if (index < 0)
            ClearEvent();
        else if (index < events.Count)
            events.RemoveAt(index);
    }

    public void ClearEvent() => events.Clear();

    /// <summary>It is played and reset with this one. Links must not form a ring.</summary>
    public void AddLinkTween(NuTweenBase tween) => linkTweens.Add(tween);
    public void RemoveLinkTween(NuTweenBase tween) => linkTweens.Remove(tween);
    public void ClearLineTween() => linkTweens.Clear();

    /// <summary>Takes over how the target plays. From now on the two share their events.</summary>
    public virtual void Clone(NuTweenBase target) =>
        (useTimeScale, playType, events, duration, playOnEnable) = (target.useTimeScale, target.playType, target.events, target.duration, target.playOnEnable);

    public Curve GetCurve(string name, float offset = 0, bool inCludeStart = false, bool inCludeEnd = false) =>
        NuCurveStor.GetCurve(curveName = name, offset, inCludeStart, inCludeEnd);

    public Curve GetReverseCurve(string name) => NuCurveStor.GetReverseCurve(name);
    public Curve GetReverseCurve(Curve curve) => NuCurveStor.GetReverseCurve(curve);

    /// <summary>Puts the property at one of its ends.</summary>
    protected abstract void PutAt(bool end);

    /// <summary>Moves the timer on by this frame. False while a delay still runs.</summary>
    protected bool Advance()
    {
        float passed = useTimeScale ? Clock.Delta : Clock.RealDelta;
        if (isForwardPlaying)
            timer += timer < 0 ? passed : passed / duration;
        else
            timer -= timer > 1 ? passed : passed / duration;
        return isForwardPlaying ? timer >= 0 : timer <= 1;
    }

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
            timed.trigger(Node);
        }
    }

    void Reset(bool toEnd)
    {
        foreach (var linked in linkTweens)
            linked.Reset(toEnd);
        PutAt(toEnd);
    }

    void Begin(Direction direction, float wait)
    {
        timer = direction == Direction.Forward ? (isPlaying ? timer : 0) - wait : (isPlaying ? timer : 1) + wait;
        playIndex = direction;
        pause = false;
        currentRemainTimes = repeatTimes;
        foreach (var linked in linkTweens)
            linked.Begin(direction, wait);
    }
}
