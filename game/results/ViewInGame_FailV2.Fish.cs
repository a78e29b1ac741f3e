// The lost fish, which swims on in its window.
public partial class ViewInGame_FailV2
{
    const string SwimClip = "yd01";
    const float SwimSpeed = 0.7f;
    const float DefaultSize = 250;
    /// <summary>Of what fits between the top of the window and the name.</summary>
    const float Tallest = 190;

    static readonly string[] GradeSprites = ["D1", "C1", "B1", "A1", "S1", "SS1"];
    static readonly Vector3 LookingLeft = new(0, -90, 0);

    public Node m_tmParentFish;
    /// <summary>From the right.</summary>
    public List<Node> m_arrGoStar = [];
    public Sprite m_sprGradeS1;
    public Label m_lblFishName;

    Node m_goFish;

    public void UpdateFishObj(bool bShow) => m_tmParentFish.Active = bShow;
    public void TryEnableFish(bool bEnable) => UpdateFishObj(bEnable);

    void _ShowFishInfo()
    {
        var fish = TargetFishInfo.CurFishData;
        int grade = TargetFishInfo.m_nFishGrade;
        bool feast = TUI_WorldSphere.sm_bChristmasActivities;
        m_lblFishName.Text = LocalizationFish.Get(feast ? LocalMsg.Instance.GetChristmasFishID() : fish.m_strID);
        m_lblFishName.Colour = feast ? Colour.White : TargetFishInfo.FishNameColor(grade);
        m_sprGradeS1.SpriteName = GradeSprites.ElementAtOrDefault(grade - 1) ?? "";
        foreach (var (index, star) in m_arrGoStar.Index())
            star.Active = index < fish.m_iRareRate && !TUI_WorldSphere.sm_bChallenge;
        UpdateFishObj(true);
        CreateFish.Instance.LoadFish(fish.m_strID, model =>
        {
            if (model == null)
                return;
            if (this == null || !Node.Active)
                model.Destroy();
            else
                LetSwim(model, fish);
        });
    }

    void LetSwim(Node model, FishData fish)
    {
        DropFish();
        m_goFish = model;
        model.Parent = m_tmParentFish;
        model.Position = Vector3.Zero;
        model.Angles = LookingLeft;
        model.Scale = Vector3.One;
        model.SetLayerBelow(Layers.UI);
        model.Get<FishBody>().ShowsBestSide = true;

        // Between the paper and the name in front of it, so that every other pop-up covers the fish too.
        var skin = model.GetBelow<MeshRenderer>(inactiveToo: true);
        skin.Material.Queue = mPanel.Queue + 1;
        skin.Material.Set("outdoors", 0);

        var clips = model.Get<ClipPlayer>();
        clips.Default = SwimClip;
        clips[SwimClip].Loop = true;
        clips[SwimClip].Speed = SwimSpeed;
        clips.Play();
        FitIntoWindow(skin, fish.m_fFailedFishSize > 0 ? fish.m_fFailedFishSize : DefaultSize);
    }

    /// <summary>A boot or a sunfish is as tall as it is long.</summary>
    void FitIntoWindow(MeshRenderer skin, float length)
    {
        var toHolder = ToHolder(skin.Node);
        float[] heights = [.. skin.Mesh!.Positions.Select(vertex => Vector3.Transform(vertex, toHolder).Y)];
        float top = heights.Max(), bottom = heights.Min();
        float size = MathF.Min(length, Tallest / (top - bottom));
        m_goFish.Scale = new(size);
        m_goFish.Position = new(0, -size * (top + bottom) / 2, 0);
    }

    // Not by way of the world: the widgets stand too far out for so small a model.
    Matrix4x4 ToHolder(Node node) => node == m_tmParentFish ? Matrix4x4.Identity
        : Matrix4x4.CreateScale(node.Scale) * Matrix4x4.CreateFromQuaternion(node.Rotation) * Matrix4x4.CreateTranslation(node.Position) * ToHolder(node.Parent!);

    void DropFish()
    {
        if (m_goFish != null)
            m_goFish.Destroy();
    }
}
