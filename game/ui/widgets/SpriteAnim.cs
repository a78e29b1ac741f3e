/// <summary>Flips the sprite on its node through all names of its atlas that begin alike, once or in a loop.</summary>
public class SpriteAnim : FrameAnim
{
    public enum PlayStyle { Loop, Pingpong }

    public PlayStyle playStyle;
    public bool makePixelPerfect;
    /// <summary>Seconds of rest where a loop turns.</summary>
    public float interval;

    /// <summary>
    /// Null means that the atlas must be searched again, which a changed namePrefix brings about.
    /// </summary>
    string[]? mSpriteNames;
    /// <summary>
    /// The step from one picture to the next: 1 forwards, -1 backwards, 0 while no loop runs.
    /// </summary>
    int loopPlayIndex;
    float rest;

    /// <summary>Another prefix takes over at once, also in a running loop.</summary>
    public string namePrefix
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            mSpriteNames = null;
            // The new list may be shorter, so curIndex goes back to 0. Reading Count already
            // searches the atlas for the new prefix.
            if (ActiveAndEnabled && Count > 0)
                Show(curIndex = 0);
        }
    } = "";

    public Sprite sprite => field != null ? field : field = Node.Get<Sprite>();

    protected override int Count => Frames.Length;

    string[] Frames => mSpriteNames ??= FindFrames();

    public void PlayLoop()
    {
        curIndex = 0;
        loopPlayIndex = 1;
    }

    public void StopLoop() => loopPlayIndex = 0;

    public override Steps PlayAnim(bool isReverse)
    {
        // Stepped by hand, so that the node is hidden only after the last picture has had its
        // frame.
        for (var play = base.PlayAnim(isReverse); play.MoveNext();)
            yield return play.Current;
        Node.Active = false;
    }

    /// <summary>
    /// Enabling the node again does not resume the loop; that takes another PlayLoop.
    /// </summary>
    protected override void OnDisabled() => StopLoop();

    protected override void OnFrame()
    {
        base.OnFrame();
        if (rest > 0)
            rest -= Clock.Delta;
        else if (loopPlayIndex != 0 && Count > 0 && Tick())
            StepLoop();
    }

    protected override void Show(int index)
    {
        sprite.SpriteName = Frames[index];
        if (makePixelPerfect)
            sprite.TakeNaturalSize();
    }

    void StepLoop()
    {
        curIndex = Math.Clamp(curIndex + loopPlayIndex, 0, Count - 1);
        Show(curIndex);
        bool atEnd = curIndex == Count - 1;
        // With four pictures, Loop sets 3 to -1, so the next step shows 0; Pingpong turns at 3 and
        // goes on with 2, 1, 0, 1. A lone picture is both ends at once and takes the restart
        // below.
        if (atEnd && curIndex > 0 && playStyle == PlayStyle.Pingpong)
            loopPlayIndex = -1;
        else if (atEnd || curIndex == 0)
        {
            curIndex = atEnd ? -1 : 0;
            loopPlayIndex = 1;
            rest = interval;
        }
    }

    /// <summary>
    /// The order of the names in the atlas is the order of play, and the prefix must match in case.
    /// </summary>
    string[] FindFrames() =>
        [.. (sprite.Atlas ?? Atlas.Main).Names.Where(name => name.StartsWith(namePrefix, StringComparison.Ordinal))];
}
