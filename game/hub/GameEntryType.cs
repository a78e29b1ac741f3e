/// <summary>
/// Numbers a contest's tiers from 0; None means no contest, as InContest tests.
/// </summary>
public enum GameEntryType { None = -1, Primary, Middle, High }
