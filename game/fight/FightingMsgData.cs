/// <summary>
/// Indexed by the enum's numeric value, so entries must keep the order of FIGHTING_MSG: Reel9Combo
/// is 2 and gives "FM_ReelingCombo_02"; MSG_MAX has no entry.
/// </summary>
public static class FightingMsgData
{
    /// <summary>The text key of each <see cref="FIGHTING_MSG"/>.</summary>
    public static readonly string[] m_strMsg =
    [
        "FM_OverTensionGage",
        "FM_ReelingCombo_01", "FM_ReelingCombo_02", "FM_ReelingCombo_03", "FM_ReelingCombo_04", "FM_ReelingCombo_05",
        "FM_LongRun", "FM_LongRun2", "FM_LongRun3", "FM_LongRun4",
        "FM_GrabOK", "FM_JustMissedOne", "FM_Groggy", "FM_RotationCombo", "FM_TurnOverHPPotion",
    ];
}
