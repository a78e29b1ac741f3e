/// <summary>The match as the screen sees it: the argument of <see cref="UIEvent_Actor.INGAME_MAIN"/>.</summary>
public enum UI_STATE_INGAME { Idle, Ready, Casting, Waiting, Hooking, Fighting, Success, Fail, Landing, Retry }
