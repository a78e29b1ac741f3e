/// <summary>The camera of the small tank. It also knows the painting of every tank.</summary>
public sealed class Vray_AquaCamera : BaseCamera
{
    const int MostFish = 5;
    /// <summary>In UI units; the picture has as many pixels as the window gives that.</summary>
    const int Width = 528, Height = 328;
    const float PaintingDepth = 60;

    /// <summary>By challenge, the number of its water.</summary>
    static readonly int[] mapid = [1, 2, 3, 4, 5, 5, 2, 4, 1, 3];
    static readonly float[] PlacePos = [20, 23, 26, 29, 32, 29, 26, 23, 20, 23, 26];

    public Camera m_camera;
    public readonly List<TigerAquaFishObject> m_listLoadFish = [];

    readonly List<string> m_ListLoadString = [];
    readonly List<int> m_FishPosY = [];
    readonly Material bk = new("Unlit");

    public RenderTexture Picture => m_camera.Target!;

    public static string GetAquaBgName(string strAquaId)
    {
        if (strAquaId == "")
        {
            Journal.Write("GetAquaBgName: no tank is named", Severity.Error);
            strAquaId = UserInfo.AquaData.m_strMainAquaID;
        }
        return $"Texture/Aquarium/cj_{TankId.Number(strAquaId)}";
    }

    public void Init(List<string> ListLoadString)
    {
        m_ListLoadString.AddRange(ListLoadString.Take(MostFish));
        while (m_FishPosY.Count < MostFish)
            if (Chance.Range(1, 10) is var drawn && !m_FishPosY.Contains(drawn))
                m_FishPosY.Add(drawn);
        // Half as many pixels again soften the fish's edges.
        float scale = 1.5f * Screen.PixelsPerUnit;
        m_camera.Target = new RenderTexture((int)(Width * scale), (int)(Height * scale));
        m_camera.Sees = 1 << VemuUtil.Layer_Fish;
        Node.SetLayerBelow(VemuUtil.Layer_Fish);
    }

    /// <summary>The painting is as wide as the picture, which thus shows the water just above its ground.</summary>
    public void SetBgTex(int idx)
    {
        float width = 2.02f * m_camera.HalfHeightAt(PaintingDepth) * Width / Height, height = width * Screen.UiHeight / Screen.UiWidth;
        Resources.LoadPainting($"Texture/Aquarium/TiggerAquaBg/{mapid[idx]}", Picture.Width, painting =>
        {
            if (this == null)
                return;
            bk.Texture = painting;
            new Node("bk", Node) { Position = new(0, 0.13f * height, PaintingDepth), Layer = VemuUtil.Layer_Fish }
                .Add(new MeshRenderer { Mesh = Mesh.Quad(width, height), Material = bk });
        });
    }

    public void StartLoadFish(FiveFishState currState, ResetPassState currResetState, int place, ActionDefault? delLoadComplete)
    {
        foreach (var (i, id) in m_ListLoadString.Index().Where(fish => GameData.IsFish(fish.Item)))
        {
            bool known = currResetState == ResetPassState.CanInto || (currResetState == ResetPassState.FirstCant && i < (int)currState - 1);
            CreateFish.LoadTankFish(id, model =>
            {
                if (model != null && this != null)
                    m_listLoadFish.Add(TigerAquaFishObject.SetUp(model, id, m_camera, PlacePos[m_FishPosY[i]], place, known));
                else if (model != null)
                    model.DestroyNow();
            });
        }
        delLoadComplete?.Invoke();
    }

    protected override void OnDestroyed()
    {
        Picture.Release();
        bk.Texture?.Release();
    }
}
