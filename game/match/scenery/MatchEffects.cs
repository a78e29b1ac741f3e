/// <summary>What the seven effects of a match look like. Water is made of four things: drops, mist, rings and foam.</summary>
public static class MatchEffects
{
    /// <summary>Spray flies before the fish; rings and foam lie below it.</summary>
    const int SprayQueue = 3250, SurfaceQueue = 2920;
    /// <summary>
    /// Pulls the drops alone; mist has a weaker pull of its own. At size 1 the fastest drop, sent
    /// straight up, is back at its starting height after 2 * 4.9 / 7.5, about 1.3 seconds, which is
    /// also the longest life of a drop. Change speed, life and gravity together, or drops vanish in
    /// mid-air.
    /// </summary>
    const float Gravity = -7.5f;

    static readonly Colour Water = Colour.Hex(0xD4F0FF), Gold = Colour.Hex(0xFFC83A), PaleGold = Colour.Hex(0xFFF6C8);
    /// <summary>Before the camera at rest, where a landed fish hangs.</summary>
    static readonly Vector3 Showcase = new(-0.02f, 3.66f, 0.68f);

    public static ParticleEffManager Build(Node parent)
    {
        var node = new Node("EffectCtrl", parent);
        // Two nodes are needed: OnWater reads the parent's position, which may lie deep, and moves
        // only the child to the surface. On a single node it would overwrite the very position it
        // starts from.
        Node InWater(ParticleEffType type, params ParticleEmitter[] emitters)
        {
            var holder = Effect(node, type, emitters);
            holder.Add<OnWater>();
            return holder.Parent!;
        }
        var sparkle = Effect(node, ParticleEffType.Diaoluo, Sparkle());
        // Set on the child, so the showcase offset stays when the outer node is switched on. This
        // effect has no OnWater, which would pull it down to the surface.
        sparkle.Position = Showcase;
        // Each entry is the outer, named node, not the child with the emitters.
        return node.Add(new ParticleEffManager
        {
            Effects =
            [
                InWater(ParticleEffType.FallInWater, Splash(0.85f)),
                InWater(ParticleEffType.Circlewise, Steady(Rings(1.9f, 2.6f, 1), 0.9f), Steady(Rings(0.8f, 1.2f, 1), 1.5f)),
                InWater(ParticleEffType.MoveHor, Steady(Drops(0.72f), 130), Steady(Mist(0.7f), 24), Steady(Foam(0.95f), 12)),
                InWater(ParticleEffType.SmallMoveHor, Steady(Rings(1.5f, 1.3f, 1), 4), Steady(Foam(0.55f), 10), Steady(Drops(0.45f), 40)),
                InWater(ParticleEffType.Rewind, Steady(Drops(0.85f), 160), Steady(Mist(0.8f), 24), Steady(Rings(2.2f, 1, 1), 3.5f), Steady(Foam(1), 7)),
                InWater(ParticleEffType.Jump, Splash(1.1f)),
                sparkle.Parent!,
            ],
        });
    }

    /// <summary>A hidden node named after the effect; gives its child, which carries the emitters.</summary>
    static Node Effect(Node parent, ParticleEffType type, ParticleEmitter[] emitters)
    {
        // The outer node starts inactive, so the emitters added below it stay quiet until the
        // effect is switched on.
        var holder = new Node("Particles", new Node(type.ToString(), parent) { Active = false });
        foreach (var emitter in emitters)
            holder.Add(emitter);
        return holder;
    }

    /// <summary>
    /// One splash in stages: drops, mist, foam and the widest ring at once, the jet just after,
    /// then two ever smaller rings and the patter. Size 0.85 gives (int)110.5 = 110 drops, size 1.1
    /// gives 143.
    /// </summary>
    static ParticleEmitter[] Splash(float size)
    {
        // A narrow column amid the wide spray: 9 instead of 27 for the spread, and 15% faster.
        // Drops makes a new emitter on each call, so the change does not reach the other drops.
        var jet = Drops(size * 1.15f);
        jet.Spread = 9;
        return
        [
            Once(Drops(size), (int)(130 * size)),
            Once(jet, 30, 0.06f),
            Once(Mist(size), 22),
            Once(Foam(size * 1.4f), 3),
            Once(Rings(2.6f * size, 1.6f, 1), 1),
            Once(Rings(1.9f * size, 1.5f, 0.9f), 1, 0.2f),
            Once(Rings(1.3f * size, 1.4f, 0.8f), 1, 0.45f),
            Once(Patter(size), 0, 0.45f),
        ];
    }

    /// <summary>
    /// Changes the emitter it is given and leaves its rate alone. That is why Patter can pass
    /// through with a count of 0: it takes only the delay from here and still emits by its own
    /// rate.
    /// </summary>
    static ParticleEmitter Once(ParticleEmitter emitter, int count, float delay = 0)
    {
        emitter.Burst = count;
        emitter.Delay = delay;
        return emitter;
    }

