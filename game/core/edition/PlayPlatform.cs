/// <summary>
/// Chooses the address forms in PathTools; Editor also opens the testers' panels.
/// </summary>
public enum PlayPlatform { Android, IOS, Editor }
