/// <summary>One move or one change of size, by a tween that takes itself off afterwards.</summary>
public static class TransformTween
{
    public static void MoveTo(Node tran, Vector3 to, float duration) => NuTweenPosition.MoveTo(tran, to, duration);

    public static void MoveTo(Node tran, Vector3 from, Vector3 to, float duration, string curve = "line", bool changeGlobo = false, Action? onFinished = null) =>
        NuTweenPosition.MoveTo(tran, from, to, duration, curve, changeGlobo, onFinished);

    public static void ScaleTo(Node tran, Vector3 to, float duration) => NuTweenScale.ScaleTo(tran, to, duration);

    public static void ScaleTo(Node tran, Vector3 from, Vector3 to, float duration, string curve = "line", Action? onFinished = null) =>
        NuTweenScale.ScaleTo(tran, from, to, duration, curve, onFinished);
}
