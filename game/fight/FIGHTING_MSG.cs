/// <summary>What a fight praises the player for.</summary>
public enum FIGHTING_MSG
{
    OverTensionGage,
    Reel5Combo, Reel9Combo, Reel12Combo, Reel14Combo, Reel15Combo,
    LongRun, LongRun2, LongRun3, LongRun4,
    GrabOK, JustMissedOne, Groggy, RotatationCombo, TurnOverHPPotion,
    MSG_MAX,
}
