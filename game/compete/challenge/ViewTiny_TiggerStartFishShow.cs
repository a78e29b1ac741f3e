/// <summary>
/// At a challenge's spot: the fish that bites next, and the power that it asks for. It comes and goes with the spot's bars,
/// and lies below every pop-up with its fish and bubbles, so no other screen need know of it.
/// </summary>
public class ViewTiny_TiggerStartFishShow : IView_Tiny
{
    const int Depth = 3;
    const float UsualFishSize = 180;

    public Label m_uPassLable, m_lblFishName, m_lblRDMG, m_lblDamage;
    public Node[] m_arrLanded = [];
    public FishOnShow m_tFishPar;
    public Colour _textGreen, _textRed;

    /// <summary>Null while it is closed.</summary>
    public static ViewTiny_TiggerStartFishShow Instance { get; private set; }

    public override bool TakesEscape => false;

    /// <summary>Nothing shows outside a challenge, nor once its five fish are landed.</summary>
    public static void FirstShow()
    {
        if (!TUI_WorldSphere.sm_bChallenge || !ChallengeStage.Selected.IsUnderWay)
            return;
        if (Instance == null)
            SingleView<ViewTiny_TiggerStartFishShow>.New.Init(ChallengeStage.Selected);
        EquipInfo.RefreshUserDamage();
        Instance!.UpdateInfo();
    }

    public static void Close()
    {
        if (Instance != null)
            Instance.Out();
        Instance = null!;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        EquipInfo.RegisterRefreshEvt(UpdateInfo);
    }

    protected override void OnDestroyed() => EquipInfo.RemoveRefreshEvt(UpdateInfo);

    void Init(ChallengeStage stage)
    {
        mPanel.Depth = Depth;
        var fish = stage.Target.m_fishData;
        m_uPassLable.Text = LocalizationFish.Get($"_ChallengePoint_{(int)stage.State:00}");
        m_lblFishName.Text = LocalizationFish.Get(fish.m_strID);
        m_lblRDMG.Text = $"{MathF.Ceiling(stage.Target.m_RDGM):n0}";
        foreach (var (index, lamp) in m_arrLanded.Index())
            lamp.Active = index < stage.Landed;
        m_tFishPar.Show(fish.m_strID, fish.m_fChallengeFishSize == 0 ? UsualFishSize : fish.m_fChallengeFishSize, known: true);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        ViewEffectCtrl.Show_TinyA1(this);
    }

    void UpdateInfo()
    {
        m_lblDamage.Text = $"{MathF.Ceiling(EquipInfo.CurrSelfDamage):n0}";
        m_lblDamage.Colour = ChallengeStage.Selected.Target.m_RDGM > EquipInfo.CurrSelfDamage ? _textRed : _textGreen;
    }
}
