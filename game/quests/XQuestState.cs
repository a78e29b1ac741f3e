/// <summary>What the quest strip's tag says of the place's main quest.</summary>
public enum XQuestState { Nil, Null, WaitAccept, WaitComplete, Complete }
