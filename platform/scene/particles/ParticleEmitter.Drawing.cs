/*
 * Bears and draws particles, all of it when a camera asks. Draw sweeps the dead from living, lets
 * GiveBirth catch up on births since the last picture, and works out each particle from its age:
 * Flight gives place and velocity, Turned or AlongWay the half edges of its quad. The list, the
 * material and the random numbers are shared by all emitters without a lock, so drawing must stay
 * on one thread.
 */
using System.Runtime.InteropServices;

namespace Platform;

public sealed partial class ParticleEmitter
{
    public const string SheetResource = "Particles/sheet";
    public const int SheetColumns = 4;
    const int MostParticles = 4096;

    /// <summary>All that is known at birth; Scale is that of the node then.</summary>
    readonly record struct Particle(double Born, float Life, Vector3 Origin, Vector3 Velocity, float Scale, float Size, float Angle, float Spin, Colour Colour);

    // Not the game's random numbers: what the rules draw must not depend on whether anybody looks.
    static readonly Random random = new(1);
    static Material? sheet;
    /// <summary>Those of all emitters share one list that never grows, so that no effect leaves garbage.</summary>
    static List<(int Brood, Particle Particle)>? living;
    /// <summary>
    /// A wiped emitter takes a new number, so its old particles are no longer drawn, though they
    /// stay in the list until their life is over.
    /// </summary>
    static int broods;
    static double sweptAt;

    /// <summary>Marks its own among the living; 0 while it has none.</summary>
    int brood;
    double bornUntil;

    public static Material NewMaterial() => new("Premultiplied") { Texture = Resources.Load<Texture>(SheetResource) };

    protected internal override void Draw(Camera camera)
    {
        if (Clock.Time >= LastDeath)
            return;
        living ??= new(MostParticles);
        // The first emitter drawn at a given time sweeps for all. This comes before GiveBirth, or
        // the dead would take up room under MostParticles.
        if (sweptAt != Clock.Time)
            living.RemoveAll(static one => Clock.Time >= one.Particle.Born + one.Particle.Life);
        sweptAt = Clock.Time;
        if (brood == 0)
            brood = ++broods;
        GiveBirth();
        sheet ??= NewMaterial();
        // Two corners as shares of the sheet: Foam is 6, so column 2 and row 1, from (0.5, 0.25)
        // to (0.75, 0.5).
        var cell = new Vector4((int)Cell % SheetColumns, (int)Cell / SheetColumns, 0, 0) / SheetColumns;
        cell = cell with { Z = cell.X + 1f / SheetColumns, W = cell.Y + 1f / SheetColumns };
        float shown = Placement.TryFind(Node, out var amongWidgets, out _) ? amongWidgets.Alpha : 1;
        sheet.Set(Uniform.MainColour, new Vector4(shown));
        Quads.Begin(sheet);
        foreach (ref readonly var one in CollectionsMarshal.AsSpan(living))
            if (one.Brood == brood)
                Draw(Follow ? InWorld(one.Particle) : one.Particle, cell);
        Quads.End();
    }

    /// <summary>Those that were due since the last picture and would still live.</summary>
    void GiveBirth()
    {
        // Times count from began; due is what lies after from and up to until, so a second camera
        // at the same time bears nothing. Going back no further than the longest life limits the
        // catching up, however long nobody looked.
        double from = Math.Max(bornUntil, Clock.Time - Math.Max(Life.X, Life.Y)) - began, until = Math.Min(Clock.Time, ends) - began;
        bornUntil = Clock.Time;
        // A round lasts at least one step, so a Duration of 0 does not divide by zero. Without
        // Loop only the burst at 0 counts.
        double round = Math.Max(Duration, 1.0 / Clock.StepsPerSecond), lastBurst = Loop ? until : Math.Min(until, 0);
        for (double n = Math.Max(0, Math.Floor(from / round) + 1); Burst > 0 && n * round <= lastBurst; n++)
            for (int i = 0; i < Burst; i++)
                Bear(began + n * round);
        // With Rate 8, from 0.5 and until 0.75, n runs from floor(4) + 1 = 5 to 6: births at 0.625
        // and 0.75. The next picture begins with n = 7, so none comes twice.
        for (double n = Math.Max(0, Math.Floor(from * Rate) + 1); Rate > 0 && n / Rate <= until; n++)
            Bear(began + n / Rate);
    }

