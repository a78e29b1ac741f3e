/// <summary>Flips through pictures, ten a second at speed 1.</summary>
public abstract class FrameAnim : Component
{
    const float FramesPerSecond = 10;

    public float playSpeed = 1;

    protected int curIndex;

    float timer;
    bool playReverse;
    ActionDefault? playFinished;

    public bool isPlay { get; private set; }

    protected abstract int Count { get; }

    protected abstract void Show(int index);

    /// <summary>Shows its node, plays once, and hides it again.</summary>
    public void PlayOnce(ActionDefault? finished, bool isReverse)
    {
        Begin(isReverse);
        playFinished = finished;
        isPlay = true;
    }

    /// <summary>Shows its node and plays once, for a routine to wait for.</summary>
    public virtual Steps PlayAnim(bool isReverse)
    {
        Begin(isReverse);
        while (!Advance())
            yield return NextFrame;
        yield return NextFrame;
    }

    protected override void OnFrame()
    {
        if (!isPlay || !Advance())
            return;
        isPlay = false;
        var finished = playFinished;
        playFinished = null;
        finished?.Invoke();
        Node.Active = false;
    }

    /// <summary>True when the next picture is due.</summary>
    protected bool Tick()
    {
        timer += Clock.Delta * FramesPerSecond * playSpeed;
        if (timer <= 1)
            return false;
        timer--;
        return true;
    }

    void Begin(bool isReverse)
    {
        Node.Active = true;
        timer = 0;
        playReverse = isReverse;
        curIndex = isReverse ? Count - 1 : 0;
        if (Count > 0)
            Show(curIndex);
    }

    /// <summary>True at the last picture, and at once where there is nothing to flip through.</summary>
    bool Advance()
    {
        if (Count < 2)
            return true;
        if (!Tick())
            return false;
        curIndex = Math.Clamp(curIndex + (playReverse ? -1 : 1), 0, Count - 1);
        Show(curIndex);
        return curIndex == 0 || curIndex == Count - 1;
    }
}
