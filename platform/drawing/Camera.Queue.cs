namespace Platform;

// One queue over models, particles and panels of widgets.
public partial class Camera
{
    const int LastOpaqueQueue = 2500;

    readonly record struct Turn(int Queue, float Depth, int Number) : IComparable<Turn>
    {
        public int CompareTo(Turn other) => (Queue, Depth, Number).CompareTo((other.Queue, other.Depth, other.Number));
    }

    readonly List<Turn> turns = [];
    readonly List<Drawable> queue = [];

    /// <summary>
    /// What it would draw now, in that order: by queue; within a transparent one from far to near, within an opaque one
    /// from near to far, which spares hidden pixels; then as they were switched on. The list is used again by the next call.
    /// </summary>
    public IReadOnlyList<Drawable> DrawOrder()
    {
        var (eye, forward) = (Node.WorldPosition, Node.Forward);
        turns.Clear();
        for (int i = 0; i < Drawable.All.Count; i++)
        {
            var drawable = Drawable.All[i];
            if (!SeesLayer(drawable.Node.Layer))
                continue;
            float depth = Vector3.Dot(drawable.Middle - eye, forward);
            turns.Add(new Turn(drawable.Queue, drawable.Queue > LastOpaqueQueue ? -depth : depth, i));
        }
        turns.Sort();
        queue.Clear();
        foreach (var turn in turns)
            queue.Add(Drawable.All[turn.Number]);
        return queue;
    }

    /// <summary>Draws into a texture at once, also when the camera is switched off. Needs a window; not while another camera draws.</summary>
    public void Render(RenderTexture target)
    {
        Draw(target);
        Gpu.End();
    }

    /// <summary>Leaves its target and matrices in place for the after-render hooks.</summary>
    internal void Render() => Draw(Target);

    void Draw(RenderTexture? target)
    {
        Lighting.Gather(this);
        Gpu.Begin(this, target);
        if (target is null)
            Rehearsal.Hold();
        if (Backdrop is not null)
            Gpu.Fill(Backdrop);
        DrawOrder();
        foreach (var drawable in queue)
        {
            try { drawable.Draw(this); }
            catch (Exception error) { Journal.Write(error); }
            if (drawable.IsSheet)
                Gpu.ForgetDepth();
        }
    }
}
