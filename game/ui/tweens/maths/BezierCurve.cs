/// <summary>Points on Bezier curves, and a cubic segment that can be chained with others. A parameter outside 0 to 1 leads beyond the ends.</summary>
public sealed class BezierCurve
{
    const int Chords = 100;

    Vector3 _start, _end;
    // Offsets from the two ends.
    Vector3 _startTangent, _endTangent;
    BezierCurve? _head, _tail;
    NodeMode _startMode = NodeMode.Aligned, _endMode = NodeMode.Aligned;

    public BezierCurve(Vector3 start, Vector3 end, Node? based = null) =>
        (_start, _end, _startTangent, _endTangent, basedObject) = (start, end, (end - start) / 3, (start - end) / 3, based);

    /// <summary>An aligned node keeps the two tangents that meet in it opposite.</summary>
    public enum NodeMode { Free, Aligned }

    /// <summary>What the path belongs to: the first segment of a chain answers for all.</summary>
    public Node? basedObject { get => _head == null ? field : _head.basedObject; set; }

    public float length => Enumerable.Range(0, Chords).Sum(Chord);
    /// <summary>The speed at that end as a share of the mean speed.</summary>
    public float startSlope => Chord(0) * Chords / length;
    public float endSlope => Chord(Chords - 1) * Chords / length;

    public Vector3 start
    {
        get => _start;
        set
        {
            _start = value;
            _head?._end = value;
        }
    }

    public Vector3 startTangent
    {
        get => _start + _startTangent;
        set
        {
            _startTangent = value - _start;
            if (_startMode == NodeMode.Aligned)
                _head?._endTangent = -_startTangent;
        }
    }

    public NodeMode startNodeMode
    {
        get => _startMode;
        set
        {
            _startMode = value;
            _head?._endMode = value;
        }
    }

    public BezierCurve? headNode
    {
        get => _head;
        set
        {
            _head = value;
            if (value == null)
                return;
            (value._tail, _startMode, _start) = (this, value._endMode, value._end);
            if (_startMode == NodeMode.Aligned)
                _startTangent = -value._endTangent;
        }
    }

    public Vector3 end
    {
        get => _end;
        set
        {
            _end = value;
            _tail?._start = value;
        }
    }

    public Vector3 endTangent
    {
        get => _end + _endTangent;
        set
        {
            _endTangent = value - _end;
            if (_endMode == NodeMode.Aligned)
                _tail?._startTangent = -_endTangent;
        }
    }

    public NodeMode endNodeMode
    {
        get => _endMode;
        set
        {
            _endMode = value;
            _tail?._startMode = value;
        }
    }

    public BezierCurve? tailNode
    {
        get => _tail;
        set
        {
            _tail = value;
            if (value == null)
                return;
            (value._head, _endMode, _end) = (this, value._startMode, value._start);
            if (_endMode == NodeMode.Aligned)
                _endTangent = -value._startTangent;
        }
    }

    public static Vector3 GetBezierPos(Vector3 p0, Vector3 p1, float t) => (1 - t) * p0 + t * p1;

    public static Vector3 GetBezierPos(Vector3 p0, Vector3 p1, Vector3 p2, float t) =>
        GetBezierPos(GetBezierPos(p0, p1, t), GetBezierPos(p1, p2, t), t);

    public static Vector3 GetBezierPos(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
        GetBezierPos(GetBezierPos(p0, p1, p2, t), GetBezierPos(p1, p2, p3, t), t);

    /// <summary>Lengthens the chain by a segment as long as its last.</summary>
    public static BezierCurve GetTail(BezierCurve source) => new(source.end, 2 * source.end - source.start) { headNode = source };

    /// <summary>Gives the first half of a segment to a new one.</summary>
    public static BezierCurve InsertCurve(BezierCurve resource) =>
        resource.headNode = new(resource.start, resource.At(0.5f)) { headNode = resource.headNode };

    /// <summary>Joins the neighbours of a segment.</summary>
    public static void RemoveCurve(BezierCurve target, bool isStart)
    {
        if (target.headNode is not { } head)
        {
            target.tailNode?.headNode = null;
            return;
        }
        head.tailNode = target.tailNode;
        if (isStart)
            head.end = target.end;
    }

    /// <summary>The parameter that moves along the segment at a nearly even speed.</summary>
    public float GetLinerTime(float time) => time / float.Lerp(startSlope, endSlope, Math.Clamp(time, 0, 1));

    Vector3 At(float t) => GetBezierPos(start, startTangent, endTangent, end, t);
    float Chord(int index) => Vector3.Distance(At((float)index / Chords), At((index + 1f) / Chords));
}
