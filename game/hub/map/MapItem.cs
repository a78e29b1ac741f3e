/// <summary>One place on the map: its photograph with stars and weather, or grey with a lock.</summary>
public class MapItem : Component
{
    /// <summary>Lowest degree and the first that is too high, in the order of <see cref="WeatherType"/>.</summary>
    static readonly (int From, int Below)[] _arrTempraturesRange = [(25, 35), (-10, 0), (10, 20), (10, 20), (0, 10), (10, 20)];
    static readonly WeatherType[] _arrWeather = new WeatherType[MapInfo.MapNum];
    static readonly int[] _arrTemprature = new int[MapInfo.MapNum];
    static readonly Colour LockedTint = new(0.6f, 0.6f, 0.6f);

    public OnclickOriginal button;
    public Sprite bg, arrow;
    public Sprite[] stars = [];
    public Node select, weatherParent, lockParent;
    /// <summary>Marks the place where the player fishes.</summary>
    public Node here;
    /// <summary>In the order of <see cref="WeatherType"/>.</summary>
    public Node[] weathers = [];
    public Label temperate, placeName, openLevel;

    public bool isSelect
    {
        get => select.Active;
        set => select.Active = value;
    }

    /// <summary>Rolls the weather of all places. It is only shown on the map, and holds for the whole run.</summary>
    public static void MapInit()
    {
        for (int i = 0; i < MapInfo.MapNum; i++)
        {
            int weather = Chance.Range(0, (int)WeatherType.WT7_Count);
            _arrWeather[i] = (WeatherType)weather;
            _arrTemprature[i] = Chance.Range(_arrTempraturesRange[weather].From, _arrTempraturesRange[weather].Below);
        }
    }

    /// <param name="star">Below 0: the place is locked.</param>
    public void Init(int index, int star)
    {
        var place = MapInfo.PlaceAt(index);
        bool locked = star < 0;
        placeName.Text = LocalizationFish.GetMapName(place);
        openLevel.Text = LocalizationFish.Get("*LevelLimit_Available", place.m_iRequireLv);
        bg.SpriteName = MapInfo.PictureOf(place);
        bg.Grey = locked;
        bg.Colour = locked ? LockedTint : Colour.White;
        arrow.SpriteName = locked ? "zhuye_xuanguan_jiantou_gray" : "zhuye_xuanguan_jiantou";
        for (int i = 0; i < stars.Length; i++)
            stars[i].SpriteName = i < star ? "com_icon_xing" : "com_icon_xing_gray";
        lockParent.Active = locked;
        weatherParent.Active = !locked;
        _ShowWeather(index);
    }

    void _ShowWeather(int index)
    {
        for (int i = 0; i < weathers.Length; i++)
            weathers[i].Active = i == (int)_arrWeather[index];
        temperate.Text = $"{Math.Max(_arrTemprature[index], 0)}°C";
    }
}
