/// <summary>The end of the tension gauge at which a beginner's line was saved: Left asks to hold the reel, Right to let go.</summary>
public enum LeftOrRight { Null, Left, Right, Expend }
