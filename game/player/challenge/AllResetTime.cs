/// <summary>Whether the day's one reset of a challenge stage is still to be had.</summary>
public enum AllResetTime { Null, OneTime, NotTime, Expend }
