/// <summary>Shows one tank at a time: its scenery, its fish one after the other, and what a tap on the glass does.</summary>
public sealed partial class AquaCoreCtrl : SingletonClass<AquaCoreCtrl>
{
    /// <summary>What a tap stirs up lies so far in front of the camera.</summary>
    const float EffectDepth = 1.3f;

    public static readonly Vector3 m_vCamPos = new(0, 0.1f, -2.3f);

    /// <summary>By record: fish that were kept within one minute bear the same time.</summary>
    public readonly Dictionary<FishingAquaFish, AquaFishObject> m_dicLoadOverFish = [];
    public VoiceCtrl_Etc m_SoundObject;

    SceneCtrl_Aqua level;
    /// <summary>Numbers the loads, so that a model which comes too late is known.</summary>
    int load;
    DateTime clockSeen;
    double clockMovedAt;

    public TankScenery Scenery { get; private set; }
    public Data_AquaEffect Light { get; private set; } = Manager_AquaSceneData.DicAquaEffect.Values.First();
    public bool IsLoading { get; private set; }
    /// <summary>The server's time moves in jumps; this is how long ago the last one was.</summary>
    public int SecondsSinceClockMoved => (int)(Clock.RealTime - clockMovedAt);

    public void Init(SceneCtrl_Aqua scene)
    {
        level = scene;
        var owner = new Node("SoundDummyObject", scene.Node);
        m_SoundObject = owner.Add(new VoiceCtrl_Etc { ActInitAfter_OnceEnv = water => water.Play() });
        m_SoundObject.Init(SCENE_PROC.Aquarium, owner);
        VoiceCtrl_UI.Instance.Stop_BGM();
    }

    /// <summary>Loads the tank of <see cref="Data_AquaCur"/> anew, and always calls back.</summary>
    /// <param name="strAquaId">Only chooses the light.</param>
    public void ChangeAquarium(string strAquaId, ActionDefault? func)
    {
        Exit();
        ShowScenery();
        Light = Manager_AquaSceneData.LightOf(strAquaId) ?? Light;
        PickRewardFish();
        IsLoading = true;
        LoadFish(new(Data_AquaCur.Fishes), DealLanes(Data_AquaCur.Fishes), load, func);
    }

    /// <summary>After a sale: of the fish kept at that time, those go that have left the tank.</summary>
    public void UnloadFish(string strUID)
    {
        foreach (var (record, fish) in m_dicLoadOverFish)
        {
            if (record.m_strStartDate != strUID || Data_AquaCur.Fishes.Contains(record))
                continue;
            fish.Node.Destroy();
            m_dicLoadOverFish.Remove(record);
        }
    }

    /// <summary>Null for a fish without a model.</summary>
    /// <param name="slot">Tells apart those that were kept at the same time.</param>
    public AquaFishObject GetFishObject(string strUID, int slot) =>
        Data_AquaCur.Fishes.ElementAtOrDefault(slot) is { } record && record.m_strStartDate == strUID ? m_dicLoadOverFish.GetValueOrDefault(record)! : null!;

    public void Update()
    {
        if (clockSeen != VemuUtil.ServerDateTime)
            Grow();
        if (Touches.Ended && !Touches.Caught && !ViewMask.IsLock)
            Tap(Touches.Position);
    }

    public void StopAmbientSound() => m_SoundObject.StopEnvirSound(Sound_Type.Aqua_Enviro);

    /// <summary>Empties the water, also of fish that are still on their way.</summary>
    public void Exit()
    {
        load++;
        IsLoading = false;
        foreach (var fish in m_dicLoadOverFish.Values)
            if (fish != null)
                fish.Node.DestroyNow();
        m_dicLoadOverFish.Clear();
    }

    void ShowScenery()
    {
        if (Scenery != null && TankId.Same(Scenery.Tank, Data_AquaCur.m_strCurAquaID))
            return;
        if (Scenery != null)
            Scenery.Node.DestroyNow();
        Scenery = TankScenery.Build(Data_AquaCur.m_strCurAquaID, level.m_camera, level.Node);
    }

    /// <summary>A height for each fish, so that they do not bunch. Those that lurk or crawl get the lowest, all below the middle.</summary>
    static Dictionary<FishingAquaFish, float> DealLanes(List<FishingAquaFish> fishes)
    {
        int low = fishes.Count(KeepsLow);
        return fishes.OrderByDescending(KeepsLow).ThenBy(_ => Chance.Range(0f, 1f)).Index().ToDictionary(
            fish => fish.Item, fish => (fish.Index + Chance.Range(0f, 1f)) / Math.Max(fishes.Count, fish.Index < low ? 2 * low : 0));

        static bool KeepsLow(FishingAquaFish fish) => AquaSwimmer.RowOf(fish.m_strFishID).m_v3FishCenterPos.Y < 0;
    }

    void LoadFish(Queue<FishingAquaFish> waiting, Dictionary<FishingAquaFish, float> lanes, int number, ActionDefault? done)
    {
        while (waiting.TryPeek(out var unknown) && !GameData.IsFish(unknown.m_strFishID))
            waiting.Dequeue();
        if (!waiting.TryDequeue(out var record))
        {
            IsLoading = false;
            done?.Invoke();
            return;
        }
        CreateFish.LoadTankFish(record.m_strFishID, model =>
        {
            // It may have been sold meanwhile.
            if (model != null && number == load && Data_AquaCur.Fishes.Contains(record))
                m_dicLoadOverFish[record] = AquaFishObject.SetUp(model, record, level.m_camera, lanes[record]);
            else if (model != null)
                model.DestroyNow();
            if (number == load)
                LoadFish(waiting, lanes, number, done);
        });
    }

    void Grow()
    {
        (clockSeen, clockMovedAt) = (VemuUtil.ServerDateTime, Clock.RealTime);
        foreach (var fish in m_dicLoadOverFish.Values)
            fish.Grow();
    }

    void Tap(Vector2 point)
    {
        var ray = level.m_camera.ScreenToRay(point);
        bool stirred = false;
        foreach (var fish in m_dicLoadOverFish.Values)
        {
            if (!fish.EscAction(ray))
                continue;
            stirred = true;
            m_SoundObject.PlayAQUAEffectSound(AQUA_EFFECT_SOUND.FishStruggling);
        }
        if (!stirred)
            return;
        m_SoundObject.PlayAQUAEffectSound(AQUA_EFFECT_SOUND.TouchFish);
        level.m_tapEffect.Node.WorldPosition = level.m_camera.ScreenToWorld(new(point, EffectDepth));
        level.m_tapEffect.Play();
    }
}
