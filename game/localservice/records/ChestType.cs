/// <summary>
/// Names the chest a draw is for; a default value is King (0), not Nil (-1).
/// </summary>
public enum ChestType { Nil = -1, King, Silver, Copper }
