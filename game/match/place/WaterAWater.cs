/// <summary>The water surface: keeps its shader told of the time, the waves of the place and the colours of the hour.</summary>
public sealed class WaterAWater : Component
{
    static readonly Uniform Sea = "sea", Sun = "sun", SunColour = "sunGlow", Deep = "deep", Shallow = "shallow", Haze = "haze";
    static readonly Uniform Mirrors = "mirrors", Rows = "rows", Blend = "_Blend";

    Material m_matSprite = null!;
    PlaceLook? _place;
    double _time;
    bool m_bPause;

    protected override void OnCreated()
    {
        m_matSprite = Node.Get<MeshRenderer>().Material;
        // Until waves arrive, and when they never do, the water lies still.
        m_matSprite.Texture = new Texture(1, 1, [128, 128, 128, 0]);
    }

    protected override void OnFrame()
    {
        if (!m_bPause)
            _time += Clock.Delta;
        if (_place is not null)
            m_matSprite.Set(Sea, new Vector4((float)_time, _place.Waves, _place.Clear, _place.Flow));
    }

    public void LoadOn(Texture[]? waves)
    {
        if (waves is [var first, ..])
            m_matSprite.Texture = first;
    }

    public void Pause() => m_bPause = true;
    public void Resume() => m_bPause = false;

    /// <param name="mirrors">The mirror images of the place's cards, one below the other.</param>
    public void SetPlace(PlaceLook place, Texture mirrors)
    {
        _place = place;
        m_matSprite.Set(Mirrors, mirrors);
    }

    /// <param name="rows">The mirror image of this hour, that of the next, and how many there are.</param>
    public void SetHour(in Mood mood, Vector3 rows, float blend)
    {
        m_matSprite.Set(Deep, mood.WaterDeep);
        m_matSprite.Set(Shallow, mood.WaterShallow);
        m_matSprite.Set(Haze, mood.Haze);
        m_matSprite.Set(SunColour, mood.SunColour);
        m_matSprite.Set(Sun, new Vector4(mood.Sun, mood.SunSize, mood.Glitter));
        m_matSprite.Set(Rows, rows);
        m_matSprite.Set(Blend, blend);
    }
}
