/// <summary>A tween that takes one property from a start value to an end value.</summary>
public abstract class NuTweenValue<T> : NuTweenSingleBase where T : struct
{
    public T from, to;

    public override bool isFrom => IsAt(from);
    public override bool isTo => IsAt(to);

    protected abstract T Value { get; set; }

    protected abstract bool IsAt(T end);

    protected override void PutAt(bool end) => Value = end ? to : from;

    /// <summary>One pass on that node; then the tween takes itself off.</summary>
    protected void PlayOnce(Node node, float seconds, string curve, Action? finished)
    {
        duration = seconds;
        SetCurve(curve);
        onFinished = finished + Destroy;
        node.Add(this).Play();
    }
}
