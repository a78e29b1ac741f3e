/// <summary>One of the players that the balance is made for. Times are in seconds, tensions and chances from 0 to 1.</summary>
/// <param name="High">The tension at which he lets go.</param>
/// <param name="Low">The tension at which he reels on.</param>
/// <param name="Sway">By so much both differ from fight to fight.</param>
/// <param name="Lead">So far ahead he sees where a rising tension leads.</param>
/// <param name="React">From the wish to the thumb.</param>
/// <param name="Spread">By about so much that differs.</param>
/// <param name="Lapse">How often he is slow.</param>
/// <param name="Late">By about how much.</param>
/// <param name="Side">How often he strikes when a fish darts aside.</param>
/// <param name="Up">How often he heaves when the gauge is full.</param>
/// <param name="Delay">About how long he takes for either.</param>
/// <param name="LeastLamps">He throws with at least so many lamps lit.</param>
public sealed record Angler(
    string Name, float High, float Low, float Sway, float Lead, float React, float Spread, float Lapse, float Late,
    float Side, float Up, float Delay, int LeastLamps)
{
    public const int AllLamps = 10;

    public static readonly Angler
        Child = new("child", 0.93f, 0.52f, 0.06f, 0, 0.34f, 0.08f, 0.06f, 0.40f, 0.15f, 0.45f, 1.6f, 0),
        Average = new("average", 0.86f, 0.46f, 0.05f, 0.12f, 0.24f, 0.05f, 0.03f, 0.35f, 0.50f, 0.85f, 0.9f, 4),
        Expert = new("expert", 0.92f, 0.56f, 0.03f, 0.16f, 0.20f, 0.03f, 0.02f, 0.30f, 0.90f, 1, 0.4f, 8);

    /// <summary>Knows only what the gauge shows: he keeps the float in the green.</summary>
    public static readonly Angler Careful =
        Average with { Name = "careful", High = 0.80f, Low = 0.60f, Sway = 0, Lead = 0, React = 0.25f, Side = 0, Up = 0, SeesHelpless = false };

    public static readonly Angler[] All = [Child, Average, Expert, Careful];

    /// <summary>He reels on while the fish is stunned, dizzy or in the air.</summary>
    public bool SeesHelpless { get; init; } = true;

    public int MostLamps { get; init; } = AllLamps;
    /// <summary>Seconds of the fight before which he brings no fish near the boat.</summary>
    public float Dawdles { get; init; }

    public static Angler Named(string name) => All.First(angler => angler.Name == name);
}
