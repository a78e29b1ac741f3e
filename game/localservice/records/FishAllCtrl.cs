/// <summary>How the chosen fish fights at this place.</summary>
public struct FishAllCtrl(MapFishData row)
{
    public bool _b1StepCtrl = row.m_b1StepCtrl, _b23StepCtrl = row.m_b23StepCtrl, _bJumpCtrl = row.m_bJumpCtrl;
    public int _iRandomStepCtrl = row.m_iRandomStepCtrl;
    public float _fTenLoseSpeed = row.m_fTenLoseSpeed, _fTenAddSpeed = row.m_fTenAddSpeed, _fEscapeSpeed = row.m_fEscapeSpeed;
    public float _fZoomInNormal = row.m_fZoomInNormal, _fZoomInSpecial = row.m_fZoomInSpecial, _fZoomInDizzy = row.m_fZoomInDizzy;
    public float _fRageAddSpeed = row.m_fRageAddSpeed;

    /// <summary>For a fish without a row at this place.</summary>
    public static FishAllCtrl Plain => new()
    {
        _fTenLoseSpeed = 1,
        _fTenAddSpeed = 1,
        _fEscapeSpeed = 1,
        _fZoomInNormal = 1,
        _fZoomInSpecial = 1,
        _fZoomInDizzy = 1,
        _fRageAddSpeed = 1,
    };
}
