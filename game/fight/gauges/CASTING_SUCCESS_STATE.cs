/// <summary>
/// Names the outcomes a cast can be given, Retry among them.
/// </summary>
public enum CASTING_SUCCESS_STATE { Normal, Great, Perfect, Retry }
