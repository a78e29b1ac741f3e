/// <summary>The distance number while a limp fish is hauled in: it swells, settles, trembles and goes back.</summary>
public enum LINE_STYLE { Nil, Up, Down, Shake, End }
