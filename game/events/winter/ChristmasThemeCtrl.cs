/// <summary>
/// The winter night of the last place and of the Christmas feast: moon, clouds, snow, fireworks and a tower that comes and goes.
/// The feast adds the sleigh, the flying figure and a face for the reel.
/// </summary>
public sealed class ChristmasThemeCtrl : SceneThemeTools, ThemeProduct_Factory
{
    /// <summary>The place look with the colours and the life of that night.</summary>
    public const string LookId = "Winter";
    /// <summary>What the water mirrors: with the tower, and below that without.</summary>
    public const string MirrorPath = "Places/Winter/mirrors";
    public const string CloudsPath = "Map/Test/Sky/CASky", SnowPath = "Map/Test/Sky/CASnow";
    public const int NewYearPictures = 10, ChristmasPictures = 20, SantaClausFrames = 6;
    const float DressDelay = 2;

    /// <summary>The numbers of the pictures in the bundle.</summary>
    public enum Slot { Far, Tower, Eyes, Cap, Ear, LitEyes, Nose, RedNose, Moon, Near, ReelIcon, SantaClaus = 13 }

    static readonly Vector3 OutOfSight = new(0, 8888, 0);

    public static ChristmasThemeCtrl Instance;

    public readonly ThemeModel m_CTModel = new();

    readonly bool isChristmas = !TUI_WorldSphere.sm_bNewYearActivities;
    Texture? m_sprReelIcon;
    Node _SleighParent;
    float _fCacheOffsetX, _fCacheOffsetY;
    float towerInWater = -1;

    protected override void OnCreated()
    {
        Instance = this;
        _SleighParent = Node.Get<SceneObject>().m_tmBoatParent;
        OtherBundle.TryChristmasActivitiesBg("CT", isChristmas ? ChristmasPictures : NewYearPictures, _LoadAllTextureAndInit);
    }

    protected override void OnFirstFrame() => StartRoutine(Dress());

    protected override void OnDestroyed()
    {
        var model = m_CTModel;
        foreach (var plane in (ReadOnlySpan<ThemePlane>)[model.BG_1, model.BG_2, model.Moon, model.Tower, model.Clouds, model.Snow, model.SantaClaus])
            plane.Release();
    }

    protected override void OnFrame()
    {
        if (m_CTModel.Tower.Show)
        {
            m_CTModel.towerP.Go(m_CTModel);
            MirrorTower();
        }
        if (m_CTModel.SantaClaus.Show)
            m_CTModel.santaClausP.GoSantaClaus(m_CTModel);
        Scroll(m_CTModel.Clouds, ref _fCacheOffsetX);
        Scroll(m_CTModel.Snow, ref _fCacheOffsetY);
    }

    /// <summary>Without its pictures the reel stays as it is.</summary>
    public void ReelIconChange()
    {
        InGameUICtrl.InGameAction.Decorate(true);
        if (m_sprReelIcon is not null)
            InGameUICtrl.GetCtrl_Main.m_faces.ForEach(face => face.Wear(m_sprReelIcon, m_CTModel));
    }

    public void ReelOnPressState() => ShowPress(true);
    public void ReelNotPressState() => ShowPress(false);

    void ShowPress(bool pressed)
    {
        foreach (var face in InGameUICtrl.GetCtrl_Main.m_faces)
            face.ShowPress(pressed, m_CTModel);
    }

    /// <summary>Without a picture of the night the place keeps its own.</summary>
    void _LoadAllTextureAndInit(Texture[] texs)
    {
        if (!this.Alive || texs.Length == 0)
            return;
        Texture? At(Slot slot) => texs.ElementAtOrDefault((int)slot);
        var model = m_CTModel;
        (model.BG_1.Texture, model.BG_2.Texture, model.Moon.Texture, model.Tower.Texture) = (At(Slot.Far), At(Slot.Near), At(Slot.Moon), At(Slot.Tower));
        (model.Clouds.Texture, model.Snow.Texture) = (Resources.Load<Texture>(CloudsPath), Resources.Load<Texture>(SnowPath));
        (model.EyesleftTexture, model.LightEyesleftTexuture, model.EarleftTexture) = (At(Slot.Eyes), At(Slot.LitEyes), At(Slot.Ear));
        (model.NoseTexture, model.NoseRedTexture, model.CapTexture) = (At(Slot.Nose), At(Slot.RedNose), At(Slot.Cap));
        (m_sprReelIcon, model.SantaClaus.Texture) = (At(Slot.ReelIcon), At(Slot.SantaClaus));
        model.SantaClausTextureList = [.. texs.Skip((int)Slot.SantaClaus).Take(SantaClausFrames)];
        // The boat stays alive, for the fish's steering hangs on it.
        if (isChristmas)
            InGameCoreCtrl.Instance.m_objBoat.Position = OutOfSight;
        SceneEnvCtrlV2.Instance.GiveWayTo(LookId, Resources.Load<Texture>(MirrorPath));
    }

    Steps Dress()
    {
        yield return Seconds(DressDelay);
        yield return Until(() => m_CTModel.BG_1.Texture is not null);
        BackGround(Node, m_CTModel);
        CloudsAndMove(Node, m_CTModel);
        SnowAndMove(Node, m_CTModel);
        Trinket(m_CTModel.moon, Node, m_CTModel);
        Trinket(m_CTModel.tower, Node, m_CTModel);
        if (!isChristmas)
            yield break;
        Trinket(m_CTModel.sleigh, _SleighParent, m_CTModel);
        Trinket(m_CTModel.santaClaus, Node, m_CTModel);
    }

    /// <summary>The tower's image in the water fades with it. Only while it does are both images read.</summary>
    void MirrorTower()
    {
        float seen = m_CTModel.Tower.Material.Colour.A;
        if (seen == towerInWater)
            return;
        towerInWater = seen;
        var scene = SceneEnvCtrlV2.Instance;
        scene.m_water.SetHour(scene.Mood, new Vector3(seen > 0 ? 0 : 1, 1, 2), seen > 0 ? 1 - seen : 0);
    }

    static void Scroll(ThemePlane plane, ref float offset)
    {
        if (!plane.Show)
            return;
        offset -= Clock.Delta / ThemeModel.PassSeconds;
        plane.Material.SetOffset(Uniform.MainTexture, new(offset, 0));
        if (offset <= 0)
            offset = 1;
    }
}
