/// <summary>
/// Numbers the aquarium effects; the order must match m_strAquaEffectSound, which is indexed by it.
/// </summary>
public enum AQUA_EFFECT_SOUND { Invalid = -1, TouchFish, FishStruggling, AquaMove }
