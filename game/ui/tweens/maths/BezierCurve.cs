/// <summary>Points on Bezier curves, and a cubic segment that can be chained with others. A parameter outside 0 to 1 leads beyond the ends.</summary>
public sealed class BezierCurve
{
    const int Chords = 100;

    readonly End first, last;

    public BezierCurve(Vector3 start, Vector3 end, Node? based = null)
    {
        first = new(this) { Point = start, Tangent = Vector3.Lerp(start, end, 1 / 3f) };
        last = new(this) { Point = end, Tangent = Vector3.Lerp(end, start, 1 / 3f) };
        basedObject = based;
    }

    /// <summary>An aligned node keeps the two tangents that meet in it opposite.</summary>
    public enum NodeMode { Free, Aligned }

    /// <summary>What the path belongs to: the first segment of a chain answers for all.</summary>
    public Node? basedObject { get => headNode is { } head ? head.basedObject : field; set; }

    public float length => Enumerable.Range(0, Chords).Sum(Chord);
    /// <summary>The speed at that end as a share of the mean speed.</summary>
    public float startSlope => Chord(0) * Chords / length;
    public float endSlope => Chord(Chords - 1) * Chords / length;

    public Vector3 start { get => first.Point; set => first.Point = value; }
    public Vector3 end { get => last.Point; set => last.Point = value; }
    public Vector3 startTangent { get => first.Tangent; set => first.Tangent = value; }
    public Vector3 endTangent { get => last.Tangent; set => last.Tangent = value; }
    public NodeMode startNodeMode { get => first.Mode; set => first.Mode = value; }
    public NodeMode endNodeMode { get => last.Mode; set => last.Mode = value; }
    public BezierCurve? headNode { get => first.Neighbour; set => first.Join(value?.last); }
    public BezierCurve? tailNode { get => last.Neighbour; set => last.Join(value?.first); }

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

    /// <summary>One end of a segment. What is set here also holds for the neighbour's end that it stands on.</summary>
    sealed class End(BezierCurve segment)
    {
        Vector3 point, offset;
        NodeMode mode = NodeMode.Aligned;
        End? met;

        public BezierCurve? Neighbour => met?.Segment;

        public Vector3 Point
        {
            get => point;
            set
            {
                point = value;
                met?.point = value;
            }
        }

        public Vector3 Tangent
        {
            get => point + offset;
            set
            {
                offset = value - point;
                if (mode == NodeMode.Aligned)
                    met?.offset = -offset;
            }
        }

        public NodeMode Mode
        {
            get => mode;
            set
            {
                mode = value;
                met?.mode = value;
            }
        }

        BezierCurve Segment => segment;

        /// <summary>Moves this end to that of the neighbour. Null parts them.</summary>
        public void Join(End? other)
        {
            met = other;
            if (other == null)
                return;
            (other.met, mode, point) = (this, other.mode, other.point);
            if (mode == NodeMode.Aligned)
                offset = -other.offset;
        }
    }
}
