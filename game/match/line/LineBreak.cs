/// <summary>Why a fish was lost.</summary>
public enum LineBreak { None = -1, PullLow, PullHigh, BeyondLineLen }
