/// <summary>
/// Tells VoiceCtrl_Etc which bundles to load; Nil loads none.
/// </summary>
public enum SCENE_PROC { Nil, InGame, Aquarium }
