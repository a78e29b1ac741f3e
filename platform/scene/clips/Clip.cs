namespace Platform;

/// <summary>A named motion: tracks over a length in seconds, played once or in a loop.</summary>
public sealed class Clip
{
    public string Name = "";
    public float Length;
    public bool Loop;
    public Track[] Tracks = [];

    public Clip() { }

    public Clip(string name, float length, bool loop, params Track[] tracks)
    {
        Name = name;
        Length = length;
        Loop = loop;
        Tracks = tracks;
    }
}
