// The number badges: a count that is worked out anew whenever somebody says that it may have changed.
public partial class MarkMgr
{
    const float fReTime = 1.5f;
    const float PulsePhase = 0.5f, PulseSpeed = 0.5f, PulseHeight = 0.05f;

    readonly List<NumMarkAttr> _listAttr = [];
    int _iAquariumLastMaxCount;
    float fCalTime, _fElapsedTime;
    // How far the buttons have grown and shrunk, all told.
    float pulseWay;

    public void Sign_NumMark(NumMarkAttr attr)
    {
        if (!_listAttr.Contains(attr))
            _listAttr.Add(attr);
    }

    public void SetAlive_NumMarkUp(NumMarkType eType) => _SetAlive_NumMark(eType, true);
    public void SetAlive_NumMarkDown(NumMarkType eType) => _SetAlive_NumMark(eType, false);

    /// <summary>Works out every number, and from now on watches the tanks and lets the buttons of rewards pulse.</summary>
    public void ReStart()
    {
        Enabled = true;
        _listAttr.ForEach(ShowNumber);
    }

    public void ClearForClear() => _listAttr.ForEach(RemoveNumber);

    public static Node CreateNumMark(Node tmParent, Vector3 vPos) => _CreateMark_New(tmParent, vPos, "MarkNew");

    /// <summary>The fish book counts completed entries, and nothing completes one.</summary>
    public int GetCount(NumMarkType eType) => eType switch
    {
        NumMarkType.Aquarium => CalcuAquariumMax(),
        NumMarkType.Achievement or NumMarkType.TreasureChest => Waiting(eType),
        _ => 0,
    };

    /// <summary>The fish of all tanks whose payout is full.</summary>
    public static int CalcuAquariumMax()
    {
        int full = 0;
        foreach (string tank in UserInfo.AquaData.GetUserAqua())
            full += UserInfo.AquaData.GetMaxFishCount(tank);
        return full;
    }

    public void AutoCalcu_AquariumNewMax()
    {
        int full = CalcuAquariumMax();
        if (full <= _iAquariumLastMaxCount)
            return;
        _iAquariumLastMaxCount = full;
        SetAlive_NumMarkUp(NumMarkType.Aquarium);
    }

    protected override void OnFrame()
    {
        if ((fCalTime += Clock.Delta) > fReTime)
        {
            fCalTime = 0;
            AutoCalcu_AquariumNewMax();
        }
        Pulse();
    }

    // Half a second of rest, half a second of swelling and settling.
    void Pulse()
    {
        _fElapsedTime = (_fElapsedTime + Clock.Delta) % (2 * PulsePhase);
        if (_fElapsedTime > PulsePhase)
            pulseWay = (pulseWay + PulseSpeed * Clock.Delta) % (2 * PulseHeight);
        float size = 1 + PulseHeight - Math.Abs(pulseWay - PulseHeight);
        foreach (var attr in _listAttr)
            if (attr is { bAlive: true, eType: NumMarkType.Achievement or NumMarkType.HandBook } && attr.goParent != null && attr.goParent.ActiveInTree)
                attr.goParent.Scale = new(size, size, 1);
    }

    /// <param name="bUP">False: the count can only have fallen, so no badge appears.</param>
    void _SetAlive_NumMark(NumMarkType eType, bool bUP)
    {
        foreach (var attr in _listAttr)
            if (attr.eType == eType && (bUP || attr.goMark != null))
                ShowNumber(attr);
    }

    void ShowNumber(NumMarkAttr attr)
    {
        int count = GetCount(attr.eType);
        attr.bAlive = count > 0 && attr.goParent != null;
        if (!attr.bAlive)
        {
            RemoveNumber(attr);
            return;
        }
        if (attr.goMark == null)
            attr.goMark = CreateNumMark(attr.goParent!, attr.vBornPos);
        attr.goMark.Get<MarkBadge>().Show(count);
    }

    static void RemoveNumber(NumMarkAttr attr)
    {
        if (attr.goMark != null)
            attr.goMark.DestroyNow();
    }
}
