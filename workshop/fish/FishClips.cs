namespace Workshop.Fish;

/// <summary>The movements of an animal, as clips that drive its <see cref="FishBody"/>.</summary>
static class FishClips
{
    // The fight is balanced on these times: the line is slack for as long as the mouth is out of the water.
    const float Rising = 0.35f, Flying = 1, Sinking = 0.35f, JumpSeconds = Rising + Flying + Sinking;
    /// <summary>How far the mouth must rise until a fish of middling size counts as out of the water, and how far it goes above that.</summary>
    const float WaterLine = 0.28f, JumpHeight = 1.25f;
    const float JumpWidth = 1.7f, TakeOffPitch = 62, DivePitch = -55;
    const int KeysASecond = 20;

    /// <summary>The numbers of one movement; FishBody tells what each does.</summary>
    sealed record Move(string Name, float Seconds, bool Loop, float Reach, float Beats)
    {
        public float Curl, Swing, Arch, Wing, Pulse, Nod;
        public float Flap = 0.02f;
        public Func<float, float>? Rise, Travel, Pitch;
    }

    static readonly Move[] Moves =
    [
        new("yd01", 4 / 3f, true, 0.084f, 1.5f),
        new("ty01", JumpSeconds, false, 0.084f, 2.5f) { Curl = 0.35f, Arch = -0.55f, Flap = 0.04f, Rise = JumpRise, Travel = JumpTravel, Pitch = JumpPitch },
        new("cs01", 1, false, 0.12f, 3) { Swing = 0.5f, Arch = -0.3f, Flap = 0.05f, Rise = t => 0.3f * Bow(t), Pitch = t => 30 * MathF.Sin(t * MathF.Tau) },
        new("dd01", 1, false, 0.12f, 3.5f) { Swing = 0.7f, Nod = 11, Flap = 0.05f },
        new("idle", 5 / 3f, true, 0.035f, 0.6f),
        new("hang", 2.5f, true, 0.025f, 0.4f) { Curl = 0.18f, Arch = 0.16f },
    ];

    public static List<Clip> For(string moves) => [.. Moves.Select(move => ToClip(Suited(move, moves)))];

    static Move Suited(Move m, string moves) => moves switch
    {
        "fish" or "eel" => m,
        "ray" => m with { Reach = m.Reach * 0.2f, Wing = m.Reach * 1.6f, Curl = m.Curl * 0.4f, Swing = m.Swing * 0.3f },
        "drift" => m with
        {
            Reach = m.Reach * 0.25f,
            Pulse = m.Reach * 1.1f,
            Curl = m.Curl * 0.5f,
            Swing = m.Swing * 0.3f,
            Arch = m.Arch * 0.4f,
            Flap = m.Flap * 1.8f,
        },
        "crawl" => m with { Reach = 0, Curl = m.Curl * 0.2f, Swing = m.Swing * 0.15f, Arch = m.Arch * 0.25f, Flap = m.Flap * 1.5f },
        _ => throw new InvalidDataException($"nothing moves like '{moves}'"),
    };

    // Every clip writes every number, so that none is left over from the clip before.
    static Clip ToClip(Move move)
    {
        static Track Hold(string number, float value) => new("", $"{nameof(FishBody)}.{number}", value);
        Track Follow(string number, Func<float, float>? path) => path is null
            ? Hold(number, 0)
            : new("", $"{nameof(FishBody)}.{number}", Sampled(path, move.Seconds));

        return new Clip(move.Name, move.Seconds, move.Loop,
            Hold(nameof(FishBody.Reach), move.Reach),
            Hold(nameof(FishBody.Beats), move.Beats),
            Hold(nameof(FishBody.Curl), move.Curl),
            Hold(nameof(FishBody.Swing), move.Swing),
            Hold(nameof(FishBody.Arch), move.Arch),
            Hold(nameof(FishBody.Wing), move.Wing),
            Hold(nameof(FishBody.Pulse), move.Pulse),
            Hold(nameof(FishBody.Flap), move.Flap),
            Hold(nameof(FishBody.Nod), move.Nod),
            Hold(nameof(FishBody.MouthLeads), move.Travel is null ? 0 : 1),
            Follow(nameof(FishBody.Rise), move.Rise),
            Follow(nameof(FishBody.Travel), move.Travel),
            Follow(nameof(FishBody.Pitch), move.Pitch));
    }

    static Curve Sampled(Func<float, float> path, float seconds)
    {
        const float Moment = 0.001f;
        int steps = (int)MathF.Round(seconds * KeysASecond);
        return new([.. Enumerable.Range(0, steps + 1).Select(i =>
        {
            float time = seconds * i / steps, slope = (path(time + Moment) - path(time - Moment)) / (2 * Moment);
            return new Curve.Key(time, path(time), slope, slope);
        })]);
    }

    /// <summary>0 at both ends of 0 to 1, 1 in the middle.</summary>
    static float Bow(float share) => 4 * share * (1 - share);

    // It crosses the surface steeply, so the times hold for the smallest fish and the largest, whose water lines differ.
    static float JumpRise(float seconds)
    {
        const float Speed = 4 * JumpHeight / Flying;
        float under = Math.Max(Rising - seconds, seconds - Rising - Flying);
        return under <= 0
            ? WaterLine + JumpHeight * Bow((seconds - Rising) / Flying)
            : WaterLine - Speed * under * (1 - under / (2 * Rising));
    }

    static float JumpTravel(float seconds) => JumpWidth * seconds / JumpSeconds;

    static float JumpPitch(float seconds) => float.Lerp(TakeOffPitch, DivePitch, Noise.Edge(Rising, Rising + Flying + Sinking / 2, seconds));
}
