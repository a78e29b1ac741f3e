/// <summary>Keeps the counters in step with the player, plays their effects and the fireworks, and lets the energy come back.</summary>
public class RoleValueCtrl : Component
{
    const double RefillEvery = 1;
    const float FireworkAfterglow = 4;

    static RoleValueCtrl _instance;

    public Node m_goGoldGet, m_goGoldDown, m_goCashGet, m_goCashDown, m_goExpGet;
    public Node m_goFireWork, m_goFireWork1, m_goFireWork2;

    /// <summary>All that are shown, the newest last.</summary>
    readonly List<RoleValue> counters = [];
    /// <summary>
    /// The totals at the last event. The events carry only the new total, so gain or loss is told
    /// by comparing with these.
    /// </summary>
    int _iGold, _iJewel;
    double _fLastEnergyTime;
    bool _bLoadOK;

    public static RoleValueCtrl Instance
    {
        get
        {
            if (_instance == null)
                Journal.Write("RoleValueCtrl 读取异常", Severity.Error);
            // Still null after the error is logged, so a caller that may run before OnCreated has
            // to check for itself, as PlayFireWork does with the field.
            return _instance!;
        }
    }

    public GoldValue currGold => Current<GoldValue>();
    public JewelValue currJewel => Current<JewelValue>();
    public ExpValue currExp => Current<ExpValue>();
    public EnergyValue currEnergy => Current<EnergyValue>();

    /// <summary>Up to three burn at once. Off puts out only the first; all end by themselves.</summary>
    public static void PlayFireWork(bool isPlay, bool playSound = true)
    {
        if (_instance == null)
            return;
        Node[] fireworks = [_instance.m_goFireWork, _instance.m_goFireWork1, _instance.m_goFireWork2];
        // Takes the first that is not burning: with one and two alight, the third. With all three
        // alight FindIndex gives -1, which Max turns into 0, and the first starts over.
        var firework = fireworks[isPlay ? Math.Max(Array.FindIndex(fireworks, one => !one.Active), 0) : 0];
        // Switching off first makes one that is still active start from its beginning.
        firework.Active = false;
        firework.Active = isPlay;
        if (isPlay && playSound)
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.Firework);
    }

    /// <summary>Plays an effect anew at a counter, if there is one.</summary>
    public static void Restart(Node effect, RoleValue counter)
    {
        if (counter == null)
            return;
        effect.Active = false;
        effect.WorldPosition = PlaceOf(counter);
        effect.Active = true;
    }

    protected override void OnCreated()
    {
        _instance = this;
        Node.Parent = UI_Root.IViewTiny;
    }

    protected override void OnFrame()
    {
        // The player may not exist yet when this is created, so each frame looks again. _bLoadOK
        // keeps it to one subscription.
        if (!_bLoadOK && Player is not null)
            Subscribe();
        // Energy is refreshed at most once per RefillEvery, and only with the server's time known
        // or in a game.
        if (!_bLoadOK || !(VemuUtil.isGetServerTime || FishAdHelper.isInGame) || Clock.RealTime - _fLastEnergyTime < RefillEvery)
            return;
        _fLastEnergyTime = Clock.RealTime;
        User.RefreshEnergy();
        User.RefreshChristmasEnergy();
    }

    public void Avtive(RoleValue v)
    {
        // Added at the end, because Current takes the last of its kind. The value is written at
        // once, since a hidden counter hears of no changes.
        counters.Add(v);
        v.ChangeValue();
    }

    public void InActive(RoleValue v) => counters.Remove(v);

    /// <summary>Puts the first firework out a little later.</summary>
    public void ZZa() => StartRoutine(WaitTimeToCloseFire());

    public Vector3 NowGoldPosition() => PlaceOf(currGold);
    public Vector3 NowJewelPosition() => PlaceOf(currJewel);
    public Vector3 NowExpPosition() => PlaceOf(currExp);

    /// <summary>
    /// Without a counter on show this gives the origin, not an error.
    /// </summary>
    static Vector3 PlaceOf(RoleValue counter) => counter == null ? Vector3.Zero : counter.GetParticlePoint() with { Z = 0 };

    static Steps WaitTimeToCloseFire()
    {
        yield return Seconds(FireworkAfterglow);
        PlayFireWork(false);
    }

    /// <summary>
    /// Null when none of the kind is shown, despite the exclamation mark. Callers have to check.
    /// </summary>
    T Current<T>() where T : RoleValue => (T)counters.FindLast(counter => counter is T)!;

    void Refresh<T>() where T : RoleValue
    {
        // Goes by index because a foreach would throw if ChangeValue led to a counter being shown
        // or hidden.
        for (int i = 0; i < counters.Count; i++)
            if (counters[i] is T)
                counters[i].ChangeValue();
    }

    void Subscribe()
    {
        _bLoadOK = true;
        (_iGold, _iJewel) = (Player.m_nGold, Player.m_nJewel);
        // The totals are stored by now, so what the player already owned is not taken for a gain
        // at the first event.
        Player.OnEnergyChange += _OnEnergyChange;
        Player.OnEnergyChristmasChange += _OnEnergyChange;
        Player.OnGoldChange += _OnGoldChange;
        Player.OnJewelChange += _OnJewelChange;
        Player.OnExpChange += _OnExpChange;
    }

    /// <summary>
    /// Serves both kinds of energy, as the one counter picks which to show.
    /// </summary>
    void _OnEnergyChange(int energy) => Refresh<EnergyValue>();

    void _OnGoldChange(int gold)
    {
        int before = _iGold;
        // Stored before the quest and achievement calls, so that a change of gold they might cause
        // is compared with the new total.
        _iGold = gold;
        if (gold > before)
        {
            // The quest takes the difference, the achievement the total: from 100 to 130 they get
            // 30 and 130.
            RenwuSystemManager.Instance.UpdateQuest_CollectGold(gold - before);
            AchievementInfo.RefreshAchvGold(gold);
        }
        Restart(gold > before ? m_goGoldGet : m_goGoldDown, currGold);
        // Gold sounds only while a gold counter is shown.
        if (currGold != null)
            VoiceCtrl_UI.Instance.PlayUISound(gold > before ? UI_SOUND.GetJewelGold : UI_SOUND.LoseJewelGold);
        Refresh<GoldValue>();
    }

    void _OnJewelChange(int jewels)
    {
        bool gained = jewels > _iJewel;
        _iJewel = jewels;
        Restart(gained ? m_goCashGet : m_goCashDown, currJewel);
        // Unlike gold, a loss of jewels sounds even with no counter on show, and a gain is silent
        // here.
        if (!gained)
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.LoseJewelGold);
        Refresh<JewelValue>();
    }

    void _OnExpChange(int exp) => Refresh<ExpValue>();
}
