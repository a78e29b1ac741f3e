/// <summary>Today's allowance to reset all challenge stages.</summary>
public enum AllResetTime { Null, OneTime, NotTime, Expend }
