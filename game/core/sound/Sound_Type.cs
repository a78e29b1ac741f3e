/// <summary>The two loops that a level may have.</summary>
public enum Sound_Type { Ingame_Enviro = 0, Aqua_Enviro = 2 }