    void Bear(double time)
    {
        // The limit holds for all emitters together. What finds no room is dropped for good, as
        // bornUntil has already moved on.
        if (living!.Count >= MostParticles)
            return;
        var way = Way();
        var origin = Area * new Vector3(Either(), Either(), Either()) + way * Radius;
        float size = float.Lerp(Size.X, Size.Y, MathF.Pow(random.NextSingle(), 2));
        var colour = Colour.Lerp(Colour, OtherColour ?? Colour, random.NextSingle());
        var particle = new Particle(time, Within(Life), origin, way * Within(Speed), 1, size, Within(Angle), Within(Spin), colour);
        // With Follow they are kept in the node's space and placed anew for each picture;
        // otherwise they are fixed in the world here.
        living.Add((brood, Follow ? particle : InWorld(particle)));
    }

    Vector3 Way()
    {
        var axis = Direction == default ? Vector3.UnitY : Vector3.Normalize(Direction);
        float spread = float.DegreesToRadians(Spread);
        if (Planar)
            return Vector3.Transform(axis, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, spread * Either()));
        // An evenly drawn cosine spreads the ways evenly over the sphere's cap, where an evenly
        // drawn angle would crowd them around the axis.
        float along = float.Lerp(1, MathF.Cos(spread), random.NextSingle());
        var across = Vector3.Normalize(Vector3.Cross(axis, MathF.Abs(axis.X) < 0.9f ? Vector3.UnitX : Vector3.UnitY));
        across = Vector3.Transform(across, Quaternion.CreateFromAxisAngle(axis, MathF.PI * Either()));
        return axis * along + across * MathF.Sqrt(MathF.Max(0, 1 - along * along));
    }

    Particle InWorld(in Particle particle)
    {
        var world = Node.World;
        return particle with
        {
            Origin = Vector3.Transform(particle.Origin, world),
            Velocity = Vector3.TransformNormal(particle.Velocity, world),
            Scale = new Vector3(world.M11, world.M12, world.M13).Length(),
        };
    }

    void Draw(in Particle particle, Vector4 cell)
    {
        float age = (float)(Clock.Time - particle.Born), share = age / particle.Life;
        var (place, velocity) = Flight(particle, age);
        // GiveBirth reckons with the longest life, so a particle with a shorter one may be over
        // when it is born. One below Floor is only hidden and keeps its place in the list.
        if (share >= 1 || (place.Y < Floor && velocity.Y < 0))
            return;
        float half = particle.Size * particle.Scale * float.Lerp(1, Grow, MathF.Sqrt(share)) / 2;
        var (right, up) = Facing == ParticleFacing.Velocity ? AlongWay(velocity, half) : Turned(particle.Angle + particle.Spin * age, half);
        // A FadeIn or FadeOut of 0 fails its comparison, so nothing is divided by zero. With
        // FadeOut 0.4, a share of 0.8 gives 0.2 / 0.4 = 0.5.
        float fade = MathF.Min(share < FadeIn ? share / FadeIn : 1, 1 - share < FadeOut ? (1 - share) / FadeOut : 1);
        var colour = particle.Colour;
        float alpha = colour.A * fade;
        // Premultiplied: light that covers nothing is added.
        Quads.Add(place, right, up, cell, new Colour(colour.R * alpha, colour.G * alpha, colour.B * alpha, Additive ? 0 : alpha));
    }

    (Vector3 Place, Vector3 Velocity) Flight(in Particle particle, float age)
    {
        var gravity = Gravity * particle.Scale;
        if (Drag <= 0)
            return (particle.Origin + (particle.Velocity + gravity * (age / 2)) * age, particle.Velocity + gravity * age);
        // The velocity nears final, and the place is its exact integral, so the path does not
        // depend on the picture rate. With Drag 1 about 37 percent of the difference is left after
        // a second.
        var final = gravity / Drag;
        float kept = MathF.Exp(-Drag * age);
        return (particle.Origin + final * age + (particle.Velocity - final) * ((1 - kept) / Drag), final + (particle.Velocity - final) * kept);
    }

    (Vector3 Right, Vector3 Up) Turned(float degrees, float half)
    {
        var (right, up) = Facing == ParticleFacing.Flat ? (Vector3.UnitX, Vector3.UnitZ) : (Gpu.Right, Gpu.Up);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return ((right * cos + up * sin) * half, (up * cos - right * sin) * half);
    }

    (Vector3 Right, Vector3 Up) AlongWay(Vector3 velocity, float half)
    {
        // Only motion across the view stretches the quad: speed 10 and Stretch 0.03 add 0.3, half
        // at each end. Without such motion there is no direction to divide out, so the camera's up
        // serves.
        var seen = velocity - Gpu.Forward * Vector3.Dot(velocity, Gpu.Forward);
        float speed = seen.Length();
        var up = speed > 0 ? seen / speed : Gpu.Up;
        return (Vector3.Cross(up, Gpu.Forward) * half, up * (half + speed * Stretch / 2));
    }

    static float Either() => random.NextSingle() * 2 - 1;
    static float Within(Vector2 range) => float.Lerp(range.X, range.Y, random.NextSingle());
}
