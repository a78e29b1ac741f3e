/// <summary>
/// Indexes FishAni.strAni, so the order must match the clips there.
/// </summary>
public enum FISH_ANI_TYPE { Swim, Jump, Splash, Struggling }
