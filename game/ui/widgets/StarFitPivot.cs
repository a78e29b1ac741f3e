/// <summary>
/// Sets whether ItemStar's row runs rightwards, centres its lit stars or runs leftwards.
/// </summary>
public enum StarFitPivot { Left, Middle, Right }
