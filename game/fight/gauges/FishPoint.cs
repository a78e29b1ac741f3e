/// <summary>A spark that shows up somewhere round a point, and drifts off while it flickers.</summary>
public sealed class FishPoint : Component
{
    const float bornRadius = 40;

    public NuTweenPosition tp;
    /// <summary>Its first fading in, and the flicker of each drift.</summary>
    public NuTweenAlpha mta, ta;
    public float moveLength = 3;

    bool firstShow = true;

    /// <param name="isCenter">The point itself is taken, so it keeps clear of it.</param>
    public void Reset(Vector3 pos, bool isCenter)
    {
        float Offset() => (isCenter ? MakeLarger(Chance.Range(-1f, 1f)) : Chance.Range(-1f, 1f)) * bornRadius;
        Node.Scale = new(new Vector2(Chance.Range(0.5f, 0.8f)), 1);
        tp.from = Node.Position = new(pos.X + Offset(), pos.Y + Offset(), 0);
        mta.ResetToBegin();
        ta.ResetToBegin();
        firstShow = true;
    }

    public void Bright()
    {
        if (firstShow)
            mta.PlayForward();
        firstShow = false;
        if (tp.isPlaying)
            return;
        tp.duration = Chance.Range(0.8f, 1);
        ta.duration = tp.duration / 2;
        float dx = Chance.Range(-moveLength, moveLength), dy = MathF.Sqrt(moveLength * moveLength - dx * dx);
        (tp.fixedValue, tp.delta) = (true, new(dx, Chance.Range(0f, 1f) > 0.5f ? dy : -dy, 0));
        tp.PlayForward();
        ta.PlayForward();
    }

    static float MakeLarger(float source) => source * 0.8f + (source > 0 ? 0.2f : -0.2f);
}
