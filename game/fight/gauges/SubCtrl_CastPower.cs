/// <summary>Ten lamps that light up and go out again. How many burn at the second press decides how far the cast flies and what it earns.</summary>
public sealed class SubCtrl_CastPower : VeMu_SingletonVT<SubCtrl_CastPower>
{
    const float m_fTimeInterval = 0.12f;
    const int AllLamps = 10, GreatLamps = 6;
    const int Normal = 1, Great = 2, Perfect = 3;

    /// <summary>By the number of lamps.</summary>
    static readonly float[] rarityBonus = [0, 0.01f, 0.02f, 0.02f, 0.03f, 0.04f, 0.05f, 0.06f, 0.07f, 0.08f, 0.09f];

    public Node[] m_goArrPointNode = [];
    public bool m_bRunning;

    bool _bDirUp = true, _bReadyJudge;
    float _fCalcuTime;
    ActionDefault? ActEndJudge;

    /// <summary>How many lamps burn.</summary>
    public int _iIdx { get; private set; }
    public CASTING_SUCCESS_STATE State_Success { get; set; }

    protected override void OnFrame()
    {
        if (!m_bRunning)
            return;
        _fCalcuTime += Clock.Delta;
        if (_fCalcuTime > m_fTimeInterval)
            Light(_iIdx + (_bDirUp ? 1 : -1));
    }

    public void Begin(ActionDefault? actEndJudge)
    {
        Node.Active = true;
        ActEndJudge = actEndJudge;
        _bReadyJudge = m_bRunning = true;
        Light(0);
    }

    public void EndJudge()
    {
        if (!_bReadyJudge)
            return;
        _bReadyJudge = m_bRunning = false;
        ActEndJudge?.Invoke();

        var core = InGameCoreCtrl.Instance;
        core.PlayEffectSound(INGAME_EFFECT_SOUND.CastB);
        core.m_ElementCtrl_Rod.SetRodState(ROD_STATE.WindUp);
        int grade = _iIdx == AllLamps ? Perfect : _iIdx >= GreatLamps ? Great : Normal;
        // Where only keys bite, a good cast brings nothing that one could praise.
        bool counts = !LocalMsg.OnlyKeysBite;
        if (grade != Normal && counts)
            core.PlayEffectSound(grade == Perfect ? INGAME_EFFECT_SOUND.Perfect : INGAME_EFFECT_SOUND.Nice);

        EquipInfo.m_fCurCastedDist = EquipInfo.m_fRodCastDist * (_iIdx * 0.1f) + SpecialData.fDrivingStdDist;
        CastingResultData.fAdjustAddition = rarityBonus[_iIdx];
        CastingResultData.fAdjustWeightAddition = rarityBonus[_iIdx] * 2 / 3;
        if (counts)
            SingleView<ViewInner_Additional>.New.Go(grade, null);
        Node.Active = false;
    }

    void Light(int lamps)
    {
        _iIdx = lamps;
        _fCalcuTime = 0;
        if (lamps is 0 or AllLamps)
            _bDirUp = lamps == 0;
        for (int i = 0; i < m_goArrPointNode.Length; i++)
            m_goArrPointNode[i].Active = i < lamps;
    }
}
