/// <summary>
/// Numbers the effects of a fishing level. Each number picks both the clip name in
/// m_strInGameEffect and the sound source in allspec_Au, so a new name needs its clip at the same
/// place; Reeling, at 15, plays the sixteenth.
/// </summary>
public enum INGAME_EFFECT_SOUND
{
    Invalid = -1,
    DecEnergy, CastA, CastB, FightingFailBG, Nice, Perfect, Slash, TensionWarning, Counting, FishJoggleSmall, BigNumber, Excellent01,
    Excellent02, Excellent03, Excellent04, Reeling, ResultMark, LureCasting, LureFallInto, RodCasting, FishJump, FishDive, FishSplash,
    CameraZoomIn, LineSnapped, RodSound01, RodSound02, ReelReleasing, JerkOK, RecordStamp, LandingResult, LandingResultBig, TouchFish,
    TextEffect01, TextEffect03, FishJoggleBossRare,
}
