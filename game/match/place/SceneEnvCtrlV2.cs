/// <summary>
/// Backdrop, life and light of the place. They follow the server's clock: every ten minutes hold five of day,
/// one of dusk and four of night. The fight reads the phase for its day and night bonuses.
/// </summary>
public sealed class SceneEnvCtrlV2 : Component
{
    /// <summary>Day, dusk, night.</summary>
    public enum DayState { baitian, bangwan, wanshang, max }

    const int CycleMinutes = 10, DuskSecond = 300, NightSecond = 360;
    const float _fCheckTime = 10;
    const float m_fChangeDuration = 5;

    static readonly Uniform _strMatTexuture2 = "_Texture2", _strMatBlendName = "_Blend";

    /// <summary>Everything that one hour of the place looks like.</summary>
    sealed record Hour(Mood Mood, Texture Card, int MirrorRow, Texture Sheet, Life[] Life);

    public static SceneEnvCtrlV2 Instance;

    public MeshRenderer m_card;
    public LifeRenderer m_life;
    public LifeRenderer m_lifeNext;
    public WaterAWater m_water;
    public Light m_lightMain;

    public DayState m_eCurrDayState;
    public bool m_bAutoSwitch;
    /// <summary>Asks for the next phase now; the clock is not followed afterwards.</summary>
    public bool m_bNowNext;

    Hour[] _hours = [];
    Hour _shown = null!, _next = null!;
    int _mirrorRows;
    float fBlendValue;
    float _fCheckIt;

    /// <summary>The colours of this moment.</summary>
    public Mood Mood { get; private set; }

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed()
    {
        ReleaseSheets();
        Instance = null!;
    }

    protected override void OnFrame()
    {
        if (_hours.Length == 0)
            return;
        if (m_bNowNext)
        {
            m_bNowNext = m_bAutoSwitch = false;
            _UpdateDay((DayState)((int)(m_eCurrDayState + 1) % (int)DayState.max));
        }
        else if ((_fCheckIt += Clock.RealDelta) > _fCheckTime)
        {
            _fCheckIt = 0;
            CalcuTime();
        }
        _BlendChange();
    }

    /// <summary>Sets the scene up for the selected place, by day.</summary>
    /// <param name="texs">The cards of its stage bundle, then the picture with their mirror images.</param>
    public void LoadOn(Texture[] texs)
    {
        string id = Resources.Has(PlaceLook.LookPath(ScenePlaceData.ShownId)) ? ScenePlaceData.ShownId : ScenePlaceData.GetMapName(0, 0);
        var place = PlaceLook.Load(id);
        var (firstCard, cards) = TUI_WorldSphere.InContest ? ((int)TUI_WorldSphere.m_GameEntryType, ScenePlaceData.ContestIds.Length)
            : place.Moods.Length == 1 ? (ScenePlaceData.PlaceIndex % ScenePlaceData.ChallengesInScene, ScenePlaceData.ChallengesInScene)
            : (0, place.Moods.Length);
        bool whole = texs.Length > cards;
        if (!whole)
            Journal.Write($"The stage of {id} has {texs.Length} of its {cards + 1} pictures", Severity.Error);
        var spare = texs.FirstOrDefault() ?? Plain(place.Moods[0].Haze);

        _hours = [.. place.Moods.Select((mood, i) => new Hour(
            mood,
            texs.ElementAtOrDefault(firstCard + i) ?? spare,
            whole ? firstCard + i : 0,
            Resources.Load<Texture>(PlaceLook.SheetPath(id, mood.Hour)),
            Life.Of(place, mood)))];
        _mirrorRows = whole ? cards : 1;
        m_water.SetPlace(place, whole ? texs[cards] : spare);

        m_eCurrDayState = DayState.baitian;
        m_bAutoSwitch = true;
        m_bNowNext = false;
        _shown = _next = _hours[0];
        fBlendValue = 0;
        Show();
        KeepTwoHours();
    }

