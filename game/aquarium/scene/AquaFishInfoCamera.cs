/// <summary>Takes one fish out of the swim and shows it large before the glass, where a drag spins it.</summary>
public sealed class AquaFishInfoCamera : Component
{
    /// <summary>Across: where a fish comes in and goes, and where it joins the others again, just out of sight.</summary>
    const float Wings = 0.2f, Offstage = 7;
    const float Glide = 6.5f, Swell = 10, Arrived = 0.01f, CalmClipSpeed = 0.5f;
    /// <summary>Degrees a second for each pixel dragged in a frame, and at most.</summary>
    const float SpinAPixel = 60, MostSpin = 450;
    const float FocusSeconds = 0.3f;

    public static readonly Vector3 HolderPlace = new(-0.15f, 0.58f, 0);
    public static AquaFishInfoCamera Instance;

    /// <summary>On display or on their way back, oldest first, each with the place and size that it had.</summary>
    readonly List<(AquaFishObject Fish, Vector3 Position, Vector3 Scale)> m_listFishChain = [];
    Vector3 m_vTargetCenterPos;
    float first_fish_Scale, fish_Rotation;
    bool m_bDisappearAni;

    /// <summary>The parent of all fish.</summary>
    public Node m_tmFishParent { get; private set; }
    /// <summary>A fish is gliding to its place.</summary>
    public bool m_bShowing { get; private set; }
    public bool m_bShow => m_listFishChain.Count > 0 && !m_bDisappearAni;
    /// <summary>0 to 1: how far the rest of the tank has stepped back.</summary>
    public float Focus { get; private set; }

    /// <summary>False while another fish is still gliding in. For a fish without a model nothing is shown.</summary>
    public bool ShowFishInfo(string strFishAquaID, string strFishId, int index)
    {
        if (m_bShowing)
            return false;
        var fish = AquaCoreCtrl.Instance.GetFishObject(strFishAquaID, index);
        m_bDisappearAni = fish == null;
        if (fish == null)
            return true;
        // It may be asked for again on its way back.
        if (fish.m_enFishState == AquaFishState.MoveFree)
            m_listFishChain.Add((fish, fish.Node.Position, fish.Node.Scale));
        Present(fish, AquaSwimmer.RowOf(strFishId));
        return true;
    }

    public void HideFishInfo() => (m_bDisappearAni, m_bShowing) = (true, false);

    /// <summary>Forgets the oldest fish on display without bringing it back.</summary>
    public void RemoveFirstChain()
    {
        if (m_listFishChain.Count > 0)
            m_listFishChain.RemoveAt(0);
        m_bShowing &= m_listFishChain.Count > 0;
    }

    protected override void OnCreated()
    {
        Instance = this;
        m_tmFishParent = new Node("FishObjParent", Node) { Position = HolderPlace };
    }

    protected override void OnDestroyed() => Instance = null!;

    protected override void OnFrame()
    {
        // Sold, or gone with its tank.
        while (m_listFishChain.Count > 0 && m_listFishChain[0].Fish == null)
            RemoveFirstChain();
        while (m_listFishChain.Count > 1)
            ReturnOldest();
        Focus = Maths.Approach(Focus, m_bShow ? 1 : 0, Clock.Delta / FocusSeconds);
        if (m_listFishChain is not [var (fish, _, _)] || fish == null)
            return;
        Spin(fish.Node);
        if (!GlideOn(fish.Node))
            return;
        m_bShowing = false;
        if (m_bDisappearAni)
            ReturnOldest();
    }

    void Present(AquaFishObject fish, Data_AquaFish row)
    {
        (m_bShowing, fish_Rotation, first_fish_Scale) = (true, 0, row.m_fScaleFishInfo * fish.GrownShare);
        m_vTargetCenterPos = new(row.m_fPosXFishInfo, row.m_fPosYFishInfo, row.m_fPosZFishInfo);
        fish.m_enFishState = AquaFishState.Show;
        fish.Node.Position = m_vTargetCenterPos with { X = Wings };
        fish.Node.Angles = new(row.m_fRotXFishInfo, row.m_fRotYFishInfo, row.m_fRotZFishInfo);
        fish.Node.Scale = new(first_fish_Scale);
        fish.PlaySwim(CalmClipSpeed);
        fish.LookFine();
    }

    /// <summary>True once it has arrived. One that leaves dwindles on its way.</summary>
    bool GlideOn(Node fish)
    {
        var target = m_bDisappearAni ? m_vTargetCenterPos with { X = Wings } : m_vTargetCenterPos;
        fish.Position = MathUtil.VectorNearTo(fish.Position, target, Clock.Delta, Glide);
        fish.Scale = new(MathUtil.FloatNearTo(fish.Scale.X, m_bDisappearAni ? 0 : first_fish_Scale, Clock.Delta, Swell));
        return Vector3.Distance(fish.Position, target) < Arrived;
    }

    void Spin(Node fish)
    {
        if (m_bShow && !m_bShowing && Touches.Down && !Touches.Caught)
            fish_Rotation = Math.Clamp(-SpinAPixel * Touches.Delta.X, -MostSpin, MostSpin);
        else
            fish_Rotation = fish.Angles.Y % 90 is > 0 and < 1 ? 0 : float.Lerp(fish_Rotation, 0, Clock.Delta);
        fish.Rotate(new Vector3(0, fish_Rotation * Clock.Delta, 0));
    }

    void ReturnOldest()
    {
        var (fish, position, scale) = m_listFishChain[0];
        m_listFishChain.RemoveAt(0);
        if (fish == null)
            return;
        (fish.Node.Position, fish.Node.Scale) = (position with { X = Offstage }, scale);
        fish.Node.Angles = new(0, -90, 0);
        fish.m_enFishState = AquaFishState.MoveFree;
        fish.PlaySwim(AquaSwimmer.UsualClipSpeed);
        fish.SetNormalFishShader();
    }
}
