namespace Workshop.Things;

/// <summary>
/// The rod in the hand: upright from its butt, about one unit long, with seven joints and six guides.
/// The first joint stands at 270 degrees about z, the others at 0; more than that bends the rod forward.
/// </summary>
static class RodModel
{
    /// <summary>One unit of a look, the thickness of the handle, in the scene.</summary>
    public const float Unit = 0.044f;

    const int LongerGrip = 2;
    const float Length = 24, Detail = 0.45f, SeatHeight = 3.1f, ReelDistance = 1.69f;
    /// <summary>The tip is near the eye, so it is made slimmer than on the icon.</summary>
    const float TipThickness = 0.66f;
    /// <summary>Held on the right, it leans towards the middle and bends half sideways, so that the bend can be seen.</summary>
    const float Lean = 17, BendsLeft = 48;
    /// <summary>Pulled back at the first joint, it must stay in the picture.</summary>
    const float RearsRight = 14;

    static readonly float[] Joints = [0, 4.8f, 10, 14.4f, 18.2f, 21.1f, 22.8f];
    // Half way between two joints the smooth rod touches the chain of joints: there a guide stays on the blank.
    static readonly float[] Guides = [7.4f, 12.2f, 16.3f, 19.65f, 23.8f];

    public static Node Build(string name, ThingLook look)
    {
        var root = ModelFile.NewRoot(name);
        var lean = new Node("Lean", root) { Angles = new(0, 0, Lean) };
        var butt = new Node("Bone rod 01", new Node("Wrist", lean) { Angles = new(0, 90 - RearsRight, 0) }) { Angles = new(0, 0, 270) };
        var blank = new Node("Blank", butt) { Angles = new(BendsLeft - RearsRight, 0, 0) };
        var joints = AddJoints(blank);
        SeatReel(AddGuide(joints, 1, new Vector2(ReelDistance, SeatHeight)));
        foreach (var (i, height) in Guides.Index())
            AddGuide(joints, i + 2, Rod.GuideCentre(i, height, Length) * new Vector2(Thickness(height), 1));

        // The look has its guides towards x; here they hang on the side to which the rod bends.
        foreach (var part in ThingBuilder.Build(Rod.Parts(look, Length, Guides, LongerGrip), Detail).GroupBy(piece => piece.Name))
        {
            var whole = Piece.Joined([.. part.OrderBy(piece => piece.Clear)])
                .Moved(p => Matrix4x4.CreateScale(-Thickness(p.Y) * Unit, Unit, -Thickness(p.Y) * Unit));
            var shape = new Node(part.Key, blank) { Angles = new(0, 0, 90), Active = part.Key != RodOnShow.Butt };
            shape.Add(new RodRenderer { Mesh = whole.ToMesh(), Shared = ThingModel.Paint("Rod", whole, outdoors: true), Joints = joints[1..], Length = Length * Unit });
        }
        return root;
    }

    static float Thickness(float height) => float.Lerp(1, TipThickness, Maths.Share(SeatHeight, Length, height));

    // The chain runs along each joint's -x. The blank stands for the first joint, which turns the whole rod.
    static Node[] AddJoints(Node blank)
    {
        var joints = new Node[Joints.Length];
        joints[0] = blank;
        for (int i = 1; i < joints.Length; i++)
            joints[i] = new Node($"Bone rod {i + 1:00}", joints[i - 1]) { Position = new((Joints[i - 1] - Joints[i]) * Unit, 0, 0) };
        return joints;
    }

    static Node AddGuide(Node[] joints, int number, Vector2 at)
    {
        int joint = Array.FindLastIndex(Joints, height => height <= at.Y);
        return new Node($"Dummy_guide{number:000}", joints[joint]) { Position = new Vector3(Joints[joint] - at.Y, -at.X, 0) * Unit };
    }

    // The game hangs the reel on the first guide, turned by (-90, -90, 0). Undone here, its foot meets the seat and its face the angler.
    static void SeatReel(Node guide) => guide.Rotation = Quaternion.Inverse(Turn.Of(-90, -90, 0));
}
