/// <summary>The shapes of screens: the usual phone, a wider one, a tablet, a tall phone.</summary>
public enum FitOption { Aspect_Universal, Aspect_High, Aspect_Higher, Aspect_Full }