    /// <summary>A theme takes the place of the card, and its one hour that of light, water and life. The fight's phases still follow the clock.</summary>
    public void GiveWayTo(string lookId, Texture mirrors)
    {
        var place = PlaceLook.Load(lookId);
        var mood = place.Moods[0];
        ReleaseSheets();
        _hours = [_shown = _next = new Hour(mood, _shown.Card, 0, Resources.Load<Texture>(PlaceLook.SheetPath(lookId, mood.Hour)), Life.Of(place, mood))];
        (_mirrorRows, fBlendValue) = (mirrors.Height / Card.MirrorRows, 0);
        m_card.Node.Active = false;
        m_water.SetPlace(place, mirrors);
        Show();
    }

    void ReleaseSheets()
    {
        foreach (var hour in _hours)
            hour.Sheet?.Release();
    }

    void CalcuTime()
    {
        if (!m_bAutoSwitch)
            return;
        var now = VemuUtil.ServerDateTime;
        int second = now.Minute % CycleMinutes * 60 + now.Second;
        _UpdateDay(second < DuskSecond ? DayState.baitian : second < NightSecond ? DayState.bangwan : DayState.wanshang);
    }

    /// <summary>Night comes only through dusk, and day only after night.</summary>
    void _UpdateDay(DayState requested) => m_eCurrDayState = (m_eCurrDayState, requested) switch
    {
        (DayState.baitian, DayState.wanshang) or (DayState.bangwan, DayState.baitian) => DayState.bangwan,
        _ => requested,
    };

    /// <summary>A change that comes while another is still fading waits for its end.</summary>
    void _BlendChange()
    {
        // Challenges and contests keep their picture, whatever the phase.
        if (ReferenceEquals(_shown, _next) && _hours.Length > 1)
            _next = _hours[(int)m_eCurrDayState];
        if (ReferenceEquals(_shown, _next))
            return;
        fBlendValue += Clock.Delta / m_fChangeDuration;
        if (fBlendValue >= 1)
        {
            (_shown, fBlendValue) = (_next, 0);
            KeepTwoHours();
        }
        Show();
    }

    /// <summary>The pictures of the coming hour are unpacked ahead, or its fade would begin with a halt. Those of the past one give their memory back.</summary>
    void KeepTwoHours()
    {
        if (!Window.IsOpen || _hours.Length == 1)
            return;
        var coming = _hours[(Array.IndexOf(_hours, _shown) + 1) % _hours.Length];
        foreach (var past in _hours.SelectMany(PicturesOf).Except([.. PicturesOf(_shown), .. PicturesOf(coming)]))
            past.Release();
        foreach (var picture in PicturesOf(coming))
            Resources.Prepare(picture, () =>
            {
                if (this == null)
                    picture.Release();
            });

        static IEnumerable<Texture> PicturesOf(Hour hour) => new[] { hour.Card, hour.Sheet }.OfType<Texture>();
    }

    void Show()
    {
        Mood = Mood.Mix(_shown.Mood, _next.Mood, fBlendValue);
        m_card.Material.Texture = _shown.Card;
        m_card.Material.Set(_strMatTexuture2, _next.Card);
        m_card.Material.Set(_strMatBlendName, fBlendValue);
        m_water.SetHour(Mood, new Vector3(_shown.MirrorRow, _next.MirrorRow, _mirrorRows), fBlendValue);
        // Half way both are there in full, or rocks would turn to glass.
        m_life.Show(_shown.Life, _shown.Sheet, MathF.Min(1, 2 - 2 * fBlendValue));
        m_lifeNext.Show(_next.Life, _next.Sheet, MathF.Min(1, 2 * fBlendValue));
        m_lightMain.Colour = Opaque(Mood.Key);
        m_lightMain.Sky = Opaque(Mood.Fill);
        m_lightMain.Ground = Opaque(Mood.Ground);
    }

    static Colour Opaque(Vector3 light) => new(light.X, light.Y, light.Z);

    static Texture Plain(Vector3 colour) => new(1, 1, [(byte)(colour.X * 255), (byte)(colour.Y * 255), (byte)(colour.Z * 255), 255]);
}
