/// <summary>Whether a challenge stage may be entered again after a reset.</summary>
public enum ResetPassState { FirstCant = -1, CanInto, Extension }
