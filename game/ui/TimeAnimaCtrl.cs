/// <summary>Seconds that the bars and screens take to come and go.</summary>
public static class TimeAnimaCtrl
{
    public const float m_fTimeAchvIn = 0.5f;
    public const float m_fTimeAchvOut = 0.5f;
    public const float m_fTimeAchvSvIn = 0.5f;
    public const float m_fTimeBgFade = 0.3f;
    public const float m_fTimeBtmBarIn = 0.3f;
    public const float m_fTimeBtmBarOut = 0.335f;
    public const float m_fTimePartsIn_Aqua = 0.335f;
    public const float m_fTimePartsOut_Aqua = 0.335f;
    public const float m_fTimeTopBarIn = 0.335f;
    public const float m_fTimeTopBarOut = 0.335f;
    /// <summary>
    /// With bGap, _SwitchTopBar waits this long between sliding out and sliding in, once the left
    /// part has changed: 0.335 + 0.5 + 0.335, about 1.17 seconds in all.
    /// </summary>
    public const float m_fTimeTopBtmGap = 0.5f;
}
