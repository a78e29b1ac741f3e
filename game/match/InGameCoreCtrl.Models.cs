// The models of tackle and fish, and the elements that move them.
public sealed partial class InGameCoreCtrl
{
    const string RodFolder = "Item/Rod/Model/", ReelFolder = "Item/Reel/Model/", LureFolder = "Item/Lure/Model/";
    const string PlainFish = "Fish_01_01_01";
    /// <summary>The lure is used up, and the player has not put on another.</summary>
    const string EmptyHook = "Hook";
    /// <summary>
    /// The tutorial puts these in the angler's hands, whatever is equipped.
    /// </summary>
    const string LessonRod = "Rod_0006_01", LessonReel = "Sr_0006_01";
    const int RodQueue = 3050, FishQueue = 3200;
    static readonly Vector3 ReelOnRod = new(-90, -90, 0);

    /// <summary>Puts what is equipped now into the angler's hands.</summary>
    public void ReloadTackle()
    {
        // The order matters: the reel hangs on the new rod's guide, and the line needs both the
        // new rod and the new lure.
        LoadRod();
        LoadReel();
        LoadLure();
        ChangeFishLine();
        EquipUtil.SetEquipInfo();
    }

    public void LoadRod()
    {
        // With no rod equipped the name is null, and Replace takes the starter rod.
        string? model = TUI_WorldSphere.sm_bTutorial ? LessonRod : (EquipInfo.GetCurProp(PropType.PT_Rod) as PropData_Rod)?.m_strModel;
        Replace(ref m_goRod, RodFolder, model, PropCommon.StarterRod, m_tmParentForInGame);
        m_goRod.Position = SpecialData.vRodInitPos;
        m_goRod.Angles = SpecialData.vRodInitRot;
        VemuUtil.RenderUpTo(m_goRod, RodQueue);
        m_ElementCtrl_Rod = GameElementCtrl.Instance.AddOnce<RodCtrl>(m_goRod);
        m_ElementCtrl_Rod.Init();
    }

    /// <summary>
    /// Needs the element that LoadRod sets, for the reel is made as a child of its reel guide.
    /// </summary>
    public void LoadReel()
    {
        string? model = TUI_WorldSphere.sm_bTutorial ? LessonReel : (EquipInfo.GetCurProp(PropType.PT_Reel) as PropData_Reel)?.m_strReelModel;
        Replace(ref m_goReel, ReelFolder, model, PropCommon.StarterReel, m_ElementCtrl_Rod.GetReelGuide());
        m_goReel.ResetPose();
        m_goReel.Angles = ReelOnRod;
    }

    public void LoadLure()
    {
        // Unlike rod and reel, an empty slot has a model of its own here; the starter lure steps
        // in just when the chosen model cannot be made.
        string model = (EquipInfo.GetCurProp(PropType.PT_Lure) as PropData_Lure)?.m_strModel ?? EmptyHook;
        Replace(ref m_goLure, LureFolder, model, PropCommon.StarterLure, m_tmParentForInGame);
        m_ElementCtrl_Lure = GameElementCtrl.Instance.AddOnce<LureCtrl>(m_goLure);
        m_ElementCtrl_Lure.Init();
    }

    /// <summary>Threads the line through a new rod and ties it to a new lure.</summary>
    public void ChangeFishLine()
    {
        // Before LoadFishLine has run there is no line to tie.
        if (m_ElementCtrl_Line != null)
            m_ElementCtrl_Line.ChangeFishLine(m_ElementCtrl_Rod.m_tmGuide, m_ElementCtrl_Lure.m_tmThis);
    }

    public void ActiveEquipment(bool active)
    {
        foreach (var model in (ReadOnlySpan<Node>)[m_goLure, m_goReel, m_goRod])
            if (model != null)
                model.Active = active;
        if (m_ElementCtrl_Line != null)
            m_ElementCtrl_Line.m_bRenderLine = m_ElementCtrl_Line.m_bRenderGuideLine = active;
    }

    /// <summary>Loads the fish that has bitten; the fish itself goes on to Hooking.</summary>
    public void TryFish()
    {
        // The old model goes first, so m_goFish stays empty until TakeFish accepts the new one.
        TryClearFish();
        LoadFish(TargetFishInfo.ShownId);
    }

    public void TryClearFish()
    {
        if (m_goFish != null)
            m_goFish.Destroy();
        m_goFish = null!;
    }

    public void TryHideFish()
    {
        // The model is moved to another layer, not destroyed; it stays in m_goFish until
        // TryClearFish runs.
        if (m_goFish != null)
            m_goFish.SetLayerBelow(VemuUtil.Layer_Fish);
    }

    void LoadFishLine()
    {
        m_ElementCtrl_Line = GameElementCtrl.Instance.AddOnce<LineCtrl>(m_SceneObject.m_tmCameraSub);
        m_ElementCtrl_Line.Init(m_ElementCtrl_Lure.m_tmThis, m_ElementCtrl_Rod.m_tmGuide);
    }

    // The cast is paid for: a fish whose model is missing bites in the shape of the plainest one.
    void LoadFish(string id) => CreateFish.Instance.LoadFish(id, model =>
    {
        // The match may have left Loading before the model arrives; taking it then would put a
        // fish into a match that no longer waits for one, so it is destroyed.
        if (InGameStateCtrl.GETCurrent != STATE_INGAME.Loading)
        {
            if (model != null)
                model.Destroy();
        }
        else if (model != null)
            TakeFish(model);
        else if (id != PlainFish)
            LoadFish(PlainFish);
        else
            InGameStateCtrl.SETCurrent = STATE_INGAME.Ready;
    });

    void TakeFish(Node model)
    {
        m_goFish = model;
        model.GetBelow<MeshRenderer>().Material.Queue = FishQueue;
        // The element sits on the boat, not on the fish, so it outlives the model, and later bites
        // just call Init on it again.
        if (m_ElementCtrl_Fish == null)
            m_ElementCtrl_Fish = GameElementCtrl.Instance.AddOnce<FishCtrl>(m_objBoat);
        m_ElementCtrl_Fish.Init(model);
    }

    /// <summary>
    /// Tries folder + model, then folder + plain: a null model goes straight to the plain one, and
    /// a name without a resource gets there on the second try. The old node is destroyed first, so
    /// whatever was tied to it must be tied to the new one by the caller.
    /// </summary>
    static void Replace(ref Node held, string folder, string? model, string plain, Node parent)
    {
        if (held != null)
            held.Destroy();
        held = Resources.Make(folder + (model ?? plain), parent);
        if (held == null)
            held = Resources.Make(folder + plain, parent);
    }
}
