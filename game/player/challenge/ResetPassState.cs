/// <summary>How often a challenge stage has been reset: never, once, or again in this run.</summary>
public enum ResetPassState { FirstCant = -1, CanInto, Extension }
