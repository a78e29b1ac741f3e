/// <summary>Points on Bezier curves. A parameter outside 0 to 1 leads beyond the ends.</summary>
public static class BezierCurve
{
    public static Vector3 GetBezierPos(Vector3 p0, Vector3 p1, float t) => (1 - t) * p0 + t * p1;

    public static Vector3 GetBezierPos(Vector3 p0, Vector3 p1, Vector3 p2, float t) =>
        GetBezierPos(GetBezierPos(p0, p1, t), GetBezierPos(p1, p2, t), t);

    public static Vector3 GetBezierPos(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
        GetBezierPos(GetBezierPos(p0, p1, p2, t), GetBezierPos(p1, p2, p3, t), t);
}
