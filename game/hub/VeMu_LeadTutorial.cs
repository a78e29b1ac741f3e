/// <summary>
/// The guide outside the match. The small guides use only its hand.
/// On a new player's way to the water it also masks the screen, and answers a stray touch with the spotlight.
/// </summary>
public class VeMu_LeadTutorial : VeMu_SingletonVT<VeMu_LeadTutorial>
{
    const float AquariumScale = 0.8f;

    static readonly (string View, Vector3 Position, bool Active)[] maskPanels =
    [
        ("VeMu_MaskPanel", Vector3.Zero, false), ("VeMu_MaskPanel1", new(0, 390, 0), true),
        ("VeMu_MaskPanel2", new(-185, -292, 0), true), ("VeMu_MaskPanel3", new(0, -476, 0), true),
    ];

    /// <summary>The way to the map has been taken; from then on the place is pointed at.</summary>
    static bool VeMu_didClickEnterScene;

    readonly List<Node> _goCacheMask = [];

    public GameMask Spotlight => field != null ? field : field = GameMask.Make(UI_Root.IViewTiny);

    /// <summary>Null while it points at nothing.</summary>
    public Node VeMu_BlueHand { get; private set; }

    public void PreInit()
    {
        if (_goCacheMask.Count > 0)
            return;
        VeMu_didClickEnterScene = false;
        Spotlight.Rest();
        foreach (var (view, position, active) in maskPanels)
            VeMu_MaskPanel(view, position, active);
    }

    public void VeMu_InitMainSprite(Widget target)
    {
        if (PreStart.FirstGuide && UISceneManager.IsInGame)
            Spotlight.AimAtReel();
        else
            Spotlight.InitMainSprite(target.Size, target.Node.WorldPosition);
    }

    /// <summary>Shows what to press next: the way to the map while it is there, then the place on the map.</summary>
    public void VeMu_ClickDark()
    {
        if (!TUI_WorldSphere.sm_bTutorial && !PreStart.FirstGuide)
            return;
        if (!VeMu_didClickEnterScene && SingleView<ViewInner_InGameAction>.IsLifeOn(needRunning: true) && !ViewTiny_Map.isShow)
        {
            PointAt(ViewInner_InGameAction.Instance.m_btnMap);
            return;
        }
        if (!VeMu_didClickEnterScene)
            Spotlight.Rest();
        VeMu_didClickEnterScene = true;
        if (ViewTiny_Map.isShow)
            PointAt(ViewTiny_Map.Instance.maps[TUI_WorldSphere.sm_bTutorial ? TUI_WorldSphere.LessonPlace : 0].button);
    }

    public void FirstGuideClick() => Spotlight.ClickGameMaskSprite();

    /// <param name="angle">0 points down.</param>
    /// <param name="position">Of the fingertip, from the parent.</param>
    public void VeMu_InitBlueHand(float angle, Vector3 position, Node? parent, int depth)
    {
        if (VeMu_BlueHand == null)
            VeMu_BlueHand = Resources.Make("UI/Common/BlueHand", UI_Root.IViewTiny);
        if (parent != null)
            VeMu_BlueHand.Parent = parent;
        VeMu_BlueHand.Get<Panel>().Depth = depth;
        VeMu_BlueHand.Scale = new(UserInfo.VeMu_AquaTutOn || UserInfo.VeMu_AquaTutBuyOn ? AquariumScale : 1);
        VeMu_BlueHand.WorldAngles = new(0, 0, angle);
        VeMu_BlueHand.Position = position;
    }

    public void VeMu_OriginalSimple()
    {
        if (VeMu_BlueHand != null)
            VeMu_BlueHand.Destroy();
        VeMu_BlueHand = null!;
        Spotlight.Rest();
    }

    public void VeMu_Original()
    {
        _goCacheMask.ForEach(mask => mask.Destroy());
        _goCacheMask.Clear();
        VeMu_OriginalSimple();
    }

    void VeMu_MaskPanel(string name, Vector3 position, bool active)
    {
        var mask = Resources.Make("UI/Tutorial/" + name, UiRoot.Current.Node);
        (mask.Position, mask.Active) = (position, active);
        _goCacheMask.Add(mask);
    }

    void PointAt(ClickDad button)
    {
        VeMu_InitMainSprite(button.Node.Get<Widget>());
        FirstGuideClick();
    }
}
