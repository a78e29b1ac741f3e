/// <summary>Why the tank strip is built anew.</summary>
public enum UPDATE_WAY { UPDATE1_EXPAND, UPDATE2_OTHER, UPDATE3_MOVE, UPDATE4_SET_MAIN, UPDATE5_SALE }
