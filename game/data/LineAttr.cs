/// <summary>
/// Tells two line attributes apart; an unset value reads as LA_Tension.
/// </summary>
public enum LineAttr { LA_Tension, LA_Len }
