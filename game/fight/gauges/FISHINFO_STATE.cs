/// <summary>The badge over the fish: showing (Nil), about to show, hidden, shrinking away.</summary>
public enum FISHINFO_STATE { Nil, In, Out, Down }
