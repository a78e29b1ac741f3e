/// <summary>
/// Names two combos; their values 0 and 1 choose the rows.
/// </summary>
public enum AchvCombo { Combo3Hit, Combo6Hit }
