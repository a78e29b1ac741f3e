/// <summary>
/// Numbers the languages from 1, so an unset value names none.
/// </summary>
public enum Language { Lan_Chinese = 1, Lan_ChineseTrandition, Lan_English, Lan_Indonesia }