    /// <summary>
    /// Changes the given emitter too. With the loop set it goes on for as long as the effect is
    /// shown, as pulling and rewinding need.
    /// </summary>
    static ParticleEmitter Steady(ParticleEmitter emitter, float rate)
    {
        emitter.Rate = rate;
        emitter.Loop = true;
        return emitter;
    }

    /// <summary>
    /// Speed and area grow with the size, the drops themselves only with its root, so a small
    /// effect still has visible drops: size 0.45 gives 45% of the speed but 67% of the width.
    /// </summary>
    static ParticleEmitter Drops(float size) => new()
    {
        Cell = ParticleCell.Drop,
        Facing = ParticleFacing.Velocity,
        RenderQueue = SprayQueue,
        Life = new(0.8f, 1.3f),
        Size = new Vector2(0.035f, 0.13f) * MathF.Sqrt(size),
        Speed = new Vector2(1.4f, 4.9f) * size,
        Spread = 27,
        Area = new Vector3(0.16f, 0, 0.16f) * size,
        Gravity = new(0, Gravity, 0),
        Stretch = 0.02f,
        Floor = 0,
        OtherColour = Water,
        FadeOut = 0.15f,
    };

    /// <summary>
    /// Slower than the drops, with a third of their gravity and with drag, so it hangs in the air
    /// and swells after they have shot through it.
    /// </summary>
    static ParticleEmitter Mist(float size) => new()
    {
        Cell = ParticleCell.Puff,
        RenderQueue = SprayQueue,
        Life = new(0.5f, 0.95f),
        Size = new Vector2(0.25f, 0.55f) * size,
        Grow = 1.8f,
        Speed = new Vector2(0.8f, 3) * size,
        Spread = 35,
        Radius = 0.2f * size,
        Angle = new(0, 360),
        Gravity = new(0, -2.5f, 0),
        Drag = 2.5f,
        Colour = Colour.White with { A = 0.6f },
        OtherColour = Water with { A = 0.4f },
        FadeIn = 0.06f,
        FadeOut = 0.75f,
    };

    /// <param name="width">Of a ring when it has died away.</param>
    static ParticleEmitter Rings(float width, float seconds, float alpha) => new()
    {
        Cell = ParticleCell.Ring,
        Facing = ParticleFacing.Flat,
        RenderQueue = SurfaceQueue,
        Life = new(seconds),
        Size = new(width / 10),
        Grow = 10,
        Angle = new(0, 360),
        Colour = Colour.White with { A = alpha },
        FadeIn = 0.04f,
        FadeOut = 0.65f,
    };

    /// <summary>The small rings that falling drops leave.</summary>
    static ParticleEmitter Patter(float size)
    {
        // Width, life and strength are the same for every splash; only the area below scales with
        // the size.
        var rings = Rings(0.32f, 0.55f, 0.7f);
        rings.Area = new Vector3(0.9f, 0, 0.9f) * size;
        rings.Rate = 36;
        // At 36 a second this makes about 23 rings, then it ends, since the loop is not set here.
        rings.Duration = 0.65f;
        return rings;
    }

    static ParticleEmitter Foam(float size) => new()
    {
        Cell = ParticleCell.Foam,
        Facing = ParticleFacing.Flat,
        RenderQueue = SurfaceQueue,
        Life = new(0.9f, 1.4f),
        Size = new Vector2(0.6f, 0.8f) * size,
        Grow = 2,
        Area = new Vector3(0.1f, 0, 0.1f) * size,
        Angle = new(0, 360),
        Colour = Colour.White with { A = 0.85f },
        FadeIn = 0.05f,
        FadeOut = 0.75f,
    };

    /// <summary>Gold that glitters round a landed fish: it wants to be touched.</summary>
    static ParticleEmitter[] Sparkle()
    {
        // No gravity is set, so the glitter drifts slowly about the fish. Sizes run from a third
        // of the given one up to all of it: 0.06 gives 0.02 to 0.06.
        ParticleEmitter Glitter(ParticleCell cell, float size) => new()
        {
            Cell = cell,
            RenderQueue = SprayQueue,
            Life = new(0.6f, 1.2f),
            Size = new(size / 3, size),
            Area = new(0.11f, 0.15f, 0.03f),
            Speed = new(0.02f, 0.07f),
            Spread = 50,
            Spin = new(-50, 50),
            Colour = Gold,
            OtherColour = PaleGold,
            FadeIn = 0.3f,
            FadeOut = 0.6f,
        };
        // Together 38 a second with a mean life of 0.9 seconds: about 34 are in sight at once.
        return [Steady(Glitter(ParticleCell.Glow, 0.035f), 16), Steady(Glitter(ParticleCell.Star, 0.06f), 22)];
    }
}
