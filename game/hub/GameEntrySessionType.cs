/// <summary>
/// Numbers a contest's sessions from 0; with None, GameEntryName returns an empty key.
/// </summary>
public enum GameEntrySessionType { None = -1, First, Second, Third, Fourth }
